import { findBarriers } from '../find-barriers';
import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  signInEarlier,
  test,
} from '../fixtures';
import { findMisfits } from '../gallery/find-misfits';

const PIE = createLine('item-pie', 'Apple Pie', 219);

test('extras are added and taken away, and a dish of the same name stays', async ({
  page,
  errors,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [PIE]);
  await openApp(page, '/cart');
  const lines = page.getByTestId('cart-items').getByTestId('cart-item-label');
  const apply = page.getByTestId('extras-add-to-order-button');
  const step = (name: string) => page.getByRole('button', { name }).first();
  const openExtras = () => page.getByRole('button', { name: 'Add Condiments' }).click();

  await openExtras();
  const row = page.getByTestId('product-list-item-content').filter({ hasText: 'Apple Pie' });
  const more = row.getByTestId(/^increment-button/);
  const less = row.getByTestId(/^decrement-button/);
  await more.click();
  await more.click();
  await expect(apply).toContainText('Add to Order — $4.38');
  expect.soft(await page.evaluate(findMisfits, 1)).toEqual([]);
  // The button says more than it shows.
  const barriers = (await findBarriers(page)).filter((one) => !one.startsWith('label-content'));
  expect.soft(barriers).toEqual([]);
  await apply.click();
  await expect(lines).toHaveText(['Apple Pie', 'Apple Pie', 'Apple Pie']);

  await openExtras();
  await expect(apply).toContainText('Update Cart — $4.38');
  await less.click();
  await less.click();
  await apply.click();
  await expect(lines).toHaveText(['Apple Pie']);

  // What is in the cart isn't offered beside it.
  await expect(page.getByTestId('upsell')).not.toContainText('Apple Pie');
  await step('Add one Fries to your cart?').click();
  await expect(lines).toHaveText(['Apple Pie', 'Fries']);
  await expect(page.getByTestId('upsell')).not.toContainText('Fries');
  expect(errors).toEqual([]);
});

test('the cart does not wait for the content that tells condiments from bags', async ({
  page,
  sandbox,
}) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [
    { ...PIE, isExtra: true },
    { ...PIE, cartId: 'dish', lineId: 'dish' },
  ]);
  const slow = { mode: 'slow', delayMs: 60_000 } as const;
  sandbox.faults.add({ service: 'content', match: 'featureFoodware', ...slow });
  await openApp(page, '/cart');
  await expect(page.getByTestId('cart-items')).toBeVisible();
});
