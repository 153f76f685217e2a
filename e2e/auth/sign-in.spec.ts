import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  orderButton,
  sessionKept,
  setFlags,
  setTimeOfDay,
  signInEarlier,
  test,
} from '../fixtures';

const GUEST = 'guest@velkaro.example';
const RIGHT_CODE = '123456';
const WRONG_CODE = '000000';

async function askForCode(page: Page, email: string) {
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill(email);
  await page.getByTestId('signin-button').click();
}

const codeField = (page: Page) => page.getByTestId('OTP-code-input');
const sheet = (page: Page) => page.getByRole('dialog');
const openSheet = (page: Page) => page.getByTestId('mobile-nav-signup-link').click();

/** What the device still holds of a session or of the guest. */
const leftovers = (page: Page) =>
  page.evaluate(() =>
    Object.entries(localStorage)
      .filter(([name, value]) => /Cognito|OTP|LOGIN/.test(name) || /guest@|Robin/.test(value))
      .map(([name]) => name),
  );

test('a guest signs in by code, comes back to where they were, stays signed in and signs out', async ({
  page,
  errors,
}) => {
  await openApp(page, '/account/info?from=mail');
  await expect(sheet(page)).toBeVisible();
  await expect(page).toHaveURL('/');
  await askForCode(page, `  ${GUEST} `);
  await expect(page.getByTestId('otp-email')).toHaveText(GUEST);

  await codeField(page).fill(WRONG_CODE);
  await expect(page.getByText('That code is wrong or has expired.')).toBeVisible();
  await page.getByTestId('otp-send-new-form').click();
  await expect(page.getByText('We sent you a new code.')).toBeVisible();
  await codeField(page).fill(RIGHT_CODE);
  await expect(page).toHaveURL('/account/info?from=mail');
  await expect(sheet(page)).toBeHidden();

  await sessionKept(page);
  await page.reload();
  await expect(page.getByTestId('account-email')).toHaveValue(GUEST);
  await page.goto('/signout');
  // The app starts anew before it signs out.
  await expect(page).toHaveURL('/', { timeout: 15_000 });
  await expect(page.getByTestId('mobile-nav-signup-link')).toBeVisible();
  expect(await leftovers(page)).toEqual([]);
  expect(errors).toEqual([]);
});

test('the page beneath stays as it is until the guest is in', async ({ page }) => {
  await chooseRestaurant(page);
  await openApp(page);
  await openSheet(page);
  const home = await page.getByTestId('simple-home-page').elementHandle();
  await askForCode(page, GUEST);
  await expect(codeField(page)).toBeVisible();
  expect(await home!.evaluate((element) => element.isConnected)).toBe(true);
  await page.getByTestId('modal-auth-close').click();

  // This one opens the sheet by itself, and does so once.
  await page.getByRole('tab', { name: 'My Code' }).click();
  await askForCode(page, GUEST);
  await codeField(page).fill(RIGHT_CODE);
  await expect(page.getByTestId('short-code')).toHaveText(/\d/);
  await expect(sheet(page)).toBeHidden();
});

test('someone without an account makes one, is signed in without a code and sees what a link is for', async ({
  page,
}) => {
  await page.clock.install();
  await openApp(page, '/rewards/activate-challenge');
  await askForCode(page, 'kim@velkaro.example');
  await page.getByTestId('signup-button').click();
  await expect(page.getByText('Name is a required field', { exact: true })).toBeVisible();

  await page.getByTestId('signup-name-input').fill('Kim');
  await page.getByRole('link', { name: 'Privacy Policy' }).click();
  await expect(page.getByText('Card numbers stay with the bank.')).toBeVisible();
  await page.getByRole('button', { name: 'Okay' }).click();
  await page.getByTestId('signup-agreeToTermsOfService').click({ position: { x: 12, y: 12 } });
  await page.getByTestId('accordion-item-activation-button').click();
  await page.getByTestId('dateOfBirth-year').fill('2020');
  await page.getByTestId('dateOfBirth-month').fill('5');
  await page.getByTestId('dateOfBirth-day').fill('7');
  await page.getByTestId('signup-name-input').focus();
  await expect(page.getByText('You are too young to have an account.')).toBeVisible();
  await expect(page.getByTestId('signup-button')).toBeDisabled();

  await page.getByTestId('dateOfBirth-year').fill('1990');
  await page.getByTestId('signup-button').click();
  await expect(page.getByText('Congratulations! Your account has been created.')).toBeVisible();
  await expect(sheet(page)).toBeHidden();
  await page.clock.fastForward(1000);
  await expect(page.getByText('How it works')).toBeVisible();
  await expect(page).toHaveURL(/challenge-details/);
});

