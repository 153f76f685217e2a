import { measurePage } from './measured-page';
import type { BenchResult } from './run';

interface Times {
  mount: number;
  update: number;
}

export default async function kit(): Promise<BenchResult> {
  const { bare, kit: own } = await measurePage<{ bare: Times; kit: Times }>('kit');
  return {
    name: '1,000 rows of box, text and button-like box, against bare React Native views',
    figures: {
      'mount ratio': own.mount / bare.mount,
      'update ratio': own.update / bare.update,
      'bare mount, ms': bare.mount,
      'bare update, ms': bare.update,
    },
    targets: { 'mount ratio': 1.5, 'update ratio': 1.5 },
  };
}
