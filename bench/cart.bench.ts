import type { BenchResult } from './run';
import { runBuilt } from './run-built';

export default async function cart(): Promise<BenchResult> {
  const { parse, first, again, changed } = await runBuilt<'parse' | 'first' | 'again' | 'changed'>(
    'cart/reprice.ts',
  );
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
