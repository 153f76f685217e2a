/** @jest-environment node */
import { startSandbox, type Sandbox } from '../../server';

import { createTestClient } from './test-client';

/**
 * Filled in by beforeAll, so the client below is given a function that reads it at the time of the
 * call rather than the value, which is still undefined when the client is made.
 */
let sandbox: Sandbox;
/**
 * The helpers take the gateway's answers apart: ask gives the data of a named operation, refusal
 * the code with which one was turned down.
 */
const { ask, refusal, signIn, control, cardEndingIn } = createTestClient(() => sandbox);

beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());
// One sandbox serves all the tests, so it is reset before each. Otherwise an order placed in one
// test could start the cooling period for the next.
beforeEach(() => {
  sandbox.reset();
  signIn();
});

/* eslint-disable @typescript-eslint/no-explicit-any -- answers are read by name */
const burger = { lineId: 'a', sanityId: 'item-flame-classic', type: 'Item', quantity: 1 };

/**
 * A takeout order of one burger. What is passed as more is spread last, so it replaces whole
 * members: a test that gives cartEntries gets only its own lines.
 */
const pricing = (more: object = {}) => ({
  input: {
    brand: 'ZU',
    cartEntries: [burger],
    posVendor: 'HALVERN',
    requestedAmountCents: 0,
    serviceMode: 'TAKEOUT',
    storeAddress: {},
    storeId: '1101',
    ...more,
  },
});
const readOrder = async (id: string) => (await ask('GetOrder', { id })).order;

/**
 * Prices an order and reads it again a second later. A status follows from the order's timeline
 * and the sandbox clock, so the clock has to move before the outcome of pricing can be read.
 */
async function price(more?: object, delivery?: object) {
  const { tovarOrderId } = (await ask('PriceOrder', { ...pricing(more), delivery })).priceOrder;
  sandbox.world.clock.advance(1000);
  return readOrder(tovarOrderId);
}
/**
 * Commits the order and gives the status it has two seconds later. The cooling period is skipped,
 * because some tests pay more than once within moments.
 */
async function pay(tovarOrderId: string, payment: object) {
  await ask('CommitOrder', { input: { tovarOrderId, ...payment }, skipCoolingPeriod: true });
  sandbox.world.clock.advance(2000);
  return (await readOrder(tovarOrderId)).status;
}
const dropoff = { addressLine1: '1 Main St', city: 'Miami', zip: '33132' };

describe('an order', () => {
  it('takes another payment after one that failed, which only paying shows', async () => {
    const { tovarOrderId } = await price();
    const input = { firstDataInput: cardEndingIn('0002') };
    const { accountIdentifier } = (await ask('AddCreditAccount', { input })).addCreditAccount;
    // A card ending in 0002 can be saved, since only 0402 and 0429 are barred from that. It fails
    // when an order is paid with it, and PAYMENT_ERROR leaves the order open for the second
    // payment.
    expect(await pay(tovarOrderId, { fdAccountId: accountIdentifier })).toBe('PAYMENT_ERROR');
    expect(await pay(tovarOrderId, { fdAccountId: 'account-visa' })).toBe('INSERT_SUCCESSFUL');
  });

  it('gives the money back when the restaurant refuses it, and stays refused', async () => {
    const { tovarOrderId } = await price();
    // Here the nonce lies directly in the input, which readCard falls back to when payment has no
    // firstDataInput.
    expect(await pay(tovarOrderId, cardEndingIn('0119'))).toBe('INSERT_ERROR');
    const { latestPaymentTransaction: last } = await ask('LatestPaymentTransaction');
    // The payment and its refund are both booked at commit, the refund with a later date. After
    // the two seconds in pay it is the newest one due, and no longer pending.
    expect(last).toMatchObject({ type: 'REFUND', status: 'SUCCESSFUL', orderId: tovarOrderId });
    // INSERT_ERROR is not an open status, so place returns before it looks at the good card.
    expect(await pay(tovarOrderId, { fdAccountId: 'account-visa' })).toBe('INSERT_ERROR');
  });

  it('takes a nonce once, and keeps the card when it is asked to', async () => {
    const firstDataInput = { ...cardEndingIn('4242'), storePaymentMethod: true };
    // Two orders are needed. Committing the first one again would return early as already placed,
    // and the spent nonce would never be tried.
    const [first, second] = [await price(), await price()];
    expect(await pay(first.tovarOrderId, { payment: { firstDataInput } })).toBe(
      'INSERT_SUCCESSFUL',
    );
    const again = { tovarOrderId: second.tovarOrderId, payment: { firstDataInput } };
    // The first order was placed only seconds ago, so without skipCoolingPeriod the cooling period
    // would refuse this before the nonce is read.
    expect(await refusal('CommitOrder', { input: again, skipCoolingPeriod: true })).toBe(
      'PAYMENTS_DETAILS_ERROR',
    );
    const { accounts } = (await ask('UserAccounts', { feCountryCode: 'USA' })).userAccounts;
    expect(accounts.at(-1).credit).toMatchObject({ alias: '4242', cardType: 'VISA' });
  });

  // The parts stand in the order in which the expectation lists them: base, surcharge, service,
  // small cart, geographical. The first row adds up to 399 + 103 + 250 = 752 cents.
  it.each([
    ['a small one', '33132', 1, [399, 0, 103, 250, 0]],
    ['one beyond the causeway', '33139', 2, [399, 0, 207, 0, 150]],
    ['a large one far out', '33142', 5, [399, 200, 517, 0, 0]],
  ])('costs what its delivery costs: %s', async (_name, zip, quantity, parts) => {
    const delivery = { dropoff: { ...dropoff, zip }, quoteId: 'quote-1101', tipCents: 300 };
    const { cart, delivery: fees } = await price(
      { serviceMode: 'DELIVERY', cartEntries: [{ ...burger, quantity }] },
      delivery,
    );
    expect([
      fees.baseDeliveryFeeCents,
      fees.deliverySurchargeFeeCents,
      fees.serviceFeeCents,
      fees.smallCartFeeCents,
      fees.geographicalFeeCents,
    ]).toEqual(parts);
    expect(fees.feeCents).toBe(parts.reduce((sum, cents) => sum + cents, 0));
    const food = cart.subTotalCents + cart.taxCents;
    // The tip of 300 counts towards the total but not towards feeCents. For the large order that
    // makes food + 1116 - 599 + 300, or food + 817.
    expect(cart.totalCents).toBe(food + fees.feeCents - fees.feeDiscountCents + 300);
    // 599 is the 399 base fee plus the 200 surcharge of that row.
    expect(fees.feeDiscountCents).toBe(quantity === 5 ? 599 : 0);
  });

  it('is not delivered on another restaurant’s quote', async () => {
    // The quote names restaurant 1109 while the order is for 1101. Pricing still answers with an
    // order, and only its delivery carries the error.
    const delivery = { dropoff, quoteId: 'quote-1109' };
    const order = await price({ serviceMode: 'DELIVERY' }, delivery);
    expect(order.delivery.status).toBe('QUOTE_ERROR');
  });

  it('pays for its packaging where the town wants it', async () => {
    const cola = { lineId: 'b', sanityId: 'item-cola', type: 'Item', quantity: 2 };
    const { cart } = await price({ storeId: '1109', cartEntries: [burger, cola] });
    expect(cart.fees.map(({ name, totalCents }: any) => [name, totalCents])).toEqual([
      ['bag', 10],
      ['single_use_cup_fee', 50],
    ]);
    // The 60 cents are the bag's 10 and the 50 for cups, so packaging comes on top of subtotal and
    // tax.
    expect(cart.totalCents).toBe(cart.subTotalCents + cart.taxCents + 60);
  });

  it('gets no price as often as a test says', async () => {
    await control('price-errors', { times: 2 });
    const statuses = [];
    // The prices are asked for one after the other, so the two ordered failures are used up and
    // the third attempt succeeds.
    for (let count = 0; count < 3; count += 1) statuses.push((await price()).status);
    expect(statuses).toEqual(['PRICE_ERROR', 'PRICE_ERROR', 'PRICE_SUCCESSFUL']);
  });
});

