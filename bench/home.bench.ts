import type { Page, Request } from 'playwright-core';

import { openApp } from '../e2e/fixtures';

import type { BenchResult } from './run';
import { exportApp, withRunningApp } from './running-app';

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
  await exportApp();
  const { time, inARow } = await withRunningApp(async ({ page, sandbox }) => {
    await openApp(page, '/menu');
    await page.waitForTimeout(3000);
    sandbox.faults.add({ service: 'content', mode: 'slow', delayMs: DELAY_MS });
    const opened = await openHome(page);
    return { time: opened.time, inARow: await askInARow(page, opened.requests) };
  });
  return {
    name: 'Home from the tap to its first picture, against its answers in a row',
    figures: { ratio: time / inARow, 'in a row, ms': inARow },
    targets: { ratio: 1.2 },
  };
}
