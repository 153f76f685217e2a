import { measurePage } from './measured-page';
import type { BenchResult } from './run';

export default async function texts(): Promise<BenchResult> {
  const { bare, app } = await measurePage<{ bare: number; app: number }>('texts');
  return {
    name: "60 texts of content pages, against the same tree in React Native's bare views",
    figures: { 'mount ratio': app / bare, 'bare mount, ms': bare },
    targets: { 'mount ratio': 2 },
  };
}
