import type { Page } from '@playwright/test';

import { chooseRestaurant, expect, openApp, setFlags, signInEarlier, test } from '../fixtures';

const PROFILE = '/rewards/profile';
const points = (page: Page) => page.getByTestId('displayed-points');

test.beforeEach(async ({ page, sandbox }) => {
  await setFlags(sandbox, {
    'enable-loyalty-profile': true,
    'enable-loyalty-badges': true,
    'enable-quest-tiles': true,
  });
  await chooseRestaurant(page);
  await signInEarlier(page);
});

/** Every number that the card shows from now on. */
const recordPoints = (page: Page) =>
  page.addInitScript(() => {
    const seen: string[] = [];
    Object.assign(globalThis, { pointsSeen: seen });
    const look = () => {
      const text = document.querySelector('[data-testid="displayed-points"]')?.textContent;
      if (text && text !== seen.at(-1)) seen.push(text);
      requestAnimationFrame(look);
    };
    look();
  });
const readPoints = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { pointsSeen: string[] }).pointsSeen.map(Number));

test('a gain counts up once', async ({ page, errors }) => {
  await recordPoints(page);
  await openApp(page, PROFILE);
  await expect(points(page)).toHaveText('1240');
  const counted = await readPoints(page);
  expect(counted.length).toBeGreaterThan(3);
  expect(counted).toEqual(counted.toSorted((one, other) => one - other));

  await openApp(page, PROFILE);
  await expect(points(page)).toHaveText('1240');
  expect(await readPoints(page)).toEqual([1240]);
  expect(errors).toEqual([]);
});

test('a new badge opens as earned, and closes to the profile', async ({ page, sandbox }) => {
  await setFlags(sandbox, { 'enable-loyalty-celebrations': true });
  await openApp(page, PROFILE);
  await expect(page).toHaveURL('/badges/badge-first-order?justEarned=true');
  await expect(page.getByTestId('badge-celebration').locator('svg')).toBeVisible();
  await page.getByRole('link', { name: 'Got It' }).click();
  await expect(page).toHaveURL(PROFILE);
  await expect(points(page)).toHaveText('1240');

  await openApp(page, '/badges/no-such-badge');
  await expect(page).toHaveURL(PROFILE);
});

test('looking at a challenge takes it on, once', async ({ page, sandbox }) => {
  await openApp(page, PROFILE);
  await page.getByRole('button', { name: 'Take it on' }).click();
  const step = page.getByRole('button', { name: /muffin/i });
  await expect(step).toBeEnabled();
  const asked = () =>
    sandbox
      .received('gateway')
      .filter(
        ({ body }) =>
          (body as { operationName?: string } | undefined)?.operationName === 'ActivateQuest',
      );
  expect(asked()).toHaveLength(1);
  await step.click();
  await expect(page).toHaveURL(/\/menu/);
  await openApp(page, PROFILE);
  await page.getByRole('button', { name: 'Order now' }).click();
  await expect(step).toBeEnabled();
  expect(asked()).toHaveLength(1);
});

test('what a guest agrees to counts at once', async ({ page, context }) => {
  await context.grantPermissions(['notifications']);
  await openApp(page, '/communication-preferences');
  await expect(page.getByText('Activate & Earn 25 Mirels')).toBeVisible();
  await page.getByRole('switch').last().click();
  await expect(page.getByText('25 Mirels earned')).toHaveCount(2);
});
