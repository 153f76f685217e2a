import { chromium, type Page } from 'playwright-core';

import { chooseRestaurant, skipOnboarding } from '../e2e/fixtures';
import { startSandbox, type Sandbox } from '../sandbox/server';

import { exportBundle, serve } from './exported';

/** Stands for the sandbox, which has another port in each run. */
const SERVICES = 'localhost:4010';
const FOLDER = '.cache/bench/app-web';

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
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: [`--host-resolver-rules=MAP ${SERVICES} 127.0.0.1:${sandbox.port}`],
  });
  try {
    const page = await browser.newPage({
      baseURL: server.url,
      viewport: { width: 412, height: 915 },
    });
    // The functions sent to the page name themselves with it.
    await page.addInitScript({ content: 'globalThis.__name = (named) => named' });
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
