import type { Page } from 'playwright-core';

import { openApp, orderButton, signIn } from '../e2e/fixtures';
import type { Sandbox } from '../sandbox/server';

import type { BenchResult } from './run';
import { compareTaps, exportApp, timeTap, withRunningApp } from './running-app';

/** So long the cart waits whether the guest goes on tapping, and a placed order between two looks. */
const PAUSE_MS = 250;

/** When the page shows it; waiting from outside would add the pauses between two looks. */
const timeShown = (page: Page, shown: string): Promise<number> =>
  page.evaluate(
    (selector) =>
      new Promise<number>((resolve) => {
        const look = () => {
          if (document.querySelector(selector)) resolve(Date.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
    shown,
  );

const LINES = '[data-testid="cart-items"] > *';

const timeAdding = (page: Page) =>
  compareTaps(page, async () => {
    const time = await timeTap(page, '[data-testid="duplicate-button"]', LINES);
    await page.waitForTimeout(1500);
    return time;
  });

/** Milliseconds from the request's arrival until the gateway has got so far with the order. */
async function timeServices(sandbox: Sandbox, operation: string, status: string): Promise<number> {
  for (;;) {
    const answer = await fetch(`${sandbox.url}/__control/gateway/ledger`);
    const ledger = (await answer.json()) as { status: string }[];
    const request = sandbox
      .received('gateway')
      .find(({ body }) => (body as { operationName?: string } | null)?.operationName === operation);
    if (request && ledger.some((order) => order.status === status)) return Date.now() - request.at;
  }
}

/** What Chromium has seen move on the page since the last time, by itself. */
const readShift = (page: Page) =>
  page.evaluate(() => {
    const seen = globalThis as unknown as { shift: number };
    const { shift } = seen;
    seen.shift = 0;
    return shift;
  });

async function walk(page: Page, sandbox: Sandbox) {
  const shifts: Record<string, number> = {};
  const look = async (screen: string) => {
    await page.waitForTimeout(2000);
    shifts[screen] = await readShift(page);
  };
  const total = page.getByTestId('grand-total').first();
  const placeOrder = orderButton(page);

  await openApp(page, '/menu/section/section-burgers');
  await look('menu');
  await page.getByRole('link').filter({ hasText: 'Flame Classic' }).click();
  await look('product');
  await page.getByTestId('product-home-action-button').click();
  const cart = page.getByText('View Cart');
  await cart.waitFor();
  await page.waitForTimeout(1000);

  const priced = timeServices(sandbox, 'PriceOrder', 'PRICE_SUCCESSFUL');
  const shown = timeShown(page, '[data-testid="grand-total"]');
  const opened = Date.now();
  await cart.click();
  const opening = { app: (await shown) - opened, services: await priced };
  await look('cart');
  const adding = await timeAdding(page);
  await total.waitFor();
  // What moved because the guest asked for it isn't counted.
  await readShift(page);
  await page.getByTestId('cart-continue').click();
  await placeOrder.waitFor();
  await look('checkout');
  await page.getByTestId('checkout-payment').getByTestId('change-btn').click();
  await page.getByTestId('method-account-visa').click();
  await placeOrder.waitFor();
  await page.waitForTimeout(1000);
  await readShift(page);

  const placed = timeServices(sandbox, 'CommitOrder', 'INSERT_SUCCESSFUL');
  const confirmed = page.waitForURL(/order-confirmation/).then(() => Date.now());
  const pressed = Date.now();
  await placeOrder.click();
  const placing = { app: (await confirmed) - pressed, services: await placed };
  await look('confirmation');
  return { shifts, opening, adding, placing };
}

/** Sums up what Chromium sees move on the page. */
const watchShifts = (page: Page) =>
  page.addInitScript(() => {
    const seen = globalThis as unknown as { shift: number };
    seen.shift = 0;
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries()) {
        const { value, hadRecentInput, sources } = entry as unknown as {
          value: number;
          hadRecentInput: boolean;
          sources: { node: Node | null }[];
        };
        // What lies beneath a page is inert, and nobody sees it move.
        const isSeen = sources.some(({ node }) => !node?.parentElement?.closest('[inert]'));
        if (isSeen && !hadRecentInput) seen.shift += value;
      }
    }).observe({ type: 'layout-shift', buffered: true });
  });

/** From the menu to the confirmation, as a guest goes. */
export default async function road(): Promise<BenchResult[]> {
  await exportApp();
  const { shifts, opening, adding, placing } = await withRunningApp(async ({ page, sandbox }) => {
    await watchShifts(page);
    await openApp(page);
    await signIn(page);
    return walk(page, sandbox);
  });
  return [
    {
      name: 'Layout shift on each screen of the road',
      figures: shifts,
      targets: Object.fromEntries(Object.keys(shifts).map((screen) => [screen, 0.02])),
    },
    {
      name: 'From tapping "once more" to the line shown, with a slow processor',
      figures: { 'to a bare button': adding.app / adding.bare, 'bare button, ms': adding.bare },
      targets: { 'to a bare button': 2 },
    },
    {
      name: 'Opening the cart to its total, against the services and the pause for more taps',
      figures: {
        ratio: opening.app / (opening.services + PAUSE_MS),
        'services, ms': opening.services,
      },
      targets: { ratio: 1.2 },
    },
    {
      name: 'Pressing "place order" to the confirmation, against the services and one poll',
      figures: {
        ratio: placing.app / (placing.services + PAUSE_MS),
        'services, ms': placing.services,
      },
      targets: { ratio: 1.1 },
    },
  ];
}
