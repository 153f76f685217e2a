import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useNameFee } from './use-name-fee';

it.each([
  ['en-US', ['Bag Fee', 'Single-Use Cup Fee', 'Restaurant Fee', 'Restaurant Fee']],
  [
    'fr-CA',
    [
      'Frais de sac',
      'Frais pour gobelet à usage unique',
      'Frais du restaurant',
      'Frais du restaurant',
    ],
  ],
] as const)(
  'has words for every fee, also for one that nobody has heard of, in %s',
  (locale, names) => {
    const { result } = renderHookInApp(useNameFee, { locale });
    expect(['bag', 'single_use_cup_fee', 'order', 'airport'].map(result.current)).toEqual(names);
  },
);
