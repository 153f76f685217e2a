import { readdirSync, readFileSync } from 'node:fs';

import { backends } from './backends';

test.each(backends)('the $name module exports what its types promise', ({ output }) => {
  const types = readdirSync(output).filter((file) => file.endsWith('.d.ts'));
  const promised = types.flatMap((file) =>
    [...readFileSync(`${output}/${file}`, 'utf8').matchAll(/^export const (\w+)/gm)].map(
      ([, name]) => name,
    ),
  );
  const module = jest.requireActual<Record<string, unknown>>(`../../${output}`);
  expect(Object.keys(module).toSorted()).toEqual(promised.toSorted());
  expect(Object.values(module)).not.toContain(undefined);
});
