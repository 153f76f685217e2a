import type { GatewayLine } from '@/state/cart/hydration/merge';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useOrderDetailsCard } from './use-order-details-card';

jest.mock('@/state/order/reorder/map-to-cart-entry', () => ({
  useMapToFrontendCartEntry: () => jest.fn(),
}));

it('names, shows and counts what is eaten', () => {
  const picture = { asset: { _id: 'burger' } };
  const line = (name: string, type: string, more: object = {}) =>
    ({ lineId: name, name, type, ...more }) as GatewayLine;
  const cartEntries = [
    line('$1 off', 'OfferDiscount', { image: '{"asset":{"_id":"","url":""}}' }),
    line('Round up', 'Item', { isDonation: true }),
    line('Burger', 'Item', { quantity: 2, image: JSON.stringify(picture) }),
    line('Fries for points', 'OfferCombo'),
    line('Ketchup', 'Item', { isExtra: true }),
  ];
  const order = { cart: { cartEntries, totalCents: 1000 } };
  const { result } = renderHookInApp(() => useOrderDetailsCard(order), {
    money: { formatCurrencyForLocale: String },
  });
  expect(result.current).toMatchObject({
    totalItems: 4,
    itemHighlighted: { name: 'Burger', image: picture },
    itemNames: 'Burger - Fries for points - Ketchup',
  });
});
