import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, signIn, test } from '../fixtures';

const NEWCOMER = 'newcomer@velkaro.example';
const OUTSIDERS = ['analytics', 'marketing', 'page-views', 'deep-links', 'logs', 'performance'];

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The logo's letters are a drawing; and there is nothing to press within the page's text. */
const isOfPage = (barrier: string) =>
  !barrier.includes('Velkaro Logo') && !barrier.startsWith('scrollable-region-focusable');

/** As the guest does it: the button at the foot, then the one in the sheet that it opens. */
async function linkAccounts(page: Page) {
  await button(page, 'Link accounts').click();
  await expect(page.getByText(/^Link your membership with/)).toBeVisible();
  await button(page, 'Link accounts').last().click();
}

test.beforeEach(async ({ page }) => {
  await chooseRestaurant(page);
});

test('a refused membership can be tried again, and a good one counts as linked whatever loads after', async ({
  page,
  sandbox,
  errors,
}) => {
  await openApp(page);
  await signIn(page, NEWCOMER);
  await openApp(page, '/marquellplus?authz=wrong-tier');
  await expect(page.getByText("We couldn't link your accounts")).toBeVisible();
  const [partner] = await Promise.all([
    page.waitForEvent('popup'),
    button(page, 'Try Again').click(),
  ]);
  await expect(partner.getByRole('heading', { name: 'Marquell+' })).toBeVisible();
  await partner.close();

  await openApp(page, '/marquellplus?authz=good-code');
  await expect(button(page, 'Link accounts')).toBeVisible();
  expect((await findBarriers(page)).filter(isOfPage)).toEqual([]);
  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'query LoyaltyUser(', times: 1 });
  await linkAccounts(page);
  await expect(page).toHaveURL(/\/offers/);
  await expect(page.getByText('Enjoy your Marquell+ offers!')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a guest signs in on the way, and nobody else hears of the partner’s code', async ({
  page,
  sandbox,
}) => {
  await openApp(page, '/marquellplus?authz=existing-member');
  await linkAccounts(page);
  await page.getByTestId('continue-with-email').click();
  await expect(page.getByTestId('signin-email-input')).toHaveValue('guest@velkaro.example');
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  await expect(page).toHaveURL(/\/offers/);
  await expect(page.getByText('Flame Duo on us')).toBeVisible();

  const received = async (service: string) =>
    (await fetch(`${sandbox.url}/__control/received?service=${service}`)).text();
  await expect.poll(() => received('analytics')).toContain('/marquellplus');
  for (const service of OUTSIDERS) expect(await received(service)).not.toContain('existing-member');
});

test('the page behind the partner’s link closes for good', async ({ page }) => {
  await openApp(page, '/marquell-redirect');
  await expect(page).toHaveURL('/marquellplus?type=distro');
  await page.getByTestId('modal-back-button').last().click();
  await expect(page).toHaveURL('/');
  await expect(page.getByRole('tab', { name: 'Menu' })).toBeVisible();
});
