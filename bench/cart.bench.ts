import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './exported';
import type { BenchResult } from './run';

/** Built for production and in one file, as on a phone. */
export default async function cart(): Promise<BenchResult> {
  const outfile = join(root, '.cache/bench/cart.js');
  await build({
    entryPoints: [join(__dirname, 'cart/reprice.ts')],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    logLevel: 'error',
  });
  const { parse, first, again, changed } = JSON.parse(
    execFileSync(process.execPath, [outfile], { encoding: 'utf8' }),
  ) as Record<'parse' | 'first' | 'again' | 'changed', number>;
  return {
    name: 'Repricing a cart of 30 meals',
    figures: {
      'JSON.parse of the lines, ms': parse,
      'all prices new, to JSON.parse': first / parse,
      'all prices still right, to JSON.parse': again / parse,
      'lines changed for one with a new price': changed,
    },
    targets: {
      'all prices new, to JSON.parse': 1,
      'all prices still right, to JSON.parse': 1,
      'lines changed for one with a new price': 1,
    },
  };
}
