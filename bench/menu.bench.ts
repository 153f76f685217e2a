import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './exported';
import type { BenchResult } from './run';

/** Built for production and in one file, as on a phone. */
async function measure<Figures>(name: string): Promise<Figures> {
  const outfile = join(root, `.cache/bench/menu-${name}.js`);
  await build({
    entryPoints: [join(__dirname, `menu/${name}.ts`)],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    alias: { '@/utils/logger': join(__dirname, 'menu/silent-logger.ts') },
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    logLevel: 'error',
  });
  return JSON.parse(execFileSync(process.execPath, [outfile], { encoding: 'utf8' })) as Figures;
}

export default async function menu(): Promise<BenchResult[]> {
  const unified = await measure<{ parse: number; index: number }>('unified');
  const documents = await measure<{ parse: number; index: number }>('documents');
  return [
    {
      name: 'The unified menu of 1,000 products: indexed, its tree built, every default price found',
      figures: {
        'JSON.parse of the answer, ms': unified.parse,
        'ready to JSON.parse': unified.index / unified.parse,
      },
      targets: { 'ready to JSON.parse': 0.3 },
    },
    {
      name: 'The older menu: 1,000 objects filtered for the restaurant, and priced',
      figures: {
        'JSON.parse of the answers, ms': documents.parse,
        'ready to JSON.parse': documents.index / documents.parse,
      },
      targets: { 'ready to JSON.parse': 1 },
    },
  ];
}
