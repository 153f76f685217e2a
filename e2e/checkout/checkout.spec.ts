import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import type { Ledger } from '../../sandbox/services/gateway/ledger';
import { findBarriers } from '../find-barriers';
import {
  chooseCheckout,
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  orderButton,
  pricedFooter,
  signInEarlier,
  test,
} from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

const LUNCH = createLine('item-flame-classic', 'Flame Classic', 1198, 2);

/** The first page of each checkout, and what opens its list of methods and takes a typed card. */
const CHECKOUTS = {
  newer: { path: '/checkout', list: 'change-btn', takeCard: 'add-card-continue' },
  older: {
    path: '/cart/payment',
    list: 'payment-options-display-toggle',
    takeCard: 'continue-order',
  },
} as const;
type Checkout = keyof typeof CHECKOUTS;

const readLedger = async (sandbox: Sandbox) =>
  (await (await fetch(`${sandbox.url}/__control/gateway/ledger`)).json()) as Ledger;
/** What guests have paid for orders that the restaurant has, in cents. */
const readPayments = async (sandbox: Sandbox) =>
  (await readLedger(sandbox))
    .filter(({ status }) => status === 'INSERT_SUCCESSFUL')
    .map(({ payments }) => payments);

async function prepareLunch(page: Page, restaurant: '1101' | '5101' = '1101') {
  await chooseRestaurant(page, restaurant);
  await signInEarlier(page);
  await fillCart(page, [LUNCH]);
}

async function openCheckout(page: Page, sandbox: Sandbox, checkout: Checkout) {
  await chooseCheckout(sandbox, checkout);
  await openApp(page, CHECKOUTS[checkout].path);
}

/** Does what the screen offers, as a hungry guest would, until there is a confirmation. */
async function getLunch(page: Page) {
  const isConfirmed = () => page.url().includes('/order-confirmation/');
  const ways = [
    'error-dialog-confirm-btn',
    'price-again-button',
    'check-order-button',
    'continue-order',
  ].map((id) => page.getByTestId(id));
  let sum = '';
  await expect(async () => {
    for (const way of ways) {
      if (await way.isVisible()) await way.click({ timeout: 1000 });
    }
    if (!isConfirmed() && (await orderButton(page).isEnabled({ timeout: 1000 }))) {
      sum = (await pricedFooter(page).innerText()).replace(/[^\d]/g, '');
      await orderButton(page).dblclick({ timeout: 1000 });
    }
    expect(isConfirmed()).toBe(true);
  }).toPass({ timeout: 45_000, intervals: [250] });
  return Number(sum);
}

const SLOW = { mode: 'slow', delayMs: 2500 } as const;
const FAULTS = [SLOW, { mode: 'error' }, { mode: 'cut' }, { mode: 'absent' }] as const;

const OPERATIONS = {
  newer: ['UserAccounts', 'PriceOrder', 'GetOrder', 'CommitOrder'],
  // From the press on, both are the same.
  older: ['CommitOrder'],
} as const;
const ROADS = (['newer', 'older'] as const).flatMap((checkout) =>
  OPERATIONS[checkout].map((operation) => ({ checkout, operation })),
);

for (const { checkout, operation } of ROADS) {
  for (const fault of FAULTS) {
    test(`one order and one payment in the ${checkout} checkout, with ${operation} ${fault.mode}`, async ({
      page,
      sandbox,
      errors,
    }) => {
      await prepareLunch(page);
      const add = () =>
        sandbox.faults.add({ service: 'gateway', match: operation, times: 1, ...fault });
      add();
      await openCheckout(page, sandbox, checkout);
      await orderButton(page)
        .or(page.getByTestId('price-again-button'))
        .or(page.getByTestId('continue-order'))
        .waitFor();
      // The orders are asked for again after the press.
      if (operation === 'GetOrder') add();

      const sum = await getLunch(page);
      expect(await readPayments(sandbox)).toEqual([[sum]]);
      expect(page.url()).toContain(
        (await readLedger(sandbox)).find((one) => one.payments[0])?.order,
      );
      expect(await page.evaluate(() => localStorage.getItem('TOVAR::CART'))).toBe('[]');
      expect(errors).toEqual([]);
    });
  }
}

for (const checkout of ['newer', 'older'] as const) {
  test(`a card that the ${checkout} checkout sees refused is told of once, and another one pays`, async ({
    page,
    sandbox,
  }) => {
    const { list, takeCard } = CHECKOUTS[checkout];
    await prepareLunch(page);
    await openCheckout(page, sandbox, checkout);
    const methods = page
      .getByTestId(/^(checkout-payment|payment-methods-container)$/)
      .getByTestId(list);
    await methods.click();
    await page.getByText('Add New Debit or Credit Card').click();
    const card = {
      cardNumber: '4000000000030405',
      expiry: '1231',
      cvv: '123',
      nameOnCard: 'Ann Guest',
      billingZip: '33132',
    };
    for (const [field, value] of Object.entries(card)) await page.getByTestId(field).fill(value);
    await page.getByTestId('saveCard').click();
    await page.getByTestId(takeCard).click();
    await orderButton(page).click();
    await expect(page.getByText('Insufficient funds')).toBeVisible();
    await page.getByTestId('error-dialog-confirm-btn').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    expect(await readPayments(sandbox)).toEqual([]);

    await methods.click();
    await page.getByTestId('method-account-visa').click();
    await getLunch(page);
    expect(await readPayments(sandbox)).toHaveLength(1);
  });
}

