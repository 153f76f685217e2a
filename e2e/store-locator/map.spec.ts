import type { Page } from '@playwright/test';

import { expect, openApp, signInEarlier, test } from '../fixtures';

/** How large the page has drawn a square of its map. */
declare let widestSquare: number;

const cards = (page: Page) => page.getByTestId('stores-nearby').getByTestId('store-card');
const map = (page: Page) => page.getByTestId('store-locator-map');
const pin = (page: Page, address: string) => map(page).getByRole('button', { name: address });
const search = (page: Page) => page.getByTestId('storelocator-autocomplete');

/** Moves the map as a thumb does, and lets it run out. */
async function dragMap(page: Page, x: number, y: number) {
  const box = (await map(page).boundingBox())!;
  const [startX, startY] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(startX, startY);
  await page.mouse.down();
  await page.mouse.move(startX + x, startY + y, { steps: 10 });
  await page.mouse.up();
}

test('a guest looks around an address; the map follows the list, and the list the map', async ({
  page,
  errors,
}) => {
  await openApp(page, '/store-locator');
  await search(page).fill('405 Bis');
  await page.getByRole('menuitem', { name: /^405 Biscayne Blvd/ }).click();
  await expect(cards(page).first()).toContainText('401 Biscayne Blvd');
  await expect(pin(page, '401 Biscayne Blvd')).toBeInViewport({ ratio: 0.99 });
  await expect(map(page).getByLabel('User location marker')).toBeInViewport({ ratio: 0.99 });

  // From the list to the map …
  const brickell = cards(page).filter({ hasText: '900 Brickell Ave' });
  await brickell.click();
  await expect(pin(page, '900 Brickell Ave')).toBeInViewport({ ratio: 0.99 });
  // … and back.
  await pin(page, '120 W Flagler St').click();
  await expect(cards(page).first()).toContainText('120 W Flagler St');

  const here = page.getByTestId('search-this-area-button');
  await expect(here).toBeHidden();
  for (let time = 0; time < 6; time += 1) await dragMap(page, 150, -200);
  await here.click();
  await expect(cards(page).first()).toContainText('3015 Grand Ave');
  await expect(pin(page, '3015 Grand Ave')).toBeInViewport({ ratio: 0.99 });
  await expect(here).toBeHidden();
  expect(errors).toEqual([]);
});

test.describe('where the guest is known', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 25.774, longitude: -80.19 } });

  test('a restaurant is found in the list while the maps are away', async ({ page, sandbox }) => {
    sandbox.faults.add({ service: 'map-tiles', mode: 'absent' });
    sandbox.faults.add({ service: 'maps', mode: 'absent' });
    await openApp(page, '/store-locator');
    await page.getByTestId('search-store-sm-button').click();
    await search(page).fill('Biscayne');
    await expect(page.getByText('No locations match your search')).toBeVisible();
    await search(page).press('Escape');
    await cards(page).filter({ hasText: '401 Biscayne Blvd' }).click();
    await page.getByTestId('store-order-button').first().click();
    await expect(page).toHaveURL('/');
  });
});

test.describe('far from any restaurant', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: 47.37, longitude: 8.54 } });

  test('a guest finds one by its city, and the map comes along without drawing giants', async ({
    page,
  }) => {
    await openApp(page, '/store-locator');
    await expect(page.getByText('No Restaurants Nearby')).toBeVisible();
    await page.getByTestId('search-store-sm-button').click();
    await search(page).fill('Miami');
    await map(page).evaluate((frame) => {
      Object.assign(globalThis, { widestSquare: 0 });
      const measure = () => {
        const widths = [...frame.querySelectorAll('img')].map(
          (it) => it.getBoundingClientRect().width,
        );
        widestSquare = Math.max(widestSquare, ...widths);
        requestAnimationFrame(measure);
      };
      measure();
    });
    await page.getByTestId('address-suggestion').first().click();
    await expect(cards(page).first()).toContainText('401 Biscayne Blvd');
    await expect(map(page).getByRole('button')).not.toHaveCount(0);
    expect(await page.evaluate(() => widestSquare)).toBeLessThan(10_000);
  });
});

test('a delivery is followed on a map from the restaurant to the door', async ({
  page,
  sandbox,
}) => {
  await signInEarlier(page);
  const order = '7c3e41d8-52ab-4c39-9d07-1f6a3b8e5c03';
  await fetch(`${sandbox.url}/__control/gateway/order-status`, {
    method: 'POST',
    body: JSON.stringify({ order, status: 'ORDER_PICKED_UP' }),
  });
  await openApp(page, `/order-confirmation/${order}`);
  const way = page.getByTestId('delivery-map');
  await expect(way.getByLabel('Selected store marker - available')).toBeInViewport({ ratio: 0.99 });
  await expect(way.getByLabel('Delivery location marker')).toBeInViewport({ ratio: 0.99 });
});
