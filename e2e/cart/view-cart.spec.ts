import {
  chooseRestaurant,
  createLine,
  expect,
  fillCart,
  openApp,
  signInEarlier,
  test,
} from '../fixtures';

const PIE = createLine('item-pie', 'Apple Pie', 219);

/** What stands last on each page that has the floating button. */
const ENDS = {
  '/offers': /^That.s all for today$/,
  '/rewards': 'A Flame Double',
  '/menu/recent-items': 'Load More',
};

test('the end of a page can be scrolled out from under "View Cart"', async ({ page }) => {
  await chooseRestaurant(page);
  await signInEarlier(page);
  await fillCart(page, [PIE]);
  const button = page.getByTestId('floating-view-cart').filter({ visible: true });
  for (const [path, end] of Object.entries(ENDS)) {
    await openApp(page, path);
    await button.waitFor();
    await page.mouse.move(200, 500);
    await expect(async () => {
      await page.mouse.wheel(0, 5000);
      const last = await page.getByText(end).last().boundingBox({ timeout: 500 });
      const { y: top } = (await button.boundingBox())!;
      expect(last!.y + last!.height, path).toBeLessThan(top);
    }).toPass({ timeout: 20_000 });
  }
});
