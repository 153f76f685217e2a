import type { Locator, Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  openLink,
  orderButton,
  signInEarlier,
  test,
} from '../fixtures';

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
  const followLink = async () => {
    await openLink(page, 'velkaro://rewards?news=true');
    await expect(page).toHaveURL('/notification-inbox');
  };
  await followLink();
  await page.goBack();
  await expect(
    page.getByTestId('app-header-notification-cta').filter({ visible: true }),
  ).toHaveCount(1);
  await followLink();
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

/** As an excited thumb does it: the second tap finds what the first one has opened. */
async function tapTwice(page: Page, target: Locator) {
  // Until then the button may still move.
  await target.click({ trial: true });
  const shields = page.getByTestId('opening-shield');
  await expect(shields).toHaveCount(0);
  const { x, y, width, height } = (await target.boundingBox())!;
  const place = { x: x + width / 2, y: y + height / 2 };
  // The page itself taps the second time: from out here a busy machine would come too late.
  const secondTap = await page.evaluateHandle(({ x: left, y: top }) => {
    const tapped = new Promise<void>((resolve) => {
      new MutationObserver((_changes, watch) => {
        if (!document.querySelector('[data-testid="opening-shield"]')) return;
        watch.disconnect();
        (document.elementFromPoint(left, top) as HTMLElement).click();
        resolve();
      }).observe(document, { childList: true, subtree: true });
    });
    return { tapped };
  }, place);
  await page.mouse.click(place.x, place.y);
  await secondTap.evaluate(({ tapped }) => tapped);
  await expect(shields).toHaveCount(0);
}

test('the second tap of a double tap is not for what the first has opened or closed', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  await tapTwice(page, page.getByTestId('mobile-nav-signup-link'));
  await expect(page.getByTestId('continue-with-email')).toBeVisible();
  // The way to the menu lies behind it.
  await tapTwice(page, page.getByTestId('modal-auth-close'));
  await expect(page.getByTestId('continue-with-email')).toBeHidden();
  await expect(page).toHaveURL('/');

  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [createLine('item-fries', 'Fries', 249)]);
  await openApp(page, '/cart');
  await tapTwice(page, page.getByRole('button', { name: 'Continue' }));
  await expect(page).toHaveURL('/checkout');
  const order = orderButton(page);
  await order.click({ trial: true });
  const commits = sandbox
    .received('gateway')
    .filter(({ body }) => JSON.stringify(body ?? '').includes('CommitOrder'));
  expect(commits).toEqual([]);
});