test('who could not be signed in to a new account finds the way to it', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  await openSheet(page);
  await askForCode(page, 'kim@velkaro.example');
  await page.getByTestId('signup-name-input').fill('Kim');
  await page.getByTestId('signup-agreeToTermsOfService').click({ position: { x: 12, y: 12 } });
  sandbox.faults.add({
    service: 'gateway',
    mode: 'error',
    status: 200,
    body: { errors: [{ message: 'No', extensions: { code: 'REFUSED' } }] },
    match: 'ValidateAuthJwt',
    times: 1,
  });
  await page.getByTestId('signup-button').click();
  await expect(page.getByText('An error occurred logging in')).toBeVisible();
  // A key goes to the layer that has the focus, which the dialog takes a moment after it shows.
  await page.waitForFunction(() =>
    document.activeElement?.closest('[role=dialog]')?.textContent?.includes('An error occurred'),
  );
  await page.keyboard.press('Escape');

  await page.getByTestId('signup-button').click();
  await page.getByRole('button', { name: 'Log In' }).click();
  await page.getByTestId('continue-with-email').click();
  await expect(page.getByTestId('signin-email-input')).toHaveValue('kim@velkaro.example');
});

test('a social account signs in, or goes on to sign up with what it tells', async ({ page }) => {
  await openApp(page);
  await openSheet(page);
  const choose = async (provider: string, account: RegExp) => {
    const popup = page.waitForEvent('popup');
    await page.getByRole('button', { name: provider }).click();
    await (await popup).getByRole('link', { name: account }).click();
  };
  await choose('Continue With Apple', /shares no address/);
  await expect(page.getByText("Apple didn't share your email address")).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();

  await choose('Continue With Google', /is new/);
  await expect(page.getByTestId('signup-name-input')).toHaveValue('Noor');
  await page.getByTestId('modal-auth-back').click();

  await choose('Continue With Google', /has an account/);
  await expect(page.getByText("You're signed in")).toBeVisible();
  await expect(sheet(page)).toBeHidden();
});

test('a failing gateway is told, and the next try works', async ({ page, sandbox }) => {
  await openApp(page);
  await openSheet(page);
  const status = 429;
  sandbox.faults.add({
    service: 'gateway',
    mode: 'error',
    status: 200,
    body: { errors: [{ message: 'Slow down', extensions: { code: 'LIMIT', statusCode: status } }] },
    match: 'CreateOTPIfUserExists',
    times: 1,
  });
  await askForCode(page, GUEST);
  await expect(page.getByText('Please try again later.')).toBeVisible();
  await page.getByTestId('error-dialog-confirm-btn').click();

  // The answer gets lost on the way; the app asks again by itself.
  await page.getByTestId('signin-button').click();
  await expect(codeField(page)).toBeVisible();
  sandbox.faults.add({ service: 'gateway', mode: 'absent', match: 'ValidateOTP', times: 1 });
  await codeField(page).fill(RIGHT_CODE);
  await expect(page.getByText("You're signed in")).toBeVisible();
});

/** The guest's sessions end elsewhere, and the tokens on this phone run out. */
async function endSession(page: Page, sandbox: Sandbox, email: string) {
  const hours = 2 * 60 * 60 * 1000;
  const address = `${sandbox.url}/__control/identity/end-sessions`;
  await page.request.post(address, { data: { email } });
  sandbox.world.clock.advance(hours);
  await page.clock.fastForward(hours);
}

test('a gift card that is added after the session has ended waits for the sign-in', async ({
  page,
  sandbox,
}) => {
  const email = 'newcomer@velkaro.example';
  await page.clock.install();
  await signInEarlier(page, email);
  await openApp(page, '/account/payment');
  // The page beneath the form asks for a sign-in, too.
  await page.getByText('Add a Gift Card').click();
  await page.getByTestId('add-giftcard-input').pressSequentially('6006491111111111');
  await endSession(page, sandbox, email);
  await page.getByTestId('save-and-continue').click();
  await expect(sheet(page)).toContainText('Please sign in again to continue');
  await askForCode(page, email);
  await codeField(page).fill(RIGHT_CODE);
  await expect(sheet(page)).toBeHidden();
  await page.getByTestId('save-and-continue').click();
  await expect(page.getByText('Your new Gift Card balance is $25.00')).toBeVisible();
});

// With the flag a guest may fill the cart first, and no page sends them to the sign-in.
for (const isSignUpAfterCart of [false, true]) {
  test(`an order that is placed after the session has ended leads to the sign-in${isSignUpAfterCart ? ', also where that comes after the cart' : ''}`, async ({
    page,
    sandbox,
  }) => {
    // Around midnight the app asks for the restaurant's new hours, and would hear of the end by itself.
    await setTimeOfDay(page, '12:00');
    await setFlags(sandbox, { 'enable-move-signup-after-cart': isSignUpAfterCart });
    await chooseRestaurant(page);
    await signInEarlier(page);
    await fillCart(page, [createLine('item-flame-classic', 'Flame Classic', 599)]);
    await openApp(page, '/checkout');
    const placeOrder = orderButton(page);
    await expect(placeOrder).toBeEnabled();
    await endSession(page, sandbox, GUEST);
    await placeOrder.click();
    await expect(sheet(page)).toContainText('Please sign in again to continue');
    await expect(page.getByTestId('error-dialog-confirm-btn')).toHaveCount(0);
  });
}
