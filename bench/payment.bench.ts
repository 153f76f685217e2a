import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';

import type { Page, Request } from 'playwright-core';

import { openApp, signIn } from '../e2e/fixtures';

import { root } from './exported';
import type { BenchResult } from './run';
import { exportApp, median, withRunningApp } from './running-app';

const FOLDER = '.cache/bench/app-web-mapped';
const ROUNDS = 5;
const DELAY_MS = 300;

/** Everything that the app has only because guests pay in it. */
const PAYMENTS =
  /\/src\/(state|features)\/payment\/|\/src\/remote\/card-processor\/|\/src\/platform\/(cash-app|device-pay|fraud|page-encryption|payer-wallets|wallet-page)\/|\/node_modules\/(card-validator|micro-rsa-dsa-dh)\//;

/** The file that a line of a bundle was made of. Some of its places come from nowhere. */
function sourceOf(map: SourceMap, line: number, length: number): string {
  for (let column = length; column >= 0;) {
    const entry = map.findEntry(line, column);
    if (!('generatedLine' in entry) || entry.generatedLine !== line) return '';
    if (entry.originalSource) return entry.originalSource;
    column = entry.generatedColumn - 1;
  }
  return '';
}

/** What the page loads before anything else, and how much of it is about payments. */
function weighStart(): { whole: number; payments: number } {
  const folder = join(root, FOLDER);
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+\.js)"/g)].map(([, path]) => path!);
  const weight = { whole: 0, payments: 0 };
  for (const script of scripts) {
    const map = new SourceMap(JSON.parse(readFileSync(join(folder, `${script}.map`), 'utf8')));
    // Each module has a line of its own.
    readFileSync(join(folder, script), 'utf8')
      .split('\n')
      .forEach((line, at) => {
        weight.whole += line.length;
        if (PAYMENTS.test(sourceOf(map, at, line.length))) weight.payments += line.length;
      });
  }
  return weight;
}

/** What the services do for a new card, one after the other. */
const STEPS = ['GetEncryptionDetails', '/account-tokens', 'AddCreditAccount', 'UserAccounts'];

/** The same requests by themselves, each sent when the one before has its answer. */
async function askInARow(page: Page, requests: readonly Request[]): Promise<number> {
  const calls = STEPS.map((step) => {
    const request = requests.find(
      (candidate) =>
        candidate.method() === 'POST' &&
        `${candidate.url()} ${candidate.postData() ?? ''}`.includes(step),
    );
    if (!request) throw new Error(`Nobody has asked for ${step}`);
    const body = request.postData() ?? undefined;
    return { url: request.url(), method: 'POST', headers: request.headers(), body };
  });
  return page.evaluate(async (asked) => {
    const start = performance.now();
    for (const { url, ...call } of asked) await (await fetch(url, call)).text();
    return performance.now() - start;
  }, calls);
}

/** From the press to the card stored, and as long as the services take for it. */
async function storeCard(page: Page): Promise<{ app: number; services: number }> {
  await openApp(page, '/payment/add-card');
  await page.getByTestId('nameOnCard').fill('Robin Baker');
  await page.getByTestId('cardNumber').pressSequentially('4242424242424242');
  await page.getByTestId('expiry').pressSequentially('1240');
  await page.getByTestId('cvv').fill('123');
  await page.getByTestId('billingZip').fill('33132');

  const requests: Request[] = [];
  page.on('request', (request) => requests.push(request));
  const button = '[data-testid="save-and-continue"]';
  const time = page.evaluate(
    (selector) =>
      new Promise<number>((resolve) => {
        const onClick = ({ timeStamp }: MouseEvent) => {
          const look = () => {
            if (document.querySelector(selector)) requestAnimationFrame(look);
            else resolve(performance.now() - timeStamp);
          };
          look();
        };
        addEventListener('click', onClick, { capture: true, once: true });
      }),
    button,
  );
  await page.locator(button).click();
  const app = await time;
  page.removeAllListeners('request');
  return { app, services: await askInARow(page, requests) };
}

const timeCards = () =>
  withRunningApp(
    async ({ page, sandbox }) => {
      await openApp(page);
      await signIn(page);
      for (const match of STEPS) {
        sandbox.faults.add({ service: '*', mode: 'slow', delayMs: DELAY_MS, match });
      }
      const rounds = [];
      for (let round = 0; round < ROUNDS; round += 1) rounds.push(await storeCard(page));
      return rounds;
    },
    { folder: FOLDER },
  );

export default async function payment(): Promise<BenchResult[]> {
  await exportApp({ folder: FOLDER, hasSourceMaps: true });
  const { whole, payments } = weighStart();
  const cards = await timeCards();
  return [
    {
      name: 'What the app loads at its start, against the same without payments',
      figures: { ratio: whole / (whole - payments), 'payments, kB': payments / 1000 },
      targets: { ratio: 1.02 },
    },
    {
      name: 'From "continue" to the card stored, against the services',
      figures: {
        ratio: median(cards.map(({ app, services }) => app / services)),
        'services, ms': median(cards.map(({ services }) => services)),
      },
      targets: { ratio: 1.1 },
    },
  ];
}
