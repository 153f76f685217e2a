import { act } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { MenuDayPartsContext, NO_DAY_PARTS } from '@/state/menu/day-parts-context';
import { MenuOptionsContext, NO_MENU_OPTIONS } from '@/state/menu/documents/menu-options-context';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../../tools/jest/render-in-app';

import { useIncentiveAvailability } from './use-availability';

const burger = { _id: 'burger', _type: 'item', operationalItem: { daypart: ['Main Menu'] } };
const incentive = { __typename: 'SystemwideOffer', _id: 'deal', incentives: [burger] };

it.each([
  ['is closed', 'Offer not available right now', { isOpen: false }],
  ['still serves breakfast', 'Offer not available right now', { key: 'Breakfast' }],
  ['doesn’t sell the product', 'Not available at this restaurant', {}],
  ['hasn’t told its prices yet', '', { prices: null }],
])('says of an offer at a restaurant that %s: %s', async (_why, said, situation) => {
  const { isOpen, key, prices } = { isOpen: true, key: 'Main Menu', prices: {}, ...situation };
  const activeDayParts = [{ key, startTime: new Date(0), endTime: new Date(1) }];
  // The older menu has none of it.
  const Menu = ({ children }: { children: ReactNode }) => (
    <MenuOptionsContext value={NO_MENU_OPTIONS}>
      <MenuDayPartsContext value={{ ...NO_DAY_PARTS, activeDayParts }}>
        {children}
      </MenuDayPartsContext>
    </MenuOptionsContext>
  );
  const { result } = renderHookInApp(
    () =>
      useIncentiveAvailability({
        incentive: incentive as unknown as LoyaltyOffer,
        engineReward: undefined,
        isListed: true,
      }),
    {
      store: {
        store: createTestStore(),
        isStoreOpenAndAvailable: isOpen,
        noStoreSelected: false,
        prices,
      },
      serviceMode: {},
      providers: [Menu],
    },
  );
  await act(async () => {});
  expect(result.current.errorMessage).toBe(said);
});
