import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, setFlags, signInEarlier, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';
import { readShifts, watchShifts } from '../watch-shifts';

const hero = (page: Page) => page.getByTestId('simple-home-page');

test('opens with food, holds still while it loads, and leads to the menu', async ({
  page,
  sandbox,
  errors,
}) => {
  sandbox.faults.add({ service: 'content', mode: 'slow', delayMs: 700 });
  await watchShifts(page);
  await chooseRestaurant(page);
  await openApp(page);
  const order = page.getByRole('button', { name: 'Order Pickup' });
  // Nobody has to wait for the picture.
  await expect(order).toBeVisible();
  await expect(hero(page).getByRole('link')).toHaveAccessibleName(/burger|muffin/);
  await hero(page).hover();
  await page.mouse.wheel(0, 900);
  await expect(page.getByText('Twice the flame')).toBeVisible();
  expect(await readShifts(page)).toBeLessThanOrEqual(0.02);

  const steps = [
    [page.getByRole('link', { name: 'Find a restaurant' }), /store-locator/],
    [page.getByRole('button', { name: 'Have a look' }).first(), /menu/],
  ] as const;
  for (const [link, address] of steps) {
    await link.click();
    await expect(page).toHaveURL(address);
    await page.goBack();
  }
  await order.click();
  await expect(page).toHaveURL('/menu');
  expect(errors).toEqual([]);
});

test('knows a guest who comes back: rewards and the challenge', async ({ page, errors }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await openApp(page);
  await expect(page.getByText('Double points on meals this week')).toBeVisible();
  await hero(page).hover();
  const challenge = page.getByRole('heading', { name: 'Early bird' });
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(challenge).toBeVisible({ timeout: 300 });
  }).toPass();
  await expect(page.getByRole('heading', { name: 'Rewards' })).toBeAttached();

  const terms = page.getByRole('heading', { name: 'Challenge Terms' });
  // A tap on a page that still scrolls only stops it.
  await expect(async () => {
    if (!(await terms.isVisible()))
      await page.getByRole('link', { name: 'View Terms' }).click({ timeout: 1000 });
    await expect(terms).toBeVisible({ timeout: 1000 });
  }).toPass();
  await page.getByTestId('modal-close-button').click();
  await expect(terms).toBeHidden();
  await page.getByRole('button', { name: 'Take it on' }).click();
  await expect(page).toHaveURL(/challenge-details\?previousPath=/);
  expect(errors).toEqual([]);
});

const RETURNS: [how: string, act: (page: Page) => Promise<void>][] = [
  ['another try', (page) => page.getByRole('button', { name: 'Try Again' }).click()],
  [
    'the next visit',
    async (page) => {
      await page.getByTestId('nav-with-picture-icon-Menu').click();
      await expect(page).toHaveURL('/menu');
      await page.getByTestId('nav-with-picture-icon-Home').click();
    },
  ],
];
for (const [how, act] of RETURNS) {
  test(`without its content the page takes orders all the same, and ${how} completes it`, async ({
    page,
    sandbox,
  }) => {
    await page.request.post(`${sandbox.url}/__control/flags`, {
      data: { 'max-sanity-api-retries': 1 },
    });
    sandbox.faults.add({ service: 'content', mode: 'error', match: 'simpleHomePages' });
    await chooseRestaurant(page);
    await openApp(page);
    await expect(page.getByText('Hungry? Go ahead and order')).toBeVisible({ timeout: 30_000 });
    sandbox.faults.clear();
    await act(page);
    await expect(hero(page)).toBeVisible();
  });
}

test('news wait behind the bell until they are read', async ({ page, sandbox }) => {
  const set = (service: string, data: object) =>
    page.request.post(`${sandbox.url}/__control/${service}`, { data });
  await set('flags', { 'show-braze-content-cards-on-homepage': true });
  await set('experiments', { 'notification-center-test': { key: 'treatment' } });
  await openApp(page);
  const bell = page.getByTestId('app-header-notification-cta');
  await expect(bell).toContainText('3');
  await bell.click();
  await expect(page.getByText('Shakes are back')).toBeVisible();
  await page.getByRole('link', { name: /Terms and conditions of Shakes/ }).click();
  await expect(page.getByText('While it lasts.')).toBeVisible();
  const close = page.getByRole('dialog').getByRole('button');
  await expect(close).toBeInViewport();
  await close.click();
  await page.getByTestId('modal-back-button').click();
  await expect(bell).not.toContainText('3');

  // The page is there before its news are.
  await openApp(page, '/notification-inbox');
  await expect(page.locator('body')).toContainText(/Already seen.*Shakes are back/s);
});

test('a seasonal campaign opens with its film, and is heard', async ({ page, sandbox, errors }) => {
  const media: (string | undefined)[] = [];
  page.on('request', (request) => media.push(/([\w-]+)\.\w+\.webm$/.exec(request.url())?.[1]));
  const campaign = { name: 'reefton', startDate: '2000-01-01', endDate: '2100-01-01' };
  await setFlags(sandbox, { 'app-takeover': [campaign], enableAutoSelectRestaurant: false });
  await chooseRestaurant(page);
  await openApp(page);
  // The splash knows the flags of the last run.
  await openApp(page);
  expect(media).toContain('splash');
  await page.getByTestId('nav-with-picture-icon-Menu').click();
  await expect.poll(() => media).toContain('menu');
  expect(errors).toEqual([]);
});

test.describe('in French, on a small phone', () => {
  test.use({ phone: { region: 'CA', language: 'fr-CA' }, viewport: { width: 360, height: 740 } });

  test('home can be read, reached and heard', async ({ page }) => {
    await chooseRestaurant(page, '5101');
    await openApp(page);
    await expect(hero(page)).toBeVisible();
    for (let screen = 0; screen < 4; screen += 1) {
      await expect.poll(() => page.evaluate(findMisfits, 1.3)).toEqual([]);
      expect(await findBarriers(page)).toEqual([]);
      await hero(page).or(page.getByTestId('homepage')).first().hover();
      await page.mouse.wheel(0, 560);
    }
  });
});
