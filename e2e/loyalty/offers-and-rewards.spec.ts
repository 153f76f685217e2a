import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  orderButton,
  pressUntilGone,
  signInEarlier,
  signInOnSheet,
  test,
} from '../fixtures';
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
  await signInEarlier(page);
  await openApp(page);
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

/** Opens the offers as a guest who has that in the cart. */
async function openOffers(page: Page, cart: object, restaurant?: '1101' | '1102') {
  await chooseRestaurant(page, restaurant);
  await signInEarlier(page);
  await fillCart(page, [cart]);
  await openApp(page, '/offers');
}

test('a reward that is taken before a restaurant is chosen costs nothing', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 25.774, longitude: -80.19 });
  await signInEarlier(page);
  await openApp(page, '/rewards');
  await page.getByRole('button', { name: 'A coffee' }).click();
  await addToOrder(page);
  // The finder comes by itself, and once more when the guest asks for it.
  const finder = page.getByTestId('stores-nearby');
  await finder.waitFor();
  await page
    .getByRole('button', { name: /^Close/ })
    .last()
    .click();
  await page.getByRole('button', { name: 'Select Location' }).click();
  const restaurant = finder.getByTestId('store-card').filter({ hasText: '401 Biscayne Blvd' });
  await restaurant.click();
  await restaurant.getByTestId('store-order-button').click();
  await addProduct(page);
  await page.getByTestId('floating-view-cart').filter({ visible: true }).click();
  await expect(page.getByTestId('cart-payment').getByTestId('grand-total')).toHaveText('$0.00');
});

test('one discount goes without the others, and the whole cart for a code at the counter', async ({
  page,
  sandbox,
}) => {
  const openOffer = async (name: string) => {
    await tab(page, 'Offers').click();
    await offer(page, name).click();
  };
  const replace = () => page.getByRole('button', { name: 'Replace' }).click();
  const openCart = page.getByTestId('floating-view-cart').filter({ visible: true });
  await openOffers(page, createLine('item-flame-classic', 'item-flame-classic', 1198, 2));
  for (const name of ['$2 off $10', '$1 off when you pick up', '15% off for neighbours']) {
    await openOffer(name);
    await addToOrder(page);
    if (name.startsWith('15%')) await replace();
    await expect(page).toHaveURL('/menu');
  }
  await openCart.click();
  const remove = page.getByTestId('cart-payment').getByRole('button', { name: /^Remove / });
  await expect(remove).toHaveAccessibleName('Remove $1 off when you pick up');
  await remove.click();
  await expect(remove).toHaveAccessibleName('Remove 15% off for neighbours');
  await expect(page.getByTestId('cart-continue')).toBeEnabled();

  // What the gateway hasn't built yet goes as well.
  await openApp(page, '/offers');
  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'HydrateCart' });
  await openOffer('Flame Duo for $4.99');
  await addToOrder(page);
  await replace();
  await addProduct(page);
  await expect(openCart).toBeVisible();
  await openOffer('$1 off when you pick up');
  await page.getByTestId('redeem-incentive-in-restaurant').click();
  await expect(page.getByText('will clear your cart')).toBeVisible();
  await page.getByRole('button', { name: 'Change to in-store' }).click();
  await expect(page).toHaveURL('/my-code');
  await tab(page, 'Menu').click();
  await expect(page).toHaveURL('/menu');
  await expect(openCart).toHaveCount(0);
});

test('a discount outlasts a start without the offers, which the next opening loads', async ({
  page,
  sandbox,
}) => {
  await openOffers(page, createLine('item-fries', 'item-fries', 249, 1));
  await offer(page, 'Happy birthday!').click();
  await addToOrder(page);
  await expect(page).toHaveURL('/menu');
  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'LoyaltyUserOfferItems' });
  await openApp(page, '/offers');
  await expect(page.getByRole('button', { name: 'Reload' })).toBeVisible();
  sandbox.faults.clear();
  await tab(page, 'Menu').click();
  await tab(page, 'Offers').click();
  await expect(page.getByRole('button', { name: 'Remove Happy birthday!' })).toBeVisible();
});

test('a discount goes along to a restaurant with another menu, and back', async ({ page }) => {
  await openOffers(page, createLine('item-flame-classic', 'Flame Classic', 1198, 2), '1102');
  await offer(page, '$2 off $10').click();
  await addToOrder(page);
  await expect(page).toHaveURL('/menu');
  for (const restaurant of ['1101', '1102'] as const) {
    await chooseRestaurant(page, restaurant);
    await openApp(page, '/cart');
    const payment = page.getByTestId('cart-payment');
    await expect(payment.getByTestId('grand-total')).toHaveText('$10.68');
    await expect(payment).toContainText('Offer applied');
  }
});

