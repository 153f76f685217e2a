import type { BenchResult } from './run';
import { runBuilt } from './run-built';

const measure = (name: string) => runBuilt<'parse' | 'index'>(`menu/${name}.ts`);

export default async function menu(): Promise<BenchResult[]> {
  const unified = await measure('unified');
  const documents = await measure('documents');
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
