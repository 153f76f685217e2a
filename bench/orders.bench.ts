import type { Page } from 'playwright-core';

import { openApp, signIn } from '../e2e/fixtures';
import type { Sandbox } from '../sandbox/server';

import type { BenchResult } from './run';
import { exportApp, withRunningApp } from './running-app';

/** One of the guest's earlier orders was a delivery. */
const orderId = (index: number) => `7c${index}e41d8-52ab-4c39-9d07-1f6a3b8e5c0${index}`;
const DELIVERY = 3;
/** How often the app asks for a delivery that is on its way. */
const POLL_INTERVAL_MS = 10_000;
const POLLS = 3;
const TABS = ['Home', 'Menu', 'Offers', 'My-Code', 'Rewards'];

/** Lets the delivery be the latest order, and on its way. */
async function sendDelivery(sandbox: Sandbox): Promise<void> {
  const control = (path: string, body: object) =>
    fetch(`${sandbox.url}/__control/${path}`, { method: 'POST', body: JSON.stringify(body) });
  await control('flags', { 'top-order-status-bar-time-out': 1e6 });
  for (let index = 0; index < DELIVERY; index += 1) {
    await control('gateway/order-status', { order: orderId(index), status: 'PAYMENT_ERROR' });
  }
  await control('gateway/order-status', { order: orderId(DELIVERY), status: 'ORDER_PICKED_UP' });
}

const countRequests = (sandbox: Sandbox): number =>
  sandbox.received('gateway').filter(({ body }) => {
    const { operationName, variables } = (body ?? {}) as {
      operationName?: string;
      variables?: { limit?: number; orderStatuses?: unknown[] };
    };
    return operationName === 'GetUserOrders' && variables?.limit === 1;
  }).length;

/** What the app asks for, and what of the page changes, while there is no news of the order. */
async function watchPoll(page: Page, sandbox: Sandbox) {
  await page.evaluate(() => {
    const seen = globalThis as unknown as { changes: number };
    seen.changes = 0;
    const observer = new MutationObserver((records) => {
      seen.changes += records.length;
    });
    const options = { attributes: true, characterData: true, childList: true, subtree: true };
    for (const one of document.querySelectorAll('[data-testid="order-notification"]')) {
      observer.observe(one, options);
    }
  });
  const before = countRequests(sandbox);
  await page.waitForTimeout(POLLS * POLL_INTERVAL_MS);
  const requests = countRequests(sandbox) - before;
  if (requests === 0) throw new Error('Nobody follows the delivery');
  return {
    requests: requests / POLLS,
    changes: await page.evaluate(() => (globalThis as unknown as { changes: number }).changes),
  };
}

/** A guest who waits for a delivery and looks around meanwhile. */
export default async function orders(): Promise<BenchResult> {
  await exportApp();
  const { requests, changes } = await withRunningApp(async ({ page, sandbox }) => {
    await openApp(page);
    await signIn(page);
    await sendDelivery(sandbox);
    await openApp(page);
    for (const tab of TABS) {
      await page.getByTestId(`nav-with-picture-icon-${tab}`).click();
      await page.waitForTimeout(1000);
    }
    await page.getByTestId('nav-with-picture-icon-Menu').click();
    await page.getByTestId('order-notification').filter({ visible: true }).waitFor();
    return watchPoll(page, sandbox);
  });
  return {
    name: 'Following a delivery with all tabs opened',
    figures: {
      'requests for the latest order in 10 s': requests,
      'changes of its rows': changes,
    },
    targets: { 'requests for the latest order in 10 s': 1, 'changes of its rows': 0 },
  };
}
