import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { findBarriers } from '../find-barriers';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  signIn,
  signInEarlier,
  test,
} from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

const FRIES = createLine('item-fries', 'Fries', 299);

const stored = (page: Page, name: string) =>
  page.evaluate((key) => localStorage.getItem(key) ?? '', `TOVAR::${name}`);
const sheet = (page: Page) => page.getByTestId('modal-auth-close');

/** The gateway refuses the next request of a kind. */
const refuse = (sandbox: Sandbox, match: string) =>
  sandbox.faults.add({
    service: 'gateway',
    mode: 'error',
    status: 200,
    body: { errors: [{ message: 'No', extensions: { code: 'REFUSED' } }] },
    match,
    times: 1,
  });

async function chooseGoogleAccount(page: Page, account: RegExp) {
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Continue With Google' }).click();
  await (await popup).getByRole('link', { name: account }).click();
}

async function refuseOtherAccount(page: Page) {
  await chooseGoogleAccount(page, /is new/);
  await expect(page.getByText("This is another account's email address.")).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();
}

test('a guest corrects their name, whatever fails on the way, and keeps the cart', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseRestaurant(page);
  await openApp(page);
  await signIn(page);
  await fillCart(page, [FRIES]);
  await openApp(page, '/account/info');
  await page.getByTestId('account-name').fill('Robin Miller');
  await page.getByTestId('account-update').click();
  await refuseOtherAccount(page);

  refuse(sandbox, 'CreateOTPIfUserExists');
  await page.getByTestId('continue-with-email').click();
  await expect(page.getByTestId('signin-email-input')).toHaveValue('guest@velkaro.example');
  await page.getByTestId('signin-button').click();
  await page.getByTestId('error-dialog-confirm-btn').click();
  // The guest is signed out by now; their account is still theirs alone.
  await refuseOtherAccount(page);

  refuse(sandbox, 'UpdateMe');
  await chooseGoogleAccount(page, /has an account/);
  await expect(page.getByText("We couldn't update your information.")).toBeVisible();
  await expect(sheet(page)).toBeHidden();
  await expect(page.getByTestId('account-name')).toHaveValue('Robin Miller');

  await page.getByTestId('account-update').click();
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  await expect(page.getByText('Your information has been updated')).toBeVisible();
  await expect(page).toHaveURL('/account');
  await page.getByTestId('account-info').click();
  await expect(page.getByTestId('account-name')).toHaveValue('Robin Miller');
  expect(await stored(page, 'CART')).toContain('Fries');
  // They have only confirmed who they are: the next start must not introduce the app again.
  expect(await stored(page, 'ONBOARDING_STATE')).toContain('onboarding-order');

  // Whoever signs out to confirm a change and then leaves has left for good.
  await page.getByTestId('account-name').fill('Robin');
  await page.getByTestId('account-update').click();
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').waitFor();
  await sheet(page).click();
  await expect(page.getByTestId('account-name')).toHaveValue('Robin');
  await page.getByTestId('modal-back-button').click();
  await expect(page.getByTestId('account-sign-up-label')).toBeVisible();
  expect(await stored(page, 'CART')).not.toContain('Fries');
  expect(errors).toEqual([]);
});

test('a link to the challenge or a reward holds until the account has come', async ({
  page,
  sandbox,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  sandbox.faults.add({ service: 'gateway', match: 'GetMe', mode: 'slow', delayMs: 2500 });
  // One answer has to wait for another here.
  const patience = { timeout: 40_000 };
  await openApp(page, '/rewards/activate-challenge');
  await expect(page.getByText('How it works').filter({ visible: true })).toBeVisible(patience);
  await openApp(page, '/rewards/reward-item-coffee');
  const redeem = page.getByRole('button', { name: 'Redeem in Restaurant' });
  await expect(redeem).toBeVisible(patience);
});

test('a member whose account cannot be had is told so, and has it with a press', async ({
  page,
  sandbox,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  sandbox.faults.add({ service: 'gateway', match: 'GetMe', mode: 'error' });
  await openApp(page, '/rewards/history');
  await page.getByRole('button', { name: 'Reload' }).click({ trial: true });
  sandbox.faults.clear();
  await page.getByRole('button', { name: 'Reload' }).click();
  await expect(page.getByTestId('loyalty-history')).toContainText('1240');
});

test('the account menu slides away by its button, the strip beside it and a swipe', async ({
  page,
}) => {
  await openApp(page);
  const open = async () => {
    await page.getByTestId('hamburger-menu-button').click();
    await expect(page.getByTestId('account-sign-up-label')).toBeInViewport({ ratio: 0.99 });
  };
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: x === undefined ? [] : [{ x, y: 400 }],
    });
  const swipe = async (by: number) => {
    await touch('touchStart', 300);
    for (let moved = 20; moved <= by; moved += 20) await touch('touchMove', 300 - moved);
    await touch('touchEnd');
  };
  await open();
  await page.getByTestId('modal-close-button').click();
  await expect(page).toHaveURL('/');

  await open();
  await page.getByTestId('account-drawer-backdrop').click();
  await expect(page).toHaveURL('/');

  await open();
  await swipe(60);
  await expect(page.getByTestId('account-sign-up-label')).toBeInViewport({ ratio: 0.99 });
  await expect(page).toHaveURL('/account');
  await swipe(200);
  await expect(page).toHaveURL('/');
});

test.describe('in French, on a small phone', () => {
  test.use({ phone: { region: 'CA', language: 'fr-CA' }, viewport: { width: 360, height: 740 } });

  test("the account's pages read well, and a new phone number asks for a new sign-in", async ({
    page,
    sandbox,
  }) => {
    const check = async () => {
      expect(await page.evaluate(findMisfits, 1.3)).toEqual([]);
      expect(await findBarriers(page)).toEqual([]);
    };
    await page.request.post(`${sandbox.url}/__control/flags`, {
      data: { 'enable-sms-marketing-subscriptions': true },
    });
    await signInEarlier(page);
    await openApp(page);
    await page.getByTestId('hamburger-menu-button').click();
    await expect(page.getByTestId('account-info')).toBeInViewport({ ratio: 0.99 });
    await check();
    await page.getByTestId('account-info').click();
    await expect(page.getByTestId('account-name')).toBeVisible();
    await check();
    await page.getByTestId('modal-back-button').click();
    await page.getByTestId('communicationPreferences').click();

    const email = page.getByLabel('marketing email switch button');
    await expect(email).toBeChecked();
    await email.click();
    await expect(email).not.toBeChecked();
    await check();
    // What was asked for before must not hide it when the next answer is lost.
    const match = 'UpdateUserCommunicationPreferences';
    sandbox.faults.add({ service: 'gateway', match, mode: 'cut', times: 1 });
    await email.click();
    await expect(page.getByText('mettre à jour votre abonnement')).toBeVisible();
    await page.getByTestId('modal-back-button').click();
    await page.getByTestId('communicationPreferences').click();
    await expect(email).toBeChecked();
    await email.click();

    const phone = page.getByTestId('preferences-phone-number');
    const update = page.getByRole('button', { name: 'Mettre à jour' });
    await phone.fill('416 555 0123');
    await update.click();
    await sheet(page).click();
    await expect(page.getByText("Une erreur s'est produite")).toBeVisible();

    await update.click();
    await page.getByTestId('continue-with-email').click();
    await page.getByTestId('signin-button').click();
    await page.getByTestId('OTP-code-input').fill('123456');
    await expect(phone).toHaveValue('+14165550123');
    await expect(update).toBeDisabled();
    await expect(email).not.toBeChecked();
  });
});
