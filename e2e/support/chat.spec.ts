import { expect, openApp, test } from '../fixtures';

test('a guest signs in from the chat, which goes on as theirs', async ({ page, errors }) => {
  await openApp(page, '/support');
  const chat = page.frameLocator('iframe[title="Customer support"]');
  await expect(chat.getByText('Guest', { exact: true })).toBeVisible();
  await chat.getByRole('button', { name: 'Sign in' }).click();
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill('guest@velkaro.example');
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  await expect(chat.getByText(/^Hi Robin Baker!/)).toBeVisible();
  await expect(page).toHaveURL('/support');
  await chat.getByLabel('Message').fill('My fries were cold');
  await chat.getByRole('button', { name: 'Send' }).click();
  await expect(chat.getByText('Can you tell us more?')).toBeVisible();
  expect(errors).toEqual([]);
});
