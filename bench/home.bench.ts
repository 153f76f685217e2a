import { chromium, type Page, type Request } from 'playwright-core';

import { chooseRestaurant, openApp, skipOnboarding } from '../e2e/fixtures';
import { startSandbox } from '../sandbox/server';

import { exportBundle, serve } from './exported';
import type { BenchResult } from './run';

const SERVICES = 'localhost:4010';
const FOLDER = '.cache/bench/app-web';
const DELAY_MS = 300;

/** The page's document, its heroes and the hero's picture: each is known by the one before. */
const CHAIN = ['featureAppHomePage', 'simpleHomePages', '/images/'];

const isOfChain = (request: Request, name: string) =>
  `${request.url()} ${request.postData() ?? ''}`.includes(name);

async function openHome(page: Page): Promise<{ time: number; requests: Request[] }> {
  const requests: Request[] = [];
  page.on('request', (request) => requests.push(request));
  const time = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const onClick = ({ timeStamp }: MouseEvent) => {
          const look = () => {
            const picture = document.querySelector<HTMLImageElement>(
              '[data-testid="simple-home-page"] img[src*="/images/"]',
            );
            if (picture?.complete && picture.naturalWidth > 0) {
              resolve(performance.now() - timeStamp);
            } else requestAnimationFrame(look);
          };
          requestAnimationFrame(look);
        };
        addEventListener('click', onClick, { capture: true, once: true });
      }),
  );
  await page.getByTestId('nav-with-picture-icon-Home').click();
  return { time: await time, requests };
}

/** The same answers, each asked for when the one before is there. */
async function askInARow(page: Page, requests: readonly Request[]): Promise<number> {
  const calls = CHAIN.map((name) => {
    const request = requests.find((candidate) => isOfChain(candidate, name));
    if (!request) throw new Error(`Home didn't ask for ${name}`);
    const body = request.postData() ?? undefined;
    return { url: request.url(), method: request.method(), headers: request.headers(), body };
  });
  return page.evaluate(async (asked) => {
    const start = performance.now();
    for (const { url, ...call } of asked) {
      const answer = await fetch(url, { ...call, cache: 'reload' });
      await answer.blob();
    }
    return performance.now() - start;
  }, calls);
}

/** How much the home page adds to what its services take. */
export default async function home(): Promise<BenchResult> {
  await exportBundle('web', FOLDER, { VELKARO_SERVICES_URL: `http://${SERVICES}` });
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
    // The compiler names the functions that run in the page by a helper of its own.
    await page.addInitScript({ content: 'globalThis.__name = (named) => named' });
    await skipOnboarding(page);
    await chooseRestaurant(page);
    await openApp(page, '/menu');
    await page.waitForTimeout(3000);
    sandbox.faults.add({ service: 'content', mode: 'slow', delayMs: DELAY_MS });
    const { time, requests } = await openHome(page);
    const inARow = await askInARow(page, requests);
    return {
      name: 'Home from the tap to its first picture, against its answers in a row',
      figures: { ratio: time / inARow, 'in a row, ms': inARow },
      targets: { ratio: 1.2 },
    };
  } finally {
    await browser.close();
    server.stop();
    await sandbox.close();
  }
}
