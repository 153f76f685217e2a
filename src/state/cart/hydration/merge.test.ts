import { LoyaltyOfferType } from '@/generated/graphql-gateway/enums';
import type { OfferDocument } from '@/state/loyalty/offers/types';

import type { CartEntry } from '../cart-entry';
import { adaptToUnifiedMenu } from './adapt-to-unified-menu';
import { mergeCartEntries, type GatewayLine } from './merge';
import { generateCartEntryUrl, sanitizeCartEntries } from './sanitize';

const entry = (fields: Partial<CartEntry>): CartEntry => ({
  _id: 'burger',
  cartId: 'line',
  type: 'Item',
  name: 'Burger',
  quantity: 1,
  children: [],
  ...fields,
});
const built = (fields: Partial<GatewayLine>): GatewayLine => ({
  _id: 'burger',
  sanityId: 'burger',
  lineId: 'sent',
  type: 'Item',
  vendorConfigs: { ncr: { constantPlu: '9' } } as GatewayLine['vendorConfigs'],
  ...fields,
});

it('keeps each line as it was but for the codes, once, and drops what is not made there', () => {
  const prior = [
    entry({ cartId: 'a', price: 700, isExtra: true, vendorConfigs: { brink: null } }),
    entry({ cartId: 'b', name: 'No onions', children: [entry({ _id: 'shop$cheese' })] }),
    entry({ cartId: 'c', _id: 'shake' }),
  ];
  const lines = [
    built({}),
    built({ children: [built({ sanityId: 'cheese', lineId: 'x' })] }),
    built({ lineId: 'third', name: 'Burger', quantity: 2, image: '{"asset":{"_id":"p"}}' }),
  ];
  const [first, second, third, ...others] = mergeCartEntries(lines, prior, []);
  const vendorConfigs = { ncr: { constantPlu: '9' } };
  expect(first).toMatchObject({ cartId: 'a', price: 700, isExtra: true, vendorConfigs });
  expect(first!.vendorConfigs).toEqual(vendorConfigs);
  expect(second).toMatchObject({
    cartId: 'b',
    name: 'No onions',
    children: [{ _id: 'shop$cheese', cartId: 'line' }],
  });
  // One more than was asked for is a line like any other.
  expect(third).toMatchObject({
    _id: 'burger',
    cartId: 'third',
    quantity: 2,
    image: { asset: { _id: 'p' } },
  });
  expect(others).toEqual([]);
});

it('goes by what an offer brings', () => {
  const offer = { _id: 'offer', vendorConfigs: { ncr: null }, incentives: [{ _id: 'meal' }] };
  const [line] = mergeCartEntries(
    [built({ sanityId: 'offer', type: 'OfferCombo' })],
    [entry({ _id: 'offer', type: 'OfferCombo' })],
    [offer as unknown as OfferDocument],
  );
  expect(line).toMatchObject({
    _id: 'meal',
    sanityId: 'meal',
    url: '/menu/combo-meal',
    offerVendorConfigs: { ncr: null },
  });
  expect(generateCartEntryUrl(entry({ type: 'OfferItem' }))).toBe('/menu/item-burger');
  expect(generateCartEntryUrl(entry({ type: 'ComboSlot' }), '')).toBe('/menu/comboslot-burger');
});

it('takes off the lines what only their own restaurant understands', () => {
  const [line] = sanitizeCartEntries([
    entry({ _id: 'meal$burger', quantity: 0, posIdsConfiguration: {} }),
  ]);
  expect(line).toMatchObject({ _id: 'burger', quantity: 1 });
  expect(line).not.toHaveProperty('posIdsConfiguration');
});

it('has the unified menu build what an offer has brought as a part of the offer', () => {
  const offers = ['meal', 'treat'].map((cartId) => ({
    id: cartId,
    type: LoyaltyOfferType.GLOBAL,
    cartId,
    cmsId: `offer-${cartId}`,
  }));
  const fries = entry({ _id: 'fries' });
  const lines = [
    entry({ cartId: 'meal', _id: 'combo', type: 'OfferCombo', children: [fries] }),
    entry({ cartId: 'treat', _id: 'sundae', type: 'OfferItem' }),
    entry({}),
  ];
  expect(adaptToUnifiedMenu(lines, offers)).toMatchObject([
    { cartId: 'meal', id: 'offer-meal', menuSelections: [{ id: 'fries' }] },
    { cartId: 'treat', id: 'offer-treat', menuSelections: [{ id: 'sundae' }] },
    { cartId: 'line', id: 'burger', menuSelections: [] },
  ]);
});
