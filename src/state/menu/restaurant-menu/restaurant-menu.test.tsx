import type { ReactNode } from 'react';

import type { IncentiveContent } from '@/state/loyalty/offers/types';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';
import { useRestaurantMenu } from '.';
import { MenuDayPartsContext, NO_DAY_PARTS } from '../day-parts-context';
import { PluTypes } from '../pos-vendors';
import { UnifiedMenuContext, type UnifiedMenuContextValue } from '../unified/context';
import { IndexedMenu } from '../unified/indexed-menu';
import type { MenuEntryDto, StoreMenu } from '../unified/menu-entry';

const breakfast = { key: 'Breakfast', startTime: new Date(0), endTime: new Date(1) };
const entries = [
  { id: 'toast', dayParts: ['Breakfast'] },
  { id: 'burger', dayParts: ['Main Menu'] },
  { id: 'delivered', availability: { pickup: false } },
] as MenuEntryDto[];
const indexedMenu = new IndexedMenu(new Map(entries.map((entry) => [entry.id, entry])));

const incentive = (_id: string, constantPlu?: string) => {
  const config = { pluType: PluTypes.CONSTANT, constantPlu };
  return { _id, vendorConfigs: constantPlu ? { sicom: config } : null } as IncentiveContent;
};
const asked = [incentive('toast', '1'), incentive('burger', '2'), incentive('delivered')];

/** What is known of each, in one generation of the menu. */
function listed(isUnified: boolean, isLoaded: boolean, activeDayParts = [breakfast]) {
  const unified = {
    rawMenu: isLoaded ? ({} as StoreMenu) : undefined,
    indexedMenu: isLoaded ? indexedMenu : IndexedMenu.EMPTY,
  } as UnifiedMenuContextValue;
  const Menus = ({ children }: { children: ReactNode }) => (
    <UnifiedMenuContext value={unified}>
      <MenuDayPartsContext value={{ ...NO_DAY_PARTS, activeDayParts }}>
        {children}
      </MenuDayPartsContext>
    </UnifiedMenuContext>
  );
  const { result, rerender, unmount } = renderHookInApp(useRestaurantMenu, {
    flags: { 'enable-one-menu': isUnified },
    store: {
      store: createTestStore({ pos: { vendor: 'SICOM' } }),
      prices: isLoaded ? { 1: 100 } : null,
    },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [Menus],
  });
  const menu = result.current;
  rerender({});
  expect(result.current).toBe(menu);
  unmount();
  return asked.map(menu.isListed);
}

it('tells what is not sold from what nobody knows, in both generations', () => {
  const unknown = [undefined, undefined, undefined];
  expect(listed(true, false)).toEqual(unknown);
  expect(listed(true, true)).toEqual([true, false, false]);
  expect(listed(true, true, [])).toEqual([undefined, undefined, false]);
  expect(listed(false, false)).toEqual(unknown);
  expect(listed(false, true)).toEqual([true, false, undefined]);
});
