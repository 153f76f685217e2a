import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { findBarriers } from '../find-barriers';
import {
  chooseCheckout,
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  orderButton,
  setFlags,
  signInEarlier,
  test,
} from '../fixtures';

const BURGER = createLine('item-flame-classic', 'Flame Classic', 599);
const CARD = { number: '5555555555554444', code: '987' };

const changeButton = (page: Page, what: 'payment' | 'reload' = 'payment') =>
  page.getByTestId(`checkout-${what}`).getByTestId('change-btn');
const placeOrder = (page: Page) => orderButton(page).click();
const isConfirmed = (page: Page) =>
  expect(page).toHaveURL(/order-confirmation/, { timeout: 20_000 });

interface Call {
  body?: { operationName?: string; variables?: { input?: Record<string, unknown> } };
}
const callsOf = async (sandbox: Sandbox, operation: string) => {
  const received = await fetch(`${sandbox.url}/__control/received?service=gateway`);
  return ((await received.json()) as Call[]).flatMap(({ body }) =>
    body?.operationName === operation ? [body.variables?.input] : [],
  );
};

function orderDelivery() {
  localStorage.setItem('TOVAR::SERVICE_MODE', JSON.stringify({ serviceMode: 'DELIVERY' }));
  const street = { addressLine1: '900 Brickell Ave', city: 'Miami', state: 'FL', zip: '33131' };
  const order = {
    deliveryAddress: { ...street, country: 'USA' },
    deliveryInstructions: '',
    quoteId: 'quote-1101',
    orderPhoneNumber: '+13055550100',
  };
  localStorage.setItem('TOVAR::ORDER', JSON.stringify(order));
}

async function openCheckout(
  page: Page,
  {
    quantity = 1,
    email,
    restaurant,
    path = '/checkout',
    isDelivery = false,
  }: Partial<{
    quantity: number;
    email: string;
    restaurant: '1101' | '5101';
    path: string;
    isDelivery: boolean;
  }> = {},
) {
  await chooseRestaurant(page, restaurant);
  if (isDelivery) await page.addInitScript(orderDelivery);
  await signInEarlier(page, email);
  const line = { ...BURGER, quantity, price: BURGER.price * quantity };
  await fillCart(page, [line]);
  await openApp(page, path);
}

async function choose(page: Page, method: string) {
  await changeButton(page).click();
  await page.getByTestId(`method-${method}`).click();
}

async function fillCardForm(page: Page, zip: string, number = CARD.number) {
  await page.getByTestId('cardNumber').pressSequentially(number);
  await page.getByTestId('expiry').pressSequentially('1240');
  await page.getByTestId('cvv').fill(CARD.code);
  await page.getByTestId('billingZip').fill(zip);
}

async function enterCard(page: Page, { isKept = true, zip = '33132', number = CARD.number } = {}) {
  await changeButton(page).click();
  await page.getByTestId('add-card').click();
  await fillCardForm(page, zip, number);
  if (!isKept) await page.getByTestId('saveCard').click();
  await page.getByTestId('add-card-continue').click();
  const brand = number === CARD.number ? /MASTERCARD/ : /VISA/;
  await expect(changeButton(page)).toHaveAccessibleName(brand);
}

/** Everything that has left the phone, and what is kept on it. */
async function readTraces(page: Page, sandbox: Sandbox) {
  const received = await fetch(`${sandbox.url}/__control/received`);
  const stored = await page.evaluate(() => JSON.stringify(Object.entries(localStorage)));
  return `${await received.text()}${stored}`;
}

for (const [country, guest, zip] of [
  ['the US', {}, '33132'],
  ['Canada', { email: 'invitee@velkaro.example', restaurant: '5101' }, 'K1A 0B1'],
] as const) {
  test.describe(`in ${country}`, () => {
    if (country === 'Canada') test.use({ phone: { region: 'CA', language: 'en-CA' } });

    for (const isKept of [true, false]) {
      test(`a new card pays, ${isKept ? 'is kept' : 'just once'}, and nobody else can read it`, async ({
        page,
        sandbox,
      }) => {
        const words: string[] = [];
        page.on('console', (message) => words.push(message.text()));
        await openCheckout(page, guest);
        await enterCard(page, { isKept, zip });
        await placeOrder(page);
        await isConfirmed(page);
        const traces = (await readTraces(page, sandbox)) + words.join('');
        expect(traces).toContain('CommitOrder');
        expect(traces).not.toMatch(/5555\D?5555\D?5555\D?4444/);
        expect(traces).not.toMatch(/\b987\b.{0,3}"?,"(cvv|securityCode)|(cvv|securityCode)\W+987/);
        expect(await callsOf(sandbox, 'AddCreditAccount')).toHaveLength(isKept ? 1 : 0);
      });
    }
  });
}

