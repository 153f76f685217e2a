import type { Page } from '@playwright/test';

import {
  chooseRestaurant,
  expect,
  openApp,
  orderButton,
  setFlags,
  signInEarlier,
  test,
} from '../fixtures';

const readMode = (page: Page) =>
  page.evaluate(() => localStorage.getItem('TOVAR::SERVICE_MODE') ?? '');

async function enterAddress(page: Page, street: string) {
  const field = page.getByTestId('delivery-modal').getByRole('textbox').first();
  // A dialog on its way out keeps the focus.
  await field.click();
  await field.fill(street);
  await page
    .getByRole('menuitem', { name: new RegExp(`^${street}`) })
    .first()
    .click();
  await page.getByTestId('alias-Home').click();
  await page.getByTestId('phone-number').fill('+13055550100');
}

test.beforeEach(async ({ page }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await openApp(page);
  await page.getByText('Order Delivery').click();
});

test('a guest has lunch brought home, and finds the address again', async ({
  page,
  sandbox,
  errors,
}) => {
  await enterAddress(page, '904 Brickell Ave');
  await page.getByTestId('deliver-here').dblclick();
  await expect(page).toHaveURL(/\/menu$/);
  expect(await readMode(page)).toContain('DELIVERY');
  const sent = (name: string) =>
    sandbox
      .received('gateway')
      .filter(({ body }) => (body as { operationName?: string }).operationName === name);
  expect(sent('GetFirstQuote')).toHaveLength(1);

  await page.getByText('Reorder', { exact: true }).click();
  await page.getByTestId('cart-continue').click();
  // A look at the address leads back to the payment.
  await page.getByTestId('checkout-store').getByRole('button').click();
  await page.getByRole('button', { name: 'Change Address' }).click();
  await enterAddress(page, '904 Brickell Ave');
  await page.getByTestId('save-info-checkbox').click();
  await page.getByTestId('deliver-here').click();
  await expect(page).toHaveURL(/\/checkout$/);
  await page.getByTestId('checkout-payment').getByRole('button').click();
  await page.getByRole('radio', { name: /Visa/i }).first().click();
  await orderButton(page).click();
  await expect(page).toHaveURL(/order-confirmation/, { timeout: 30_000 });
  await expect(page.getByText('904 Brickell Ave').first()).toBeVisible();
  // The account gets the address after the order.
  await expect.poll(() => sent('SaveDeliveryAddress')).toHaveLength(1);

  await openApp(page, '/delivery-address');
  const saved = page.getByTestId('delivery-address-item');
  await saved.getByRole('radio', { name: /904 Brickell Ave/ }).click();
  await expect(page.getByTestId('select-delivery-address')).toBeEnabled();
  await saved.getByTestId('remove-button').click();
  await page.getByTestId('confirm-remove-address').click();
  await expect(saved).toHaveCount(0);
  expect(errors).toEqual([]);
});

test('a restaurant found without its hours delivers, too', async ({ page, sandbox }) => {
  await setFlags(sandbox, { 'enable-delivery-first-quote-v2': false });
  await enterAddress(page, '904 Brickell Ave');
  await page.getByTestId('deliver-here').click();
  await expect(page).toHaveURL(/\/menu$/);
  expect(await readMode(page)).toContain('DELIVERY');
});

test('where nothing can be brought, the guest is told, and pickup stays', async ({
  page,
  errors,
}) => {
  await enterAddress(page, '1 Trouble Lane');
  await page.getByTestId('deliver-here').click();
  await expect(page.getByTestId('delivery-unavailable-for-address')).toContainText('00000');
  await page.getByTestId('use-different-address').click();

  await enterAddress(page, '2 Trouble Lane');
  await page.getByTestId('deliver-here').click();
  await expect(page.getByText('Please try again later.')).toBeVisible();
  await page.getByRole('button', { name: 'Okay' }).click();

  await page.getByTestId('modal-close-button').click();
  await page.getByRole('button', { name: 'Discard' }).click();
  await expect(page.getByText('Order Delivery')).toBeVisible();
  expect(await readMode(page)).toContain('TAKEOUT');
  expect(errors).toEqual([]);
});