test('an offer is used up with the order, and the others can be had after a pause', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  await openOffers(page, createLine('item-fries', 'item-fries', 249, 1));
  await offer(page, '$1 off with fries').click();
  await addToOrder(page);
  await expect(page).toHaveURL('/menu');
  await openApp(page, '/checkout');
  await orderButton(page).click();
  await expect(page).toHaveURL(/order-confirmation/);
  await page.getByTestId('modal-close-button').click();
  await tab(page, 'Offers').click();
  const pause = page.getByText('You just redeemed an offer');
  await expect(pause).toBeVisible();

  const body = JSON.stringify({ advanceMs: 60_000 });
  await fetch(`${sandbox.url}/__control/clock`, { method: 'POST', body });
  await page.clock.fastForward(60_000);
  await expect(pause).toHaveCount(0);
  await offer(page, '$1 off with fries').click();
  await expect(page.getByText("You've already used this offer.")).toBeVisible();
  await expect(page.getByTestId('add-incentive-to-order')).toHaveCount(0);
  await page.getByTestId('modal-close-button').click();
  await offer(page, '$1 off when you pick up').click();
  await expect(page.getByTestId('add-incentive-to-order')).toBeEnabled();
});

test('an offer for gift cards goes with no other payment', async ({ page, sandbox }) => {
  await openOffers(page, createLine('item-flame-classic', 'Flame Classic', 1198, 2));
  await offer(page, '10% off with your gift card').click();
  await addToOrder(page);
  await expect(page).toHaveURL('/menu');
  await openApp(page, '/checkout');
  const payWith = async (method: string) => {
    await page.getByTestId('checkout-payment').getByTestId('change-btn').click();
    await page.getByTestId(`method-${method}`).click();
    await orderButton(page).click();
  };
  // The guest is faster than the loyalty engine.
  sandbox.faults.add({
    service: 'gateway',
    mode: 'slow',
    delayMs: 1500,
    match: 'LoyaltyUserOffers',
  });
  for (const method of ['account-visa', 'PAYPAL']) {
    await payWith(method);
    const errors = page.getByTestId('checkout-errors-dialog');
    await expect(errors).toContainText('Pay with a gift card to use this offer.');
    await errors.getByRole('button').click();
  }
  await payWith('account-gift');
  await expect(page).toHaveURL(/order-confirmation/);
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
  const drawer = page.getByRole('dialog', { name: 'Apply Promo Code' });
  await drawer.getByTestId('promo-code-input').fill('shake');
  await apply.click();
  await expect(page.getByText('This code has been used.')).toBeVisible();
});

for (const [link, shown] of [
  ['/offers/personal-engine-offer-birthday', 'Happy birthday!'],
  ['/badges/badge-first-order', 'First bite'],
  ['/challenge-details', 'How it works'],
  ['/challenges/user-journey', 'Profile Settings'],
] as const) {
  test(`${link}, which is the guest’s own, asks for the sign-in and then shows`, async ({
    page,
  }) => {
    await chooseRestaurant(page);
    await openApp(page, link);
    await signInOnSheet(page);
    await expect(page.getByText(shown).last()).toBeVisible();
    await expect(page.getByTestId(/^modal-(close|back)-button$/)).toBeVisible();
    expect(new URL(page.url()).pathname).toBe(link);
  });
}

test('a member whose account can’t be loaded is told so, and gets what the link is for', async ({
  page,
  sandbox,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'LoyaltyUser' });
  await openApp(page, '/challenge-details');
  const reload = page.getByRole('button', { name: 'Reload' });
  await reload.waitFor();
  sandbox.faults.clear();
  // The app may have asked again by itself.
  await pressUntilGone(reload, () => reload.click({ timeout: 3000 }));
  await expect(page.getByText('How it works')).toBeVisible();
});

test('a newcomer can hear how far the first reward is', async ({ page }) => {
  await chooseRestaurant(page);
  await signInEarlier(page, 'newcomer@velkaro.example');
  await openApp(page, '/rewards');
  await expect(page.getByRole('progressbar')).toHaveAccessibleName('Mirels');
  expect((await findBarriers(page)).filter(isNotOfLogo)).toEqual([]);
});

test.describe('in French on a narrow phone', () => {
  test.use({ phone: { region: 'CA', language: 'fr-CA' }, viewport: { width: 360, height: 780 } });

  test('all of it reads well, and nothing jumps', async ({ page }) => {
    await signedIn(page, '5101');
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