test('an order that nobody takes is told as such, and costs nothing', async ({ page, sandbox }) => {
  await prepareLunch(page);
  await openApp(page, '/checkout');
  await orderButton(page).waitFor();
  sandbox.faults.add({ service: 'gateway', match: 'CommitOrder', mode: 'absent' });
  await orderButton(page).click();
  await page.getByTestId('error-dialog-confirm-btn').click({ timeout: 30_000 });
  expect(await readPayments(sandbox)).toEqual([]);

  sandbox.faults.clear();
  await getLunch(page);
  expect(await readPayments(sandbox)).toHaveLength(1);
});

test('a restaurant that can’t be asked gets no order, neither now nor later', async ({
  page,
  sandbox,
}) => {
  await prepareLunch(page);
  await openCheckout(page, sandbox, 'older');
  await page.getByTestId('continue-order').click();
  await orderButton(page).waitFor();
  sandbox.faults.add({ service: 'gateway', mode: 'absent' });
  await orderButton(page).click();
  await expect(page.getByText("Your order wasn't placed")).toBeVisible({ timeout: 30_000 });
  await page.getByText('Close', { exact: true }).click();
  sandbox.faults.clear();
  await getLunch(page);
  expect(await readPayments(sandbox)).toHaveLength(1);
});

test('an order that takes half a minute to be carried out is waited for', async ({
  page,
  sandbox,
}) => {
  test.slow();
  await prepareLunch(page);
  await openApp(page, '/checkout');
  await orderButton(page).waitFor();
  const slow = { mode: 'slow', delayMs: 28_000, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'CommitOrder', ...slow });
  await orderButton(page).click();
  await expect(page).toHaveURL(/order-confirmation/, { timeout: 45_000 });
  expect(await readPayments(sandbox)).toHaveLength(1);
});

test('an order that is placed after all is confirmed by the next press, and not paid twice', async ({
  page,
  sandbox,
}) => {
  test.slow();
  await prepareLunch(page);
  const openCart = () => openApp(page, '/cart');
  const order = async () => {
    await page.getByTestId('cart-continue').click();
    await orderButton(page).click();
  };
  await openCart();
  const slow = { mode: 'slow', delayMs: 25_000, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'CommitOrder', ...slow });
  const commit = page.waitForRequest((request) => /CommitOrder/.test(request.postData() ?? ''));
  await order();
  await commit;
  await openCart();
  await expect(page.getByText("Your order wasn't placed")).toBeVisible({ timeout: 40_000 });
  await openCart();
  await expect.poll(() => readPayments(sandbox), { timeout: 40_000 }).toHaveLength(1);
  // By now the gateway would take another order.
  const body = JSON.stringify({ advanceMs: 180_000 });
  await fetch(`${sandbox.url}/__control/clock`, { method: 'POST', body });
  await order();
  await expect(page).toHaveURL(/order-confirmation/);
  expect(await readPayments(sandbox)).toHaveLength(1);
});

test('what is added while an order is being placed stays in the cart', async ({
  page,
  sandbox,
}) => {
  await prepareLunch(page);
  await openApp(page, '/cart');
  await page.getByTestId('cart-continue').click();
  await orderButton(page).waitFor();
  const slow = { mode: 'slow', delayMs: 6000, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'CommitOrder', ...slow });
  await orderButton(page).click();
  await page.goBack();
  await page.getByTestId('upsell-add-to-order-btn').first().click();
  await expect(page).toHaveURL(/order-confirmation/, { timeout: 30_000 });
  const cart = await page.evaluate(() => localStorage.getItem('TOVAR::CART'));
  expect(JSON.parse(cart!)).toEqual([expect.objectContaining({ name: 'Apple Pie' })]);
});

test('who leaves while the order is being placed finds its confirmation', async ({
  page,
  sandbox,
}) => {
  await prepareLunch(page);
  await openApp(page, '/checkout');
  sandbox.faults.add({ service: 'gateway', match: 'CommitOrder', mode: 'cut', times: 1 });
  await orderButton(page).click();
  await expect
    .poll(() => readLedger(sandbox))
    .toContainEqual(expect.objectContaining({ payments: [expect.any(Number)] }));
  await openApp(page);
  await expect(page).toHaveURL(/order-confirmation/);
  expect(await readPayments(sandbox)).toHaveLength(1);
});

for (const phone of [
  { region: 'US', language: 'en-US' },
  { region: 'CA', language: 'fr-CA' },
] as const) {
  test.describe(`in ${phone.language}`, () => {
    test.use({ phone, viewport: { width: 360, height: 740 } });

    test('the checkout can be read, reached and heard on a small phone', async ({
      page,
      sandbox,
    }) => {
      await prepareLunch(page, phone.region === 'CA' ? '5101' : '1101');
      await openApp(page, '/checkout');
      await orderButton(page).waitFor();
      const fits = () => page.evaluate(findMisfits, 1);
      await expect.configure({ soft: true }).poll(fits).toEqual([]);
      expect.soft(await findBarriers(page)).toEqual([]);
      await page.getByTestId('checkout-service-mode').getByTestId('change-btn').click();
      await page.getByRole('radio').first().waitFor();
      await expect.configure({ soft: true }).poll(fits).toEqual([]);
      expect.soft(await findBarriers(page)).toEqual([]);

      await openCheckout(page, sandbox, 'older');
      await page.getByTestId('continue-order').click();
      await page.getByRole('button', { name: /\$.*, (Take Out|Pour emporter)$/ }).waitFor();
      await expect.configure({ soft: true }).poll(fits).toEqual([]);
      expect.soft(await findBarriers(page)).toEqual([]);
    });
  });
}
