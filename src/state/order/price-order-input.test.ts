import { createCartEntry } from '@/state/cart/build-entry';
import { ServiceMode } from '@/state/service-mode/modes';

import { getFeesByGroup, getRoundUpDonations } from './fees';
import {
  buildPriceDeliveryInput,
  buildPriceOrderInput,
  type OrderOptions,
} from './price-order-input';

const vendorConfigs = { brink: { pluType: 'constantPlu', constantPlu: '1' }, ncr: {} };
const image = { asset: { _id: 'picture', metadata: { blurHash: 'L' } } };
const item = { _id: 'burger', _type: 'item', name: { locale: 'Burger' }, vendorConfigs, image };
const burger = createCartEntry({ item, cartId: 'line', price: 700 });
const discount = { ...burger, type: 'OfferDiscount', cartId: 'discount-offer', lineId: 'random' };

const options: OrderOptions = {
  store: {
    number: '1051',
    pos: { vendor: 'BRINK' },
    physicalAddress: { address1: '1 Main St', postalCode: '33101' },
  },
  serviceMode: ServiceMode.DELIVERY,
  isStoreOpenAndAvailable: true,
  customerLocale: 'en-US',
  requestedAmountCents: 650,
  rewardsApplied: [{ rewardId: 'r', cartId: 'line', timesApplied: 1, redemptionMethod: 0 }],
  appliedOffers: [{ id: 'o', cartId: 'discount-offer' }],
  deliveryAddress: { addressLine1: '2 Side St', city: 'Miami', state: 'FL', zip: '33102' },
  orderPhoneNumber: '3055550100',
};

it('tells the gateway of the cart what its one till needs, by the ids that the gateway knows', () => {
  const cartEntries = [{ ...burger, type: 'Donation' } as const, { ...discount } as typeof burger];
  const input = buildPriceOrderInput({ cartEntries, options, vendor: 'ncr' });
  expect(input).toMatchObject({
    storeId: '1051',
    posVendor: 'BRINK',
    storeAddress: { addressLine1: '1 Main St', zip: '33101', city: '' },
    requestedAmountCents: 650,
    rewardsApplied: [{ rewardId: 'r', cartId: 'line', timesApplied: 1 }],
    appliedOffers: [{ id: 'o', cartId: 'random' }],
  });
  expect(input?.rewardsApplied?.[0]).not.toHaveProperty('redemptionMethod');
  expect(input?.cartEntries[0]).toMatchObject({
    lineId: 'line',
    sanityId: 'burger',
    type: 'Item',
    price: 700,
    image: '{"asset":{"_id":"picture"}}',
    vendorConfigs: { ncr: { pluType: 'empty' } },
  });
  expect(input?.cartEntries[0]).not.toHaveProperty('cartId');
  expect(input?.cartEntries[0]?.vendorConfigs).not.toHaveProperty('brink');

  const closed = { ...options, isStoreOpenAndAvailable: false };
  expect(buildPriceOrderInput({ cartEntries, options: closed, vendor: 'ncr' })).toBeUndefined();
  expect(buildPriceOrderInput({ cartEntries, options })).toBeUndefined();
});

it('gives the courier a number that can be dialled', () => {
  expect(buildPriceDeliveryInput(options, 'quote')).toMatchObject({
    dropoff: { addressLine1: '2 Side St', phoneNumber: '+13055550100' },
    quoteId: 'quote',
  });
  const pickup = { ...options, serviceMode: ServiceMode.TAKEOUT };
  expect(buildPriceDeliveryInput(pickup)).toBeUndefined();
});

it('adds up fees of one name, and finds what was rounded up', () => {
  const fees = [
    { name: 'Bag', totalCents: 10 },
    { name: 'Cup', totalCents: 25 },
    { name: 'bag', totalCents: 5 },
  ];
  expect(getFeesByGroup(fees)).toEqual({ bag: 15, cup: 25 });
  const donations = [{ name: 'Foundation' }, { name: 'ROUND_UP', totalCents: 34 }];
  expect(getRoundUpDonations({ cart: { donations } })?.totalCents).toBe(34);
});
