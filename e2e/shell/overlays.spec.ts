import type { Sandbox } from '../../sandbox/server';
import { chooseRestaurant, expect, openApp, test } from '../fixtures';

const set = (sandbox: Sandbox, service: string, values: Record<string, unknown>) =>
  fetch(`${sandbox.url}/__control/${service}`, { method: 'POST', body: JSON.stringify(values) });

test('an app that is too old lets nobody past the update', async ({ page, sandbox }) => {
  await set(sandbox, 'flags', { 'enable-forced-native-app-update': 'high' });
  await openApp(page);
  const update = page.getByRole('alert').filter({ hasText: 'Update required.' });
  await expect(update.getByRole('button', { name: 'Update Now' })).toBeVisible();
  await page.keyboard.press('Escape');
  await page.mouse.click(200, 40);
  await expect(update).toBeVisible();
});

test('a link to the news opens the inbox, where there is a bell', async ({ page, sandbox }) => {
  await set(sandbox, 'flags', { 'show-braze-content-cards-on-homepage': true });
  await set(sandbox, 'experiments', { 'notification-center-test': { key: 'treatment' } });
  await openApp(page);
  await page.evaluate(() => window.postMessage({ link: 'velkaro://rewards?news=true' }));
  await expect(page).toHaveURL('/notification-inbox');
  await page.goBack();
  await expect(
    page.getByTestId('app-header-notification-cta').filter({ visible: true }),
  ).toHaveCount(1);
});

test('every press on a tab is counted, also on the one that shows', async ({ page, sandbox }) => {
  await chooseRestaurant(page);
  await openApp(page);
  const offers = page.getByTestId('nav-with-picture-icon-Offers');
  await offers.click();
  await offers.click();
  const pressed = () =>
    JSON.stringify(sandbox.received('analytics').map(({ body }) => body)).match(
      /"componentId":"\/offers"/g,
    )?.length;
  await expect.poll(pressed, { timeout: 15_000 }).toBe(2);
});
