import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import {
  chooseCheckout,
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  openLink,
  orderButton,
  pressUntilGone,
  pricedFooter,
  setFlags,
  setTimeOfDay,
  signInEarlier,
  test,
} from '../fixtures';

const LUNCH = createLine('item-flame-classic', 'Flame Classic', 1198, 2);
const DELIVERY = {
  deliveryAddress: {
    addressLine1: '900 Brickell Ave',
    city: 'Miami',
    state: 'FL',
    zip: '33131',
    country: 'USA',
  },
  deliveryInstructions: '',
  quoteId: 'quote-1101',
  orderPhoneNumber: '+13055550100',
};

async function placeOrder(page: Page, sandbox: Sandbox, meanwhile?: () => Promise<void>) {
  await orderButton(page).click();
  await meanwhile?.();
  await expect(page).toHaveURL(/order-confirmation/, { timeout: 30_000 });
  const commit = sandbox
    .received('gateway')
    .map(({ body }) => body as { operationName: string; variables: Record<string, unknown> })
    .find(({ operationName }) => operationName === 'CommitOrder');
  return commit?.variables as {
    input: { fireOrderIn: number; vehicle?: unknown };
    delivery?: { tipCents?: number; instructions?: string };
  };
}

async function prepareLunch(page: Page, serviceMode: string) {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [LUNCH]);
  await page.evaluate(
    (order) => localStorage.setItem('TOVAR::ORDER', JSON.stringify(order)),
    DELIVERY,
  );
  await page.addInitScript(
    (mode) => localStorage.setItem('TOVAR::SERVICE_MODE', JSON.stringify({ serviceMode: mode })),
    serviceMode,
  );
}

/** In the checkout, at the last time that it offers. */
async function wantLunchLater(page: Page, sandbox: Sandbox) {
  await setFlags(sandbox, { 'order-injection-flow': 'TIMED_FIRE' });
  await prepareLunch(page, 'TAKEOUT');
  await openApp(page, '/checkout');
  await orderButton(page).waitFor();
  await page.getByTestId('pickup-times').getByRole('radio').last().click();
}

async function changePickup(page: Page, kind: string) {
  await page.getByTestId('checkout-service-mode').getByTestId('change-btn').click();
  const way = page.getByTestId(`service-mode-${kind}`);
  await way.waitFor();
  await pressUntilGone(way, () => way.click({ timeout: 1000 }));
}

const LANE = {
  'enable-mobile-drive-thru-service-mode': true,
  'mobile-order-drive-thru-stores': '1101',
};
const PICKUPS = [
  { kind: 'TAKEOUT', flags: {}, hasVehicle: false },
  { kind: 'EAT_IN', flags: {}, hasVehicle: false },
  { kind: 'DRIVE_THRU', flags: { 'enable-mobile-order-drive-thru-lane': true }, hasVehicle: true },
  { kind: 'MOBILE_ORDER_DRIVE_THRU', flags: LANE, hasVehicle: true },
];

for (const { kind, flags, hasVehicle } of PICKUPS) {
  test(`a guest far away has lunch ready later, by ${kind}`, async ({ page, sandbox, errors }) => {
    const phone = await page.context().newCDPSession(page);
    await phone.send('Emulation.setTimezoneOverride', { timezoneId: 'America/Los_Angeles' });
    await setTimeOfDay(page, '12:00');
    await setFlags(sandbox, { 'order-injection-flow': 'TIMED_FIRE', ...flags });
    await prepareLunch(page, kind === 'TAKEOUT' ? 'EAT_IN' : 'TAKEOUT');
    await openApp(page, '/checkout');

    await orderButton(page).waitFor();
    await changePickup(page, kind);
    if (hasVehicle) await page.getByTestId('vehicle-description').fill('  red van');

    const times = page.getByTestId('pickup-times').getByRole('radio');
    await expect(times).toHaveCount(6);
    // The clock on the wall in Miami, not on the phone.
    const now = Math.floor(sandbox.world.clock.now().getTime() / 300_000) * 300_000;
    const format = new Intl.DateTimeFormat('en-US', {
      timeStyle: 'short',
      timeZone: 'America/New_York',
    });
    const wanted = format.format(now + 30 * 60_000).replace(/\s/g, ' ');
    await times.getByText(wanted).click();

    const { input } = await placeOrder(page, sandbox);
    // In 25 to 30 minutes, less the four that the kitchen takes.
    expect(input.fireOrderIn / 60).toBeGreaterThan(20);
    expect(input.fireOrderIn / 60).toBeLessThanOrEqual(26);
    expect(JSON.stringify(input).includes('red van')).toBe(hasVehicle);
    expect(errors).toEqual([]);
  });
}

