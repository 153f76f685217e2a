import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import {
  chooseRestaurant,
  expect,
  openApp,
  setFlags,
  signInEarlier,
  skipTimeUntil,
  test,
} from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

/** The one thing to do next; the older menu's steps have names of their own for it. */
const ACTION =
  /^(product-(home|customization)-action-button|customization-submit-button|product-confirm-edit-order-changes)$/;
const action = (page: Page) => page.getByTestId(ACTION).filter({ visible: true });
/** A choice that excludes the others beside it. */
const choice = (page: Page, name: RegExp) => page.getByRole('radio', { name });
const card = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(name) });
const part = (page: Page, name: string) =>
  page.getByTestId('product-list-item-button').filter({ hasText: name });
const cartLine = (page: Page, name: string) =>
  page.getByRole('button', { name: `Edit ${name}`, exact: true });

/** The page beneath has such a button too. */
const openCart = (page: Page) =>
  page.getByTestId('floating-view-cart').filter({ visible: true }).click();

/** The cart is for signed-in guests. */
async function openAsMember(page: Page, path: string) {
  await signInEarlier(page);
  await openApp(page, path);
}

/** One restaurant for each generation of the menu: the guest is not to notice which one it is. */
for (const { restaurant, added, failing } of [
  {
    restaurant: '1101',
    added: 'Flame Classic added to cart',
    failing: { service: 'gateway', match: 'oneStoreMenu' },
  },
  {
    restaurant: '1102',
    added: 'Flame Classic and 1 other added to cart',
    failing: { service: 'content', match: 'GetItemPlus' },
  },
] as const) {
  test.describe(`at restaurant ${restaurant}`, () => {
    test.beforeEach(({ page }) => chooseRestaurant(page, restaurant));

    test('a burger is changed, ordered, and found in the cart as it was', async ({
      page,
      errors,
    }) => {
      await openAsMember(page, '/menu/section/section-burgers');
      await page.getByRole('link').filter({ hasText: 'Flame Classic' }).click();
      await expect(action(page)).toHaveText('Add - $5.99');

      await card(page, 'Cheddar').click();
      await page.getByRole('checkbox', { name: /Extra/ }).click();
      await expect(action(page)).toHaveText('Add - $7.59');
      await expect(page.getByTestId('product-total-price')).toHaveText('$7.59');
      await page.getByRole('button', { name: 'One more Flame Classic' }).click();
      await expect(action(page)).toHaveText('Add - $15.18');
      await action(page).click();
      await expect(page).toHaveURL('/menu');
      await expect(page.getByText(added)).toBeVisible();

      await page.getByText('View Cart').click();
      await cartLine(page, 'Flame Classic').first().click();
      await expect(action(page)).toHaveText('Update - $7.59');
      await expect(card(page, 'Cheddar')).toContainText('Extra');
      expect(errors).toEqual([]);
    });

    test('what must be chosen is ordered as it was chosen', async ({ page }) => {
      await openAsMember(page, '/menu/item/item-nuggets-6');
      await card(page, 'Smoky Barbecue').click();
      await page.getByRole('checkbox', { name: '2' }).click();
      await action(page).click();
      await openCart(page);
      await expect(page.getByTestId('cart-items')).toContainText('Smoky Barbecue');
    });

    test('a meal asks for its size, side and drink, and leads back through all of it', async ({
      page,
      errors,
    }) => {
      await openApp(page, '/menu/picker/picker-classic-meal');
      await expect(action(page)).toBeDisabled();
      await choice(page, /^Large/).click();
      await action(page).click();
      await expect(action(page)).toHaveText('Next: Your Side');
      await action(page).click();
      await expect(action(page)).toBeDisabled();
      await choice(page, /Large Fries/).click();
      await action(page).click();
      await choice(page, /Lemonade/).click();
      await action(page).click();
      await expect(page.getByRole('heading', { name: 'Review Your Meal' })).toBeVisible();
      await expect(part(page, 'Large Fries')).toBeVisible();

      const back = page.getByTestId('product-detail-back').filter({ visible: true });
      for (const name of [/Lemonade/, /Large Fries/]) {
        await back.click();
        await expect(choice(page, name)).toBeChecked();
      }
      await back.click();
      await back.click();
      await expect(choice(page, /^Large/)).toBeChecked();
      expect(errors).toEqual([]);
    });

    test('a double tap on a part of a meal does not order it', async ({ page }) => {
      await openAsMember(page, '/menu/combo/combo-classic');
      await part(page, 'Fries').click();
      await choice(page, /Large Fries/).click();
      await action(page).dblclick();
      await expect(action(page)).toHaveText(/^Add/);
      await expect(part(page, 'Fries')).toHaveText(/Large Fries/);
    });

    test('what was changed in a meal is dropped or kept as the guest says', async ({ page }) => {
      await openAsMember(page, '/menu/combo/combo-classic');
      for (const [answer, side] of [
        ['Leave Without Saving', /^Fries/],
        ['Save Changes', /Large Fries/],
      ] as const) {
        await part(page, 'Fries').click();
        await choice(page, /Large Fries/).click();
        await page.getByTestId('product-detail-back').click();
        await page.getByRole('button', { name: answer }).click();
        await expect(part(page, 'Fries')).toHaveText(side);
      }
      const price = (await action(page).innerText()).replace('Add - ', '');
      await action(page).click();
      await page.getByText('View Cart').click();
      await expect(cartLine(page, 'Flame Classic Meal')).toBeVisible();
      await expect(page.getByText(/Large Fries/)).toBeVisible();
      await expect(page.getByText(price).first()).toBeVisible();
    });

    test('points pay for as many as an order takes, and the button says so', async ({ page }) => {
      const redeemFries = async () => {
        await page.getByRole('button', { name: 'Fries' }).click();
        await page.getByTestId('add-incentive-to-order').click();
      };
      await openAsMember(page, '/rewards');
      await redeemFries();
      const more = page.getByRole('button', { name: 'One more Fries' });
      await more.click();
      await expect(action(page)).toHaveText('Add - $0.00');
      await more.click();
      await expect(action(page)).toHaveText('Add - $2.49');
      await action(page).click();
      await page.getByRole('tab', { name: 'Rewards' }).click();
      await redeemFries();
      await expect(action(page)).toHaveText('Add - $2.49');
      await action(page).click();
      await openCart(page);
      await expect(page.getByTestId('cart-payment').getByTestId('grand-total')).toHaveText('$5.33');
    });

    test('tells when the menu did not load, and opens the product then', async ({
      page,
      sandbox,
    }) => {
      sandbox.faults.add({ ...failing, mode: 'error' });
      await page.clock.install();
      await openApp(page, '/menu/item/item-fries');
      // The content service is asked several times, with pauses of up to four seconds.
      await skipTimeUntil(page, page.getByText("We Couldn't Load the Menu"));
      sandbox.faults.clear();
      await page.getByRole('button', { name: 'Retry' }).click();
      await expect(action(page)).toHaveText('Add - $2.49');
    });
  });
}

