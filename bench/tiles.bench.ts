import { measurePage } from './measured-page';
import type { BenchResult } from './run';

export default async function tiles(): Promise<BenchResult> {
  const { bare, app } = await measurePage<{ bare: number; app: number }>('tiles');
  return {
    name: "50 tiles of the menu, against the same tree in React Native's bare views",
    figures: { 'mount ratio': app / bare, 'bare mount, ms': bare },
    targets: { 'mount ratio': 1.5 },
  };
}
