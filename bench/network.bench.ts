import { spawnSync } from 'node:child_process';
import { join } from 'node:path';

import { build, type Plugin } from 'esbuild';

import type { BenchResult } from './run';

const root = join(__dirname, '..');

/**
 * The app's code runs in plain Node when src/platform/, which alone knows the phone, is replaced:
 * by things that do nothing, and whose promises stay open.
 */
const platformStandIn: Plugin = {
  name: 'platform-stand-in',
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /^@\/platform\// }, ({ path }) =>
      path === '@/platform/app-info'
        ? { path: join(root, 'tools/jest/app-info.ts') }
        : { path, namespace: 'platform' },
    );
    onLoad({ filter: /.*/, namespace: 'platform' }, () => ({
      contents: `module.exports = new Proxy(() => undefined, {
        get: (_target, name) => (name === Symbol.toPrimitive ? () => '' : module.exports),
        apply: () => module.exports,
        getPrototypeOf: () => module.exports,
      });`,
    }));
  },
};

interface Measured {
  requests: { bare: number; client: number; chain: number };
  reads: { parse: number; write: number; first: number; again: number };
}

/** Built as for a phone, for production and in one file: development checks cost more than the work. */
async function measure(): Promise<Measured> {
  const outfile = join(root, '.cache/bench/network.js');
  await build({
    entryPoints: [join(__dirname, 'network/measure.ts')],
    outfile,
    bundle: true,
    platform: 'node',
    mainFields: ['module', 'main'],
    define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
    plugins: [platformStandIn],
    logLevel: 'error',
  });
  const { stdout, stderr } = spawnSync(process.execPath, [outfile], {
    encoding: 'utf8',
    env: { ...process.env, NODE_ENV: 'production', NODE_OPTIONS: '' },
  });
  if (!stdout) throw new Error(stderr);
  return JSON.parse(stdout) as Measured;
}

export default async function network(): Promise<BenchResult[]> {
  const { requests, reads } = await measure();
  return [
    {
      name: 'A request through the whole link chain, against a bare fetch of the same answer',
      figures: {
        'bare fetch, ms': requests.bare,
        'added by the GraphQL client alone, ms': requests.client - requests.bare,
        'added by the client and its chain, ms': requests.chain - requests.bare,
        'chain to bare fetch': requests.chain / requests.bare,
      },
      // Two thirds of it are the GraphQL client's own work; our links share the rest.
      targets: { 'chain to bare fetch': 2.5 },
    },
    {
      name: 'A cached query of 1,000 menu items, against JSON.parse of the same data',
      figures: {
        'JSON.parse, ms': reads.parse,
        'written to JSON.parse': reads.write / reads.parse,
        'first read to JSON.parse': reads.first / reads.parse,
        'later reads to JSON.parse': reads.again / reads.parse,
      },
      // The first read notes what it depends on, for every field: that makes all later ones free.
      targets: { 'first read to JSON.parse': 45, 'later reads to JSON.parse': 0.2 },
    },
  ];
}
