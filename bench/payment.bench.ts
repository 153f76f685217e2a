import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';

import { chromium, type Page, type Request } from 'playwright-core';

import { chooseRestaurant, openApp, signIn, skipOnboarding } from '../e2e/fixtures';
import { startSandbox } from '../sandbox/server';

import { exportBundle, root, serve } from './exported';
import type { BenchResult } from './run';

const SERVICES = 'localhost:4010';
const FOLDER = '.cache/bench/app-web-mapped';
const ROUNDS = 5;
const DELAY_MS = 300;

/** Everything that the app has only because guests pay in it. */
const PAYMENTS =
  /\/src\/(state|features)\/payment\/|\/src\/remote\/card-processor\/|\/src\/platform\/(cash-app|device-pay|fraud|page-encryption|payer-wallets|wallet-page)\/|\/node_modules\/(card-validator|micro-rsa-dsa-dh)\//;

/** What the page loads before anything else, with and without its payments. */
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
        const entry = map.findEntry(at, line.length);
        weight.whole += line.length;
        if ('originalSource' in entry && PAYMENTS.test(entry.originalSource)) {
          weight.payments += line.length;
        }
      });
  }
  return weight;
}

/** What the services do for a new card, one after the other. */
const STEPS = ['GetEncryptionDetails', '/account-tokens', 'AddCreditAccount', 'UserAccounts'];

/** From the press to the card stored, and how much of that the services had it. */
async function storeCard(page: Page): Promise<{ app: number; services: number }> {
  await openApp(page, '/payment/add-card');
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

  const times = STEPS.map((step) => {
    const call = requests.find(
      (request) =>
        request.method() === 'POST' &&
        `${request.url()} ${request.postData() ?? ''}`.includes(step),
    );
    if (!call) throw new Error(`Nobody has asked for ${step}`);
    return call.timing().responseEnd;
  });
  return { app, services: times.reduce((sum, time) => sum + time, 0) };
}

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

async function timeCards() {
  const sandbox = await startSandbox();
  const server = await serve(FOLDER);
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
    await openApp(page);
    await signIn(page);
    for (const match of STEPS) {
      sandbox.faults.add({ service: '*', mode: 'slow', delayMs: DELAY_MS, match });
    }
    const rounds = [];
    for (let round = 0; round < ROUNDS; round += 1) rounds.push(await storeCard(page));
    return rounds;
  } finally {
    await browser.close();
    server.stop();
    await sandbox.close();
  }
}

export default async function payment(): Promise<BenchResult[]> {
  await exportBundle('web', FOLDER, {
    VELKARO_SERVICES_URL: `http://${SERVICES}`,
    hasSourceMaps: true,
  });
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
