import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, setFlags, test } from '../fixtures';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 25.774, longitude: -80.19 } });

const prompt = (page: Page) => page.getByTestId('closest-store-prompt');
const orderHere = (page: Page) => prompt(page).getByRole('button', { name: 'Order Here' });
const chosen = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('TOVAR::STORE') ?? '{}').store?.number);

/** The guest looks at something else for a moment. */
async function leaveAndReturn(page: Page) {
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  }
}

test('a guest keeps the restaurant, and takes the nearer one at the next visit', async ({
  page,
  sandbox,
  errors,
}) => {
  await setFlags(sandbox, { 'enable-auto-select-closest-store-prompt': true });
  await chooseRestaurant(page, '1112');
  await openApp(page, '/menu');
  // The position, the search and the sheet come one after the other.
  await orderHere(page).waitFor();
  await expect(prompt(page)).toContainText('120 W Flagler St');
  await expect(orderHere(page)).toBeInViewport({ ratio: 0.99 });
  // The bar above the menu is called by what pressing it does.
  const barriers = await findBarriers(page);
  expect(barriers.filter((barrier) => !barrier.includes('service-mode-cta'))).toEqual([]);
  await prompt(page).getByRole('button', { name: 'Keep Current Restaurant' }).click();
  await expect(prompt(page)).toBeHidden();
  expect(await chosen(page)).toBe('1112');

  await leaveAndReturn(page);
  await orderHere(page).click();
  await page.getByText(/selected the closest restaurant/).waitFor();
  await expect(prompt(page)).toBeHidden();
  expect(await chosen(page)).toBe('1102');
  expect(errors).toEqual([]);
});

test('a guest who has chosen no restaurant gets the nearest', async ({ page, sandbox }) => {
  await setFlags(sandbox, { enableAutoSelectRestaurant: true });
  await openApp(page);
  await page.getByText(/selected the closest store/).waitFor();
  await expect.poll(() => chosen(page)).toBe('1102');
});