test.describe('the older menu', () => {
  test.beforeEach(({ page }) => chooseRestaurant(page, '1102'));

  test('what an offer brings is an order by itself', async ({ page }) => {
    await openAsMember(page, '/offers');
    await page.getByRole('button', { name: 'A little treat for 99¢' }).click();
    await page.getByTestId('add-incentive-to-order').click();
    await choice(page, /^Sundae/).click();
    await expect(choice(page, /^Sundae/)).toHaveAccessibleName(
      'Sundae. $1.49. 150 Cal. option. selected.',
    );
    await expect(action(page)).toHaveText('Add - $0.99');
    await action(page).click();
    await openCart(page);
    await expect(page.getByTestId('cart-payment').getByTestId('grand-total')).toHaveText('$1.06');
    // It costs that much, not that much more.
    await expect(page.getByText('+$0.99')).toHaveCount(0);
  });

  test('a price that nobody knows is left out', async ({ page, sandbox }) => {
    sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'plusDataV' });
    await openAsMember(page, '/menu/item/item-fries');
    await expect(action(page)).toHaveText('Add');
    await expect(page.getByTestId('upsell')).toContainText('Vanilla Shake');
    await expect(page.getByText('$0.00')).toHaveCount(0);
  });

  for (const isRebuilt of [false, true]) {
    const how = isRebuilt ? ', also when a change of restaurant rebuilds the cart' : '';
    test(`a meal that the unified menu has put together stays as it was${how}`, async ({
      page,
      sandbox,
    }) => {
      await setFlags(sandbox, { 'enable-cart-hydration-on-store-change': isRebuilt });
      const parts = ['item-flame-classic', 'item-salad', 'item-lemonade'];
      const meal = {
        cartId: 'meal',
        id: 'combo-classic',
        name: 'Flame Classic Meal',
        type: 'combo',
        quantity: 1,
        url: '/menu/picker/picker-classic-meal',
        children: [],
        menuSelections: parts.map((id) => ({ id, quantity: 1 })),
      };
      await signInEarlier(page);
      // The gateway builds it in that menu's way, as it has the lines that come along from elsewhere.
      await page.evaluate(
        (line) => localStorage.setItem('TOVAR::MINIMAL_CART', JSON.stringify([line])),
        meal,
      );
      await openApp(page, '/cart');
      const line = page.getByTestId('cart-item-meal');
      await expect(line).toContainText(/Side Salad\s*\+\$0.30\s*Lemonade\s*\+\$0.20.*\$9.49/s);
      await cartLine(page, 'Flame Classic Meal').click();
      await expect(action(page)).toHaveText('Update - $9.49');
      await expect(part(page, 'Side Salad')).toBeVisible();
      await expect(part(page, 'Lemonade')).toBeVisible();
    });
  }

  test('a part of any kind asks for its item first, then for what is on it', async ({
    page,
    sandbox,
  }) => {
    // Here all that can be chosen in a meal is a side or a drink.
    await page.route('**/content/**', async (route) => {
      const url = new URL(route.request().url());
      url.hostname = '127.0.0.1';
      url.port = String(sandbox.port);
      const response = await route.fetch({ url: url.href });
      const body = (await response.text()).replaceAll('SIDES/SNACKS', 'MAINS');
      await route.fulfill({ response, body });
    });
    await openApp(page, '/menu/picker/picker-classic-meal');
    await choice(page, /^Large/).click();
    await action(page).click();
    await action(page).click();
    const dressing = page.getByText('Choose 1 Dressing');
    await expect(choice(page, /Salad/)).toBeVisible();
    await expect(dressing).toHaveCount(0);
    await choice(page, /Salad/).click();
    await expect(dressing).toBeInViewport();
  });

  test('a line of the cart is reviewed with one way out: back to the cart', async ({ page }) => {
    await openAsMember(page, '/menu/picker/picker-shakes');
    for (const name of [/^Vanilla/, /^Large/]) {
      await choice(page, name).click();
      await action(page).click();
    }
    await action(page).click();
    await openCart(page);
    await cartLine(page, 'Large Vanilla Shake').click();
    await expect(page.getByRole('heading', { name: 'Review Your Selection' })).toBeVisible();
    await expect(page.getByTestId('product-detail-close')).toHaveCount(0);
    await page.getByTestId('product-detail-back').click();
    await expect(page).toHaveURL('/cart');
  });

  test('a campaign has a sound for each part of a meal', async ({ page, sandbox }) => {
    const sounds: (string | undefined)[] = [];
    page.on('request', (request) => sounds.push(/([\w-]+)\.\w+\.webm$/.exec(request.url())?.[1]));
    const campaign = { name: 'reefton', startDate: '2000-01-01', endDate: '2100-01-01' };
    await setFlags(sandbox, { 'app-takeover': [campaign], enableAutoSelectRestaurant: false });
    await openApp(page, '/menu/combo/combo-classic');
    for (const [name, sound] of [
      ['Flame Classic', 'toppings'],
      ['Fries', 'sides'],
      ['Cola', 'frozen-drink'],
    ] as const) {
      await part(page, name).click();
      await expect.poll(() => sounds).toContain(sound);
      await page.getByTestId('product-detail-back').filter({ visible: true }).click();
    }
  });
});

