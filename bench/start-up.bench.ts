import { spawn, spawnSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Browser } from 'playwright-core';

import { startSandbox } from '../sandbox/server';

import type { BenchResult } from './run';

const root = join(__dirname, '..');
const SERVICES = 'localhost:4010';
const ROUNDS = 15;

type Subject = 'app' | 'blank';
/** What must stand on the page; the app's first tab stands beneath the splash by then. */
const FIRST_SCREEN: Record<Subject, string> = {
  app: '[data-testid="nav-with-picture-icon-Home"]',
  blank: '[data-testid="first-screen"]',
};

const folderOf = (subject: Subject, platform: string) => `.cache/bench/${subject}-${platform}`;

function exportBundle(subject: Subject, platform: 'web' | 'android') {
  const folder = folderOf(subject, platform);
  const entry = subject === 'blank' ? { VELKARO_ENTRY: 'bench/start-up/blank.tsx' } : undefined;
  const { status, stderr } = spawnSync(
    join(root, 'node_modules/.bin/expo'),
    ['export', '--platform', platform, '--output-dir', folder],
    {
      cwd: root,
      encoding: 'utf8',
      env: { ...process.env, CI: '1', VELKARO_SERVICES_URL: `http://${SERVICES}`, ...entry },
    },
  );
  if (status !== 0) throw new Error(stderr);
}

function sizeOf(folder: string): number {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(hbc|js)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}

/** Serves an exported folder; its address is the first line that the server says. */
async function serve(folder: string): Promise<{ url: string; stop: () => void }> {
  const server = spawn('node', ['e2e/serve.mjs', folder, '0'], { cwd: root });
  const line = await new Promise<Buffer>((resolve) => server.stdout.once('data', resolve));
  return { url: String(line).trim(), stop: () => void server.kill() };
}

/** Milliseconds from opening the page, as a new guest, to the frame with its first screen. */
async function open(browser: Browser, url: string, selector: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 412, height: 915 } });
  const page = await context.newPage();
  await page.addInitScript((wanted) => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(wanted)) return;
      observer.disconnect();
      requestAnimationFrame(() => performance.mark('first-screen'));
    });
    observer.observe(document, { childList: true, subtree: true });
  }, selector);
  await page.goto(url);
  const time = await page.waitForFunction(
    () => performance.getEntriesByName('first-screen')[0]?.startTime,
  );
  const result = Number(await time.jsonValue());
  await context.close();
  return result;
}

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

async function measureFirstScreen(): Promise<Record<Subject, number>> {
  const sandbox = await startSandbox();
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: [`--host-resolver-rules=MAP ${SERVICES} 127.0.0.1:${sandbox.port}`],
  });
  const pages = {
    blank: await serve(folderOf('blank', 'web')),
    app: await serve(folderOf('app', 'web')),
  };
  const times: Record<Subject, number[]> = { app: [], blank: [] };
  try {
    // In turns, so that whatever else the machine does hits both alike.
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const subject of ['blank', 'app'] as const) {
        times[subject].push(await open(browser, pages[subject].url, FIRST_SCREEN[subject]));
      }
    }
  } finally {
    pages.blank.stop();
    pages.app.stop();
    await browser.close();
    await sandbox.close();
  }
  return { app: median(times.app), blank: median(times.blank) };
}

export default async function startUp(): Promise<BenchResult[]> {
  for (const platform of ['web', 'android'] as const) {
    for (const subject of ['app', 'blank'] as const) exportBundle(subject, platform);
  }
  const first = await measureFirstScreen();
  const size = (subject: Subject) => sizeOf(join(root, folderOf(subject, 'android')));
  return [
    {
      name: 'Time to the first tab, against a blank page',
      figures: {
        ratio: first.app / first.blank,
        'the app, ms': first.app,
        'the blank page, ms': first.blank,
      },
      targets: { ratio: 1.5 },
    },
    {
      name: 'Size of the Android bundle, against a blank one',
      figures: {
        ratio: size('app') / size('blank'),
        'the app, MB': size('app') / 1e6,
        'the blank one, MB': size('blank') / 1e6,
      },
    },
  ];
}
