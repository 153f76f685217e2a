import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

const MIAMI = { latitude: 25.774, longitude: -80.19 };

test.use({ permissions: ['geolocation'], geolocation: MIAMI });

const tab = (page: Page, name: string) => page.getByTestId(`nav-with-picture-icon-${name}`);
const card = (page: Page, address: string, list = 'nearby') =>
  page.getByTestId(`stores-${list}`).getByTestId('store-card').filter({ hasText: address });
const orderAt = (page: Page, address: string) =>
  card(page, address).getByTestId('store-order-button').click();

async function signIn(page: Page) {
  await page.getByTestId('mobile-nav-signup-link').click();
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill('guest@velkaro.example');
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  await expect(page.getByText("You're signed in")).toBeVisible();
}

test('a guest signs in, chooses a restaurant and finds all of it again', async ({
  page: firstVisit,
  context,
  errors,
}) => {
  await openApp(firstVisit);
  await signIn(firstVisit);

  // The menu is the restaurant's, so that comes first.
  await tab(firstVisit, 'Menu').click();
  await expect(card(firstVisit, '900 Brickell Ave')).toContainText(/Closed - Opens/);
  await expect(card(firstVisit, '2900 Biscayne Blvd')).toContainText(/Closes at/);
  await expect(card(firstVisit, '1600 SW 8th St')).toContainText('Mobile ordering unavailable');
  await card(firstVisit, '3015 Grand Ave').click();
  const favorite = card(firstVisit, '3015 Grand Ave').getByRole('button', { name: /favorite/ });
  // The list moves that card to its top. A press on the way there would turn to the next list.
  await favorite.scrollIntoViewIfNeeded();
  await favorite.click();
  await expect(card(firstVisit, '3015 Grand Ave', 'favorite')).toBeAttached();
  await orderAt(firstVisit, '3015 Grand Ave');
  await expect(firstVisit).toHaveURL('/menu');
  await expect(firstVisit.getByTestId('menu-tab-fullMenu')).toBeVisible();
  await firstVisit.close();

  const page = await context.newPage();
  await openApp(page, '/menu');
  await expect(page).toHaveURL('/menu');
  await expect(page.getByTestId('menu-tab-fullMenu')).toBeVisible();
  await page.goto('/store-locator');
  await expect(page.getByTestId('stores-nearby').getByTestId('store-card').first()).toContainText(
    '3015 Grand Ave',
  );
  await page.getByTestId('tab-favorite').click();
  await expect(card(page, '3015 Grand Ave', 'favorite')).toBeInViewport();
  expect(errors).toEqual([]);
});

test('a cart keeps its restaurant until the guest agrees to another', async ({ page }) => {
  await chooseRestaurant(page, '1102');
  await openApp(page, '/menu/item/item-fries');
  await page.getByRole('button', { name: /^Add/ }).click();
  await expect(page.getByText(/added to cart/)).toBeVisible();

  const chosen = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('TOVAR::STORE') ?? '{}').store.number);
  await openApp(page, '/store-locator');
  await card(page, '401 Biscayne Blvd').click();
  await orderAt(page, '401 Biscayne Blvd');
  await page.getByTestId('dialog-cancel-btn').click();
  expect(await chosen()).toBe('1102');
  // One question a visit is enough.
  await orderAt(page, '401 Biscayne Blvd');
  await expect.poll(chosen).toBe('1101');
});

test('a link says how lunch is had each time it is pressed, and the guest has the last word', async ({
  page,
  sandbox,
}) => {
  const set = (service: string, data: object) =>
    page.request.post(`${sandbox.url}/__control/${service}`, { data });
  const news = {
    id: 'delivery',
    type: 'Captioned',
    created: 1,
    extras: { feed: 'news' },
    title: 'Have it brought',
    domain: 'See the menu',
    url: '/menu?service-mode=DELIVERY',
  };
  await set('flags', { 'show-braze-content-cards-on-homepage': true });
  await set('experiments', { 'notification-center-test': { key: 'treatment' } });
  await set('marketing', { cards: [news] });
  const chosen = () =>
    page.evaluate(() => JSON.parse(localStorage.getItem('TOVAR::SERVICE_MODE')!).serviceMode);
  await chooseRestaurant(page);
  await openApp(page);
  for (const _press of ['first', 'second']) {
    await page.getByTestId('app-header-notification-cta').filter({ visible: true }).click();
    await page.getByRole('button', { name: 'See the menu' }).click();
    await expect(page).toHaveURL(/^[^?]*\/menu\?/);
    await expect.poll(chosen).toBe('DELIVERY');

    // Back on the page whose address still says otherwise.
    await page.evaluate(() =>
      window.postMessage({
        link: `velkaro://store-locator?redirectUrl=${encodeURIComponent('/menu?service-mode=DELIVERY')}`,
      }),
    );
    await card(page, '401 Biscayne Blvd').click();
    await orderAt(page, '401 Biscayne Blvd');
    await expect(page).toHaveURL(/^[^?]*\/menu\?/);
    await tab(page, 'Home').click();
    await expect(page.getByTestId('homepage')).toBeVisible();
    expect(await chosen()).not.toBe('DELIVERY');
  }
});

