import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';

import { startSandbox } from '../sandbox/server';
import { findBrowser } from '../tools/browser.mjs';

import { exportBundle, root, serve } from './exported';
import type { BenchResult } from './run';

const SERVICES = 'localhost:4010';
const ROUNDS = 15;

/** The blank page is a project of its own, as the framework makes and bundles one. */
type Subject = 'app' | 'blank';
/** What must stand on the page; the app's first tab stands beneath the splash by then. */
const FIRST_SCREEN: Record<Subject, string> = {
  app: '[data-testid="nav-with-picture-icon-Home"]',
  blank: '[data-testid="first-screen"]',
};

const folderOf = (subject: Subject, platform: string) => `.cache/bench/${subject}-${platform}`;

function sizeOf(folder: string): number {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.(hbc|js)$/.test(file))
    .reduce((sum, file) => sum + statSync(join(folder, file)).size, 0);
}

/**
 * Writes into an exported page that it tells its own time. Were it asked by a test's browser, that
 * would be measured too: with developer tools attached, much of a start runs slower.
 */
function addReporter(subject: Subject, address: string) {
  const file = join(root, folderOf(subject, 'web'), 'index.html');
  const reporter = `
    const observer = new MutationObserver(() => {
      if (!document.querySelector('${FIRST_SCREEN[subject]}')) return;
      observer.disconnect();
      requestAnimationFrame(() => navigator.sendBeacon('${address}', String(performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true });`;
  const page = readFileSync(file, 'utf8');
  writeFileSync(
    file,
    page.replace('<head>', () => `<head><script>${reporter}</script>`),
  );
}

/** Milliseconds from opening the page, as a new guest, to the frame with its first screen. */
async function open(url: string, services: number, reports: Server): Promise<number> {
  const profile = mkdtempSync(join(tmpdir(), 'start-up-'));
  const browser = spawn(
    findBrowser()!,
    [
      '--headless=new',
      '--no-sandbox',
      '--no-first-run',
      '--window-size=412,915',
      `--host-resolver-rules=MAP ${SERVICES} 127.0.0.1:${services}`,
      `--user-data-dir=${profile}`,
      url,
    ],
    { stdio: 'ignore', detached: true },
  );
  try {
    const [request, response] = await once(reports, 'request', {
      signal: AbortSignal.timeout(30_000),
    });
    const time = Number(await text(request));
    response.end();
    return time;
  } finally {
    const isOver = once(browser, 'exit');
    process.kill(-browser.pid!, 'SIGKILL');
    await isOver;
    rmSync(profile, { recursive: true, force: true, maxRetries: 10 });
  }
}

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

async function measureFirstScreen(): Promise<Record<Subject, number>> {
  const sandbox = await startSandbox();
  const reports = createServer().listen(0);
  const { port } = reports.address() as AddressInfo;
  for (const subject of ['blank', 'app'] as const) {
    addReporter(subject, `http://localhost:${port}`);
  }
  const pages = {
    blank: await serve(folderOf('blank', 'web')),
    app: await serve(folderOf('app', 'web')),
  };
  const times: Record<Subject, number[]> = { app: [], blank: [] };
  try {
    // In turns, so that whatever else the machine does hits both alike.
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const subject of ['blank', 'app'] as const) {
        times[subject].push(await open(pages[subject].url, sandbox.port, reports));
      }
    }
  } finally {
    pages.blank.stop();
    pages.app.stop();
    reports.close();
    await sandbox.close();
  }
  return { app: median(times.app), blank: median(times.blank) };
}

export default async function startUp(): Promise<BenchResult[]> {
  for (const platform of ['web', 'android'] as const) {
    await exportBundle(platform, folderOf('app', platform), {
      VELKARO_SERVICES_URL: `http://${SERVICES}`,
    });
    await exportBundle(platform, folderOf('blank', platform), { project: 'bench/start-up/blank' });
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
