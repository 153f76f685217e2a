import { expect, openApp, test } from '../fixtures';

test.use({ phone: { region: 'CA', language: 'en-CA' } });

test('a guest switches to French while the app runs, and finds it again', async ({
  page,
  sandbox,
  errors,
}) => {
  await openApp(page);
  await expect(page.getByText('Rewards')).toBeVisible();
  await page.getByTestId('hamburger-menu-button').click();
  await page.getByTestId('language-selector-button').click();
  await page.getByLabel('Select Français / CA').click();
  await page.getByTestId('action-button-apply-language-selection').click();
  await expect(page.getByText('Langue et région')).toBeVisible();

  await page.goBack();
  await expect(page.getByText('Récompenses')).toBeVisible();
  await page.getByTestId('mobile-nav-signup-link').click();
  await page.getByText('Accès par Courriel').click();
  await page.getByTestId('signin-email-input').fill('guest@velkaro.example');
  await page.getByTestId('signin-button').click();
  await expect(page.getByText('Vérifiez avec un code')).toBeVisible();
  const asked = sandbox.received('gateway').filter(({ method }) => method === 'POST');
  expect(asked.at(-1)?.headers['x-ui-language']).toBe('fr');

  await openApp(page);
  await expect(page.getByText('Récompenses')).toBeVisible();
  expect(errors).toEqual([]);
});
