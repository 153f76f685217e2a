/** @jest-environment node */
import { realFetch } from '../../../tools/jest/real-fetch';
import { startSandbox, type Sandbox } from '../../server';
import { userPoolOf } from '../identity/user-pool';

import { createTestClient, MEMBER } from './test-client';

/**
 * Assigned in beforeAll, so it is undefined while the module loads and while the tests are being
 * declared.
 */
let sandbox: Sandbox;
/**
 * The client gets a function instead of the sandbox itself, because the variable is still empty
 * when this line runs. One client serves the whole suite, which the last test relies on.
 */
const client = createTestClient(() => sandbox);
const { ask, refusal, signIn, control } = client;

// Starting happens once for the suite. The tests share this instance and are kept apart by the
// reset in beforeEach.
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(async () => {
  await sandbox.close();
});

/* eslint-disable @typescript-eslint/no-explicit-any -- answers are read by name */
const HOUR = 3_600_000;
const store = { storeId: '1101' };
/**
 * The street line and the city are enough to name a saved address when it is removed, so an edit
 * that should hit the same entry keeps both.
 */
const address = {
  addressLine1: '1 Main St',
  city: 'Miami',
  zip: '33132',
  phoneNumber: '3055550100',
};
/**
 * The zip decides how a delivery goes: tests override it to get a quote refused or a delivery
 * cancelled.
 */
const dropoff = { ...address, latitude: 25.77, longitude: -80.19 };
const coordinates = { userLat: 25.77, userLng: -80.19, searchRadius: 32_000 };
/**
 * Two at 599 cents make the 1198 that priced() sends as the requested amount.
 */
const burger = { lineId: 'a', sanityId: 'item-flame-classic', type: 'Item', quantity: 2 };

/**
 * Builds the variables for PriceOrder. The overrides are spread last inside input, so they win
 * over the defaults. A test that changes the cart still sends 1198 as the requested amount, and
 * the subtotals expected below follow from the cart instead.
 */
const priced = (more: object = {}) => ({
  input: {
    brand: 'ZU',
    cartEntries: [burger],
    posVendor: 'HALVERN',
    requestedAmountCents: 1198,
    serviceMode: 'TAKEOUT',
    storeAddress: {},
    storeId: '1101',
    ...more,
  },
});

/**
 * Prices a cart, lets a second pass and commits it with the given payment fields. The clock is not
 * moved after the commit, so a caller sees the order at its first status and advances the time
 * itself. The commit input is returned so that the same commit can be sent again.
 */
async function placeOrder(payment: object, more?: object) {
  const { tovarOrderId } = (await ask('PriceOrder', priced(more))).priceOrder;
  sandbox.world.clock.advance(1000);
  const input = { tovarOrderId, ...payment };
  await ask('CommitOrder', { input, skipCoolingPeriod: true });
  return { tovarOrderId, input };
}
/**
 * Asks the gateway afresh on each call, so the status belongs to the sandbox's time at that
 * moment.
 */
const readOrder = async (id: string) => (await ask('GetOrder', { id })).order;

