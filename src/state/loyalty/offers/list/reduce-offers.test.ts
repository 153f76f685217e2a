import { createFormatter } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';

import { buildAppPersonalizedOffer } from '../merge';
import { transformTierGroupsToOffers, selectTierOffer } from '../tier-groups';
import type { EngineOffer, EngineOfferListItem, LoyaltyOffer, OfferDocument } from '../types';
import { reduceOffers, type OffersInput } from './reduce-offers';

const content = (id: string, more: object = {}) =>
  ({
    __typename: 'SystemwideOffer',
    _id: `content-${id}`,
    _type: 'systemwideOffer',
    loyaltyEngineId: id,
    incentives: [{ __typename: 'OfferDiscount', _id: 'discount', _type: 'offerDiscount' }],
    ...more,
  }) as LoyaltyOffer & { __typename: 'SystemwideOffer' };
const engine = (id: string, more: Partial<EngineOffer> = {}): EngineOffer => ({
  __typename: 'LoyaltyOffer',
  id,
  type: 'GLOBAL',
  ...more,
});
const personal = (id: string) =>
  buildAppPersonalizedOffer(
    { ...content(id), __typename: 'ConfigOffer', redemptionType: null } as never,
    engine(id, { type: 'PERSONALIZED' }),
  );

const reduce = (input: Partial<OffersInput>) => {
  const reduced = reduceOffers({
    sanityOfferListItems: [],
    appPersonalizedOffers: [],
    engineOfferListItems: [],
    appliedOffers: [],
    inRestaurantCmsIds: new Set(),
    checkLoyaltyOfferAvailability: () => true,
    getIncentiveUnavailableMessage: () => undefined,
    enableSortOffersForServiceMode: true,
    formatMessage: createFormatter('en-US', messagesEnUS).formatMessage,
    enableOfferGroups: true,
    ...input,
  });
  const idsOf = (items: readonly { cmsId: string }[]) =>
    items.map(({ cmsId }) => cmsId.replace('content-', ''));
  return { ...reduced, ids: idsOf(reduced.offers), inCart: idsOf(reduced.offersInCart) };
};

it("lists the guest's own offers first, those for another way of ordering last", () => {
  const wrongMode = [{ code: 'invalid-service-mode' }];
  const { ids, inCart, feedback } = reduce({
    sanityOfferListItems: [
      ...['late', 'a', 'applied', 'my-code', 'unknown', 'sold-out'].map((id) => content(id)),
      content('of-deleted-product', { incentives: [null] }),
    ],
    appPersonalizedOffers: [personal('mine')],
    engineOfferListItems: [
      engine('late', { errors: wrongMode }),
      engine('applied', { errors: wrongMode }),
      ...['a', 'my-code', 'sold-out', 'of-deleted-product'].map((id) => engine(id)),
    ],
    appliedOffers: [{ id: 'applied' }],
    inRestaurantCmsIds: new Set(['content-my-code']),
    checkLoyaltyOfferAvailability: ({ _id }) => _id !== 'content-sold-out',
  });
  expect(ids).toEqual(['mine', 'a', 'late']);
  expect(inCart).toEqual(['applied', 'my-code']);
  expect(feedback).toEqual({ late: wrongMode });
});

it('shows a guest who has only personal offers those, and none that is used up', () => {
  const former = personal('former');
  expect(reduce({ appPersonalizedOffers: [personal('mine')] }).ids).toEqual(['mine']);
  expect(reduce({ sanityOfferListItems: [former] }).ids).toEqual([]);
});

it('tells that an offer is for another way of ordering', () => {
  const { offers } = reduce({
    sanityOfferListItems: [content('a')],
    engineOfferListItems: [engine('a', { serviceModes: ['DELIVERY'] })],
    getIncentiveUnavailableMessage: () => 'Not at this time',
    selectedServiceMode: 'TAKEOUT',
  });
  expect(offers).toMatchObject([{ inlineAlertMessage: 'Available for Delivery' }]);
});

it('shows a group while one of its offers can be had', () => {
  const group = (more: object = {}) =>
    ({
      __typename: 'OfferGroup',
      _id: 'content-group',
      _type: 'offerGroup',
      loyaltyEngineId: 'group',
      offers: [content('a'), content('b')],
      ...more,
    }) as never;
  const offers = [engine('a'), engine('b')];
  const engineOfferListItems: EngineOfferListItem[] = [
    { __typename: 'LoyaltyOfferGroup', id: 'group', offers: offers as never },
  ];
  const appliedOffers = [{ id: 'a' }];
  const idsOf = (input: Partial<OffersInput>) =>
    reduce({ sanityOfferListItems: [group()], engineOfferListItems, ...input }).ids;
  expect(idsOf({})).toEqual(['group']);
  expect(idsOf({ appliedOffers })).toEqual(['group']);
  const oneOnly = [group({ canOnlyChooseOne: true })];
  expect(idsOf({ sanityOfferListItems: oneOnly, appliedOffers })).toEqual([]);
  expect(idsOf({ getIncentiveUnavailableMessage: () => 'Sold out' })).toEqual([]);
  expect(idsOf({ enableOfferGroups: false })).toEqual([]);
});

describe('a tier group', () => {
  const tiers = (prices: Record<string, number>, [wanted, least, most]: number[] = [25, 10, 40]) =>
    ({
      __typename: 'SystemwideTierGroup',
      _id: 'tiers',
      _type: 'systemwideTierGroup',
      discount_rate: wanted,
      min_discount_rate: least,
      max_discount_rate: most,
      menu_items: [{ _id: 'product' }],
      offers: Object.entries(prices).map(([id, offerPrice]) => content(id, { offerPrice })),
      legacyOffers: [{ _id: 'content-old' }],
    }) as never;
  const prices = {
    priceOfItem: () => 1000,
    priceOfOffer: ({ offerPrice }: { offerPrice?: number | null }) => offerPrice ?? undefined,
  };

  it.each([
    [{ a: 700, b: 800 }, undefined, 'b'],
    [{ a: 700, b: 760 }, undefined, 'b'],
    [{ a: 200, b: 560 }, [50, 45, 80], 'b'],
    [{ a: 500, b: 950 }, undefined, undefined],
    [{ a: 1000, b: 1200 }, undefined, undefined],
    [{ a: 750 }, undefined, undefined],
    [{ a: 700, b: 800 }, [25, 25, 40], undefined],
  ])('of offers at %j shows the one nearest to its discount', (offers, rates, expected) => {
    expect(selectTierOffer(tiers(offers, rates), prices)?.loyaltyEngineId).toBe(expected);
  });

  it('takes the place of the offers that it holds or replaces', () => {
    const list: OfferDocument[] = [
      content('old'),
      content('a'),
      tiers({ a: 700, b: 800 }),
      content('c'),
    ];
    const shown = transformTierGroupsToOffers(list, (group) => selectTierOffer(group, prices));
    expect(shown.map(({ loyaltyEngineId }) => loyaltyEngineId)).toEqual(['b', 'c']);
  });
});
