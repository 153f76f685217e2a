import { measurePage } from './measured-page';
import type { BenchResult } from './run';

export default async function offers(): Promise<BenchResult> {
  const { bare, app } = await measurePage<{ bare: number; app: number }>('offers');
  return {
    name: "100 offers, against the same tree in React Native's bare views",
    figures: { 'mount ratio': app / bare, 'bare mount, ms': bare },
    targets: { 'mount ratio': 2 },
  };
}
