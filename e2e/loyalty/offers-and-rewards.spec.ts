import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { chooseRestaurant, expect, openApp, signIn, test } from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

const addToOrder = (page: Page) => page.getByTestId('add-incentive-to-order').click();
/** On the product's own page. */
const addProduct = (page: Page) => page.getByTestId('product-home-action-button').click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const offer = (page: Page, name: string) =>
  page.getByTestId('offers-list').getByRole('button', { name });

/** The letters of the header's logo are a drawing, which has a name of its own. */
const isNotOfLogo = (barrier: string) => !barrier.includes('mobile-header-logo');

async function signedIn(page: Page, restaurant?: '1101' | '5101') {
  await chooseRestaurant(page, restaurant);
  await openApp(page);
  await signIn(page);
}

test('an offer and a reward go into the cart and lower its price', async ({ page, errors }) => {
  await signedIn(page);
  await tab(page, 'Offers').click();
  await offer(page, 'Flame Duo for $4.99').click();
  await addToOrder(page);
  await addProduct(page);
  await expect(page).toHaveURL('/menu');

  await tab(page, 'Rewards').click();
  await page.getByRole('button', { name: 'Fries' }).click();
  await addToOrder(page);
  await addProduct(page);
  await expect(page).toHaveURL('/menu');

  await tab(page, 'Offers').click();
  await offer(page, '$1 off when you pick up').click();
  await addToOrder(page);
  await expect(page).toHaveURL('/menu');
  await page.getByTestId('floating-view-cart').filter({ visible: true }).click();
  await expect(page.getByText('- $2.49')).toBeVisible();
  // The duo at its price, less a dollar, with tax.
  await expect(page.getByTestId('cart-payment').getByTestId('grand-total')).toHaveText('$4.27');
  // What the list says of the other offers is in nobody's way.
  await expect(page.getByTestId('cart-continue')).toBeEnabled();

  await openApp(page, '/offers');
  await page.getByRole('button', { name: 'Remove $1 off when you pick up' }).click();
  await expect(page.getByRole('button', { name: /^Remove / })).toHaveCount(1);
  expect(errors).toEqual([]);
});

test('a code outlasts the sign-in and a lost answer', async ({ page, sandbox }) => {
  await chooseRestaurant(page);
  await openApp(page, '/offers?promoCode=SHAKE');
  const apply = page.getByTestId('promo-code-apply');
  await apply.click();
  await page.getByTestId('continue-with-email').click();
  await page.getByTestId('signin-email-input').fill('newcomer@velkaro.example');
  await page.getByTestId('signin-button').click();
  await page.getByTestId('OTP-code-input').fill('123456');
  await expect(page.getByTestId('promo-code-input')).toHaveValue('SHAKE');

  sandbox.faults.add({ service: 'gateway', mode: 'cut', match: 'LoyaltyValidatePromotionCode' });
  await apply.click();
  await expect(offer(page, 'A treat on us')).toBeVisible();
  await expect(apply).toHaveCount(0);
  sandbox.faults.clear();

  await page.getByTestId('promo-code-tile').click();
  await page.getByTestId('promo-code-input').fill('shake');
  await apply.click();
  await expect(page.getByText('This code has been used.')).toBeVisible();
});

test.describe('in French on a narrow phone', () => {
  test.use({ phone: { region: 'CA', language: 'fr-CA' }, viewport: { width: 360, height: 780 } });

  test('all of it reads well, and nothing jumps', async ({ page }) => {
    await signedIn(page, '5101');
    await expect(page.getByText('Vous êtes connecté')).toHaveCount(0);
    await page.evaluate(() => {
      const watched = globalThis as unknown as { shifted: number };
      watched.shifted = 0;
      new PerformanceObserver((list) => {
        for (const entry of list.getEntries() as (PerformanceEntry & { value: number })[])
          watched.shifted += entry.value;
      }).observe({ type: 'layout-shift' });
    });
    const close = page.getByTestId('modal-close-button');
    // The letters of the tab bar don't grow with the phone's.
    const steps = [
      [tab(page, 'Offres'), '2 $ de rabais sur 10 $', 1],
      [offer(page, '2 $ de rabais sur 10 $'), 'Ajouter au panier', 1.3],
      [tab(page, 'Récompenses'), 'Un café', 1],
      [page.getByRole('button', { name: 'Un café' }), 'Ajouter au panier', 1.3],
    ] as const;
    for (const [next, text, fontScale] of steps) {
      // To try larger letters moved things, too.
      await page.evaluate(() => Object.assign(globalThis, { shifted: 0 }));
      await next.click();
      await expect(page.getByText(text).last()).toBeVisible();
      const shifted = await page.evaluate(
        () => (globalThis as unknown as { shifted: number }).shifted,
      );
      expect(shifted, text).toBeLessThanOrEqual(0.02);
      const barriers = await findBarriers(page);
      expect(barriers.filter(isNotOfLogo), text).toEqual([]);
      await expect.poll(() => page.evaluate(findMisfits, fontScale), text).toEqual([]);
      if (await close.isVisible()) await close.click();
    }
  });
});