test('the cart asks again for when lunch is wanted, each time it opens', async ({
  page,
  sandbox,
}) => {
  await chooseCheckout(sandbox, 'older');
  await setTimeOfDay(page, '12:00');
  await setFlags(sandbox, { 'order-injection-flow': 'TIMED_FIRE' });
  await prepareLunch(page, 'TAKEOUT');
  await openApp(page, '/cart');
  const times = page.getByTestId('pickup-times').getByRole('radio');
  await times.nth(1).click();
  await page.getByRole('button', { name: 'Add Items' }).click();
  await page.getByTestId('floating-view-cart').click();
  await expect(times.first()).toBeChecked();

  await times.last().click();
  await page.getByTestId('cart-continue').click();
  await page.getByTestId('continue-order').click();
  const { input } = await placeOrder(page, sandbox);
  expect(input.fireOrderIn).toBeGreaterThan(0);
});

test('an order doesn’t wait for a time that the restaurant asks for no more', async ({
  page,
  sandbox,
}) => {
  await wantLunchLater(page, sandbox);
  // The app hears of it with the guest's next choice.
  await setFlags(sandbox, { 'order-injection-flow': 'INJECT_NOW' });
  await changePickup(page, 'EAT_IN');
  await expect(page.getByTestId('pickup-times')).toBeHidden();
  const { input } = await placeOrder(page, sandbox);
  expect(input.fireOrderIn).toBe(0);
});

test('a delivery doesn’t wait for the time that a pickup was wanted for', async ({
  page,
  sandbox,
  errors,
}) => {
  await wantLunchLater(page, sandbox);
  await page.getByTestId('modal-back-button').last().click();
  await page.getByTestId('modal-back-button').click();

  await page.getByText('Order Delivery').click();
  await page.getByTestId('delivery-modal').getByRole('textbox').first().fill('904 Brickell Ave');
  await page.getByRole('menuitem', { name: /^904 Brickell Ave/ }).click();
  await page.getByTestId('alias-Home').click();
  await page.getByTestId('phone-number').fill('+13055550100');
  await page.getByTestId('deliver-here').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Okay' }).click();
  await page.getByTestId('floating-view-cart').click();
  await page.getByTestId('cart-continue').click();
  await page.getByTestId('checkout-payment').getByRole('button').click();
  await page.getByRole('radio', { name: /Visa/i }).first().click();
  const { input, delivery } = await placeOrder(page, sandbox);
  expect(delivery).toBeTruthy();
  expect(input.fireOrderIn).toBe(0);
  expect(errors).toEqual([]);
});

test('a delivery that a link has asked for asks where to', async ({ page, errors }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [LUNCH]);
  await openApp(page, '/cart?service-mode=DELIVERY');
  await page.getByTestId('cart-continue').click();
  await expect(page.getByTestId('delivery-modal')).toBeVisible();
  expect(errors).toEqual([]);
});

test('the checkout goes on when a link asks for a way that the restaurant doesn’t have', async ({
  page,
  errors,
}) => {
  await prepareLunch(page, 'TAKEOUT');
  await openApp(page, '/cart');
  await page.getByTestId('cart-continue').click();
  await orderButton(page).waitFor();
  await openLink(page, 'velkaro://checkout?service-mode=MOBILE_ORDER_DRIVE_THRU');
  await expect(page.getByText(/Switched to Take Out/)).toBeVisible();
  await orderButton(page).click();
  await expect(page).toHaveURL(/order-confirmation/, { timeout: 30_000 });
  expect(errors).toEqual([]);
});

test('the older checkout leads back to the cart, which says where to, when a link makes a delivery of the order', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseCheckout(sandbox, 'older');
  // An earlier delivery has left its address.
  await prepareLunch(page, 'TAKEOUT');
  await openApp(page, '/cart');
  await page.getByTestId('cart-continue').click();
  await page.getByTestId('continue-order').click();
  await expect(page.getByTestId('store-confirmation-card')).toBeVisible();
  await openLink(page, 'velkaro://offers/offer-delivery?service-mode=DELIVERY');
  await expect(page).toHaveURL('/cart');
  await expect(page.getByTestId('store-confirmation-card')).toBeHidden();
  await expect(page.getByText('900 Brickell Ave').filter({ visible: true }).first()).toBeVisible();

  // The same when the link has started the app.
  await openApp(page, '/cart/payment?service-mode=DELIVERY');
  await expect(page).toHaveURL('/cart');
  expect(errors).toEqual([]);
});

test('the older checkout leads back to what pays when a link has led to another way of paying', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseCheckout(sandbox, 'older');
  await prepareLunch(page, 'TAKEOUT');
  await openApp(page, '/cart');
  await page.getByTestId('cart-continue').click();
  await page.getByTestId('payment-options-display-toggle').first().click();
  await page.getByTestId('method-account-visa').click();
  await page.getByTestId('continue-order').click();
  await orderButton(page).waitFor();
  // Back in the app, the guest's cards are gone for a moment, which is no choice.
  const body = { data: { userAccounts: null } };
  const none = { mode: 'error', status: 200, body, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'query UserAccounts', ...none });
  const answer = page.waitForResponse((one) =>
    /query UserAccounts/.test(one.request().postData() ?? ''),
  );
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await answer;
  await openLink(page, 'velkaro://payment/transfer-gift-card');
  await page.getByTestId('transfer-giftcard-input').waitFor();
  await expect(page.getByTestId('store-confirmation-card')).toBeAttached();
  await page.getByTestId('transfer-giftcard-input').pressSequentially('6006491111111111');
  await page.getByTestId('transfer-now').click();
  await page.getByTestId('confirm-now').click();
  await expect(page).toHaveURL('/cart/payment');
  await expect(page.getByTestId('payment-methods-container')).toContainText('Gift Card');
  expect(errors).toEqual([]);
});

