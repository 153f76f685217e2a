import type { Page } from '@playwright/test';

import { expect, openApp, test } from '../fixtures';

/** Whether the gateway answers its health checks. */
async function playGateway(page: Page) {
  const gateway = { isUp: true };
  await page.route('**/gateway/graphql?query=*', (route) =>
    gateway.isUp ? route.fulfill({ json: { data: { __typename: 'Query' } } }) : route.abort(),
  );
  return gateway;
}

const offlineBand = (page: Page) =>
  page.getByText('No internet connection').filter({ visible: true });

test('a phone that loses its connection says so once, and calms down when it is back', async ({
  page,
  context,
}) => {
  await playGateway(page);
  await openApp(page);
  await context.setOffline(true);
  const dialog = page.getByTestId('error-network-dialog');
  await expect(dialog).toContainText('Check your network settings and try again');
  await dialog.getByText('Close').click();
  await expect(offlineBand(page)).toBeVisible();

  await context.setOffline(false);
  await expect(offlineBand(page)).toHaveCount(0);
  await context.setOffline(true);
  await expect(offlineBand(page)).toBeVisible();
  await expect(dialog).toHaveCount(0);
});

test('a gateway out of reach is news only after ten seconds', async ({ page }) => {
  const gateway = await playGateway(page);
  await page.clock.install();
  await openApp(page);
  gateway.isUp = false;
  const dialog = page.getByTestId('error-bad-network-dialog');
  // The next check finds out; the screens wait for better news.
  await page.clock.runFor(65_000);
  await expect(dialog).toHaveCount(0);
  await page.clock.runFor(10_000);
  await expect(dialog).toBeVisible();
  await dialog.getByText('Close').click();

  gateway.isUp = true;
  await page.clock.runFor(5000);
  await expect(offlineBand(page)).toHaveCount(0);
});
