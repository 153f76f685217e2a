import type { Page } from '@playwright/test';

import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  openLink,
  signInEarlier,
  test,
} from '../fixtures';

const FRIES = createLine('item-fries', 'Fries', 299);

const tab = (page: Page, name: string) => page.getByTestId(`nav-with-picture-icon-${name}`);

test('every tab opens, keeps its screen and has the header that belongs to it', async ({
  page,
  errors,
}) => {
  await chooseRestaurant(page);
  // My Code asks everybody else to sign in.
  await signInEarlier(page);
  await openApp(page);
  const tabs = [
    { name: 'Menu', path: '/menu', hasHeader: false },
    { name: 'My-Code', path: '/my-code', hasHeader: true },
    { name: 'Offers', path: '/offers', hasHeader: true },
    { name: 'Rewards', path: '/rewards', hasHeader: true },
    { name: 'Home', path: '/', hasHeader: true },
  ];
  let loads = 0;
  page.on('load', () => (loads += 1));
  for (const { name, path, hasHeader } of tabs) {
    await tab(page, name).click();
    await expect(page).toHaveURL(path);
    await expect(page.getByTestId('mobile-header').filter({ visible: true })).toHaveCount(
      hasHeader ? 1 : 0,
    );
  }
  expect(loads).toBe(0);
  expect(errors).toEqual([]);
});

test('the account drawer and the modals lie over the screen they were opened from', async ({
  page,
}) => {
  await chooseRestaurant(page);
  await openApp(page, '/offers');
  await page.getByTestId('hamburger-menu-button').filter({ visible: true }).click();
  await expect(page).toHaveURL('/account');
  await expect(tab(page, 'Offers')).toBeAttached();
  await page.goBack();
  await expect(page).toHaveURL('/offers');
  await expect(tab(page, 'Offers')).toBeVisible();
  // Going back to the first page doesn't start the app anew.
  expect(await page.getByTestId('animated-splash').count()).toBe(0);
});

test('whoever names a page of the tabs from above goes back to it, and closes the rest', async ({
  page,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [FRIES]);
  await openApp(page, '/menu/favorites');
  const ways = {
    '/menu': () => page.getByRole('button', { name: 'Add Items' }).click(),
    '/offers': () => openLink(page, 'velkaro://offers'),
  };
  for (const [path, leave] of Object.entries(ways)) {
    await page.getByTestId('floating-view-cart').click();
    await expect(page.getByTestId('cart-items')).toBeVisible();
    await leave();
    await expect(page).toHaveURL(path);
    await expect(page.getByTestId('cart-items')).toHaveCount(0);
    await expect(tab(page, 'Home')).toHaveCount(1);
  }
});

test('the menu stays beneath the cart as the guest left it, also when an earlier order leads there', async ({
  page,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [FRIES]);
  await openApp(page, '/menu');
  const lastSection = page.getByRole('link', { name: 'Sweets' });
  await lastSection.scrollIntoViewIfNeeded();
  await page.getByTestId('floating-view-cart').click();
  await expect(page.getByTestId('cart-items')).toBeVisible();
  await page.getByRole('button', { name: 'Add Items' }).click();
  await expect(lastSection).toBeInViewport();

  await page
    .getByTestId('last-order')
    .getByRole('button', { name: /Reorder/ })
    .click();
  await expect(page).toHaveURL('/cart');
  await expect(tab(page, 'Home')).toHaveCount(1);
});

test('a link deep into a group puts the first screen of the group beneath it', async ({ page }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [FRIES]);
  await openApp(page, '/cart/extras');
  await expect(page.getByTestId('extras-add-to-order-button')).toBeVisible();
  await expect(page.getByTestId('cart-items')).toBeAttached();
});

test('paths that no route has lead to a page of the content, to where it lives now, or home', async ({
  page,
}) => {
  await chooseRestaurant(page);
  await openApp(page, '/menu/section-12?lang=en&pop=1');
  await expect(page).toHaveURL('/menu/section/12?lang=en');

  await openApp(page, '/Conditions-Utilisation/');
  await expect(page.getByText('An order counts once the restaurant has it.')).toBeVisible();

  await openApp(page, '/no/such/page');
  await expect(page).toHaveURL('/');
  await expect(tab(page, 'Home')).toBeVisible();
});

test('opening /noop leaves the guest on the screen beneath', async ({ page }) => {
  await openApp(page, '/noop');
  await expect(page).toHaveURL('/');
  await expect(tab(page, 'Home')).toBeVisible();
});
