import { act } from '@testing-library/react-native';

import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { mapLegacyToMinimalCartEntries } from '@/state/cart/minimal/minimal-entries';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { ServiceMode } from '@/state/service-mode/modes';
import type { PosData } from '@/state/store/use-pos-data-query';
import type { StoreChoice } from '@/state/store/use-store-selection';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useSelectOrderStore } from './use-select-order-store';

const line = (id: string, vendor: string) =>
  lineOf(id, { vendorConfigs: { [vendor]: { pluType: 'constantPlu', constantPlu: id } } });
const discount = lineOf(DISCOUNT_OFFER_CART_ID, { type: CartEntryType.offerDiscount });

jest.mock('@/state/amplitude/commerce');
const mockAskPrices = jest.fn<Promise<PosData>, []>(async () => ({ posData: { burger: 599 } }));
jest.mock('@/state/store/use-pos-data-query', () => ({
  usePosDataQuery: () => ({ refetch: () => mockAskPrices() }),
}));
const mockRemove = jest.fn<void, [CartEntry[]]>();
jest.mock('@/state/cart/operations/use-cart-operations', () => ({
  useCartOperations: () => ({ removeAllFromCart: mockRemove }),
}));

const openWith = (selectStore: (selection: object) => Promise<StoreChoice>) =>
  renderHookInApp(() => useSelectOrderStore({ prepareCartEntries: async () => {} }), {
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    store: { store: { number: '1101' }, selectStore, isSelectingStore: false },
  });

it.each([
  ['chosen', '1102', ['rings']],
  ['refused', '1102', []],
  ['declined', '1102', []],
  // Nobody was asked about the lines.
  ['chosen', '1101', []],
] as const)(
  'takes off the cart only what the guest has given up (%s at %s)',
  async (choice: StoreChoice, number, removed) => {
    mockRemove.mockClear();
    store.dispatch(actions.ordering.resetCart());
    store.dispatch(actions.ordering.addCartEntry(line('burger', 'ncr')));
    store.dispatch(actions.ordering.addCartEntry(line('rings', 'halvern')));
    store.dispatch(actions.ordering.addCartEntry(discount));
    const selectStore = jest.fn(async (_selection: object) => choice);
    const { result } = openWith(selectStore);
    const newStore = { number, pos: { vendor: 'NCR' } } as never;
    await act(async () => {
      expect(await result.current.selectOrderStore({ newStore })).toBe(choice);
    });
    expect(mockRemove.mock.calls.flat(2).map(({ cartId }) => cartId)).toEqual(removed);
    expect(result.current.fetchingPosData).toBe(false);
  },
);

it('gives up no line because nobody says what the other restaurant sells', async () => {
  mockAskPrices.mockResolvedValueOnce({ posData: null, error: new Error('down') });
  store.dispatch(actions.ordering.addCartEntry(line('burger', 'ncr')));
  const selectStore = jest.fn();
  const { result } = openWith(selectStore);
  await act(async () => {
    const newStore = { number: '1102', pos: { vendor: 'NCR' } } as never;
    await expect(result.current.selectOrderStore({ newStore })).rejects.toThrow('down');
  });
  expect(selectStore).not.toHaveBeenCalled();
  expect(result.current.fetchingPosData).toBe(false);
});

it('builds the cart anew for a chosen restaurant alone, with the menu that it says it has', async () => {
  const prepareCartEntries = jest.fn(async () => {});
  // Also when all of it still waits to be built.
  store.dispatch(actions.ordering.resetCart());
  const [waiting] = mapLegacyToMinimalCartEntries([line('burger', 'ncr')]);
  store.dispatch(actions.ordering.addMinimalCartEntry(waiting!));
  const choose = async (choice: StoreChoice) => {
    const selectStore = jest.fn(async ({ hasCartItems }: { hasCartItems: boolean }) => {
      expect(hasCartItems).toBe(true);
      const store = { number: '1102', isOneMenu: true };
      if (choice === 'chosen') WebLocalStorage.setItem(StorageKeys.STORE, { store });
      return choice;
    });
    const { result } = renderHookInApp(() => useSelectOrderStore({ prepareCartEntries }), {
      flags: { 'enable-cart-hydration-on-store-change': true },
      serviceMode: { serviceMode: ServiceMode.TAKEOUT },
      store: { store: { number: '1101' }, selectStore, isSelectingStore: false },
    });
    await act(async () => {
      await result.current.selectOrderStore({ newStore: { number: '1102' } as never });
    });
  };
  await choose('refused');
  expect(prepareCartEntries).not.toHaveBeenCalled();
  await choose('chosen');
  expect(prepareCartEntries).toHaveBeenCalledWith(
    expect.objectContaining({ newStore: { number: '1102', isOneMenu: true } }),
  );
});

it('has nothing to ask about when a discount is all that is in the cart', async () => {
  store.dispatch(actions.ordering.resetCart());
  store.dispatch(actions.ordering.resetMinimalCart());
  store.dispatch(actions.ordering.addCartEntry(discount));
  const selectStore = jest.fn(async (_selection: object) => 'chosen' as const);
  const { result } = openWith(selectStore);
  await act(async () => {
    await result.current.selectOrderStore({ newStore: { number: '1102' } as never });
  });
  expect(selectStore).toHaveBeenCalledWith(
    expect.objectContaining({ hasCartItems: false, unavailableCartEntries: [] }),
  );
});