test('a gateway that fails on the way is told, and the guest gets there all the same', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  sandbox.faults.add({ service: 'gateway', mode: 'absent', match: 'ValidateOTP', times: 1 });
  await signIn(page);

  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'GetNearbyRestaurants' });
  await tab(page, 'Menu').click();
  await expect(page.getByText("We couldn't load restaurants. Please try again.")).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();
  await expect(page.getByText("We Couldn't Find Restaurants")).toBeVisible();
  sandbox.faults.clear();
  await page.getByRole('button', { name: /^Close/ }).click();
  await page.getByRole('button', { name: 'Select Location' }).click();

  await card(page, '401 Biscayne Blvd').click();
  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'GetRestaurant' });
  await orderAt(page, '401 Biscayne Blvd');
  await expect(page.getByText("We couldn't process your request.")).toBeVisible();
  sandbox.faults.clear();
  await orderAt(page, '401 Biscayne Blvd');
  await expect(page).toHaveURL('/menu');
  await expect(page.getByTestId('menu-tab-fullMenu')).toBeVisible();
});

test('"back" closes the sheet, and leads from the finder to where the guest was', async ({
  page,
}) => {
  await openApp(page);
  await page.getByTestId('mobile-nav-signup-link').click();
  await expect(page.getByTestId('continue-with-email')).toBeVisible();
  await page.waitForFunction(() => window.history.state?.isLayer);
  await page.goBack();
  await expect(page.getByTestId('continue-with-email')).toBeHidden();

  await tab(page, 'Menu').click();
  await page.getByRole('button', { name: /^Close/ }).click();
  await expect(page).toHaveURL('/menu');
  await page.goBack();
  await expect(page).toHaveURL('/');
  await expect(page.getByTestId('homepage')).toBeVisible();
});

test('an address that is being typed stays when the phone finds out where it is', async ({
  page,
}) => {
  await page.addInitScript(() => {
    const known = new Promise((resolve) => Object.assign(globalThis, { locate: resolve }));
    const query = navigator.permissions.query.bind(navigator.permissions);
    navigator.permissions.query = async (permission) => {
      if (permission.name === 'geolocation') await known;
      return query(permission);
    };
  });
  await openApp(page, '/store-locator');
  const field = page.getByTestId('storelocator-autocomplete');
  await field.fill('405 Bis');
  await page.evaluate(() => (globalThis as unknown as { locate: () => void }).locate());
  await expect(page.getByTestId('stores-nearby').getByTestId('store-card').first()).toBeVisible();
  await expect(field).toHaveValue('405 Bis');
  await expect(field).toBeFocused();
});

/** The brand's orange; and a card is called by its first lines only. */
const ACCEPTED = /#d8601e|label-content-name-mismatch/;

for (const phone of [
  { region: 'US', language: 'en-US' },
  { region: 'CA', language: 'fr-CA' },
] as const) {
  test.describe(`in ${phone.language}`, () => {
    const isCanada = phone.region === 'CA';
    const toronto = { latitude: 43.6532, longitude: -79.3832 };
    test.use({
      phone,
      viewport: { width: 360, height: 740 },
      geolocation: isCanada ? toronto : MIAMI,
    });

    test('restaurants can be read, reached and heard on a small phone', async ({ page }) => {
      const check = async (name: string) => {
        const message = `${name} at 360 px`;
        const fits = () => page.evaluate(findMisfits, 1);
        await expect.configure({ soft: true }).poll(fits, { message }).toEqual([]);
        const barriers = await findBarriers(page);
        expect
          .soft(
            barriers.filter((barrier) => !ACCEPTED.test(barrier)),
            name,
          )
          .toEqual([]);
      };
      await openApp(page, '/store-locator');
      await page.getByTestId('store-order-button').waitFor();
      await check('list');
      await page.getByTestId('tab-recent').press('Enter');
      await expect(page.getByTestId('stores-recent').getByRole('heading')).toBeInViewport();
      await check('empty list');
      await openApp(page, `/store-locator/store/${isCanada ? 5101 : 1101}`);
      await page.getByTestId('store-info-modal').waitFor();
      await check('restaurant');
    });
  });
}
