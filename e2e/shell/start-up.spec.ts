import { expect, openApp, test } from '../fixtures';

const SERVICES = ['flags', 'experiments', 'analytics', 'logs', 'gateway', 'content', 'marketing'];

test('with every service absent the app starts within its limits', async ({ page, sandbox }) => {
  for (const service of SERVICES) sandbox.faults.add({ service, mode: 'absent' });
  await openApp(page, '/', { hasFlags: false });
  await expect(page.getByTestId('nav-with-picture-icon-Home')).toBeVisible({ timeout: 6000 });
});

test('with services that never answer the app starts when its limit is over', async ({
  page,
  sandbox,
}) => {
  for (const service of ['flags', 'experiments', 'analytics']) {
    sandbox.faults.add({ service, mode: 'slow', delayMs: 20_000 });
  }
  await openApp(page, '/', { hasFlags: false });
  await expect(page.getByTestId('nav-with-picture-icon-Home')).toBeVisible({ timeout: 6000 });
});

test('a stored entry that is no JSON costs the guest nothing else', async ({ page, errors }) => {
  await page.addInitScript(() => {
    localStorage.setItem('TOVAR::STORE', '{broken');
    localStorage.setItem('TOVAR::LANGUAGE', '"en"');
    localStorage.setItem('TOVAR::CART', '[]');
  });
  await openApp(page);
  await expect(page.getByTestId('nav-with-picture-icon-Home')).toBeVisible();
  expect(await page.evaluate(() => localStorage.getItem('TOVAR::LANGUAGE'))).toBe('"en"');
  expect(errors).toEqual([]);
});

test('texts are drawn in the brand’s own fonts', async ({ page }) => {
  await openApp(page);
  await expect(page.getByTestId('nav-with-picture-icon-Home')).toBeVisible();
  const fontsBy = (status: FontFaceLoadStatus) =>
    page.evaluate(
      (wanted) =>
        [...document.fonts].flatMap((font) => (font.status === wanted ? font.family : [])),
      status,
    );
  await expect.poll(() => fontsBy('loaded')).toContain('Tessel-Regular');
  expect(await fontsBy('error')).toEqual([]);
});

test('an internal build without a pick asks for the environment first', async ({ page }) => {
  await page.addInitScript(() =>
    localStorage.removeItem(
      'velkaro-environment-picker:TOVAR::INTERNAL_BUILD_ONLY_ENV_PICKER_CONFIG',
    ),
  );
  await page.goto('/');
  await expect(page.getByTestId('env-picker')).toBeVisible();
});
