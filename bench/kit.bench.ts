import { spawn, spawnSync } from 'node:child_process';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import type { BenchResult } from './run';

const root = join(__dirname, '..');
const FOLDER = '.cache/bench/kit-web';

interface Times {
  mount: number;
  update: number;
}

function exportPage() {
  const { status, stderr } = spawnSync(
    join(root, 'node_modules/.bin/expo'),
    ['export', '--platform', 'web', '--output-dir', FOLDER],
    {
      cwd: root,
      encoding: 'utf8',
      env: { ...process.env, CI: '1', VELKARO_ENTRY: 'bench/kit/page.tsx' },
    },
  );
  if (status !== 0) throw new Error(stderr);
}

async function measure(): Promise<{ bare: Times; kit: Times }> {
  const server = spawn('node', ['e2e/serve.mjs', FOLDER, '0'], { cwd: root });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
  });
  try {
    const url = await new Promise<string>((resolve) =>
      server.stdout.once('data', (line) => resolve(String(line).trim())),
    );
    const page = await browser.newPage({ viewport: { width: 412, height: 915 } });
    void page.goto(url);
    const measured = await Promise.race([
      page.waitForFunction(
        () => (globalThis as unknown as { measured?: { bare: Times; kit: Times } }).measured,
      ),
      new Promise<never>((_resolve, reject) => page.once('pageerror', reject)),
    ]);
    return (await measured.jsonValue()) as { bare: Times; kit: Times };
  } finally {
    server.kill();
    await browser.close();
  }
}

export default async function kit(): Promise<BenchResult> {
  exportPage();
  const { bare, kit: own } = await measure();
  return {
    name: '1,000 rows of box, text and button-like box, against bare React Native views',
    figures: {
      'mount ratio': own.mount / bare.mount,
      'update ratio': own.update / bare.update,
      'bare mount, ms': bare.mount,
      'bare update, ms': bare.update,
    },
    targets: { 'mount ratio': 1.5, 'update ratio': 1.5 },
  };
}
