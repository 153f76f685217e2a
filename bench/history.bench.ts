import type { BenchResult } from './run';
import { runBuilt } from './run-built';

export default async function history(): Promise<BenchResult> {
  const { parse, ready } = await runBuilt<'parse' | 'ready'>('history/transactions.ts');
  return {
    name: 'Making 2,000 transactions ready for the points’ history',
    figures: { 'JSON.parse of their answer, ms': parse, 'ready to JSON.parse': ready / parse },
    targets: { 'ready to JSON.parse': 0.4 },
  };
}
