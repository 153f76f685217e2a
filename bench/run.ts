import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** One measurement: figures by name, and the most that a figure may be where there is a target. */
export interface BenchResult {
  name: string;
  figures: Record<string, number | string>;
  targets?: Record<string, number>;
}

export type Bench = () => Promise<BenchResult | BenchResult[]>;

/**
 * `npm run bench [name …]`: every `*.bench.ts` beside this file. Figures are ratios against a
 * yardstick of the same run, since machines differ.
 */
async function run(wanted: string[]): Promise<number> {
  const files = readdirSync(__dirname)
    .filter((file) => file.endsWith('.bench.ts'))
    .filter((file) => wanted.length === 0 || wanted.some((name) => file.startsWith(name)));

  let missed = 0;
  for (const file of files) {
    const { default: measure } = (await import(join(__dirname, file))) as { default: Bench };
    for (const { name, figures, targets = {} } of [await measure()].flat()) {
      console.log(`\n${name}`);
      for (const [figure, value] of Object.entries(figures)) {
        const target = targets[figure];
        const over = target !== undefined && Number(value) > target;
        if (over) missed += 1;
        const shown = typeof value === 'number' ? Number(value.toPrecision(3)) : value;
        const note = target === undefined ? '' : ` (at most ${target}${over ? ', MISSED' : ''})`;
        console.log(`  ${figure}: ${shown}${note}`);
      }
    }
  }
  return missed;
}

run(process.argv.slice(2)).then(
  (missed) => process.exit(missed ? 1 : 0),
  (error: unknown) => {
    console.error(error);
    process.exit(1);
  },
);
