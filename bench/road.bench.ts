import type { Page } from 'playwright-core';

import { openApp, signIn } from '../e2e/fixtures';
import type { Sandbox } from '../sandbox/server';

import type { BenchResult } from './run';
import { exportApp, median, withRunningApp } from './running-app';

const ROUNDS = 7;
/** So long the cart waits whether the guest goes on tapping, and a placed order between two looks. */
const PAUSE_MS = 250;

/** Milliseconds from the tap to the frame with one more of what is looked for. */
async function timeTap(page: Page, button: string, counted: string): Promise<number> {
  const time = page.evaluate((selector) => {
    const count = () => document.querySelectorAll(selector).length;
    const before = count();
    return new Promise<number>((resolve) => {
      const onClick = ({ timeStamp }: MouseEvent) => {
        const look = () => {
          if (count() === before) requestAnimationFrame(look);
          else resolve(performance.now() - timeStamp);
        };
        requestAnimationFrame(look);
      };
      addEventListener('click', onClick, { capture: true, once: true });
    });
  }, counted);
  const tap = page.locator(button).filter({ visible: true }).first().click();
  return (await Promise.all([time, tap]))[0];
}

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

/** A button that does nothing but show one number more. */
const addBareButton = (page: Page) =>
  page.evaluate(() => {
    const button = document.createElement('button');
    button.id = 'bare';
    button.style.cssText = 'position: fixed; top: 0; left: 0; z-index: 9999';
    button.textContent = '+';
    button.onclick = () => {
      const number = document.createElement('i');
      number.textContent = String(button.childElementCount + 1);
      button.append(number);
    };
    document.body.append(button);
  });

const LINES = '[data-testid="cart-items"] > *';

async function timeAdding(page: Page): Promise<{ bare: number; line: number }> {
  const slow = await page.context().newCDPSession(page);
  await slow.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await addBareButton(page);
  const times = { bare: [] as number[], line: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.bare.push(await timeTap(page, '#bare', '#bare i'));
    times.line.push(await timeTap(page, '[data-testid="duplicate-button"]', LINES));
    await page.waitForTimeout(1500);
  }
  await slow.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.evaluate(() => document.querySelector('#bare')?.remove());
  return { bare: median(times.bare), line: median(times.line) };
}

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
  const placeOrder = page.getByTestId('place-order-button').filter({ hasText: '$' });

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
      figures: { 'to a bare button': adding.line / adding.bare, 'bare button, ms': adding.bare },
      targets: { 'to a bare button': 2 },
    },
    {
      name: 'Opening the cart to its total, against the services and the pause for more taps',
      figures: {
        ratio: opening.app / (opening.services + PAUSE_MS),
        'services, ms': opening.services,
      },
      targets: { ratio: 1.1 },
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