test('the courier gets the tip that the guest has read', async ({ page, sandbox, errors }) => {
  // Without wallets there is nothing to choose from until the cards are there, and no tip either.
  const wallets = ['enableGooglePay', 'enable-paypal-payments', 'enable-venmo-payments'];
  await setFlags(sandbox, Object.fromEntries(wallets.map((flag) => [flag, false])));
  const slow = { mode: 'slow', delayMs: 6000, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'UserAccounts', ...slow });
  await prepareLunch(page, 'DELIVERY');
  await openApp(page, '/checkout');
  const total = page.getByTestId('checkout-footer').getByTestId('grand-total');
  const firstTotal = await total.innerText();
  const tip = page.getByTestId('checkout-tip');
  await expect(tip.getByRole('radio', { name: '$3.00 tip' })).toBeChecked();
  await orderButton(page).waitFor();
  await expect(total).toHaveText(firstTotal);
  const before = await pricedFooter(page).innerText();

  await tip.getByRole('radio', { name: 'Other tip' }).click();
  await tip.getByTestId('customTipInput').fill('60');
  await expect(tip.getByRole('alert')).toHaveText(/more than \$50/);
  await tip.getByTestId('customTipInput').fill('4,5');
  await expect(tip.getByRole('alert')).toBeHidden();
  await expect(pricedFooter(page)).not.toHaveText(before);

  await page.getByTestId('checkout-payment').getByRole('button').click();
  await page.getByRole('radio', { name: /Visa/i }).first().click();
  const { delivery } = await placeOrder(page, sandbox);
  expect(delivery?.tipCents).toBe(450);
  expect(errors).toEqual([]);
});

test('the older cart asks where and to whom the order goes', async ({ page, sandbox, errors }) => {
  await chooseCheckout(sandbox, 'older');
  await setFlags(sandbox, { 'enable-foundation-donations': true });
  await prepareLunch(page, 'DELIVERY');
  await openApp(page, '/cart');

  await page.getByTestId('delivery-unit-number').fill('12B');
  await page.getByTestId('delivery-instructions').fill('Ring twice');
  await page.getByTestId('delivery-phone-number').fill('(305) 555-0123');
  const donation = page.getByTestId('donations').getByRole('radio', { name: '$5.00' });
  await donation.click();
  await expect(donation).toBeChecked();

  const readLastPrice = () =>
    JSON.stringify(
      sandbox
        .received('gateway')
        .map(({ body }) => body as { operationName: string; variables: unknown })
        .findLast(({ operationName }) => operationName === 'PriceOrder')?.variables,
    );
  for (const said of ['12B', 'Ring twice', '+13055550123', '"isDonation":true']) {
    await expect.poll(readLastPrice).toContain(said);
  }
  expect(errors).toEqual([]);
});

test('the courier hears what the guest had written at the press', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseCheckout(sandbox, 'older');
  await prepareLunch(page, 'DELIVERY');
  await openApp(page, '/cart');
  const instructions = page.getByTestId('delivery-instructions');
  await instructions.fill('Ring twice');
  await page.getByTestId('cart-continue').click();
  await page.getByTestId('payment-options-display-toggle').first().click();
  await page.getByTestId('method-account-visa').click();
  await orderButton(page).waitFor();
  const slow = { mode: 'slow', delayMs: 3000, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'GetRestaurant', ...slow });
  const { delivery } = await placeOrder(page, sandbox, async () => {
    await page.goBack();
    await instructions.fill('Leave it with the neighbours');
  });
  expect(delivery?.instructions).toBe('Ring twice');
  expect(errors).toEqual([]);
});

test('an address that the guest wants kept is in the account once the order is placed', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseCheckout(sandbox, 'older');
  await prepareLunch(page, 'DELIVERY');
  await openApp(page, '/cart');
  await page.getByTestId('save-address').click();
  await page.getByTestId('delivery-unit-number').fill('12B');
  await page.getByTestId('cart-continue').click();
  const countSaves = () =>
    sandbox
      .received('gateway')
      .map(({ body }) => body as { operationName: string })
      .filter(({ operationName }) => operationName === 'SaveDeliveryAddress').length;
  // The gift card holds too little, and a second list says what loads it.
  await page.getByTestId('payment-options-display-toggle').first().click();
  await page.getByTestId('method-account-visa').click();

  await placeOrder(page, sandbox);
  await expect.poll(countSaves).toBe(1);
  await openApp(page, '/delivery-address');
  await expect(page.getByTestId('delivery-address-item')).toHaveText(/900 Brickell Ave.*12B/s);
  expect(countSaves()).toBe(1);
  expect(errors).toEqual([]);
});
