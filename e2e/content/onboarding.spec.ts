import { expect, openApp, test } from '../fixtures';

test.use({ phone: { region: 'CA', language: 'fr-CA', isNew: true } });

test('a new guest is led through the app, and goes on there after a restart', async ({
  page,
  errors,
}) => {
  await openApp(page);
  const onboarding = page.getByTestId('onboarding-modal');
  await expect(onboarding).toContainText('Commandez d’avance', { timeout: 20_000 });
  await expect(page.getByRole('dialog')).toHaveAccessibleName('Bienvenue');
  await onboarding.getByRole('button', { name: 'Continuer' }).click();
  await expect(onboarding).toContainText('Chaud à votre arrivée');

  await page.reload();
  await expect(onboarding).toContainText('Chaud à votre arrivée', { timeout: 20_000 });
  await onboarding.getByRole('button', { name: 'Continuer' }).click();
  await expect(onboarding).toContainText('Accumulez des points');
  await page.getByRole('button', { name: 'Passer' }).click();
  await expect(onboarding).toBeHidden();
  await expect(page).toHaveURL('/');
  expect(errors).toEqual([]);
});
