import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { expect, openApp, signInEarlier, test } from '../fixtures';

const GUEST = 'guest@velkaro.example';
const CODE = '123456';

async function openSignIn(page: Page) {
  await page.getByTestId('mobile-nav-signup-link').click();
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill(GUEST);
}

async function askForCode(page: Page) {
  await openSignIn(page);
  await page.getByTestId('signin-button').click();
  await expect(page.getByTestId('OTP-code-input')).toBeVisible();
}

/** The tokens with which an operation arrived. */
const tokensOf = (sandbox: Sandbox, operation: string) =>
  sandbox
    .received('gateway')
    .filter(
      ({ body }) => (body as { operationName?: string } | undefined)?.operationName === operation,
    )
    .map(({ headers }) => headers.authorization);

test('a gateway that fails is told once, and a change that may have been made is not repeated', async ({
  page,
  sandbox,
}) => {
  await openApp(page);
  await openSignIn(page);
  const failNext = (fault: object) =>
    sandbox.faults.add({
      service: 'gateway',
      mode: 'cut',
      match: 'CreateOTPIfUserExists',
      times: 1,
      ...fault,
    });
  for (const fault of [{ mode: 'error', status: 500 }, { mode: 'cut' }]) {
    failNext(fault);
    await page.getByTestId('signin-button').click();
    await expect(page.getByText('An error occurred logging in')).toHaveCount(1);
    await page.getByTestId('error-dialog-confirm-btn').click();
    await expect(page.getByText('An error occurred logging in')).toHaveCount(0);
  }
  failNext({ mode: 'slow', delayMs: 2000 });
  await page.getByTestId('signin-button').click();
  await expect(page.getByTestId('OTP-code-input')).toBeVisible();
  expect(tokensOf(sandbox, 'CreateOTPIfUserExists')).toHaveLength(3);
});

test('a token that the gateway refuses is renewed, and the guest notices nothing', async ({
  page,
  sandbox,
}) => {
  await signInEarlier(page);
  sandbox.faults.add({
    service: 'gateway',
    mode: 'error',
    status: 200,
    body: { errors: [{ message: 'Token expired', extensions: { code: 'UNAUTHENTICATED' } }] },
    match: 'GetMe',
    times: 1,
  });
  const before = tokensOf(sandbox, 'GetMe').length;
  await openApp(page, '/account/info');
  await expect.poll(() => tokensOf(sandbox, 'GetMe').length).toBe(before + 2);
  const [refused, renewed] = tokensOf(sandbox, 'GetMe').slice(before);
  expect(renewed).not.toBe(refused);
  await expect(page).toHaveURL('/account/info');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a guest whose sessions were ended elsewhere is signed out', async ({ page, sandbox }) => {
  await signInEarlier(page);
  await page.request.post(`${sandbox.url}/__control/identity/end-sessions`, {
    data: { email: GUEST },
  });
  const before = tokensOf(sandbox, 'GetMe').length;
  await openApp(page);
  await expect(page.getByTestId('mobile-nav-signup-link')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(tokensOf(sandbox, 'GetMe')).toHaveLength(before + 1);
});

test('what a guest does without a connection arrives once it is back, and only once', async ({
  page,
  context,
  sandbox,
}) => {
  await openApp(page);
  await askForCode(page);
  await context.setOffline(true);
  await page.getByTestId('OTP-code-input').fill(CODE);
  const dialog = page.getByTestId('error-network-dialog');
  await expect(dialog).toBeVisible();
  await dialog.getByText('Close').click();

  await context.setOffline(false);
  await expect(page.getByText("You're signed in")).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(tokensOf(sandbox, 'ValidateOTP')).toHaveLength(1);
});