test('a typed card doesn’t pay once another method is chosen', async ({ page, sandbox }) => {
  await openCheckout(page);
  await enterCard(page, { isKept: false });
  await choose(page, 'account-visa');
  await placeOrder(page);
  await isConfirmed(page);
  expect(JSON.stringify(await callsOf(sandbox, 'CommitOrder'))).toContain('account-visa');
  expect(JSON.stringify(await callsOf(sandbox, 'CommitOrder'))).not.toContain('fdNonce');
});

test('the account’s page holds the guest’s own methods, or says that it can’t tell', async ({
  page,
  sandbox,
}) => {
  const giftCard = page.getByRole('button', { name: /Gift Card/ });
  await openCheckout(page);
  await enterCard(page, { isKept: false });
  sandbox.faults.add({ service: 'gateway', match: 'UserAccounts', mode: 'error' });
  await openApp(page, '/account/payment');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText("couldn't load", { timeout: 20_000 });
  await expect(giftCard).toHaveCount(0);
  sandbox.faults.clear();
  await openApp(page, '/account/payment');
  await expect(giftCard).toHaveText(/Transfer/);
  await expect(page.getByTestId('method-account-visa')).toBeVisible();
  await expect(page.getByTestId('method-addNewCard')).toHaveCount(0);
});

test('who leaves the card form while it saves stays where they went', async ({ page, sandbox }) => {
  await signInEarlier(page);
  await openApp(page, '/account/payment');
  await page.getByText('Add Payment Method').click();
  await fillCardForm(page, '33132');
  await page.getByTestId('nameOnCard').fill('Robin Guest');
  const isSlow = { mode: 'slow', delayMs: 2000 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'AddCreditAccount', ...isSlow });
  await page.getByTestId('save-and-continue').click();
  await page.goBack();
  await expect(page.getByText(/ends in 4444/)).toBeVisible();
  await expect(page).toHaveURL('/account/payment');
});

test('a gift card is loaded once, though the answer is lost, and keeps what a refused order leaves', async ({
  page,
  sandbox,
}) => {
  await openCheckout(page, { quantity: 4 });
  await changeButton(page, 'reload').click();
  await page.getByTestId('method-account-visa').click();
  sandbox.faults.add({ service: 'gateway', match: 'PrepaidsReload', mode: 'cut', times: 1 });
  const body = { errors: [{ message: 'No', extensions: { code: 'PAYMENTS_ERROR' } }] };
  const refusal = { mode: 'error', status: 200, body, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'CommitOrder', ...refusal });
  await placeOrder(page);
  await expect(page.getByText('the money stays on it')).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();
  await placeOrder(page);
  await isConfirmed(page);
  expect(await callsOf(sandbox, 'PrepaidsReload')).toHaveLength(1);
});

test('the older checkout pays a delivery with the wallet that was pressed', async ({
  page,
  sandbox,
}) => {
  await chooseCheckout(sandbox, 'older');
  await openCheckout(page, { path: '/cart/payment', isDelivery: true });
  const opened = page.waitForEvent('popup');
  await page.getByTestId('pay-with-PAYPAL').click();
  await (await opened).getByText('Pay', { exact: true }).click();
  await isConfirmed(page);
  expect(await callsOf(sandbox, 'CommitOrder')).toMatchObject([
    { creditType: 'PAYPAL', payment: { fullName: 'Robin Baker' } },
  ]);
});

test('who comes back without a new card or gift card finds the older checkout as it was', async ({
  page,
  sandbox,
}) => {
  await chooseCheckout(sandbox, 'older');
  await openCheckout(page, { email: 'regular@velkaro.example', path: '/cart/payment' });
  const methods = page.getByTestId('payment-options-display-toggle');
  await methods.click();
  await page.getByTestId('method-account-visa-2').click();
  const number = page.getByTestId('add-giftcard-input');
  const addGiftCard = async () => {
    await methods.click();
    await page.getByText('Add a ZU Gift Card').click();
  };
  await addGiftCard();
  await number.pressSequentially('6006491111111112');
  await page.getByTestId('save-and-continue').click();
  await page.getByTestId('error-dialog-confirm-btn').click();
  await addGiftCard();
  await number.waitFor();
  await page.goBack();
  const isAsBefore = async () => {
    await expect(page.getByTestId('payment-methods-container')).toContainText('VISA');
    await expect(page.getByTestId('continue-order')).toBeEnabled();
  };
  await isAsBefore();
  await methods.click();
  await page.getByText('Add New Debit or Credit Card').click();
  await page.getByTestId('modal-back-button').last().click();
  await page.getByTestId('cart-continue').click();
  await isAsBefore();
});

