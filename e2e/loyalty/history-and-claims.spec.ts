import type { Sandbox } from '../../sandbox/server';
import {
  chooseRestaurant,
  expect,
  openApp,
  pressUntilGone,
  signInEarlier,
  signInOnSheet,
  test,
} from '../fixtures';

const countRequests = (sandbox: Sandbox, operation: string) =>
  sandbox
    .received('gateway')
    .filter(({ body }) => (body as { operationName?: string } | null)?.operationName === operation)
    .length;

test('the history is asked for once and shows more months at its end', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await openApp(page, '/rewards/history');
  const months = page.getByTestId('history-month');
  await expect(months.first()).toBeVisible();
  expect(countRequests(sandbox, 'LoyaltyUserTransactions')).toBe(1);
  await months.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await months.count()).toBeGreaterThanOrEqual(5);
  }).toPass();
  expect(errors).toEqual([]);
});

test('a receipt whose answer is lost brings its points, once', async ({ page, sandbox }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await openApp(page, '/claim-points/survey');
  await page.getByTestId('claim-code-1').click();
  await page.keyboard.type('12345678901234567890');
  await page.getByText('Date of your visit').click();
  await page.getByRole('radio').first().click();
  sandbox.faults.add({ service: 'gateway', mode: 'cut', match: 'ProcessSmgCode', times: 1 });
  await page.getByRole('button', { name: 'Collect points' }).click();
  await expect(page.getByTestId('earned-points')).toContainText('50');
  expect(countRequests(sandbox, 'ProcessSmgCode')).toBe(1);
  await page.getByRole('button', { name: 'See your points' }).click();
  await expect(page.getByTestId('points-expiration-card')).toContainText('1290');
});

test('a receipt whose link is opened signed out waits for the sign-in, also on another page', async ({
  page,
}) => {
  await chooseRestaurant(page);
  await openApp(page, '/claim-points/claim?code=12345678901234567890&method=1');
  const signInSheet = page.getByTestId('continue-with-email');
  await signInSheet.waitFor();
  await pressUntilGone(signInSheet, () => page.keyboard.press('Escape'));
  await page.getByText('Start now').click();
  await page.getByRole('button', { name: 'Sign Up Now' }).click();
  await signInOnSheet(page);
  await expect(page).toHaveURL('/account');
  await page.goBack();
  await expect(page.getByTestId('earned-points')).toContainText('50');
  await page.getByTestId('modal-close-button').last().click();
  await expect(page).toHaveURL('/');
});
