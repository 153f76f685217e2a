import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './exported';

/** Runs a measurement built for production and in one file, as on a phone, and reads what it prints. */
export async function runBuilt<Figure extends string>(
  entry: string,
): Promise<Record<Figure, number>> {
  const outfile = join(root, '.cache/bench', entry.replace(/\.ts$/, '.js'));
  await build({
    entryPoints: [join(__dirname, entry)],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    // The app's own one needs a phone.
    alias: { '@/utils/logger': join(__dirname, 'silent-logger.ts') },
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    logLevel: 'error',
  });
  return JSON.parse(execFileSync(process.execPath, [outfile], { encoding: 'utf8' }));
}
