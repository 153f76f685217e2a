import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, setFlags, test } from '../fixtures';

test('diagnostics name the build to everybody, and tell testers the rest', async ({
  page,
  sandbox,
  errors,
}) => {
  await chooseRestaurant(page);
  await openApp(page, '/diagnostics');
  await expect(page.getByText('Device Id')).toBeVisible();
  await expect(page.getByText('Store Info')).toBeHidden();

  await setFlags(sandbox, { enableInternalDiagnosticTools: true });
  await expect(page.getByText('Store Info')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  const section = page.getByText('Local Storage Items').locator('xpath=..');
  await section.getByRole('button', { name: 'Show Section' }).click();
  await page.getByRole('button', { name: 'Remove TOVAR::ONBOARDING_STATE', exact: true }).click();
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('TOVAR::ONBOARDING_STATE')))
    .toBeNull();
  expect(errors).toEqual([]);
});
