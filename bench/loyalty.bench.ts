import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './exported';
import type { BenchResult } from './run';

/** Built for production and in one file, as on a phone. */
export default async function loyalty(): Promise<BenchResult[]> {
  const outfile = join(root, '.cache/bench/loyalty.js');
  await build({
    entryPoints: [join(__dirname, 'loyalty/lists.ts')],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    logLevel: 'error',
  });
  const { parse, list, listed, copy, evaluate } = JSON.parse(
    execFileSync(process.execPath, [outfile], { encoding: 'utf8' }),
  ) as Record<'parse' | 'list' | 'listed' | 'copy' | 'evaluate', number>;
  return [
    {
      name: `Listing ${listed} offers again`,
      figures: { 'JSON.parse of their answers, ms': parse, 'list to JSON.parse': list / parse },
      targets: { 'list to JSON.parse': 0.2 },
    },
    {
      name: 'Making 30 meals ready for the loyalty engine',
      figures: { 'copy through JSON, ms': copy, 'ready to copy': evaluate / copy },
      targets: { 'ready to copy': 0.5 },
    },
  ];
}
