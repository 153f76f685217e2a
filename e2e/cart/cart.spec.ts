import type { Page } from '@playwright/test';

import type { Sandbox } from '../../sandbox/server';
import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, setFlags, signInEarlier, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';
import { readShifts, watchShifts } from '../watch-shifts';

interface Ordered {
  product: string;
  choices?: string[];
  quantity?: number;
}

const BACON: Ordered = { product: 'item-flame-classic', choices: ['mod-bacon_1-00'] };
const PLAIN: Ordered = { product: 'item-flame-classic' };
const DOUBLE: Ordered = { product: 'item-flame-double' };

/** Leaves lines in the cart as a product page does: the gateway has yet to build them. */
const order = (page: Page, ordered: readonly Ordered[]) =>
  page.evaluate(
    (lines) => localStorage.setItem('TOVAR::MINIMAL_CART', JSON.stringify(lines)),
    ordered.map(({ product: id, choices = [], quantity = 1 }, at) => ({
      cartId: `line-${at}`,
      lineId: `line-${at}`,
      id,
      name: id,
      type: 'item',
      quantity,
      url: `/menu/item/${id}`,
      children: [],
      menuSelections: choices.map((choice) => ({ id: choice, quantity: 1 })),
    })),
  );

const lines = (page: Page) => page.getByTestId(/^cart-item-(?!label)/);
const waiting = (page: Page) => page.getByTestId(/^waiting-item-/);
const total = (page: Page) => page.getByTestId('cart-payment').getByTestId('grand-total');
/** Right after a start much else is under way. */
const FIRST_PRICE = { timeout: 15_000 };
const goOn = (page: Page) => page.getByTestId('cart-continue');
const askAgain = (page: Page) => page.getByTestId('cart-ask-again');

const countPrices = (sandbox: Sandbox) =>
  sandbox.received('gateway').filter((call) => JSON.stringify(call).includes('mutation PriceOrder'))
    .length;

async function signedIn(page: Page, restaurant?: Parameters<typeof chooseRestaurant>[1]) {
  await chooseRestaurant(page, restaurant);
  await signInEarlier(page);
}

