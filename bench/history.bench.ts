import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './exported';
import type { BenchResult } from './run';

/** Built for production and in one file, as on a phone. */
export default async function history(): Promise<BenchResult> {
  const outfile = join(root, '.cache/bench/history.js');
  await build({
    entryPoints: [join(__dirname, 'history/transactions.ts')],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    logLevel: 'error',
  });
  const { parse, ready } = JSON.parse(
    execFileSync(process.execPath, [outfile], { encoding: 'utf8' }),
  ) as Record<'parse' | 'ready', number>;
  return {
    name: 'Making 2,000 transactions ready for the points’ history',
    figures: { 'JSON.parse of their answer, ms': parse, 'ready to JSON.parse': ready / parse },
    targets: { 'ready to JSON.parse': 0.4 },
  };
}
