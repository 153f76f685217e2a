import type { ReactNode } from 'react';

import { actions, store } from '@/state/global-state';
import { MenuDayPartsContext, NO_DAY_PARTS } from '@/state/menu/day-parts-context';
import { UnifiedMenuContext, type UnifiedMenuContextValue } from '@/state/menu/unified/context';
import { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { MenuEntryDto, StoreMenu } from '@/state/menu/unified/menu-entry';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';
import type { AppliedOffer } from '../incentives';
import type { IncentiveContent, LoyaltyOffer } from '../offers/types';
import { makeUrlForIncentive } from './paths';
import { useLoyaltyIncentivesAvailabilityUtils } from './use-incentives-availability';
import { useLoyaltyOfferAvailabilityEvaluation } from './use-offer-availability';

const at = (hours: number) => new Date(2026, 6, 8, hours);
const breakfast = { key: 'Breakfast', startTime: at(6), endTime: at(11) };
const dayParts = [
  { key: 'Breakfast', startTime: '06:00', endTime: '11:00' },
  { key: 'Main Menu', startTime: '10:30', endTime: '23:00' },
];

/** A restaurant at breakfast time, with or without a menu yet. */
const startWith = <Result,>(use: () => Result, soldIds?: string[]) => {
  const entries = new Map(soldIds?.map((id) => [id, { id } as MenuEntryDto]));
  const forLunch = { dayParts: ['Main Menu'] } as MenuEntryDto;
  if (soldIds) entries.set('burger', forLunch);
  if (soldIds) entries.set('gone', { ...forLunch, availability: { pickup: false } });
  const menu = {
    rawMenu: soldIds && ({} as StoreMenu),
    indexedMenu: new IndexedMenu(entries),
  } as UnifiedMenuContextValue;
  const MenuAround = ({ children }: { children: ReactNode }) => (
    <UnifiedMenuContext value={menu}>
      <MenuDayPartsContext value={{ ...NO_DAY_PARTS, dayParts, activeDayParts: [breakfast] }}>
        {children}
      </MenuDayPartsContext>
    </UnifiedMenuContext>
  );
  const { result, unmount } = renderHookInApp(use, {
    flags: { 'enable-one-menu': true },
    store: {
      store: createTestStore({ pos: { vendor: 'SICOM' } }),
      isStoreOpenAndAvailable: true,
      prices: {},
    },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    providers: [MenuAround],
  });
  unmount();
  return result.current;
};

const offer = (_id: string, more: object = {}) =>
  ({
    __typename: 'SystemwideOffer',
    _id,
    _type: 'systemwideOffer',
    loyaltyEngineId: _id,
    ...more,
  }) as LoyaltyOffer;
const reward = (_id: string, daypart: string[]) =>
  ({
    __typename: 'Reward',
    _id,
    incentives: [{ _id: 'coffee', _type: 'item', operationalItem: { daypart } }],
  }) as IncentiveContent;

it('tells the one reason why an incentive cannot be had', () => {
  const { getIncentiveUnavailableMessage: explain } = startWith(
    useLoyaltyIncentivesAvailabilityUtils,
    ['lunch', 'night', 'dinner', 'toast'],
  );
  expect(explain({ incentive: reward('gone', ['main menu']), pointCost: 900 })).toBe(
    'Not available at this restaurant',
  );
  expect(explain({ incentive: offer('lunch', { daypart: ['Main Menu'] }) })).toMatch(
    /^Offer available from 10:30/,
  );
  expect(explain({ incentive: offer('night', { daypart: ['Night'] }) })).toBe(
    'Offer not available right now',
  );
  for (const id of ['dinner', 'burger']) {
    expect(explain({ incentive: reward(id, ['main menu']), pointCost: 900 })).toMatch(
      /^Reward available from 10:30/,
    );
  }
  const costly = { incentive: reward('toast', ['breakfast']), pointCost: 900 };
  expect(explain(costly)).toBe("You don't have enough Mirels for this reward");
  expect(explain({ ...costly, locked: true })).toBeUndefined();
  expect(explain({ ...costly, pointCost: 0 })).toBeUndefined();
});

it('takes an applied offer for lost only when that is known', () => {
  const applied = (id: string): AppliedOffer => ({
    id,
    cmsId: id,
    cartId: `line-${id}`,
    type: 'GLOBAL',
  });
  store.dispatch(actions.loyalty.setCmsOffers([offer('sold'), offer('gone')]));
  const isLost = (id: string, soldIds?: string[]) =>
    startWith(useLoyaltyOfferAvailabilityEvaluation, soldIds).isOfferUnavailable(applied(id));
  expect(isLost('gone')).toBe(false);
  expect(isLost('gone', ['sold'])).toBe(true);
  expect(isLost('sold', ['sold'])).toBe(false);

  const setFeedback = (code: string) =>
    store.dispatch(actions.loyalty.setOffersFeedbackMap({ sold: [{ code }] }));
  setFeedback('below-minimum-spend');
  expect(isLost('sold', ['sold'])).toBe(false);
  setFeedback('invalid-store-id');
  expect(isLost('sold', ['sold'])).toBe(true);
});

it('leads to the product, which a reward goes along with', () => {
  expect(makeUrlForIncentive(reward('r', []))).toBe(
    '/menu/item/coffee?rewardBenefitId=coffee&rewardId=r',
  );
  const incentives = [
    { _id: 'd', _type: 'offerDiscount' },
    { _id: 'meal', _type: 'combo' },
  ];
  expect(makeUrlForIncentive(offer('o', { incentives }))).toBe('/menu/combo/meal');
  expect(makeUrlForIncentive(offer('o', { incentives: incentives.slice(0, 1) }))).toBeUndefined();
});