test.describe('the cart', () => {
  test('holds each unit with its choices, and is priced once for each change', async ({
    page,
    sandbox,
    errors,
  }) => {
    await signedIn(page);
    await order(page, [BACON, { ...DOUBLE, quantity: 2 }]);
    await openApp(page, '/cart');
    await expect(lines(page)).toHaveCount(3);
    await expect(lines(page).filter({ hasText: 'Bacon' })).toHaveCount(1);
    await expect(total(page)).toHaveText(/\$\d/, FIRST_PRICE);
    const before = { sum: await total(page).innerText(), prices: countPrices(sandbox) };

    await page.getByTestId('duplicate-button').first().click();
    await expect(lines(page)).toHaveCount(4);
    await expect(total(page)).not.toHaveText(before.sum);
    await page.getByTestId('remove-button').last().click();
    await page.getByRole('button', { name: 'Okay' }).click();
    await expect(lines(page)).toHaveCount(3);
    await expect(total(page)).toHaveText(before.sum);
    expect(countPrices(sandbox)).toBe(before.prices + 2);

    await openApp(page, '/cart');
    await expect(lines(page)).toHaveCount(3);
    await goOn(page).click();
    await expect(page).toHaveURL('/checkout');
    expect(errors).toEqual([]);
  });

  for (const mode of ['cut', 'error', 'slow'] as const) {
    test(`loses and doubles nothing when building it is ${mode}`, async ({ page, sandbox }) => {
      await signedIn(page);
      await order(page, [BACON, PLAIN]);
      const fault = { service: 'gateway', mode, match: 'HydrateCart' } as const;
      sandbox.faults.add(mode === 'slow' ? { ...fault, delayMs: 3000 } : fault);
      await openApp(page, '/cart');
      if (mode !== 'slow') {
        await expect(page.getByText("We couldn't load everything in your cart.")).toBeVisible();
        await expect(waiting(page)).toHaveCount(2);
        await expect(goOn(page)).toHaveCount(0);
      }
      sandbox.faults.clear();
      // Left and opened again, perhaps in the middle of it.
      await openApp(page, '/cart');
      await expect(lines(page)).toHaveCount(2);
      await expect(waiting(page)).toHaveCount(0);
      await expect(goOn(page)).toBeEnabled();
    });
  }

  test('says when there is no price, and asks again', async ({ page, sandbox }) => {
    await signedIn(page);
    await order(page, [PLAIN]);
    sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'PriceOrder' });
    await openApp(page, '/cart');
    await expect(page.getByText("We couldn't get a price for your order.")).toBeVisible();
    await expect(total(page)).toHaveCount(0);
    const asked = countPrices(sandbox);
    await askAgain(page).click();
    await expect.poll(() => countPrices(sandbox)).toBeGreaterThan(asked);
    sandbox.faults.clear();
    // The cart may have asked by itself meanwhile.
    await expect(async () => {
      if (await askAgain(page).isVisible()) await askAgain(page).click({ timeout: 1000 });
      await expect(total(page)).toHaveText(/\$\d/, { timeout: 3000 });
    }).toPass(FIRST_PRICE);
  });

  test('counts for offers from the moment of the press', async ({ page, sandbox }) => {
    await signedIn(page);
    await openApp(page, '/menu/item/item-flame-classic');
    sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'HydrateCart' });
    await page.getByRole('button', { name: 'One more Flame Classic' }).click();
    await page.getByTestId('product-home-action-button').click();
    await page.getByRole('tab', { name: 'Offers' }).click();
    await page.getByRole('button', { name: '$2 off $10' }).click();
    await expect(page.getByTestId('add-incentive-to-order')).toBeVisible();
    await expect(page.getByText('Spend $10 more to use this offer.')).toHaveCount(0);
  });

  for (const isRebuilt of [false, true]) {
    const how = isRebuilt ? ', also when a change of restaurant rebuilds the cart' : '';
    test(`lists once what the restaurant does not make, and goes on without it${how}`, async ({
      page,
      sandbox,
    }) => {
      await setFlags(sandbox, { 'enable-cart-hydration-on-store-change': isRebuilt });
      await signedIn(page, '1112');
      await order(page, [PLAIN, { product: 'item-fries' }]);
      await openApp(page, '/cart');
      const list = page.getByText('Some items are not available');
      // Over the cart, or in its place: never both.
      await expect(page.getByRole('dialog').filter({ has: list })).toHaveCount(isRebuilt ? 1 : 0);
      await expect(list).toBeVisible();
      await page.getByRole('button', { name: 'OK' }).click();
      await expect(lines(page)).toHaveCount(1);
      await expect(goOn(page)).toBeEnabled();
      await expect(list).toHaveCount(0);
    });
  }

  test('is open to who signs in later, where that is on', async ({ page, sandbox }) => {
    await setFlags(sandbox, { 'enable-move-signup-after-cart': true });
    await chooseRestaurant(page);
    await openApp(page);
    await order(page, [PLAIN]);
    await openApp(page, '/cart');
    await expect(lines(page)).toHaveCount(1);
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByTestId('continue-with-email')).toBeVisible();
  });

  test('leaves for the menu when its last line goes', async ({ page }) => {
    await signedIn(page);
    await order(page, [PLAIN]);
    await openApp(page, '/cart');
    await expect(total(page)).toHaveText(/\$\d/, FIRST_PRICE);
    await page.getByTestId('remove-button').click();
    await page.getByRole('button', { name: 'Okay' }).click();
    await expect(page).toHaveURL('/menu');
  });
});

test.describe('in French on a narrow phone', () => {
  test.use({ phone: { region: 'CA', language: 'fr-CA' }, viewport: { width: 360, height: 780 } });

  test('it reads well, also with large letters, and nothing jumps', async ({ page }) => {
    await signedIn(page, '5101');
    await order(page, [BACON, PLAIN]);
    await watchShifts(page);
    await openApp(page, '/cart');
    await expect(total(page)).toHaveText(/\d\s\$/, FIRST_PRICE);
    expect(await readShifts(page)).toBeLessThanOrEqual(0.02);
    // The button of a suggestion says more than it shows.
    const barriers = (await findBarriers(page)).filter((one) => !one.startsWith('label-content'));
    expect(barriers).toEqual([]);
    expect(await page.evaluate(findMisfits, 1.3)).toEqual([]);
  });
});
