import type { CartEntry } from '@/state/cart/cart-entry';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { actions, store } from '@/state/global-state';
import { itemOf } from '@/state/menu/documents/test-menu-objects';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { createIndexedMenu } from '@/state/menu/unified/create-indexed-menu';
import { createTestMenu } from '@/state/menu/unified/test-menu';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useMapToFrontendCartEntry } from './map-to-cart-entry';

const mockMenu = createIndexedMenu(createTestMenu());
jest.mock('@/state/menu/unified/context', () => ({
  useUnifiedMenuContext: () => ({ indexedMenu: mockMenu }),
}));
const mockItemOf = itemOf;
jest.mock('@/state/menu/documents/use-menu-object', () => ({
  useGetMenuObjectLazyQuery: () => async (id: string) => mockItemOf(id.replace('item-', '')),
}));
jest.mock('@/state/menu/use-menu-query-options', () => ({
  useMenuQueryOptions: () => ({ posServiceMode: 'pickup' }),
}));
jest.mock('@/state/menu/restaurant-menu', () => ({
  useRestaurantMenu: () => ({ getStatus: () => 'AVAILABLE' }),
}));

it.each([true, false])(
  'offers again nothing that only an offer brings (unified menu: %s)',
  async (isUnified) => {
    store.dispatch(actions.loyalty.setIncentivesIds(['fries']));
    const { current: mapToCartEntry } = renderHookInApp(useMapToFrontendCartEntry, {
      flags: { 'enable-one-menu': isUnified },
    }).result;
    const statusOf = async (sanityId: string) =>
      (await mapToCartEntry({ sanityId, type: 'Item', quantity: 1 } as GatewayLine)).status;
    expect(await statusOf('cola')).toBe(ItemAvailabilityStatus.AVAILABLE);
    expect(await statusOf('fries')).toBe(ItemAvailabilityStatus.LIMITED_TIME_OFFER);
  },
);

it('names what was ordered in another language as the menu does', async () => {
  const { current: mapToCartEntry } = renderHookInApp(useMapToFrontendCartEntry, {
    flags: { 'enable-one-menu': true },
  }).result;
  const lineOf = (sanityId: string, type: string, name: string, children: object[] = []) =>
    ({ sanityId, type, name, quantity: 1, children }) as unknown as GatewayLine;
  const modifier = lineOf('no-onions', 'ItemOptionModifier', 'Sans oignon');
  const group = lineOf('onions', 'ItemOption', 'Combo item', [modifier]);
  const { cartEntry } = await mapToCartEntry(
    lineOf('burger', 'Item', 'Hambourgeois', [group, lineOf('gone', 'Item', 'Disparu')]),
  );
  const namesOf = ({ name, children }: CartEntry): unknown[] => [name, ...children.map(namesOf)];
  expect(namesOf(cartEntry)).toEqual(['burger', ['Combo item', ['No Onions']], ['Disparu']]);
});
