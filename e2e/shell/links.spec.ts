import type { Page } from '@playwright/test';

import { expect, openApp, test } from '../fixtures';

/** As the phone hands a link to the running app. */
const openLink = (page: Page, link: string) =>
  page.evaluate((address) => window.postMessage({ link: address }), link);

test('links from outside lead into the app, and never out of it', async ({ page, errors }) => {
  await openApp(page, `/?link=${encodeURIComponent('velkaro://rewards?utm_source=sms')}`);
  await expect(page).toHaveURL('/rewards?utm_source=sms');

  await openLink(page, 'https://www.velkaro.example/offers?utm_campaign=spring');
  await expect(page).toHaveURL('/offers?utm_campaign=spring');

  await openLink(page, 'velkaro:////evil.example/menu');
  await expect(page).toHaveURL('/evil.example/menu');
  await expect(page.getByText('Oops! Something went wrong.')).toBeVisible();

  await openLink(page, 'velkaro://menu');
  await expect(page).toHaveURL('/menu');
  await openLink(page, 'velkaro://OS/review');
  await openLink(page, 'no address');
  await expect(page).toHaveURL('/menu');
  expect(errors).toEqual([]);
});
