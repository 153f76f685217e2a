import { measurePage } from './measured-page';
import type { BenchResult } from './run';
import { median } from './running-app';

export default async function photo(): Promise<BenchResult> {
  const times = await measurePage<{ bare: number[]; app: number[] }>('photo');
  const bare = median(times.bare);
  return {
    name: "A photo of 12 megapixels made ready for a campaign's page, against a bare canvas",
    figures: { ratio: median(times.app) / bare, 'bare canvas, ms': bare },
    targets: { ratio: 2 },
  };
}