describe('a hydrated cart', () => {
  const hydrate = async (selection: object) => {
    const input = { cart: { menuSelections: [selection] }, storeId: '1101' };
    return (await ask('HydrateCart', { channel: 'app', input })).hydrateCart.cartEntries[0];
  };

  it('wraps what a reward brings, and takes only that off', async () => {
    const bacon = { id: 'mod-bacon_1-00', quantity: 1 };
    const product = { id: burger.sanityId, quantity: 2, menuSelections: [bacon] };
    const line = await hydrate({
      id: 'reward-item-flame-classic',
      quantity: 2,
      menuSelections: [product],
    });
    expect(line).toMatchObject({
      type: 'OfferCombo',
      quantity: 2,
      children: [
        { lineId: 'loyalty', children: [{ sanityId: burger.sanityId, type: 'Item', quantity: 1 }] },
      ],
    });
    // A reward is tied to its cart line by the lineId that hydrating gave out.
    const rewardsApplied = [
      { cartId: line.lineId, rewardId: 'engine-reward-item-flame-classic', timesApplied: 1 },
    ];
    const { cart } = await price({ cartEntries: [line], rewardsApplied });
    // Two burgers at 599 with bacon at 150 each make 1498. The reward applies once and takes off
    // one burger but no bacon: 1498 - 599 = 899.
    expect(cart.subTotalCents).toBe(599 + 2 * 150);
  });

  it('gives an offer its own price, with what it brings inside', async () => {
    const menuSelections = [
      { id: 'item-flame-classic', quantity: 1 },
      { id: 'item-rings', quantity: 1 },
    ];
    const line = await hydrate({ id: 'offer-duo', quantity: 1, menuSelections });
    expect([line.type, line.children.map(({ type }: any) => type)]).toEqual([
      'OfferCombo',
      ['Item', 'ComboSlot'],
    ]);
    const appliedOffers = [{ cartId: line.lineId, id: 'engine-offer-duo', sanityId: 'offer-duo' }];
    const { cart } = await price({ cartEntries: [line], appliedOffers });
    // The offer's 499 is the price of the line itself, so no discount is listed beside it.
    expect([cart.subTotalCents, cart.discounts]).toEqual([499, []]);
  });

  it('holds nothing that isn’t sold', async () => {
    const input = { cart: { menuSelections: [{ id: 'item-moon', quantity: 1 }] }, storeId: '1101' };
    expect(await refusal('HydrateCart', { channel: 'app', input })).toBe('BAD_USER_INPUT');
    const rings = { lineId: 'b', sanityId: 'item-rings', type: 'Item' };
    // An unknown item refuses the whole cart when hydrating, whereas moving a cart to another
    // restaurant just drops the line that can't come along.
    const moved = await ask('RehydrateCart', {
      storeId: '1102',
      ...pricing({ cartEntries: [burger, rings] }),
    });
    expect(moved.rehydrateCart.cartEntries.map(({ lineId }: any) => lineId)).toEqual(['a']);
  });
});