test('what the older checkout shows pays, though the cards come while the restaurant is confirmed', async ({
  page,
  sandbox,
}) => {
  await chooseCheckout(sandbox, 'older');
  sandbox.faults.add({ service: 'gateway', match: 'query UserAccounts', mode: 'error' });
  await openCheckout(page, { path: '/cart/payment' });
  const closeDialog = () => page.getByTestId('error-dialog-confirm-btn').click();
  await closeDialog();
  await expect(page.getByTestId('payment-methods-container')).toContainText('Google Pay');
  await page.getByTestId('continue-order').click();
  await page.getByTestId('error-dialog-confirm-btn').waitFor();
  sandbox.faults.clear();
  const cards = page.waitForResponse(
    (answer) => answer.ok() && /query UserAccounts/.test(answer.request().postData() ?? ''),
  );
  await closeDialog();
  await cards;
  const wallet = page.waitForEvent('popup');
  await placeOrder(page);
  await wallet;
});

test('an app that starts on the last page asks again what pays', async ({ page, sandbox }) => {
  await chooseCheckout(sandbox, 'older');
  await openCheckout(page, { path: '/cart/payment' });
  await page.getByTestId('payment-options-display-toggle').click();
  await page.getByTestId('method-account-visa').click();
  await page.getByTestId('continue-order').click();
  await expect(page).toHaveURL('/cart/payment/store-confirmation');
  await expect(page.getByTestId('place-order')).toBeVisible();
  // The start has forgotten the choice, and the gift card would pay.
  await openApp(page, '/cart/payment/store-confirmation');
  await expect(page).toHaveURL('/cart');
});

test('a new card pays in the older checkout, though the list comes late and names it otherwise', async ({
  page,
  sandbox,
}) => {
  await chooseCheckout(sandbox, 'older');
  await page.clock.install();
  await openCheckout(page, { path: '/cart/payment' });
  await page.getByTestId('payment-options-display-toggle').click();
  await page.getByText('Add New Debit or Credit Card').click();
  await page.getByTestId('nameOnCard').fill('Robin Guest');
  await fillCardForm(page, '33132');

  const answer = (match: string, data: object, delayMs = 0) =>
    sandbox.faults.add({
      service: 'gateway',
      match,
      mode: 'error',
      status: 200,
      body: { data },
      delayMs,
    });
  const __typename = 'PaymentAccount';
  const expiry = { expiryMonth: '12', expiryYear: '40' };
  const credit = { alias: '4444', cardType: 'MASTERCARD', panToken: 'token', ...expiry };
  const card = { __typename, fdAccountId: 'of-processor', orbitalIdentifier: null };
  const added = { ...card, accountIdentifier: null, credit: { ...credit, billingAddress: null } };
  const listed = { ...card, accountIdentifier: 'new', credit, prepaid: null, paypal: null };
  const userAccounts = { count: 1, accounts: [listed], paymentProcessor: 'FIRSTDATA' };
  answer('AddCreditAccount', { addCreditAccount: added });
  answer('query UserAccounts', { userAccounts }, 1500);
  sandbox.faults.add({ service: 'gateway', match: 'UpdateMe', mode: 'slow', delayMs: 2500 });
  await page.getByTestId('continue-order').click();
  await expect.poll(() => callsOf(sandbox, 'UserAccounts')).toHaveLength(2);
  // Nobody waits that long for the list.
  await page.clock.fastForward(5000);
  await expect(page).toHaveURL('/cart/payment/store-confirmation');
});

test.describe('across the border', () => {
  test.use({ phone: { region: 'CA', language: 'en-CA' } });

  test('a card for one order pays it, though another was stored after it', async ({
    page,
    sandbox,
  }) => {
    await openCheckout(page, { email: 'invitee@velkaro.example', restaurant: '5101' });
    await enterCard(page, { isKept: false, zip: 'K1A 0B1', number: '4000000000000259' });
    await enterCard(page, { zip: 'K1A 0B1' });
    await choose(page, 'addNewCard');
    await expect(changeButton(page)).toHaveAccessibleName(/VISA/);
    await placeOrder(page);
    await isConfirmed(page);
    const [stored] = await callsOf(sandbox, 'AddCreditAccount');
    const paid = JSON.stringify(await callsOf(sandbox, 'CommitOrder'));
    const { encryptedCardNum } = stored!.orbitalInput as { encryptedCardNum: string };
    expect(paid).toContain('encryptedCardNum');
    expect(paid).not.toContain(encryptedCardNum);
  });

  test('a card that has to be entered again loads no gift card before', async ({
    page,
    sandbox,
  }) => {
    await setFlags(sandbox, { enableGooglePay: false });
    await openCheckout(page, { quantity: 4, restaurant: '5101' });
    await placeOrder(page);
    await expect(page.getByText(/method that reloads your gift card/)).toBeVisible();
    await page.getByText('Okay', { exact: true }).click();
    await page.getByTestId('add-reload-payment-btn').click();
    await page.getByTestId('add-card').click();
    await fillCardForm(page, 'K1A 0B1');
    await page.getByTestId('add-card-continue').click();
    await expect(changeButton(page, 'reload')).toHaveAccessibleName(/MASTERCARD/);
    await placeOrder(page);
    await isConfirmed(page);
    expect(await callsOf(sandbox, 'PrepaidsReload')).toHaveLength(1);
  });
});

