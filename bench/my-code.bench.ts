import type { Page } from 'playwright-core';

import { openApp, signIn } from '../e2e/fixtures';
import type { Sandbox } from '../sandbox/server';

import type { BenchResult } from './run';
import { exportApp, median, withRunningApp } from './running-app';

const ROUNDS = 5;
/** How long the gateway takes for each answer here. */
const DELAY_MS = 300;
/** Changes that follow each other more quickly get one code. */
const SETTLING_MS = 250;
/** How often the app asks whether the till has taken the code. */
const POLL_INTERVAL_MS = 3000;

/** Milliseconds from a tap to another code on the screen. */
async function timeNewCode(page: Page, button: string): Promise<number> {
  const time = page.evaluate(() => {
    const read = () => document.querySelector('[data-testid="short-code"]')?.textContent ?? '';
    const before = read();
    return new Promise<number>((resolve) => {
      const onClick = ({ timeStamp }: MouseEvent) => {
        const look = () => {
          const code = read();
          if (/\d/.test(code) && code !== before) resolve(performance.now() - timeStamp);
          else requestAnimationFrame(look);
        };
        look();
      };
      addEventListener('click', onClick, { capture: true, once: true });
    });
  });
  await page.getByTestId(button).click();
  return time;
}

/** Milliseconds from the till's reading of the code to the words about it. */
async function timeClaim(page: Page, sandbox: Sandbox): Promise<number> {
  const code = (await page.getByTestId('short-code').innerText()).replaceAll(/\s/g, '');
  const start = Date.now();
  await fetch(`${sandbox.url}/__control/gateway/claim`, {
    method: 'POST',
    body: JSON.stringify({ code }),
  });
  await page.getByTestId('short-code-dismiss-action').waitFor();
  return Date.now() - start;
}

/** A guest at the till, with people behind. */
export default async function myCode(): Promise<BenchResult[]> {
  await exportApp();
  const { codes, claim } = await withRunningApp(async ({ page, sandbox }) => {
    await openApp(page);
    await signIn(page);
    await openApp(page, '/rewards');
    await page.getByRole('button', { name: 'Fries' }).click();
    await page.getByRole('button', { name: 'Redeem in Restaurant' }).click();
    await page.getByTestId('short-code').waitFor();
    sandbox.faults.add({ service: 'gateway', mode: 'slow', delayMs: DELAY_MS });
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      await page.waitForTimeout(1500);
      const button = round % 2 ? 'decrement' : 'increment';
      times.push(await timeNewCode(page, `${button}-button-for-number-input`));
    }
    await page.waitForTimeout(1500);
    return { codes: times, claim: await timeClaim(page, sandbox) };
  });
  return [
    {
      name: 'From the last change of My Code to its new code, against the gateway and the pause',
      figures: { ratio: median(codes) / (SETTLING_MS + DELAY_MS) },
      targets: { ratio: 1.1 },
    },
    {
      name: "From the till's reading of the code to the words about it, against a poll's longest wait",
      figures: { ratio: claim / (POLL_INTERVAL_MS + DELAY_MS) },
      targets: { ratio: 1.1 },
    },
  ];
}
