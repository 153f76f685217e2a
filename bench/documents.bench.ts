import { execFileSync } from 'node:child_process';
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { build, type Plugin } from 'esbuild';
import { stripIgnoredCharacters } from 'graphql';

import { exportBundle, root } from './exported';
import type { BenchResult } from './run';

const BACKENDS = ['gateway', 'content'] as const;
const ROUNDS = 9;

const filesIn = (folder: string, ending: string): string[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith(ending))
    .map((file) => join(folder, file));

/** The Android bundle of one entry, in bytes. */
async function bundleSize(entry: string): Promise<number> {
  const folder = join(root, `.cache/bench/documents-${entry}`);
  await exportBundle('android', folder, { entry: `bench/documents/${entry}.ts` });
  return filesIn(folder, '.hbc').reduce((sum, file) => sum + statSync(file).size, 0);
}

const textSize = (backend: string): number =>
  filesIn(join(root, 'schema', backend, 'operations'), '.graphql')
    .map((file) => stripIgnoredCharacters(readFileSync(file, 'utf8')).length)
    .reduce((sum, size) => sum + size, 0);

/** Accessors that do nothing, and a parser that counts. */
const standIns: Plugin = {
  name: 'stand-ins',
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /^@\/remote\// }, () => ({ path: 'hooks', namespace: 'stand-in' }));
    onResolve({ filter: /^graphql$/ }, ({ namespace }) =>
      namespace === 'stand-in' ? undefined : { path: 'graphql', namespace: 'stand-in' },
    );
    onLoad({ filter: /^hooks$/, namespace: 'stand-in' }, () => ({
      contents: `export const queryHook = (document) => () => document;
        export const lazyQueryHook = queryHook;
        export const mutationHook = queryHook;`,
    }));
    onLoad({ filter: /^graphql$/, namespace: 'stand-in' }, () => ({
      resolveDir: root,
      contents: `import { parse as read } from 'graphql';
        export const parse = (...args) => {
          globalThis.readDefinitions += 1;
          return read(...args);
        };`,
    }));
  },
};

type Measured = Record<
  (typeof BACKENDS)[number],
  { load: number; prepare: number; readAtStart: number; doubles: number }
>;

async function measureLoading(): Promise<Measured[]> {
  const outfile = join(root, '.cache/bench/documents.js');
  await build({
    entryPoints: [join(__dirname, 'documents/measure.ts')],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    define: { 'process.env.NODE_ENV': '"production"' },
    plugins: [standIns],
    logLevel: 'error',
  });
  // Each time in a new process: an app start has nothing warm either.
  return Array.from(
    { length: ROUNDS },
    () => JSON.parse(execFileSync(process.execPath, [outfile], { encoding: 'utf8' })) as Measured,
  );
}

const median = (values: number[]) =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

export default async function documents(): Promise<BenchResult[]> {
  const [none, ...sizes] = await Promise.all(['none', ...BACKENDS].map(bundleSize));
  const rounds = await measureLoading();
  return BACKENDS.map((backend, at) => {
    const measured = rounds.map((round) => round[backend]);
    const load = median(measured.map((round) => round.load));
    const prepare = median(measured.map((round) => round.prepare));
    return {
      name: `Documents of the ${backend}`,
      figures: {
        'bytes in the Android bundle to those of the operations':
          (sizes[at]! - none!) / textSize(backend),
        'definitions held twice': measured[0]!.doubles,
        'definitions read at start': measured[0]!.readAtStart,
        'loading the module, ms': load,
        'loading the module to reading all documents': load / prepare,
      },
      targets: {
        'bytes in the Android bundle to those of the operations': 2,
        'definitions held twice': 0,
        'definitions read at start': 0,
        'loading the module to reading all documents': 0.5,
      },
    };
  });
}
