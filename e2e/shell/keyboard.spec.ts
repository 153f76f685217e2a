import type { Locator, Page } from '@playwright/test';

import { expect, openApp, orderButton, signInEarlier, test } from '../fixtures';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 25.774, longitude: -80.19 } });

/** Goes on by Tab until it gets there. */
async function focus(page: Page, target: Locator) {
  const goOn = async () => {
    await page.keyboard.press('Tab');
    return target.evaluate((element) => element === document.activeElement);
  };
  await expect.poll(goOn, { intervals: [0] }).toBe(true);
}

test('a guest orders lunch by keys alone', async ({ page, sandbox }) => {
  const press = async (target: Locator, key = 'Enter') => {
    await focus(page, target.filter({ visible: true }));
    await page.keyboard.press(key);
  };
  await signInEarlier(page);
  await openApp(page);
  await press(page.getByTestId('nav-with-picture-icon-Menu'), 'Space');
  await press(page.getByTestId('stores-nearby').getByTestId('store-order-button'));
  await press(page.getByRole('link', { name: 'Burgers' }));
  await press(page.getByRole('link', { name: 'Flame Classic' }));
  await press(page.getByTestId('product-home-action-button'));
  await press(page.getByTestId('floating-view-cart'));
  await press(page.getByTestId('cart-continue'));

  // What a long press opens stays open when it ends.
  const change = page.getByRole('button', { name: 'Change: Drive-Thru' });
  await focus(page, change);
  await page.keyboard.down('Enter');
  await expect(change).not.toBeFocused();
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  // By then it would have faded out.
  await expect(page.getByTestId('opening-shield')).toHaveCount(0);
  await press(page.getByRole('radio', { name: 'Dine In' }), 'Space');
  await expect(page.getByRole('button', { name: 'Change: Dine In' })).toBeVisible();

  await press(orderButton(page));
  await expect(page.getByTestId('order-number')).toBeVisible();
  const ledger = await fetch(`${sandbox.url}/__control/gateway/ledger`);
  const orders = (await ledger.json()) as { payments: number[] }[];
  expect(orders.filter(({ payments }) => payments.length)).toHaveLength(1);
});