test.describe('a wallet', () => {
  for (const wallet of ['GOOGLE_PAY', 'PAYPAL', 'VENMO', 'CASHAPP']) {
    const [yes, no] = wallet === 'CASHAPP' ? ['Approve', 'Decline'] : ['Pay', 'Cancel'];
    test(`${wallet} pays when the guest agrees, and only then`, async ({ page, sandbox }) => {
      await fetch(`${sandbox.url}/__control/flags`, {
        method: 'POST',
        body: JSON.stringify({ 'enable-cash-app-payments': true }),
      });
      await openCheckout(page);
      await choose(page, wallet);
      const answer = async (label: string) => {
        const opened = page.waitForEvent('popup');
        await placeOrder(page);
        await (await opened).getByText(label, { exact: true }).click();
      };
      await answer(no!);
      await expect(page.getByTestId('place-order')).toBeEnabled();
      expect(await callsOf(sandbox, 'CommitOrder')).toEqual([]);
      await answer(yes!);
      await isConfirmed(page);
      expect(await callsOf(sandbox, 'CommitOrder')).toHaveLength(1);
    });
  }
});

test('a gift card’s money moves onto the guest’s own', async ({ page }) => {
  await signInEarlier(page);
  await openApp(page, '/payment/transfer-gift-card');
  await page.getByTestId('transfer-giftcard-input').pressSequentially('6006491111111111');
  await page.getByTestId('transfer-now').click();
  await expect(page.getByTestId('transfer-balance')).toHaveText('$25.00');
  await page.getByTestId('confirm-now').click();
  await expect(page.getByText('The balance has been transferred')).toBeVisible();
});

test('the older checkout tells of a wrong field when it is left, and of a refusal in Cash App', async ({
  page,
  sandbox,
}) => {
  await setFlags(sandbox, { 'enable-cash-app-payments': true });
  await chooseCheckout(sandbox, 'older');
  await openCheckout(page, { path: '/cart/payment' });
  const methods = page.getByTestId('payment-options-display-toggle');
  await methods.click();
  await page.getByText('Add New Debit or Credit Card').click();
  // Side by side they are level, and on a narrow phone they have a row each.
  const readRow = async (field: string) => (await page.getByTestId(field).boundingBox())!;
  expect((await readRow('expiry')).y).toBe((await readRow('cvv')).y);
  await page.setViewportSize({ width: 360, height: 740 });
  expect((await readRow('expiry')).width).toBe((await readRow('cvv')).width);
  expect((await readRow('expiry')).width).toBe((await readRow('cardNumber')).width);
  await page.getByTestId('cvv').fill('1');
  await page.getByTestId('cardNumber').focus();
  await expect(page.getByText('must have at least 3 digits')).toBeVisible();

  await methods.click();
  await page.getByTestId('method-CASHAPP').click();
  await page.getByTestId('pay-with-CASHAPP').click();
  const opened = page.waitForEvent('popup');
  await placeOrder(page);
  await (await opened).getByText('Decline', { exact: true }).click();
  await expect(page.getByText('Could not link Cash App Pay')).toBeVisible();
});

test('the forms say what they are to those who can’t see them', async ({ page }) => {
  await openCheckout(page);
  await changeButton(page).click();
  await page.getByTestId('add-card').waitFor();
  expect.soft(await findBarriers(page), 'methods').toEqual([]);
  await page.getByTestId('add-card').click();
  await page.getByTestId('add-card-continue').click();
  expect.soft(await findBarriers(page), 'new card').toEqual([]);
  for (const path of ['/payment/add-card', '/payment/add-gift-card']) {
    await openApp(page, path);
    await page.getByTestId('save-and-continue').waitFor();
    expect.soft(await findBarriers(page), path).toEqual([]);
  }
});
