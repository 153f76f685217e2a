import type { FormatMessage } from '@/state/intl/format-message';
import { parseEntriesForOffers } from '@/state/loyalty/evaluation/evaluation-entries';
import { reduceOffers } from '@/state/loyalty/offers/list/reduce-offers';
import type { EngineOffer, LoyaltyOffer } from '@/state/loyalty/offers/types';

/** The median of many runs, in milliseconds. */
function time(run: () => unknown): number {
  const times = Array.from({ length: 200 }, () => {
    const start = performance.now();
    run();
    return performance.now() - start;
  });
  return times.toSorted((a, b) => a - b)[100]!;
}

const text = {
  localeRaw: [{ _type: 'block', children: [{ _type: 'span', text: 'One more free' }] }],
};
const code = { pluType: 'constantPlu', constantPlu: '20417' };
const vendorConfigs = { brink: code, brinkDelivery: code, ncr: code, ncrDelivery: code };
const offers = Array.from({ length: 200 }, (_, at) => ({
  content: {
    __typename: 'SystemwideOffer',
    _id: `content-${at}`,
    _type: 'systemwideOffer',
    loyaltyEngineId: `engine-${at}`,
    name: text,
    description: text,
    moreInfo: text,
    localizedImage: { locale: { app: { asset: { _id: 'image-3f0e2f6a-800x340-png' } } } },
    vendorConfigs,
    incentives: [
      {
        __typename: 'Picker',
        _id: `p-${at}`,
        _type: 'picker',
        isOfferBenefit: true,
        vendorConfigs,
      },
    ],
  },
  engine: {
    __typename: 'LoyaltyOffer',
    id: `engine-${at}`,
    type: 'GLOBAL',
    serviceModes: ['DELIVERY', 'TAKEOUT'],
    errors: at % 5 ? [] : [{ code: 'invalid-service-mode', targetValue: ['DELIVERY'] }],
  },
}));
const offersAnswer = JSON.stringify(offers);
const received = JSON.parse(offersAnswer) as { content: LoyaltyOffer; engine: EngineOffer }[];
const input: Parameters<typeof reduceOffers>[0] = {
  sanityOfferListItems: received.map(({ content }) => content),
  appPersonalizedOffers: [],
  engineOfferListItems: received.map(({ engine }) => engine),
  appliedOffers: [],
  inRestaurantCmsIds: new Set(),
  checkLoyaltyOfferAvailability: () => true,
  getIncentiveUnavailableMessage: () => undefined,
  enableSortOffersForServiceMode: true,
  selectedServiceMode: 'TAKEOUT',
  formatMessage: (() => 'Available for Delivery') as unknown as FormatMessage,
  enableOfferGroups: false,
};

const line = (id: string, children: object[] = []) => ({
  _id: id,
  cartId: id,
  name: 'Flame Classic Meal',
  price: 899,
  quantity: 1,
  image: { asset: { _id: 'image-abc-400x400-png' } },
  vendorConfigs: { ncr: { pluType: 'constantPlu', constantPlu: '1234' } },
  children: children as never[],
});
const meals = Array.from({ length: 30 }, (_, meal) =>
  line(
    `meal-${meal}`,
    ['main', 'side', 'drink'].map((slot) =>
      line(`${meal}-${slot}`, [line(`${meal}-${slot}-item`, [line(`${meal}-${slot}-extra`)])]),
    ),
  ),
);

console.log(
  JSON.stringify({
    parse: time(() => JSON.parse(offersAnswer)),
    list: time(() => reduceOffers(input)),
    listed: reduceOffers(input).offers.length,
    copy: time(() => JSON.parse(JSON.stringify(meals))),
    evaluate: time(() => parseEntriesForOffers(meals, {})),
  }),
);
