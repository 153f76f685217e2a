import { chooseRestaurant, expect, openApp, signInEarlier, test } from '../fixtures';
import { readShifts, watchShifts } from '../watch-shifts';

/** Pages and what comes to them last. */
for (const [path, selector] of [
  ['/account/info', 'text=We use your birthday'],
  ['/my-code', 'text=Tell this code at the counter'],
  ['/payment/add-gift-card', '[data-testid=picture-img]'],
  ['/partnerships', '[data-testid=picture-img]'],
  ['/history', 'text=Missing points?'],
] as const) {
  test(`${path} holds still while its content is on its way`, async ({ page, sandbox }) => {
    const last = page.locator(selector).first();
    await chooseRestaurant(page);
    await signInEarlier(page);
    // From here on the phone knows its restaurant, and needn't ask for it first.
    await openApp(page, '/menu');
    await expect(page.getByText('401 Biscayne Blvd')).toBeVisible();

    await watchShifts(page);
    sandbox.faults.add({ service: 'content', mode: 'slow', delayMs: 2500 });
    await openApp(page, path);
    await expect(last).toBeVisible({ timeout: 15_000 });
    expect(await readShifts(page)).toBeLessThanOrEqual(0.02);
  });
}
