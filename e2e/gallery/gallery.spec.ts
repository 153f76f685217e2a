/*
 * Exports the gallery for the web once, serves the folder from a child process and opens it part
 * by part in a browser. The tests look for barriers to access and for misfitting texts, then try a
 * toast over a modal and the pull that closes a sheet. open and openLayer bring the page to a
 * known state before a check; server, url and folder are shared by the tests and live from
 * beforeAll to afterAll.
 */
import { spawn, spawnSync, type ChildProcess } from 'node:child_process';
import { rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import type { Page } from '@playwright/test';

import { findBarriers } from '../find-barriers';
import { expect, test } from '../fixtures';

import { findMisfits } from './find-misfits';

// One worker: the page is built once.
test.describe.configure({ mode: 'default' });

/**
 * These are the keys of parts in ./parts. An unknown name would show no section and let open wait
 * in vain; a new part isn't checked until it stands here.
 */
const PARTS = [
  'texts',
  'buttons',
  'icons',
  'marks',
  'notices',
  'toasts',
  'fields',
  'choices',
  'cards',
  'products',
  'waiting',
  'frames',
  'layers',
];
const LAYERS = [
  'dialog',
  'confirm',
  'notice',
  'sheet',
  'form',
  'select',
  'modal',
  'inline',
  'popover',
];

/** Other runs of the tests may go on beside this one. */
const folder = join(tmpdir(), `gallery-${process.pid}`);
let server: ChildProcess;
let url = '';

test.beforeAll(async () => {
  test.setTimeout(180_000);
  const { status, stderr } = spawnSync(
    'node_modules/.bin/expo',
    ['export', '--platform', 'web', '--output-dir', folder],
    {
      encoding: 'utf8',
      env: {
        ...process.env,
        CI: '1',
        VELKARO_ENTRY: 'e2e/gallery/index.tsx',
        // Where each worker's browser finds its sandbox, which has the pictures.
        VELKARO_SERVICES_URL: 'http://localhost:4010',
      },
    },
  );
  if (status !== 0) throw new Error(stderr);
  server = spawn('node', ['e2e/serve.mjs', folder, '0']);
  // The first output of the server is taken as its address, so nothing may be printed before it.
  url = await new Promise((resolve) =>
    server.stdout?.once('data', (line) => resolve(String(line).trim())),
  );
});
test.afterAll(() => {
  // No server exists if the export failed.
  server?.kill();
  rmSync(folder, { recursive: true, force: true });
});

async function open(page: Page, part: string, query = '') {
  await page.goto(`${url}/?part=${part}${query}`);
  await page.getByTestId(`part-${part}`).waitFor();
}

async function openLayer(page: Page, layer: string, query = '') {
  await open(page, 'layers', query);
  await page.getByTestId(`open-${layer}`).click();
  await page.getByRole('dialog').waitFor();
}

test('every component can be reached, is named and says its state', async ({ page, errors }) => {
  for (const part of PARTS) {
    await open(page, part);
    // Soft, so that one failing part doesn't hide the next.
    expect.soft(await findBarriers(page), part).toEqual([]);
  }
  for (const layer of LAYERS) {
    await openLayer(page, layer);
    expect.soft(await findBarriers(page), layer).toEqual([]);
  }
  expect(errors).toEqual([]);
});

test('no text is cut off or lies over another', async ({ page }) => {
  for (const width of [360, 412]) {
    await page.setViewportSize({ width, height: 915 });
    const expectFit = async (name: string) => {
      // Sizes are reckoned from those first kept in the dataset: 16px at 1.3 gives 20.8px, however
      // often the poll repeats.
      for (const scale of [1, 1.3]) {
        const message = `${name} at ${width} px, font at ${scale * 100} %`;
        // Some parts are laid out by the measures of others.
        await expect
          .configure({ soft: true })
          .poll(() => page.evaluate(findMisfits, scale), { message })
          .toEqual([]);
      }
    };
    for (const part of PARTS) {
      await open(page, part, '&language=fr');
      await expectFit(part);
    }
    for (const layer of LAYERS) {
      await openLayer(page, layer, '&language=fr');
      await expectFit(layer);
    }
  }
});

test('a toast shows over the modal from which it comes', async ({ page }) => {
  await openLayer(page, 'modal');
  await page.getByTestId('show-toast').click();
  await expect(page.getByRole('dialog').getByText('Saved')).toBeInViewport();
});

test('a sheet goes when it is pulled down far enough', async ({ page }) => {
  await openLayer(page, 'sheet');
  const handle = page.getByTestId('sheet-handle');
  const readTop = async () => (await handle.boundingBox())?.y;
  await handle.hover();
  // Hovering has waited for the handle to stand still, so this is its place once the sheet has
  // come to rest.
  const restingTop = (await readTop())!;
  const pullDown = async (distance: number) => {
    // After the pull of 50 px the sheet has to be back before the next one starts.
    await expect.poll(readTop).toBe(restingTop);
    const start = restingTop + 5;
    await page.mouse.move(206, start);
    await page.mouse.down();
    await page.mouse.move(206, start + distance, { steps: 5 });
    // Resting before letting go: this is no flick.
    await expect.poll(readTop).toBe(restingTop + distance);
    await page.mouse.move(206, start + distance + 1);
    await page.mouse.up();
  };
  // 50 px leave the sheet open, 150 px close it.
  await pullDown(50);
  await expect(page.getByText('Small')).toBeVisible();
  await pullDown(150);
  await expect(page.getByRole('dialog')).toBeHidden();
});
