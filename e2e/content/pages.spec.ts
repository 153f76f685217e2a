import { findBarriers } from '../find-barriers';
import { expect, openApp, skipTimeUntil, test } from '../fixtures';

test('pages lead to each other and back, and a page that failed comes with another try', async ({
  page,
  sandbox,
  errors,
}) => {
  sandbox.faults.add({ service: 'content', mode: 'error', match: 'page-privacy' });
  await page.clock.install();
  await openApp(page, '/Privacy-Policy/');
  // The content service is asked several times, with pauses of up to four seconds.
  await skipTimeUntil(page, page.getByRole('alert').getByText('Something went wrong.'));
  sandbox.faults.clear();
  await page.getByRole('button', { name: 'Try Again' }).click();

  await page.getByRole('link', { name: 'terms of service' }).click();
  await expect(page).toHaveURL('/terms-of-service');
  await page.getByRole('link', { name: 'cart' }).filter({ visible: true }).waitFor();
  await page.goBack();
  await expect(page.getByText('Card numbers stay with the bank.')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a page’s own HTML is as high as what it shows, and its links open in the app', async ({
  page,
}) => {
  await openApp(page, '/accessibility');
  const html = page.frameLocator('iframe');
  const height = async () => (await page.locator('iframe').boundingBox())?.height ?? 0;
  await expect.poll(height).toBeGreaterThan(200);
  expect(await height()).toBeLessThan(600);
  await html.getByText('What the app can do').click();
  await expect.poll(height).toBeGreaterThan(800);
  const storage = page.frames()[1]!.evaluate(() => localStorage.length);
  await expect(storage).rejects.toThrow(/sandboxed/);
  await html.getByRole('link', { name: 'terms of service' }).click();
  await expect(page).toHaveURL('/terms-of-service');
});

test.describe('in French', () => {
  test.use({ phone: { region: 'CA', language: 'fr-CA' } });
  test('a long page shows all that it has, and its links scroll it', async ({ page }) => {
    await page.route('https://**', (route) => route.fulfill({ body: 'Ailleurs' }));
    await openApp(page, '/a-propos');
    const promise = page.getByRole('heading', { name: 'Notre promesse' });
    await page.getByRole('link', { name: 'Notre promesse' }).click();
    await expect(promise).toBeInViewport();
    const answer = page.getByText('Il arrive chaque matin.');
    await page.getByRole('button', { name: 'Le bœuf est-il frais?' }).click();
    await expect(answer).toBeVisible();
    await page.getByRole('button', { name: 'Puis-je avoir mon burger sans oignons?' }).click();
    await expect(answer).toBeHidden();
    expect(await findBarriers(page)).toEqual([]);
  });
});

test('filters narrow the nutrition page; whoever leaves them gets back what there was', async ({
  page,
}) => {
  await openApp(page, '/nutrition-explorer');
  const sweets = (count: number) => page.getByRole('button', { name: `Sweets (${count})` });
  await expect(sweets(5)).toBeVisible();
  await expect(page.getByText(/Contains:.*sesame/).first()).toBeVisible();
  const sentence = page.getByRole('combobox', { name: 'I would like' });
  await sentence.click();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('option', { name: 'something sweet' }).click();
  await expect(page.getByRole('button', { name: 'Burgers (0)' })).toBeVisible();
  await sentence.press('Space');
  await expect(page.getByRole('option', { selected: true })).toHaveText('something sweet');
  await page.getByRole('button', { name: 'clear filter' }).click();
  await sentence.click();

  await page.getByRole('button', { name: 'More filters' }).click();
  await page.getByRole('checkbox', { name: 'No milk' }).click();
  await expect(page.getByText('8 products fit')).toBeVisible();
  await page.getByTestId('modal-close-button').last().click();
  await expect(sweets(5)).toBeVisible();

  await page.getByRole('button', { name: 'More filters' }).click();
  await page.getByRole('checkbox', { name: 'No milk' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect(page.getByTestId('tags-container')).toHaveText('No milk');
  await expect(sweets(1)).toBeVisible();

  // It has stayed shut since nothing in it was sweet.
  await page.getByRole('button', { name: /^Burgers/ }).click();
  await page.getByRole('button', { name: /Flame Classic/ }).click();
  await expect(page.getByTestId('nutrition-modal')).toContainText('660 Cal');
});
