import { chromium } from 'playwright-core';

import { findBrowser } from '../tools/browser.mjs';

import { exportBundle, serve } from './exported';

/**
 * Bundles a page as the app is bundled for production, opens it in Chromium and waits for what it
 * leaves in `globalThis.measured`.
 */
export async function measurePage<T>(name: string): Promise<T> {
  const folder = `.cache/bench/${name}-web`;
  await exportBundle('web', folder, { entry: `bench/${name}/page.tsx` });

  const server = await serve(folder);
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
    const failure = new Promise<never>((_resolve, reject) => page.once('pageerror', reject));
    const measured = await Promise.race([
      page
        .goto(server.url)
        .then(() =>
          page.waitForFunction(() => (globalThis as unknown as { measured?: unknown }).measured),
        ),
      failure,
    ]);
    return (await measured.jsonValue()) as T;
  } finally {
    server.stop();
    await browser.close();
  }
}
