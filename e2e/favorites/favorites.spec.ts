import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, setFlags, signInEarlier, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

type Restaurant = Parameters<typeof chooseRestaurant>[1];

async function comeIn(page: Page, path: string, restaurant?: Restaurant) {
  await chooseRestaurant(page, restaurant);
  await signInEarlier(page);
  await openApp(page, path);
}

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();
const addProduct = (page: Page) => shown(page, 'product-home-action-button').click();

test('an order becomes a favorite, which the guest changes through the menu', async ({
  page,
  errors,
}) => {
  await comeIn(page, '/menu/recent-items');
  const order = shown(page, 'recent-order').filter({ hasText: 'Lemonade' });
  await order.getByTestId('favorite-order-button').click();
  await page.getByTestId('save-favorite-order').click();
  await expect(page.getByText('Please enter a name')).toBeVisible();
  await page.getByTestId('favorite-name').fill('  Friday ');
  await page.getByTestId('save-favorite-order').click();
  await expect(order.getByRole('button', { name: 'Remove from Favorites?' }).first()).toBeVisible();

  await openTab(page, 'Favorites');
  const favorite = shown(page, 'favorite').filter({ hasText: 'Friday' });
  await favorite.getByRole('button', { name: 'Edit Friday' }).click();
  const products = shown(page, 'favorite-entry').getByTestId('product-name');
  await expect(products).toHaveText(['Garden Flame', 'Lemonade']);
  // A line that was changed replaces the one before.
  await page.getByRole('button', { name: 'Edit Garden Flame' }).click();
  await addProduct(page);
  await expect(products).toHaveText(['Lemonade', 'Garden Flame']);
  await page.getByRole('button', { name: 'Remove Lemonade' }).click();
  await page.getByTestId('favorite-name').fill('Saturday');

  await page.getByRole('button', { name: 'Add Items' }).click();
  await page.getByText('Sides', { exact: true }).filter({ visible: true }).click();
  await page.getByText('Fries', { exact: true }).filter({ visible: true }).click();
  await addProduct(page);
  await expect(products).toHaveText(['Garden Flame', 'Fries']);
  await page.getByTestId('modal-close-button').filter({ visible: true }).last().click();
  await page.getByRole('button', { name: 'Save Changes' }).click();
  await expect(shown(page, 'favorite').first()).toContainText(/Saturday.*Garden Flame.*Fries/s);

  await shown(page, 'favorite').first().getByRole('button', { name: 'Order Now' }).click();
  await expect(page).toHaveURL('/cart');
  await expect(page.getByTestId('cart-item-label')).toHaveText(['Garden Flame', 'Fries']);
  expect(errors).toEqual([]);
});

test('a heart tells when it could not be saved, and what holds when only the answer was lost', async ({
  page,
  sandbox,
}) => {
  await comeIn(page, '/menu/recent-items');
  const heart = shown(page, 'recent-item').first().getByTestId('favorite-entry-button');
  const fail = (match: 'CreateFavorite' | 'DeleteFavorite', mode: 'error' | 'cut') =>
    sandbox.faults.add({ service: 'gateway', match, mode, times: 1 });
  await heart.waitFor();
  fail('CreateFavorite', 'error');
  await heart.click();
  await expect(page.getByText('There was an error with your favorite')).toBeVisible();
  await expect(heart).toHaveAccessibleName(/^Add to Favorites/);
  fail('CreateFavorite', 'cut');
  await heart.click();
  await expect(heart).toHaveAccessibleName(/^Remove from Favorites/);
  fail('DeleteFavorite', 'cut');
  await heart.click();
  await expect(page.getByText('Your favorite has been removed')).toBeVisible();
  await expect(heart).toHaveAccessibleName(/^Add to Favorites/);
  await heart.click();
  await expect(heart).toHaveAccessibleName(/^Remove from Favorites/);
  await openTab(page, 'Favorites');
  await expect(shown(page, 'favorite')).toHaveCount(2);
});

async function chooseBayside(page: Page) {
  const restaurant = page
    .getByTestId('stores-nearby')
    .getByTestId('store-card')
    .filter({ hasText: '401 Biscayne Blvd' });
  await restaurant.click();
  await restaurant.getByTestId('store-order-button').click();
}

for (const [list, isCartRebuilt] of [
  ['recent-items', false],
  ['favorites', true],
] as const) {
  test(`one of the ${list} waits for an open restaurant, and is ordered once`, async ({
    page,
    context,
    sandbox,
  }) => {
    await setFlags(sandbox, { 'enable-cart-hydration-on-store-change': isCartRebuilt });
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation({ latitude: 25.79, longitude: -80.2 });
    await comeIn(page, `/menu/${list}`, '1103');
    await shown(page, 'add-recent-item').first().click();
    await chooseBayside(page);
    await shown(page, 'floating-view-cart').click();
    await expect(page.getByTestId('cart-item-label')).toHaveText(['Flame Classic']);
  });
}

test('who leaves the finder without a restaurant finds nothing in the cart later', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.79, longitude: -80.2 });
  await comeIn(page, '/menu/favorites', '1103');
  await shown(page, 'add-recent-item').first().click();
  await page.getByTestId('stores-nearby').waitFor();
  await page.getByRole('button', { name: /^Close/ }).click();
  await shown(page, 'service-mode-cta').click();
  await chooseBayside(page);
  await expect(page).toHaveURL('/menu/favorites');
  await expect(page.getByText('401 Biscayne Blvd').filter({ visible: true }).first()).toBeVisible();
  await expect(shown(page, 'floating-view-cart')).toHaveCount(0);
});

for (const phone of [
  { region: 'US', language: 'en-US' },
  { region: 'CA', language: 'fr-CA' },
] as const) {
  test.describe(`in ${phone.language}`, () => {
    test.use({ phone, viewport: { width: 360, height: 740 } });

    test('favorites can be read, reached and heard on a small phone', async ({ page }) => {
      await comeIn(page, '/menu/favorites', phone.region === 'CA' ? '5101' : '1101');
      const check = async (name: string) => {
        const misfits = () => page.evaluate(findMisfits, 1);
        await expect.configure({ soft: true }).poll(misfits, { message: name }).toEqual([]);
        expect.soft(await findBarriers(page), name).toEqual([]);
      };
      await shown(page, 'add-recent-item').first().waitFor();
      await check('favorites');
      await page
        .getByRole('button', { name: /^(Edit|Modifier) / })
        .first()
        .click();
      await shown(page, 'favorite-entry').first().waitFor();
      await check('editor');
      await openApp(page, '/menu/recent-items');
      await shown(page, phone.region === 'CA' ? 'list-empty' : 'add-recent-item')
        .first()
        .waitFor();
      await check('recent items');
    });
  });
}
