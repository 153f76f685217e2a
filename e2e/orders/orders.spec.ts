import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { findBarriers } from '../find-barriers';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  orderButton,
  signInEarlier,
  signInOnSheet,
  test,
} from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

const LUNCH = createLine('item-flame-classic', 'Flame Classic', 1198, 2);

/** Of the guest's earlier orders, the latest first. */
const earlierOrder = (index: number) => `7c${index}e41d8-52ab-4c39-9d07-1f6a3b8e5c0${index}`;
const LATEST = earlierOrder(0);
const DELIVERY = earlierOrder(3);

const control = (sandbox: Sandbox, command: string, input: object) =>
  fetch(`${sandbox.url}/__control/gateway/${command}`, {
    method: 'POST',
    body: JSON.stringify(input),
  });

async function comeIn(page: Page, restaurant: '1101' | '5101' = '1101') {
  await chooseRestaurant(page, restaurant);
  await signInEarlier(page);
}

test('a guest follows an order from the payment to the counter', async ({
  page,
  sandbox,
  errors,
}) => {
  await comeIn(page);
  await fillCart(page, [LUNCH]);
  await openApp(page, '/checkout');
  await orderButton(page).click();
  await expect(page).toHaveURL(/order-confirmation/);
  const order = new URL(page.url()).pathname.split('/').at(-1);
  await expect(page.getByTestId('order-number')).toHaveText(/\d{3}/);
  await expect(page.getByTestId('pickup-time-value')).toHaveText(/^\d+:\d\d [AP]M$/);
  await expect(page.getByTestId('order-restaurant')).toContainText('401 Biscayne Blvd');
  await page.getByTestId('order-summary').getByText('View details').click();
  const details = page.getByRole('dialog', { name: 'Order details' });
  await expect(details).toContainText('Flame Classic');

  // The restaurant is slow to answer, and the app has been closed meanwhile.
  await control(sandbox, 'order-status', { order, status: 'INSERT_REQUESTED' });
  await openApp(page, `/order-confirmation/${order}`);
  await expect(page.getByTestId('order-being-sent')).toBeVisible();
  await control(sandbox, 'order-status', { order, status: 'INSERT_SUCCESSFUL' });
  await expect(page.getByTestId('pickup-time-value')).toBeVisible();

  await page.getByTestId('modal-close-button').click();
  await page.getByTestId('order-notification').click();
  await expect(page.getByTestId('pickup-confirmed')).toBeVisible();
  expect(errors).toEqual([]);
});

test('the link to an order’s confirmation asks for the sign-in and then shows it', async ({
  page,
}) => {
  await chooseRestaurant(page);
  await openApp(page, `/order-confirmation/${LATEST}`);
  await signInOnSheet(page);
  await expect(page.getByText('Flame Classic')).toBeVisible();
  await expect(page).toHaveURL(`/order-confirmation/${LATEST}`);
});

test('a delivery is found again late, and ordered again when it was cancelled', async ({
  page,
  sandbox,
}) => {
  const move = (status: string) => control(sandbox, 'order-status', { order: DELIVERY, status });
  await comeIn(page);
  await move('ORDER_PICKED_UP');
  await openApp(page, `/order-confirmation/${DELIVERY}`);
  const progress = page.getByTestId('delivery-status');
  await expect(progress).toHaveText('Your order is on its way to you.');
  await move('DRIVER_AT_CUSTOMER');
  await expect(page.getByTestId('delivery-eta')).toHaveText('Your courier is here', {
    timeout: 20_000,
  });
  await move('ORDER_CANCELLED');
  await page.getByTestId('order-cancelled').getByRole('button', { name: 'Reorder' }).click();
  await expect(page).toHaveURL(/\/cart/);
  await expect(page.getByText('Flame Double Meal').first()).toBeVisible();
});

test('a delivery that has failed on the way promises no arrival', async ({ page, sandbox }) => {
  const move = (status: string) => control(sandbox, 'order-status', { order: DELIVERY, status });
  await comeIn(page);
  await move('ORDER_PICKED_UP');
  await openApp(page, `/order-confirmation/${DELIVERY}`);
  const promise = page.getByText("We'll bring it to your door.");
  await expect(promise).toBeVisible();
  await expect(page.getByTestId('delivery-eta')).toBeVisible();
  await move('ORDER_ABANDONED');
  await expect(page.getByTestId('delivery-status')).toHaveText(/couldn't hand over/);
  await expect(page.getByTestId('delivery-eta')).toHaveCount(0);
  await expect(promise).toHaveCount(0);
});

test('an order that was refunded says so', async ({ page, sandbox }) => {
  await comeIn(page);
  await control(sandbox, 'refund', { order: LATEST });
  // The bank takes half a second.
  sandbox.world.clock.advance(500);
  await openApp(page, `/order-confirmation/${LATEST}`);
  await expect(page.getByText('This order was refunded.')).toBeVisible();
  await expect(page.getByTestId('pickup-time-value')).toBeHidden();
});

test('an earlier order waits for a restaurant, and is forgotten without one', async ({
  page,
  context,
}) => {
  // The app starts three times here, and the finder with its map twice.
  test.slow();
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.79, longitude: -80.2 });
  await signInEarlier(page);
  const reorder = page
    .getByTestId('order')
    .first()
    .getByRole('button', { name: /Reorder/ });
  // The favorites behind it have such a button too, and may be there first.
  const orderHere = page
    .getByTestId('stores-nearby')
    .getByRole('button', { name: 'Order Here' })
    .first();
  const readCart = () =>
    page.evaluate(() => (localStorage.getItem('TOVAR::CART') ?? '').match(/"name":"Fries"/g));

  await openApp(page, '/account/orders');
  await reorder.click();
  await orderHere.waitFor();
  await page.getByTestId('modal-close-button').click();
  await page.getByTestId('nav-with-picture-icon-Menu').click();
  await orderHere.click();
  await expect(page.getByText('Burgers')).toBeVisible();
  expect(await readCart()).toBeNull();

  await page.evaluate(() => localStorage.removeItem('TOVAR::STORE'));
  await openApp(page, '/account/orders');
  await reorder.click();
  await orderHere.click();
  await expect(page).toHaveURL(/\/cart/);
  expect(await readCart()).toHaveLength(1);
});

for (const phone of [
  { region: 'US', language: 'en-US' },
  { region: 'CA', language: 'fr-CA' },
] as const) {
  test.describe(`in ${phone.language}`, () => {
    test.use({ phone, viewport: { width: 360, height: 740 } });

    test('orders can be read, reached and heard on a small phone', async ({ page, sandbox }) => {
      await comeIn(page, phone.region === 'CA' ? '5101' : '1101');
      await control(sandbox, 'order-status', { order: DELIVERY, status: 'DRIVER_AT_STORE' });
      const screens = [
        [`/order-confirmation/${LATEST}`, 'pickup-confirmed'],
        [`/order-confirmation/${DELIVERY}`, 'courier'],
        [`/orders/${LATEST}`, 'receipt-totals'],
        ...(phone.region === 'US' ? [['/account/orders', 'order'] as const] : []),
      ] as const;
      for (const [path, shown] of screens) {
        await openApp(page, path);
        await page.getByTestId(shown).first().waitFor();
        const misfits = () => page.evaluate(findMisfits, 1);
        await expect.configure({ soft: true }).poll(misfits, { message: path }).toEqual([]);
        expect.soft(await findBarriers(page), path).toEqual([]);
      }
    });
  });
}
