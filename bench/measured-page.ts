import { spawn, spawnSync } from 'node:child_process';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

const root = join(__dirname, '..');

/**
 * Bundles a page as the app is bundled for production, opens it in Chromium and waits for what it
 * leaves in `globalThis.measured`.
 */
export async function measurePage<T>(name: string): Promise<T> {
  const folder = `.cache/bench/${name}-web`;
  const { status, stderr } = spawnSync(
    join(root, 'node_modules/.bin/expo'),
    ['export', '--platform', 'web', '--output-dir', folder],
    {
      cwd: root,
      encoding: 'utf8',
      env: { ...process.env, CI: '1', VELKARO_ENTRY: `bench/${name}/page.tsx` },
    },
  );
  if (status !== 0) throw new Error(stderr);

  const server = spawn('node', ['e2e/serve.mjs', folder, '0'], { cwd: root });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
  });
  try {
    const url = await new Promise<string>((resolve) =>
      server.stdout.once('data', (line) => resolve(String(line).trim())),
    );
    const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
    await page.goto(url);
    const measured = await page.waitForFunction(
      () => (globalThis as unknown as { measured?: unknown }).measured,
    );
    return (await measured.jsonValue()) as T;
  } finally {
    server.kill();
    await browser.close();
  }
}
