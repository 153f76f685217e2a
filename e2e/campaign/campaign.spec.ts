import type { Page } from '@playwright/test';

import { expect, openApp, test } from '../fixtures';

/** The campaign's own page, within the app's shell. */
function campaignOf(page: Page) {
  const site = page.frameLocator('iframe[title="Match day"]').frameLocator('#embedded-campaign');
  return {
    site,
    heard: site.locator('#heard li'),
    ask: (name: string) => site.getByRole('button', { name, exact: true }).click(),
  };
}

test('a campaign’s page asks the app for what it needs', async ({ page, context, errors }) => {
  await context.grantPermissions(['camera']);
  await openApp(page, '/campaigns/Match-Day?seat=12');
  const { site, heard, ask } = campaignOf(page);
  await expect(heard).toHaveText([/^APP::DEVICE::\w+/, /^APP::PLATFORM::android/, 'APP::USER::']);
  expect(page.frames().some((frame) => frame.url().endsWith('/match-day?seat=12'))).toBe(true);

  await ask('Sign in');
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill('guest@velkaro.example');
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  await expect(heard.filter({ hasText: /^APP::USER::match-day-\w+/ })).toHaveCount(1);

  await ask('Remember the score');
  await ask('What was the score');
  await expect(heard.first()).toHaveText('APP::LOCAL_STORAGE::{"score":"2:1"}');

  const download = page.waitForEvent('download');
  await ask('Download the flyer');
  expect((await download).suggestedFilename()).toMatch(/^\d+flyer\.png$/);
  await page.getByRole('alertdialog').getByRole('button').click();

  await ask('Take a selfie');
  await page.getByTestId('camera-shutter').click();
  await page.getByTestId('camera-submit').click();
  await expect
    .poll(() => site.locator('#photo').evaluate((photo: HTMLImageElement) => photo.naturalWidth))
    .toBe(300);

  await ask('Run a script');
  await ask('Close to the menu');
  await page.getByTestId('close-button').click();
  // Without a restaurant the menu asks for one first.
  await expect(page).toHaveURL(/(\/|%2F)menu$/);
  expect(errors).toEqual([]);
});

test('a page that can’t be reached says so, and a campaign that is over leads home', async ({
  page,
  sandbox,
}) => {
  sandbox.faults.add({ service: 'campaigns', mode: 'absent' });
  await openApp(page, '/campaigns/match-day');
  await expect(page.getByRole('alert')).toContainText('can’t reach this page');
  await expect(page.getByTestId('close-button')).toBeVisible();
  sandbox.faults.clear('campaigns');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(campaignOf(page).site.getByRole('heading')).toBeVisible();
  await openApp(page, '/campaigns/last-summer');
  await expect(page).toHaveURL('/');
});
