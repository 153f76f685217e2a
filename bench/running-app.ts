import { chromium, type Page } from 'playwright-core';

import { chooseRestaurant, skipOnboarding, watchStart } from '../e2e/fixtures';
import { startSandbox, type Sandbox } from '../sandbox/server';
import { findBrowser } from '../tools/browser.mjs';

import { exportBundle, serve } from './exported';

/** Stands for the sandbox, which has another port in each run. */
const SERVICES = 'localhost:4010';
const FOLDER = '.cache/bench/app-web';
/** How often each tap is timed. */
const ROUNDS = 7;

interface Options {
  folder?: string;
  hasSourceMaps?: boolean;
}

/** Bundles the app as guests get it, and says where. */
export const exportApp = ({ folder = FOLDER, hasSourceMaps }: Options = {}): Promise<void> =>
  exportBundle('web', folder, { VELKARO_SERVICES_URL: `http://${SERVICES}`, hasSourceMaps });

/** Hands over a phone's page of the exported app, with a restaurant chosen, and its services. */
export async function withRunningApp<T>(
  measure: (running: { page: Page; sandbox: Sandbox }) => Promise<T>,
  { folder = FOLDER }: Options = {},
): Promise<T> {
  const sandbox = await startSandbox();
  const server = await serve(folder);
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: [`--host-resolver-rules=MAP ${SERVICES} 127.0.0.1:${sandbox.port}`],
  });
  try {
    const page = await browser.newPage({
      baseURL: server.url,
      viewport: { width: 412, height: 915 },
    });
    // The functions sent to the page name themselves with it.
    await page.addInitScript({ content: 'globalThis.__name = (named) => named' });
    await page.addInitScript(watchStart);
    await skipOnboarding(page);
    await chooseRestaurant(page);
    return await measure({ page, sandbox });
  } finally {
    await browser.close();
    server.stop();
    await sandbox.close();
  }
}

export const median = (values: number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

/** Milliseconds from the tap to the frame with more, or less, of what is looked for. */
export async function timeTap(page: Page, button: string, counted: string): Promise<number> {
  const time = page.evaluate((selector) => {
    const count = () => document.querySelectorAll(selector).length;
    const before = count();
    return new Promise<number>((resolve, reject) => {
      setTimeout(reject, 30_000, new Error(`No tap changed what "${selector}" finds.`));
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

/** How long a tap takes with a slow processor, in milliseconds: on the bare button, and in the app. */
export async function compareTaps(
  page: Page,
  timeAppTap: (round: number) => Promise<number>,
): Promise<{ bare: number; app: number }> {
  const slow = await page.context().newCDPSession(page);
  await slow.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await addBareButton(page);
  const times = { bare: [] as number[], app: [] as number[] };
  for (let round = 0; round < ROUNDS; round += 1) {
    times.bare.push(await timeTap(page, '#bare', '#bare i'));
    times.app.push(await timeAppTap(round));
  }
  await slow.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await page.evaluate(() => document.querySelector('#bare')?.remove());
  return { bare: median(times.bare), app: median(times.app) };
}
