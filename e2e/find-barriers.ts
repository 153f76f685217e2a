import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import type { Page } from '@playwright/test';
import type { AxeResults } from 'axe-core';

const axe = readFileSync(createRequire(__filename).resolve('axe-core/axe.min.js'), 'utf8');

/** A layer is a dialog once it has opened; one that never becomes a dialog is a barrier itself. */
const layersHaveOpened = (page: Page) =>
  page
    .waitForFunction(() => !document.querySelector('[aria-modal]:not([role])'), undefined, {
      timeout: 10_000,
    })
    .catch(() => undefined);

async function look(page: Page): Promise<string[]> {
  const { violations } = await page.evaluate(async () => {
    await new Promise(requestAnimationFrame);
    return (globalThis as unknown as { axe: { run: () => Promise<AxeResults> } }).axe.run();
  });
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary }) => `${id}: ${html.slice(0, 200)} ${failureSummary}`),
  );
}

/** What a screen reader or a keyboard would stumble over. */
export async function findBarriers(page: Page): Promise<string[]> {
  await layersHaveOpened(page);
  await page.evaluate(axe);
  let barriers = await look(page);
  // What fades in is too pale for a moment, and a little less so at each look.
  for (let before = ''; barriers.length && before !== String(barriers);) {
    before = String(barriers);
    barriers = await look(page);
  }
  return barriers;
}