describe('the gateway', () => {
  // Resetting undoes what the previous test changed, and signing out drops its token, so a test
  // that needs a guest has to call signIn itself.
  beforeEach(() => {
    sandbox.reset();
    client.signOut();
  });

  it('signs guests up and in, and says why not', async () => {
    const email = 'noa@velkaro.example';
    const otp = { email, platform: 'app', sessionId: 's' };
    // An unknown email is answered with success false, not with an error.
    expect((await ask('CreateOTPIfUserExists', { input: otp })).createOTPIfUserExists).toEqual({
      success: false,
      otp: null,
    });
    const userInfo = {
      country: 'USA',
      name: 'Noa',
      platform: 'app',
      stage: 'dev',
      userName: email,
    };
    const { signUp: jwt } = await ask('SignUp', { input: userInfo });
    // The address counts as taken from the first SignUp on, even though the sign-up is not
    // complete yet.
    expect(await refusal('SignUp', { input: userInfo })).toBe('AUTH_EMAIL_ALREADY_EXIST');
    // Completion depends on the clock: the same token gives false at once and true two seconds
    // later.
    expect(await ask('SignUpComplete', { jwt })).toEqual({ signUpComplete: false });
    sandbox.world.clock.advance(2000);
    expect(await ask('SignUpComplete', { jwt })).toEqual({ signUpComplete: true });
    expect(await ask('SignInJWT', { input: { email, platform: 'app', stage: 'dev' } })).toEqual({
      signInJWT: true,
    });
    // The token yields a session and a challenge code. The test answers that challenge at the user
    // pool directly, and the IdToken it gets back is what signs the client in.
    const { validateAuthJwt } = await ask('ValidateAuthJwt', { input: { jwt } });
    const pool = userPoolOf(sandbox.world);
    const { sessionId, challengeCode } = validateAuthJwt;
    client.useToken(pool.answerChallenge(email, sessionId, challengeCode).IdToken);
    expect((await ask('GetMe')).me.details).toMatchObject({ name: 'Noa', email });
    // The email that had no user at the start of the test now gets a code, with a ttl of 600.
    expect((await ask('CreateOTP', { input: otp })).createOTP.ttl).toBe(600);
    expect(
      (await ask('ResendCurrentLoginOTP', { input: { email, platform: 'app' } }))
        .resendCurrentLoginOTP.ttl,
    ).toBe(600);
    // Each of these fixed codes brings about its own refusal, so no real waiting or repeated
    // guessing is needed.
    const codes = {
      '000000': 'INVALID_OTP',
      '111111': 'EXPIRED_OTP',
      '999999': 'TOO_MANY_REQUESTS',
    };
    // Object.entries lists integer-like keys first, so 111111 and 999999 come before 000000. The
    // order has no effect on what is expected, since each code is checked against its own reason.
    for (const [code, reason] of Object.entries(codes)) {
      expect(await refusal('ValidateOTP', { input: { code, email, sessionId: 's' } })).toBe(reason);
    }
    // Sent after the refusals above and still accepted, so a TOO_MANY_REQUESTS answer does not
    // lock the email out.
    const right = { code: '123456', email, sessionId: 's' };
    expect(
      (await ask('ValidateOTP', { input: right })).exchangeOTPCodeForCognitoCredentials,
    ).toEqual({ email, challengeCode: expect.any(String), sessionId: expect.any(String) });
    // The token is issued by the pool and carries a verified email, but no account has that email.
    // The login is therefore refused for want of a user, not for a bad token.
    const stranger = pool.issueSocialToken({
      iss: 'GOOGLE',
      sub: '1',
      email: 'stranger@velkaro.example',
      email_verified: true,
    });
    const social = { providerType: 'GOOGLE', providerToken: stranger };
    expect(await refusal('SocialLogin', { input: social })).toBe('USER_NOT_FOUND');
  });

  it('keeps an account to its guest', async () => {
    // Nobody is signed in yet, because beforeEach signed the client out.
    expect(await refusal('GetMe')).toBe('UNAUTHENTICATED');
    const loyaltyId = signIn();
    // A signed-in guest who names another loyalty id gets FORBIDDEN, which differs from the
    // UNAUTHENTICATED of a request without a guest.
    expect(await refusal('LoyaltyUser', { loyaltyId: `${loyaltyId}-other` })).toBe('FORBIDDEN');

    const details = { name: 'Robin B.', dob: '1990-05-17' };
    expect((await ask('UpdateMe', { input: details })).updateMe.details).toMatchObject(details);
    const { saveDeliveryAddress } = await ask('SaveDeliveryAddress', { input: address });
    expect(saveDeliveryAddress.deliveryAddresses).toHaveLength(1);
    // Same street and city with an alias added. The edit must change the saved entry in place:
    // toMatchObject also compares the length of an array, so a second entry would fail.
    const renamed = { ...address, alias: 'Home' };
    const { editDeliveryAddress } = await ask('EditDeliveryAddress', { input: renamed });
    expect(editDeliveryAddress.deliveryAddresses).toMatchObject([{ alias: 'Home' }]);
    const { addressLine1, city } = address;
    const { removeDeliveryAddress } = await ask('RemoveDeliveryAddress', {
      input: { addressLine1, city },
    });
    expect(removeDeliveryAddress.deliveryAddresses).toEqual([]);

    const consent = { communicationPreferenceType: 'marketingSms', newStatus: true };
    await ask('UpdateUserCommunicationPreferences', { input: consent });
    // Takes no input and gives back the consents as stored, which shows that the update before it
    // was kept.
    const synced = await ask('SyncUserCommunicationPreferences');
    expect(synced.syncUserCommunicationPreferences.marketingSms).toBe(true);
    await ask('SendPhoneVerification', { input: { phoneNumber: '+13055550100' } });
    // A wrong code leaves the verification open, so the right one is still accepted afterwards.
    expect(await refusal('VerifyPhoneNumber', { input: { code: '000000' } })).toBe('INVALID_OTP');
    await ask('VerifyPhoneNumber', { input: { code: '123456' } });
    expect((await ask('GetMe')).me.details.phoneVerified).toBe(true);

    const { cognitoId } = (await ask('GetMe')).me;
    // The member has a loyalty account already, and creating one again returns the same id instead
    // of a second account.
    expect(await ask('CreateLoyaltyUser', { cognitoId })).toEqual({
      createLoyaltyUser: { loyaltyId },
    });
    // The third argument of ask sets the country of the request, and the city found follows from
    // it.
    expect((await ask('UserGeo', {}, 'CA')).userGeo.city).toBe('Toronto');
    // The answer is not looked at. The call still counts for the last test, which wants each
    // operation of the app to have been sent.
    await ask('UserPhoneFromBraze', { brazeId: cognitoId });
    expect((await ask('CreateLoginForVendor', { vendor: 'x' })).createLoginForVendor).toMatch(
      /^x-/,
    );
    await ask('ResendVerificationEmail', { input: { platform: 'app', stage: 'dev' } });
    const caseInfo = { comments: 'Cold', email: MEMBER, issueId: '1', name: 'Robin' };
    expect((await ask('CreateSupportCase', { caseInfo })).createSupportCase.caseId).toBeTruthy();
    // Differs from the first case in its comments alone.
    const again = { caseInfo: { ...caseInfo, comments: 'I have asked before' } };
    expect(await refusal('CreateSupportCase', again)).toBe('TOO_MANY_REQUESTS');
    expect(await ask('DeleteMe')).toEqual({ deleteMe: true });
    // The client still holds its token here, but the account behind it is gone.
    expect(await refusal('GetMe')).toBe('UNAUTHENTICATED');
  });

  it('finds restaurants and tells their hours in their own time', async () => {
    signIn();
    const { nodes } = (await ask('GetRestaurants', { input: { coordinates, status: 'OPEN' } }))
      .restaurants;
    expect(nodes.length).toBeGreaterThan(9);
    const distances = nodes.map((node: { distanceInMiles: number }) => node.distanceInMiles);
    // Sorts a copy, since sort works in place and would otherwise compare the list with itself.
    expect(distances).toEqual([...distances].sort((a, b) => a - b));
    const { localTime, serviceModeHours } = nodes.find((node: any) => node.number === '1101');
    // The offset must be -04:00 or -05:00, Eastern time with or without daylight saving, so the
    // check holds at any time of year.
    expect(localTime).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d-0[45]:00$/);
    // Compares the two times as text. That works because they have the same layout and belong to
    // the same restaurant, so the later one also sorts later.
    expect(serviceModeHours[0].close > localTime).toBe(true);
    // Sends no coordinates: these two filters go by what the guest has stored or ordered, not by
    // place.
    const filtered = async (filter: string) =>
      (await ask('GetRestaurants', { input: { filter } })).restaurants.nodes.map(
        ({ number }: { number: string }) => number,
      );
    // Matches the favourite store that a new Guest gets for the member's email.
    expect(await filtered('FAVORITE')).toEqual(['1101']);
    expect(await filtered('RECENT')).toEqual(['1101', '1102', '1109']);

    const nearby = await ask('GetNearbyRestaurants', { input: { coordinates } });
    expect(nearby.restaurantsV2.nearby.nodes).toHaveLength(nodes.length);
    // Shrinks the radius from 32000 to 1 so that fewer restaurants can match.
    const near = { input: { coordinates: { ...coordinates, searchRadius: 1 } } };
    const { deliveryRestaurants } = await ask('GetDeliveryRestaurants', near);
    expect(deliveryRestaurants.nodes.length).toBeLessThan(nodes.length);
    // One is closed until tomorrow, one closes within the hour.
    const areOpen = async () => {
      const answers = ['1103', '1106'].map((storeId) => ask('GetRestaurant', { storeId }));
      // Parses both times into instants and takes a restaurant as open while now lies before the
      // close of its first hours entry.
      return (await Promise.all(answers)).map(
        ({ restaurant: { serviceModeHours, localTime: now } }) =>
          Date.parse(now) < Date.parse(serviceModeHours[0].close),
      );
    };
    // The first restaurant stays closed in both readings, while the second is open now and closed
    // an hour later.
    expect(await areOpen()).toEqual([false, true]);
    sandbox.world.clock.advance(HOUR);
    expect(await areOpen()).toEqual([false, false]);
    // Puts the clock back, so that the delivery checks below run at the hour at which the test
    // began.
    sandbox.world.clock.advance(-HOUR);

    const delivery = { dropoff, searchRadius: 8000, platform: 'app' };
    expect((await ask('DeliveryRestaurant', delivery)).deliveryRestaurant).toMatchObject({
      storeStatus: 'OPEN',
      quote: 'QUOTE_SUCCESSFUL',
      restaurant: { number: '1102' },
    });
    // Both stores get the same coordinates, so distance cannot decide between them. The closed
    // one, 1103, comes first, yet the quote has to come from 1102.
    const storeAddresses = ['store-1103', 'store-1102'].map((storeId) => ({
      storeId,
      coordinates: { latitude: 25.7, longitude: -80.1 },
    }));
    expect((await ask('GetFirstQuote', { dropoff, storeAddresses })).firstQuote).toMatchObject({
      quote: 'QUOTE_SUCCESSFUL',
      storeId: 'store-1102',
    });
    const nobody = { dropoff: { ...dropoff, zip: '00000' }, storeAddresses };
    // No courier for the zip is a normal answer with a null quoteId, not a refusal.
    expect((await ask('GetFirstQuote', nobody)).firstQuote).toMatchObject({
      quote: 'QUOTE_UNAVAILABLE',
      quoteId: null,
    });
  });

  it('prices a product alike on every road', async () => {
    const { plusV2 } = await ask('plusDataV2', store);
    const { plusV3 } = await ask('plusDataV3', store);
    // The second version is a list of k and v pairs and the third a plain object. Turning the list
    // into an object lets the two be compared whole, whatever the order of the pairs.
    expect(Object.fromEntries(plusV2.map(({ k, v }: { k: string; v: number }) => [k, v]))).toEqual(
      plusV3,
    );
    // A meal goes by its code with its main item's where the till has a price for both.
    expect(plusV3['501-10010'] ?? plusV3['501']).toBe(899);
    const menu = { region: 'US', channel: 'whitelabel', ...store };
    const { entities } = (await ask('storeMenu', menu)).storeMenuWithDayParts;
    const byId = (list: { id: string }[], id: string): any => list.find((one) => one.id === id);
    expect(byId(entities, burger.sanityId).price.default).toBe(599);
    // An unknown variant is refused with the code 404 as a string.
    expect(await refusal('storeMenu', { ...menu, variantName: 'nowhere' })).toBe('404');

    const { OneStoreMenu: unified } = await ask('oneStoreMenu', store);
    // One entry carries a price for each way of getting the food. Delivery costs 90 cents more
    // here, and the pickup price equals the default one in the store menu above.
    expect(byId(unified.entries, burger.sanityId).price).toEqual({ pickup: 599, delivery: 689 });
    // Every reference of the menu leads somewhere.
    const ids = new Set(unified.entries.map(({ id }: { id: string }) => id));
    // Entries without options contribute an empty list, so flatMap does not trip over them.
    const references = unified.entries.flatMap(
      ({ options }: any) => options?.entries.map(({ entryId }: any) => entryId) ?? [],
    );
    // Compares the dangling ids with an empty list instead of counting them, so a failure names
    // the broken references.
    expect(references.filter((id: string) => !ids.has(id))).toEqual([]);

    const bacon = { id: 'mod-bacon_2-00', quantity: 1 };
    const meal = [
      { id: burger.sanityId, quantity: 1, menuSelections: [bacon] },
      { id: 'item-fries-large', quantity: 1 },
    ];
    // The quantity of 2 belongs to the combo, so each burger, its bacon and the large fries come
    // twice.
    const selections = {
      menuSelections: [{ id: 'combo-classic', quantity: 2, menuSelections: meal }],
    };
    const hydrated = await ask('HydrateCart', {
      channel: 'app',
      input: { cart: selections, storeId: '1101' },
    });
    const { cartEntries } = hydrated.hydrateCart;
    // Follows the first child at each level and collects the types, which turns the nested cart
    // into one path from the outside in.
    const inside = ({ type, children }: any): string[] => [
      type,
      ...(children?.[0] ? inside(children[0]) : []),
    ];
    // The single bacon selection becomes two levels, an option and the modifier inside it.
    expect(inside(cartEntries[0])).toEqual(['Combo', 'Item', 'ItemOption', 'ItemOptionModifier']);
    signIn();
    const { tovarOrderId } = (await ask('PriceOrder', priced({ cartEntries }))).priceOrder;
    // One meal is 899, the price found above, plus extras of 300 and 80, which makes 1279. Two of
    // them come to 2558 cents, so the extras are doubled along with the combo.
    expect((await readOrder(tovarOrderId)).cart.subTotalCents).toBe(2 * (899 + 2 * 150 + 80));
    // The outer storeId survives the spread because priced() returns nothing but input. The cart
    // thus names store 1101 and is rebuilt for 1102.
    const rehydrated = await ask('RehydrateCart', { storeId: '1102', ...priced() });
    expect(rehydrated.rehydrateCart.cartEntries[0].vendorConfigs.brink.constantPlu).toBeTruthy();
  });

  it('takes an order from its price to the counter, once', async () => {
    const loyaltyId = signIn();
    const pointsNow = async () => (await ask('LoyaltyUser', { loyaltyId })).loyaltyUserV2.points;
    const before = await pointsNow();
    const { tovarOrderId, input } = await placeOrder({ fdAccountId: 'account-visa' });
    // No time has passed since the commit, so the payment is still under way.
    expect((await readOrder(tovarOrderId)).status).toBe('PAYMENT_REQUESTED');
    // Sends the very same commit again. It must be accepted without a second effect, which the
    // points below show: they rise by 119, not 238.
    await ask('CommitOrder', { input, skipCoolingPeriod: true });
    sandbox.world.clock.advance(2000);
    // Tax is 7 percent, rounded: 83.86 becomes 84, and 1198 + 84 = 1282. Points are one for each
    // ten cents of the subtotal, rounded down, so 119.8 gives 119.
    expect(await readOrder(tovarOrderId)).toMatchObject({
      status: 'INSERT_SUCCESSFUL',
      cart: { subTotalCents: 1198, taxCents: 84, totalCents: 1282 },
      loyaltyTransaction: { pointsEarned: 119 },
    });
    expect(await pointsNow()).toBe(before + 119);
    expect(
      (await ask('UpdateOrderMutation', { input: { tovarOrderId, fireOrderIn: 60 } })).updateOrder
        .fireOrderIn,
    ).toBe(60);
    expect(
      (await ask('CheckRefundEligibility', { tovarOrderId })).checkRefundEligibility.eligible,
    ).toBe(true);
    const { userOrders } = await ask('GetUserOrders', { limit: 2 });
    // The count covers all of the guest's orders, not the page of two: seven seeded ones and the
    // new one, which comes first.
    expect([userOrders.count, userOrders.orders[0].tovarOrderId]).toEqual([8, tovarOrderId]);
    expect((await ask('GetUserOrder', { id: tovarOrderId })).order.orderNumberFormatted).toMatch(
      /^#/,
    );
    const { latestPaymentTransaction } = await ask('LatestPaymentTransaction');
    expect(latestPaymentTransaction.orderId).toBe(tovarOrderId);

    // Store 1102 does not have this item. Pricing goes through all the same, and the entry comes
    // back among the unavailable ones instead of failing the order.
    const missing = { cartEntries: [{ lineId: 'b', sanityId: 'item-rings' }], storeId: '1102' };
    const { priceOrder } = await ask('PriceOrder', priced(missing));
    expect((await readOrder(priceOrder.tovarOrderId)).cart.unavailableCartEntries).toEqual([
      { lineId: 'b', sanityId: 'item-rings' },
    ]);
    await control('refund', { order: tovarOrderId });
    // The refund also takes its time, so the clock has to move before the status and the points
    // change.
    sandbox.world.clock.advance(1000);
    expect((await readOrder(tovarOrderId)).status).toBe('REFUND_SUCCESSFUL');
    // Refunding takes the earned points back as well as the money.
    expect(await pointsNow()).toBe(before);
    signIn('invitee@velkaro.example');
    // Another guest's order is reported as not found, so the answer does not reveal that it
    // exists.
    expect(await refusal('GetOrder', { id: tovarOrderId })).toBe('ORDER_NOT_FOUND');
  });

  // Each row has the last digits of a card and the statuses an order passes through with it. The
  // failure can come at the payment, in validation, or after a successful payment when the order
  // is inserted. With null the commit names no payment at all.
  it.each([
    ['0002', ['PAYMENT_REQUESTED', 'PAYMENT_ERROR']],
    ['0119', ['PAYMENT_REQUESTED', 'PAYMENT_SUCCESSFUL', 'INSERT_ERROR']],
    ['0341', ['PAYMENT_REQUESTED', 'VALIDATION_ERROR']],
    [null, ['PAYMENT_REQUESTED', 'PAYMENT_ERROR']],
  ])('fails to place an order paid with %j', async (last4, statuses) => {
    const loyaltyId = signIn();
    const { tovarOrderId } = await placeOrder(last4 ? client.cardEndingIn(last4) : {});
    // A Set keeps the order in which values were first added and drops repeats, so a status seen
    // in two readings is listed once.
    const seen = new Set<string>();
    // The steps add up: the readings are taken 0, 500 and 1500 milliseconds after the commit.
    for (const milliseconds of [0, 500, 1000]) {
      sandbox.world.clock.advance(milliseconds);
      seen.add((await readOrder(tovarOrderId)).status);
    }
    expect([...seen]).toEqual(statuses);
    // The member starts with 1240 points, and a failed order must neither add to them nor take
    // from them.
    expect((await ask('LoyaltyUser', { loyaltyId })).loyaltyUserV2.points).toBe(1240);
  });

  it('takes rewards and offers off the subtotal, and a gift card back when it refunds', async () => {
    signIn();
    // Picks the fifth reward of the list, which the discounts below show to be worth one burger,
    // 599 cents.
    const [reward] = (await ask('LoyaltyUnauthenticatedRewards')).loyaltyRewardsV2.slice(4);
    // Three burgers are 1797 cents. The reward takes off 599 and the first offer 200, which leaves
    // 998, with 70 tax and a total of 1068. The delivery offer adds no discount, since the order
    // is a takeout.
    const more = {
      cartEntries: [{ ...burger, quantity: 3 }],
      rewardsApplied: [{ cartId: 'a', rewardId: reward.id, timesApplied: 1 }],
      appliedOffers: [{ id: 'engine-offer-two-off' }, { id: 'engine-offer-delivery' }],
    };
    // Both orders are priced before either is committed, so the reward is granted to each at that
    // stage and the shortage shows up later.
    const ids = [];
    for (let count = 0; count < 2; count += 1) {
      ids.push((await ask('PriceOrder', priced(more))).priceOrder.tovarOrderId);
    }
    sandbox.world.clock.advance(1000);
    const balance = async () =>
      (await ask('PrepaidByNumber', { cardNumber: '6006491234560007' })).prepaidByNumber.balance;
    // Commits one after the other, not in parallel, so that the first order is the one that gets
    // the points.
    for (const tovarOrderId of ids) {
      const input = { tovarOrderId, fdAccountId: 'account-gift' };
      await ask('CommitOrder', { input, skipCoolingPeriod: true });
    }
    sandbox.world.clock.advance(1000);
    const [order, second] = await Promise.all(ids.map(readOrder));
    expect(order.cart).toMatchObject({ subTotalCents: 998, taxCents: 70, totalCents: 1068 });
    expect(order.cart.discounts.map(({ value }: { value: number }) => value)).toEqual([599, 200]);
    // The points are there for one of the two.
    expect([order.status, second.status]).toEqual(['INSERT_SUCCESSFUL', 'VALIDATION_ERROR']);
    // Charged for one order: 1750 - 1068 = 682. The order that failed validation took nothing from
    // the card.
    expect(await balance()).toBe(1750 - 1068);
    await control('refund', { order: order.tovarOrderId });
    // A second refund is turned down with 409, and the balance returns to 1750 once, not beyond
    // it.
    expect((await control('refund', { order: order.tovarOrderId })).status).toBe(409);
    expect(await balance()).toBe(1750);

    const { tovarOrderId } = (await ask('PriceOrder', priced())).priceOrder;
    sandbox.world.clock.advance(1000);
    // This account makes the commit itself fail. The failing cards in the test above are accepted
    // at first and show their failure later, in the order's status.
    const input = { tovarOrderId, fdAccountId: 'account-visa-ca' };
    expect(await refusal('CommitOrder', { input, skipCoolingPeriod: true })).toBe(
      'PAYMENTS_DETAILS_ERROR',
    );
  });

  // The zip decides the outcome: one delivery runs to its end, the other is cancelled and stays
  // so.
  it.each([
    ['33132', ['ORDER_CREATED', 'DRIVER_AT_STORE', 'ORDER_PICKED_UP', 'ORDER_DROPPED_OFF']],
    ['90001', ['ORDER_CREATED', 'ORDER_CANCELLED', 'ORDER_CANCELLED', 'ORDER_CANCELLED']],
  ])('delivers to %s as far as it goes', async (zip, statuses) => {
    signIn();
    const delivery = { dropoff: { ...dropoff, zip }, tipCents: 200 };
    // The delivery part sits beside input, not inside it.
    const order = { ...priced({ serviceMode: 'DELIVERY' }), delivery };
    const { tovarOrderId } = (await ask('PriceOrder', order)).priceOrder;
    sandbox.world.clock.advance(1000);
    const input = { tovarOrderId, fdAccountId: 'account-visa' };
    const before = (await readOrder(tovarOrderId)).cart.totalCents;
    // The tip may still change at the commit. The 500 replaces the earlier 200, so the total grows
    // by the difference of 300.
    await ask('CommitOrder', { input, delivery: { ...delivery, tipCents: 500 } });
    expect((await readOrder(tovarOrderId)).cart.totalCents).toBe(before + 300);
    // An array this time, so repeated statuses stay in and the cancelled delivery is listed at
    // each later reading.
    const seen = [];
    // Minutes since the previous reading, so the status is read 0, 9, 13 and 25 minutes after the
    // commit.
    for (const minutes of [0, 9, 4, 12]) {
      sandbox.world.clock.advance(minutes * 60_000);
      seen.push((await ask('DeliveryOrderStatus', { id: tovarOrderId })).order.delivery.status);
    }
    expect(seen).toEqual(statuses);
  });

  it('keeps cards, gift cards and favourites', async () => {
    signIn();
    expect((await ask('userPaymentInformation')).storedPaymentMethods).toHaveLength(2);
    expect((await ask('paymentConfig', {}, 'CA')).paymentConfig.frontendIntegration).toBe(
      'CHASE_ORBITAL',
    );
    expect((await ask('paymentPreferences')).paymentPreferences.reloadAmount).toBe(2500);
    await ask('addPaymentMethod', { input: { encryptedCard: 'card-1881' } });
    const { storedPaymentMethods } = await ask('storedPaymentMethods');
    // The new card comes after the two the guest began with, hence index 2.
    const id = { storedPaymentMethodId: storedPaymentMethods[2].id };
    expect(storedPaymentMethods[2].last4).toBe('1881');
    await ask('updateDefaultPaymentMethod', { input: id });
    // Deletes the card that has just been made the default, which is allowed.
    expect((await ask('deletePaymentMethod', { input: id })).deletePaymentMethod.success).toBe(
      true,
    );
    const gift = { sourceCardNumber: '6006491111111111' };
    // The guest's own card holds 1750, and the other card's 2500 are added to it.
    expect((await ask('mergePrepaid', { input: gift })).mergePrepaid.prepaidDetails.balance).toBe(
      4250,
    );
    // Merging uses the source card up, so the same number is not found the second time.
    expect(await refusal('mergePrepaid', { input: gift })).toBe('CARD_NOT_FOUND');
    // This amount makes the bank decline. The decline arrives as a code in a normal answer, not as
    // a refusal.
    const load = { amount: 6666, storedPaymentMethodId: 'account-visa' };
    expect((await ask('reloadPrepaid', { input: load })).reloadPrepaid).toEqual({
      code: 'BANK_DECLINED',
    });
    const reload = {
      countryCode: 'US',
      fdAccountId: 'account-visa',
      fundValue: 1000,
      prepaidFdAccountId: 'account-gift',
    };
    // 4250 + 1000 = 5250, so the declined reload before it added nothing.
    expect((await ask('PrepaidsReload', { input: reload })).prepaidsReload.currentBalance).toBe(
      5250,
    );
    // Reads the card by its number to show that the reload by account id reached the same card.
    expect(
      (await ask('PrepaidByNumber', { cardNumber: '6006491234560007' })).prepaidByNumber.balance,
    ).toBe(5250);
    const { encryptionDetails } = await ask('GetEncryptionDetails');
    expect(encryptionDetails.fdPublicKey.length).toBeGreaterThan(300);
    const card = (last4: string) => ({ firstDataInput: client.cardEndingIn(last4) });
    expect(await refusal('AddCreditAccount', { input: card('0402') })).toBe('CARD_REFUSED');
    // A guest on a journey: the card is good where it was saved.
    await ask('AddCreditAccount', { input: card('4444') }, 'CA');
    const { userAccounts } = await ask('UserAccounts', { feCountryCode: 'CAN' }, 'CA');
    expect(userAccounts.accounts[2].orbitalIdentifier).toBeTruthy();
    expect(
      (await ask('applePayValidation', { input: { validationUrl: 'x' } })).validateApplePay.nonce,
    ).toBeTruthy();

    const favorite = { name: 'Friday', entries: [burger] };
    const { favoriteId } = (await ask('CreateFavorite', { input: favorite })).createFavorite;
    // Sends the whole favourite again, entries included, with the new name.
    await ask('UpdateFavorite', { favoriteId, input: { ...favorite, name: 'Monday' } });
    expect((await ask('GetUserFavorite', { favoriteId })).userFavorite.name).toBe('Monday');
    // There are two favourites now, the seeded one and the new one, so a page of one must say
    // where to go on.
    expect((await ask('GetUserFavoritesRefs', { limit: 1 })).userFavorites.resumeAfter).toBe('1');
    await ask('DeleteFavorite', { favoriteId });
    const { userFavorites } = await ask('GetUserFavorites');
    // Read after the deletion, so both lists have to leave the deleted favourite out to agree on
    // the count.
    expect(await ask('GetUserReorderFavorites')).toMatchObject({
      userFavorites: { count: userFavorites.count },
    });
  });

  it('earns and spends points, offers and quests', async () => {
    const loyaltyId = signIn();
    const user = { loyaltyId };
    // Runs a query whose answer sits under loyaltyUserV2. Without a where the key is undefined and
    // drops out when the variables are written as JSON.
    const list = async (name: string, where?: object) =>
      (await ask(name, { loyaltyId, where })).loyaltyUserV2;
    // Seven seeded orders and the four older entries of the guest's history.
    expect((await list('LoyaltyUserTransactions')).transactions).toHaveLength(11);
    expect((await list('LoyaltyUserRewards')).rewards[0]).toMatchObject({ locked: false });
    // Without an account there are no points to spend, so the first reward is locked and lacks its
    // full price of 250, while the member above finds the first one unlocked.
    const guestRewards = (await ask('LoyaltyUnauthenticatedRewards')).loyaltyRewardsV2;
    expect(guestRewards[0]).toMatchObject({
      locked: true,
      remainingPointsNeededForRedemption: 250,
    });
    await ask('LoyaltyEngineRewards', user);

    const where = { omitInvalids: true, subtotalAmount: 500, serviceMode: 'TAKEOUT' };
    const valid = (await ask('GetLoyaltyOffers', { loyaltyId, where })).loyaltyOffersV2;
    // Same conditions, but the offers that do not meet them are kept. Two more come back than in
    // the filtered list.
    const { offers } = await list('LoyaltyUserOffers', { ...where, omitInvalids: false });
    expect(offers.length - valid.length).toBe(2);
    await ask('LoyaltyOffers', { ids: ['engine-offer-duo'] });
    const grouped = { includeOfferGroups: true };
    expect((await list('LoyaltyUserOfferItems', grouped)).offerItems[0].offers).toHaveLength(2);
    await ask('LoyaltyOfferItems', { where: grouped });
    await ask('LoyaltyNotificationsRedeemable', user);
    await list('LoyaltyUserPromotions');

    const code = { code: 'shake', loyaltyId };
    const check = await ask('LoyaltyValidatePromotionCode', { input: code });
    // Validating says whether the code could be used and does not use it.
    expect(check.loyaltyValidatePromotionCode).toMatchObject({ isValid: true, isRedeemed: false });
    await ask('LoyaltyRedeemPromoCode', { input: code });
    // Called twice on purpose: the first call redeems the code, the second finds it used.
    const redeem = async () =>
      (await ask('LoyaltyRedeemPromotionCode', { input: code })).loyaltyRedeemPromotionCode;
    expect(await redeem()).toMatchObject({ isRedeemed: true });
    expect(await redeem()).toMatchObject({ isRedeemed: false, reason: 'REDEEMED_CODE' });
    // The code has brought exactly one more offer, however often it was sent.
    expect((await list('LoyaltyUserOffers')).offers).toHaveLength(offers.length + 1);
    // The older operations want the user's id, which is the loyalty id without its prefix.
    const older = { code: 'EXPIRED', cognitoId: loyaltyId.slice('loyalty-'.length) };
    const expired = await ask('PromotionValidatePromoCode', { ...older, offers: [] });
    expect(expired.validatePromoCode.reason).toBe('EXPIRED_CODE');
    await ask('PromotionRedeemPromoCode', older);

    expect((await control('quest', { quest: 'point' })).status).toBe(400);
    const { quests } = await list('GetLoyaltyQuests');
    expect(quests[0].status).toBe('NOT_ENROLLED');
    // Enrolment has to come before the order, so that the order can count towards the quest.
    const activated = await ask('ActivateQuest', { loyaltyId, questId: quests[0].id });
    expect(activated.loyaltyActivateQuest.status).toBe('ACTIVATED');
    expect((await list('LoyaltyBadges')).badges).toHaveLength(1);
    // This order fulfils the first step of the quest and leaves the second open. The step is
    // complete without moving the clock after the commit.
    const breakfast = [{ lineId: 'm', sanityId: 'item-egg-muffin' }];
    await placeOrder({ fdAccountId: 'account-visa' }, { cartEntries: breakfast });
    const [quest] = (await list('GetLoyaltyQuests')).quests;
    expect(quest.steps.map(({ status }: { status: string }) => status)).toEqual([
      'COMPLETED',
      'NOT_COMPLETED',
    ]);
    // The order itself earns 41 points, and 50 more come on top of the starting 1240.
    expect((await ask('LoyaltyUser', user)).loyaltyUserV2.points).toBe(1240 + 41 + 50);
    const { notifications } = await list('LoyaltyUserNotifications', { wasRead: false });
    const ids = notifications.map(({ id }: { id: string }) => id);
    await ask('MarkLoyaltyNotificationsAsRead', { input: { ids } });
    // Marking notifications as read takes them out of the unread list.
    expect((await list('LoyaltyUserNotifications', { wasRead: false })).notifications).toEqual([]);

    await ask('LoyaltyUpdateIdAndPay', { loyaltyId, idAndPayInput: { enabled: true } });
    const partner = await ask('LoyaltyMarquellEligibility', { input: { authz: 'a' } });
    expect(partner.loyaltyGetMarquellEligibility.eligible).toBe(true);
    await ask('LoyaltyGetMarquellPartnerCodeByLoyaltyId', user);
    await ask('LoyaltyLinkMarquellAccount', {
      input: { accessToken: 'a', refreshToken: 'r', loyaltyId },
    });
    expect((await ask('LoyaltyUser', user)).loyaltyUserV2).toMatchObject({
      idPay: { enabled: true },
      partnerUserData: [{ status: 'ACTIVE' }],
    });
    const contentOfOffers = async () =>
      (await list('LoyaltyUserOffers')).offers.map(({ sanityId }: any) => sanityId);
    // The offer is there while the partner account is linked and goes when the link ends.
    expect(await contentOfOffers()).toContain('offer-thanks');
    await control('end-partner-links', {});
    expect(await contentOfOffers()).not.toContain('offer-thanks');
  });

  it('gives the till a short code that ends', async () => {
    const loyaltyId = signIn();
    // The reward pays for the coffee in points, 250 of them, as the sum at the end of the claim
    // shows.
    const coffee = {
      incentive: { id: 'engine-reward-item-coffee', type: 'REWARD' },
      productId: 'item-coffee',
      quantity: 1,
    };
    const order = { loyaltyId, inRestaurantOrder: [coffee] };
    const storedPaymentMethodId = 'account-gift';
    // Stores the gift card as the means of payment, so that a claim at the till can charge it.
    const idAndPayInput = { enabled: true, storedPaymentMethodId };
    await ask('LoyaltyUpdateIdAndPay', { loyaltyId, idAndPayInput });
    const { password: otp } = (await ask('LoyaltyGenerateOtp', order)).loyaltyGenerateOtp;
    const status = async () => (await ask('orderSelection', { otp })).loyaltyOrderSelection.status;
    expect(await status()).toBe('PENDING');
    // The till claims the same code twice. The second claim must change nothing: one payment of
    // 500 is found, and the points move once, 1240 - 250 + 50 = 1040.
    for (const cents of [500, 500]) await control('claim', { code: otp, cents });
    expect(await status()).toBe('CLAIMED');
    sandbox.world.clock.advance(1000);
    const { latestPaymentTransaction } = await ask('LatestPaymentTransaction');
    expect(latestPaymentTransaction).toMatchObject({ status: 'SUCCESSFUL', amount: 500 });
    const { points } = (await ask('LoyaltyUser', { loyaltyId })).loyaltyUserV2;
    expect(points).toBe(1240 - 250 + 50);

    const ostTypes = ['OTP', 'LOYALTY_ID'];
    const many = await ask('CreateOrderSelectionByMultipleType', { ...order, ostTypes });
    // Keeps the two fields that the lookup takes as input and drops the rest of the answer.
    const input = many.loyaltyCreateOrderSelectionByMultipleType.map(({ key, ostType }: any) => ({
      key,
      ostType,
    }));
    expect(
      (await ask('orderSelectionByMultipleType', { input })).loyaltyOrderSelectionByMultipleType,
    ).toHaveLength(2);
    const one = await ask('CreateOrderSelectionByType', { ...order, ostType: 'OTP' });
    const { key } = one.loyaltyCreateOrderSelectionByType;
    await ask('orderSelectionByType', { key, ostType: 'OTP' });
    // Six minutes are enough for the code to end, after which its key is no longer found.
    sandbox.world.clock.advance(6 * 60_000);
    expect(await refusal('orderSelectionByType', { key, ostType: 'OTP' })).toBe(
      'HashSetNotFoundError',
    );

    const survey = { loyaltyId, smgCode: '12345678901234567890' };
    expect((await ask('ProcessSmgCode', survey)).loyaltyProcessSmgCode.status).toBe('ACCEPTED');
    // A survey code is good for one use. Sending it again is answered with a status, not an error.
    expect((await ask('ProcessSmgCode', survey)).loyaltyProcessSmgCode.status).toBe('CODE_EXISTS');
    const transaction = { channel: 'ORDERLESS', incentives: [], loyaltyId };
    await ask('CreateOrderlessTransaction', { input: transaction });
  });

  it('has the same data after a reset', async () => {
    const read = async () => {
      // Signs in on each read, so that the second one does not lean on a session from before the
      // reset.
      signIn();
      const { orders } = (await ask('GetUserOrders')).userOrders;
      const { favorites } = (await ask('GetUserFavorites')).userFavorites;
      // Compares ids and contents and leaves out fields such as createdAt.
      return [
        orders.map(({ tovarOrderId, cart }: any) => [tovarOrderId, cart]),
        favorites.map(({ favoriteId, entries }: any) => [favoriteId, entries]),
      ];
    };
    const before = await read();
    // Takes the id of the first favourite out of the nested result. Without a real change here the
    // reset would have nothing to restore, and the comparison would prove little.
    await ask('DeleteFavorite', { favoriteId: before[1][0][0] });
    sandbox.reset();
    expect(await read()).toEqual(before);
  });

  it('knows a query by its hash once it has had the text', async () => {
    const url = `${sandbox.url}/gateway/graphql`;
    const query = '{__typename}';
    // Belongs to the exact text of the query above, so any change to that text needs a new hash.
    const hash = 'ecf4edb46db40b5132295c0291d62fb65d6759a9eedfa4d5d612dd5ec54a6b38';
    // Starts with an ampersand so that it can follow a query. Sent alone it leaves an empty first
    // parameter, which is ignored.
    const extensions = `&extensions=${JSON.stringify({ persistedQuery: { sha256Hash: hash } })}`;
    // Goes over HTTP with a plain GET, past the test client, because the hash travels in the URL.
    const get = async (search: string) => (await realFetch(`${url}?${search}`)).json();
    expect((await get(extensions)).errors[0].message).toBe('PersistedQueryNotFound');
    // Sending the text together with its hash is what registers it. From then on the hash alone is
    // enough.
    expect((await get(`query=${query}${extensions}`)).data).toEqual({ __typename: 'Query' });
    expect((await get(extensions)).data).toEqual({ __typename: 'Query' });
  });

  // Asks nothing itself but looks at what the client has sent during the suite. It has to stay
  // last, and it cannot pass when run alone.
  it('has been asked everything that the app can ask', () => {
    expect(client.neverSent()).toEqual([]);
  });
});
