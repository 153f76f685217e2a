import type { BenchResult } from './run';
import { runBuilt } from './run-built';

export default async function loyalty(): Promise<BenchResult[]> {
  const { parse, list, listed, copy, evaluate } = await runBuilt<
    'parse' | 'list' | 'listed' | 'copy' | 'evaluate'
  >('loyalty/lists.ts');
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
