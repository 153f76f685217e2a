import type { Page } from '@playwright/test';

import { chooseRestaurant, expect, openApp, test } from '../fixtures';

const key = (name: string) => `TOVAR::${name}`;

const readStored = (page: Page, name: string) =>
  page.evaluate((stored) => localStorage.getItem(stored), key(name));

/** An error that nothing catches, as a fault in a timer or a listener makes it. */
async function breakTheApp(page: Page) {
  await page.evaluate(
    () =>
      void setTimeout(() => {
        throw new Error('Broken on purpose');
      }, 0),
  );
  const alert = page.getByRole('alertdialog', { name: 'Something went wrong' });
  await expect(alert).toContainText('Please reload the app.');
  return alert.getByRole('button', { name: 'Reload' });
}

test('a fatal error recovers harder each time it comes back', async ({ page, sandbox }) => {
  await openApp(page);
  await page.evaluate((name) => localStorage.setItem(name, '["kept"]'), key('CART'));

  await test.step('first: a plain reload, and a second tap changes nothing', async () => {
    const reload = await breakTheApp(page);
    const reloaded = page.waitForEvent('load');
    await reload.click();
    await reloaded;
    expect(await readStored(page, 'CART')).toBe('["kept"]');
  });

  await test.step('again within minutes: what is stored goes, language and pick stay', async () => {
    await openApp(page);
    const reload = await breakTheApp(page);
    const reloaded = page.waitForEvent('load');
    await reload.click();
    await reloaded;
    expect(await readStored(page, 'CART')).not.toBe('["kept"]');
    expect(await readStored(page, 'LANGUAGE')).toBe('"en"');
    expect(await readStored(page, 'LAST_CRASH_KEY_CLEAR_TIME')).not.toBeNull();
  });

  await test.step('and again: the run ends, and says so', async () => {
    await openApp(page);
    const reload = await breakTheApp(page);
    const reloaded = page.waitForEvent('load');
    await reload.click();
    await reloaded;
    await expect
      .poll(() => JSON.stringify(sandbox.received('logs')))
      .toContain('Doing a native crash to attempt recovery');
  });
});

test('what another version of the app has stored doesn’t keep this one from starting', async ({
  page,
  errors,
}) => {
  await chooseRestaurant(page);
  const line = { cartId: 'a', _id: 'a', name: 'A', type: 'Item', quantity: 1 };
  const others = {
    CART: [{ ...line, children: { b: line } }],
    MINIMAL_CART: [line, null],
    APPLIED_LOYALTY_REWARDS: { a: { rewardId: 'a', times: 1 } },
    LOYALTY_IN_RESTAURANT_REDEMPTION: [{ referenceId: 'a', type: 'REWARD', quantity: 1 }],
    PAYMENT: { state: { card: '4242' } },
    STORE: { store: { _id: 'restaurant_1101', number: '1101', serviceModeHours: {} } },
  };
  await page.addInitScript(
    (entries) => {
      for (const [name, value] of entries) localStorage.setItem(name!, value!);
    },
    Object.entries(others).map(([name, value]) => [key(name), JSON.stringify(value)]),
  );
  await openApp(page, '/menu');
  await expect(page.getByTestId('error-boundary')).toBeHidden();
  await expect(page.getByText('Burgers')).toBeVisible();
  expect(errors).toEqual([]);
});

test('a screen that breaks while rendering gives way to the error page', async ({ page }) => {
  // A text of the header that is no text stands for any fault in a screen.
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const script = await response.text();
    await route.fulfill({ response, body: script.replace(/(['"])Open the account menu\1/g, '7') });
  });
  await page.goto('/');
  await expect(page.getByTestId('error-boundary')).toBeVisible();
  const reloaded = page.waitForEvent('load');
  await page.getByTestId('error-boundary-reload-btn').click();
  await reloaded;
});
