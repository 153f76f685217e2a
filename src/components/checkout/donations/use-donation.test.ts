import { readCartEntries } from '@/state/cart/operations/lines';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useDonation, useOfferedDonations } from './use-donation';

jest.mock('@/state/cart/hydration/use-hydrate-waiting-lines', () => ({
  useHydrateWaitingLines: jest.fn(),
}));

it.each([
  ['stays in the cart until it is known what can be given', undefined, 1],
  ['leaves the cart when nothing can be given any more', null, 0],
])('a donation %s', (_name, featureDonation, count) => {
  const cartEntries = [lineOf('donation', { isDonation: true })];
  store.dispatch(actions.ordering.setCart({ cartEntries, minimalCartEntries: [], sent: {} }));
  renderHookInApp(() => useDonation(useOfferedDonations(featureDonation)), {
    store: { store: {} },
    serviceMode: {},
  });
  expect(readCartEntries()).toHaveLength(count);
});
