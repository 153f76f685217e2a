import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, setTimeOfDay, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';
import { readShifts, watchShifts } from '../watch-shifts';

/** The restaurants of both menu generations, and what their menu is asked for by. */
const GENERATIONS = [
  { name: 'unified', restaurant: '1101', operation: 'oneStoreMenu' },
  { name: 'older', restaurant: '1102', operation: 'storeMenu' },
] as const;

const tile = (page: Page, name: string) =>
  page.getByRole('link').filter({ has: page.getByRole('heading', { name, exact: true }) });
const sectionTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

for (const { name, restaurant, operation } of GENERATIONS) {
  test.describe(`the ${name} menu`, () => {
    test.beforeEach(({ page }) => chooseRestaurant(page, restaurant));

    test('leads from a section to a product, and back at once', async ({ page, errors }) => {
      await watchShifts(page);
      await openApp(page, '/menu');
      await tile(page, 'Burgers').click();
      await expect(page).toHaveURL('/menu/section/section-burgers');
      await expect(tile(page, 'Flame Classic')).toContainText(/\$\d+\.\d\d.*\d+ Cal/);
      expect(await readShifts(page)).toBeLessThanOrEqual(0.02);

      await sectionTab(page, 'Drinks').click();
      await expect(page).toHaveURL('/menu/section/section-drinks');
      await expect(tile(page, 'Flame Classic')).toHaveCount(0);
      await sectionTab(page, 'Burgers').click();
      await tile(page, 'Flame Classic').click();
      await expect(page).toHaveURL('/menu/item/item-flame-classic');
      await page.goBack();
      await page.getByTestId('modal-back-button').click();
      await expect(page).toHaveURL('/menu');
      expect(errors).toEqual([]);
    });

    test('has its shape while the gateway is slow, and room for breakfast', async ({
      page,
      sandbox,
    }) => {
      await setTimeOfDay(page, '08:00');
      await watchShifts(page);
      const slow = { service: 'gateway', mode: 'slow', match: operation } as const;
      sandbox.faults.add({ ...slow, delayMs: 4000, times: 1 });
      await openApp(page, '/menu');
      await expect(page.getByTestId('menu-skeleton')).toBeVisible();
      await expect(tile(page, 'Burgers')).toBeVisible();
      await expect(page.getByText('Breakfast available until 11:00 AM')).toBeVisible();
      expect(await readShifts(page)).toBeLessThanOrEqual(0.02);
    });

    test('tells when it did not load, and asks again', async ({ page, sandbox }) => {
      sandbox.faults.add({ service: 'gateway', mode: 'error', match: operation });
      await openApp(page, '/menu/section/section-burgers');
      const message = page.getByText("We Couldn't Load the Menu");
      await expect(message).toBeVisible();
      await page.getByRole('button', { name: 'Retry' }).click();
      await expect(message).toBeVisible();
      sandbox.faults.clear();
      await page.getByRole('button', { name: 'Retry' }).click();
      await expect(tile(page, 'Flame Classic')).toBeVisible();
    });

    test('says so when a link leads to what it no longer has', async ({ page }) => {
      await openApp(page, '/menu/section/section-of-last-year');
      await expect(page.getByText('Item not available right now')).toBeVisible();
      await page.getByRole('button', { name: 'Back to menu' }).click();
      await expect(tile(page, 'Burgers')).toBeVisible();
    });
  });
}

test('the older menu lists what is sold, and while badges are on no campaign dresses it', async ({
  page,
  sandbox,
}) => {
  const media: (string | undefined)[] = [];
  page.on('request', (request) => media.push(/([\w-]+)\.\w+\.webm$/.exec(request.url())?.[1]));
  const set = (service: string, data: object) =>
    page.request.post(`${sandbox.url}/__control/${service}`, { data });
  const campaign = { name: 'reefton', startDate: '2000-01-01', endDate: '2100-01-01' };
  await set('flags', { 'app-takeover': [campaign], enableAutoSelectRestaurant: false });
  await chooseRestaurant(page, '1102');
  const openSweets = async () => {
    await openApp(page, '/menu');
    await tile(page, 'Sweets').click();
    await expect(tile(page, 'Caramel Sundae')).toBeVisible();
    await expect(tile(page, 'Strawberry Sundae')).toHaveCount(0);
  };
  await openSweets();
  expect(media).toContain('main-section');
  media.length = 0;
  await set('experiments', { 'accelerator-badges-on-menu': { key: 'treatment' } });
  await openSweets();
  expect(media).not.toContain('main-section');
});

test.describe('in French, on a small phone', () => {
  test.use({
    phone: { region: 'CA', language: 'fr-CA' },
    viewport: { width: 360, height: 740 },
  });

  test('the menu can be read, reached and heard', async ({ page }) => {
    const check = async () => {
      await expect.poll(() => page.evaluate(findMisfits, 1)).toEqual([]);
      expect(await findBarriers(page)).toEqual([]);
    };
    await chooseRestaurant(page, '5102');
    await openApp(page, '/menu');
    await expect(tile(page, 'Accompagnements')).toBeVisible();
    await check();
    await tile(page, 'Burgers').click();
    await expect(page.getByRole('tab', { selected: true })).toHaveText('Burgers');
    await check();
  });
});
