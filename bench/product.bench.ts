import type { Page } from 'playwright-core';

import { chooseRestaurant, openApp } from '../e2e/fixtures';

import type { BenchResult } from './run';
import { compareTaps, exportApp, timeTap, withRunningApp } from './running-app';

/** One restaurant for each generation of the menu. */
const MENUS = { 'the menu': '1101', 'the older menu': '1102' } as const;
/** The price of the burger with extra cheese, which comes and goes with the choice, and its calories. */
const RAISED_PRICE = '[aria-label*="$7.59 "]';

/** From the tap on an amount of cheese to the burger's new price; the card shows the choice with it. */
async function timeModifier(page: Page, round: number): Promise<number> {
  await page.getByRole('button', { name: /Cheddar/ }).click();
  const amount = round % 2 ? 'Regular' : 'Extra';
  // The card has turned.
  await page.waitForTimeout(1000);
  const time = await timeTap(page, `role=checkbox[name=/${amount}/]`, RAISED_PRICE);
  await page.waitForTimeout(1000);
  return time;
}

/** A guest changes a burger. */
export default async function product(): Promise<BenchResult> {
  await exportApp();
  const figures = await withRunningApp(async ({ page }) => {
    const ratios: Record<string, number> = {};
    for (const [menu, restaurant] of Object.entries(MENUS)) {
      await chooseRestaurant(page, restaurant);
      await openApp(page, '/menu/item/item-flame-classic');
      await page.getByTestId('product-home-action-button').waitFor();
      await page.waitForTimeout(2000);
      const { app, bare } = await compareTaps(page, (round) => timeModifier(page, round));
      ratios[menu] = app / bare;
      ratios[`${menu}: bare button, ms`] = bare;
    }
    return ratios;
  });
  return {
    name: 'From tapping a modifier to its price, against a bare button, with a slow processor',
    figures,
    targets: Object.fromEntries(Object.keys(MENUS).map((menu) => [menu, 2])),
  };
}
