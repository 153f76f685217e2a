import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

/** The restaurants of both menu generations, and what their menu is asked for by. */
const GENERATIONS = [
  { name: 'unified', restaurant: '1101', operation: 'oneStoreMenu' },
  { name: 'older', restaurant: '1102', operation: 'storeMenu' },
] as const;

const tile = (page: Page, name: string) =>
  page.getByRole('link').filter({ has: page.getByRole('heading', { name, exact: true }) });
const sectionTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** What moved by itself since the page was opened. */
const watchShifts = (page: Page) =>
  page.addInitScript(() => {
    const watched = globalThis as unknown as { shifted: number };
    watched.shifted = 0;
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[])
        watched.shifted += entry.value;
    }).observe({ type: 'layout-shift', buffered: true });
  });
const readShifts = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { shifted: number }).shifted);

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

    test('has its shape while the gateway is slow, and can be asked for again when it fails', async ({
      page,
      sandbox,
    }) => {
      await watchShifts(page);
      const fault = { service: 'gateway', match: operation } as const;
      sandbox.faults.add({ ...fault, mode: 'slow', delayMs: 2000, times: 2 });
      await openApp(page, '/menu');
      await expect(page.getByTestId('menu-skeleton')).toBeVisible();
      await expect(tile(page, 'Burgers')).toBeVisible();
      expect(await readShifts(page)).toBeLessThanOrEqual(0.02);

      for (const path of ['/menu', '/menu/section/section-burgers']) {
        sandbox.faults.add({ ...fault, mode: 'absent' });
        await openApp(page, path);
        await expect(page.getByText("We Couldn't Load the Menu")).toBeVisible();
        sandbox.faults.clear();
        await page.getByRole('button', { name: 'Retry' }).click();
        await expect(page.getByRole('link').first()).toBeVisible();
      }
    });

    test('says so when a link leads to what it no longer has', async ({ page }) => {
      await openApp(page, '/menu/section/section-of-last-year');
      await expect(page.getByText('Item not available right now')).toBeVisible();
      await page.getByRole('button', { name: 'Back to menu' }).click();
      await expect(tile(page, 'Burgers')).toBeVisible();
    });
  });
}

test.describe('in French, on a small phone', () => {
  test.use({
    phone: { region: 'CA', language: 'fr-CA' },
    viewport: { width: 360, height: 740 },
  });

  test('the menu can be read, reached and heard', async ({ page }) => {
    await chooseRestaurant(page, '5102');
    for (const path of ['/menu', '/menu/section/section-burgers']) {
      await openApp(page, path);
      await expect(page.getByRole('link').first()).toBeVisible();
      await expect.poll(() => page.evaluate(findMisfits, 1)).toEqual([]);
      expect(await findBarriers(page)).toEqual([]);
    }
  });
});
