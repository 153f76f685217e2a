import { useEffect } from 'react';

import type { MinimalCartEntry } from '@/state/cart/cart-entry';
import { splitLinesIntoUnits } from '@/state/cart/operations/lines';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';

import { renderInApp } from '../../../../tools/jest/render-in-app';

import { useLinesOfUnifiedMenu } from './use-lines-of-unified-menu';

const mockHydrate = jest.fn((_lines: MinimalCartEntry[]) => new Promise(() => {}));
jest.mock('@/state/cart/minimal/use-minimal-cart', () => ({
  useMinimalCart: () => ({ hydrateMinimalCart: mockHydrate }),
}));

function OpenedCart() {
  useEffect(splitLinesIntoUnits, []);
  return null;
}

function Watcher() {
  useLinesOfUnifiedMenu();
  return null;
}

it('has each unit built once, also when the cart is opened in the same moment', () => {
  store.dispatch(actions.ordering.addCartEntry(lineOf('burger', { quantity: 2 })));
  renderInApp(
    <>
      <OpenedCart />
      <Watcher />
    </>,
    {
      flags: { 'enable-one-menu': true },
      store: { store: { number: '1101', isOneMenu: true } },
      serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    },
  );
  expect(mockHydrate.mock.calls.flat(2).map(({ quantity }) => quantity)).toEqual([1, 1]);
});