test('a slot that was left empty holds the usual drink, in the order too', async ({ page }) => {
  await chooseRestaurant(page);
  await openAsMember(page, '/menu/combo/combo-classic');
  await part(page, 'Cola').click();
  await page.getByRole('tab', { name: 'Shakes' }).click();
  await expect(action(page)).toBeDisabled();
  await page.getByTestId('product-detail-back').click();
  await page.getByRole('button', { name: 'Save Changes' }).click();
  await expect(part(page, 'Cola')).toBeVisible();
  await action(page).click();
  await page.getByText('View Cart').click();
  await expect(cartLine(page, 'Flame Classic Meal')).toBeVisible();
  await expect(page.getByText(/Cola/)).toBeVisible();
});

test('a change that the gateway does not hear of is told and kept', async ({ page, sandbox }) => {
  await chooseRestaurant(page);
  await openAsMember(page, '/menu/item/item-fries');
  // The answer to the first request never comes: the opened cart asks anew.
  const lost = { mode: 'slow', delayMs: 60_000, times: 1 } as const;
  sandbox.faults.add({ service: 'gateway', match: 'HydrateCart', ...lost });
  await action(page).click();
  await page.getByText('View Cart').click();
  await cartLine(page, 'Fries').click();
  await page.getByRole('button', { name: 'One more Fries' }).click();
  sandbox.faults.add({ service: 'gateway', mode: 'error', match: 'HydrateCart' });
  await action(page).click();
  await expect(page.getByText(/Fries is kept, and we'll try again/)).toBeVisible();
});

/** The brand's orange; and a button that says more than it shows. */
const ACCEPTED = /#d8601e|label-content-name-mismatch/;
/** What was chosen on a part of a meal has one line. */
const SUMMARY = /^"(Your choice|Votre choix)/;

for (const [restaurant, phone] of [
  ['1101', { region: 'US', language: 'en-US' }],
  ['1102', { region: 'US', language: 'en-US' }],
  ['5101', { region: 'CA', language: 'fr-CA' }],
  ['5102', { region: 'CA', language: 'fr-CA' }],
] as const) {
  test.describe(`in ${phone.language} at restaurant ${restaurant}`, () => {
    test.use({ phone, viewport: { width: 360, height: 740 } });

    test('products can be read, reached and heard on a small phone', async ({ page }) => {
      await chooseRestaurant(page, restaurant);
      const check = async (name: string) => {
        const message = `${name} at 360 px`;
        const fits = async () =>
          (await page.evaluate(findMisfits, 1)).filter((one) => !SUMMARY.test(one));
        await expect.configure({ soft: true }).poll(fits, { message }).toEqual([]);
        // A step that still fades in is pale.
        const barriers = async () =>
          (await findBarriers(page)).filter((one) => !ACCEPTED.test(one));
        await expect.configure({ soft: true }).poll(barriers, { message: name }).toEqual([]);
      };
      await openApp(page, '/menu/item/item-flame-classic');
      await expect(action(page)).toBeEnabled();
      await check('an item');
      await openApp(page, '/menu/combo/combo-classic');
      await expect(action(page)).toBeEnabled();
      await check('a meal');
      await page.getByTestId('product-list-item-button').nth(2).click();
      await expect(page.getByRole('tab').first()).toBeVisible();
      await check('the drinks');
    });
  });
}
