import { analytics } from '@/platform/amplitude';
import { deepLinkService } from '@/platform/branch';
import { marketing } from '@/platform/braze';
import type { CartEntry } from '@/state/cart/cart-entry';

import {
  logAddOrRemoveFromCart,
  logCheckoutEvent,
  logCommercePageView,
  logPurchase,
  type PurchasedOrder,
} from './commerce';

type Attributes = Record<string, unknown>;
let sent: [call: string, attributes: Attributes][] = [];
const names = () => sent.map(([call]) => call);
const attributesOf = (call: string) => sent.find(([name]) => name === call)?.[1];

beforeEach(() => {
  sent = [];
  const note =
    (service: string) =>
    (name: string, attributes: Attributes = {}) =>
      void sent.push([`${service}: ${name}`, attributes]);
  jest.spyOn(analytics, 'track').mockImplementation(note('analytics'));
  jest
    .spyOn(analytics, 'revenue')
    .mockImplementation((amount, attributes) => note('analytics')(`revenue ${amount}`, attributes));
  jest.spyOn(marketing, 'logCustomEvent').mockImplementation(note('marketing'));
  jest
    .spyOn(marketing, 'logPurchase')
    .mockImplementation((id, price, currency, quantity) =>
      note('marketing')(`purchase ${id} ${price} ${currency} ${quantity}`),
    );
  jest.spyOn(deepLinkService, 'logEvent').mockImplementation(async (name, data) => {
    note('links')(name, data);
  });
});

const burger: CartEntry = {
  _id: 'item_1000',
  cartId: 'line-1',
  type: 'Item',
  name: 'Burger',
  price: 1200,
  quantity: 2,
  children: [],
};
const offer: CartEntry = { ...burger, _id: 'item_2000', cartId: 'line-2', type: 'OfferItem' };

test('a shown product is worth nothing yet', () => {
  logCommercePageView({ name: 'Burger', id: 'item_1000', menuType: 'legacy' }, { path: '/menu' });
  expect(names()).toEqual([
    'marketing: eCommerce - view_detail - Item',
    'analytics: eCommerce - ViewDetail',
    'analytics: eCommerce - ViewDetail - Item',
  ]);
  expect(attributesOf('analytics: eCommerce - ViewDetail - Item')).toMatchObject({
    Quantity: '1',
    Price: '0',
    'Total Product Amount': '0',
    path: '/menu',
    products: [],
  });
});

test('the cart at checkout', () => {
  logCheckoutEvent({
    serviceMode: 'TAKEOUT',
    cartEntries: [burger, offer],
    shouldLogIndividualProducts: true,
  });
  expect(names().filter((call) => call.startsWith('analytics'))).toEqual([
    'analytics: eCommerce - Checkout',
    'analytics: eCommerce - Checkout - Item',
    'analytics: eCommerce - Checkout - Item',
  ]);
  expect(sent.find(([call]) => call === 'analytics: eCommerce - Checkout')![1]).toMatchObject({
    'Has Offer': true,
    'Has Upsell': false,
    'Total Amount': 24,
    'Product Count': 2,
  });
});

test.each([
  ['add' as const, false, { wasModified: true, wasCustomized: false }, 'links: ADD_TO_CART'],
  ['remove' as const, false, { itemType: 'offer' }, undefined],
  ['remove' as const, true, { itemType: 'reward' }, undefined],
])('%s a cart line (reward: %s)', (action, isReward, expected, first) => {
  logAddOrRemoveFromCart({
    action,
    isReward,
    cartEntry: offer,
    previousCartEntries: [burger],
    selectionAttrs: { comboSlotSelection: true },
  });
  const event = `analytics: eCommerce - ${action === 'add' ? 'AddToCart' : 'RemoveFromCart'}`;
  expect(attributesOf(event)).toMatchObject({
    ...expected,
    cartId: 'line-2',
    'Combo Slot Selection': 'True',
    'Is Update': 'False',
    'Cart Data': expect.stringContaining('item_1000'),
  });
  expect(attributesOf(`${event} - Item`)).toMatchObject({ Name: 'Burger', isExtra: 'False' });
  expect(names().find((call) => call.startsWith('links'))).toBe(first);
});

const order = (subTotalCents: number): PurchasedOrder => ({
  tovarOrderId: 'order-1',
  cart: {
    subTotalCents,
    taxCents: 105,
    payment: { paymentType: 'PAYPAL' },
    offersFeedback: [{ couponId: '7' }, { couponId: '9' }],
    rewardsApplied: [{ cartId: 'line-1', rewardId: 'r', timesApplied: 1 }],
  },
});
const store = { number: '1101', hasWifi: true, driveThruLaneType: 'dual', status: null };

test('a purchase is told to each service once, in a fixed order', () => {
  logPurchase([burger, offer], store, 'TAKEOUT', order(2000), { currencyCode: 'CAD' });
  expect(names()).toEqual([
    'links: PURCHASE',
    'marketing: eCommerce - purchase - Total',
    'marketing: eCommerce - purchase - Item',
    'marketing: purchase item_1000 6 CAD 2',
    'marketing: eCommerce - purchase - Item',
    'marketing: purchase item_2000 6 CAD 2',
    'analytics: eCommerce - Purchase',
    'analytics: eCommerce - Purchase - Item',
    'analytics: eCommerce - Purchase - Item',
    'analytics: revenue 20',
    'marketing: Purchase',
    'analytics: Purchase',
    'marketing: Purchase Pick Up',
    'analytics: Purchase Pick Up',
    'links: Purchase Pick Up',
  ]);
  expect(attributesOf('links: PURCHASE')).toEqual({
    revenue: 20,
    tax: 1.05,
    transaction_id: 'order-1',
    currency: 'CAD',
  });
  const attributes = attributesOf('analytics: revenue 20')!;
  expect(attributes).toMatchObject({
    'Coupon ID': '7,9',
    'Coupon Applied': 'True',
    'Payment Type': 'VAULTED_ACCOUNT',
    'Restaurant Has Wifi': 'True',
    'Restaurant Number Drive Thru Windows': 2,
    Rewards: '[{"Reward ID":"r","Reward Quantity":1}]',
    'Is Loyalty': 'False',
    'Value Threshold 20 Met': 'True',
    'Upsell Total': '0',
    'Product Count': 2,
  });
  expect(attributes).not.toHaveProperty('Restaurant Status');
  expect(attributesOf('marketing: eCommerce - purchase - Total')).toMatchObject({
    'Product Count': 2,
    'Currency Code': 'CAD',
  });
});

test.each([
  [1999, 'DELIVERY', ['15', '10', '5'], 2.5, 'Purchase Delivery'],
  [499, 'CURBSIDE', [], undefined, undefined],
])('an order of %i cents for %s', (cents, mode, thresholds, fee, modeEvent) => {
  logPurchase([burger], store, mode, order(cents), { deliveryFeeCents: 250 });
  const attributes = attributesOf('analytics: Purchase')!;
  const met = Object.keys(attributes).filter((name) => name.startsWith('Value Threshold'));
  expect(met).toEqual(thresholds.map((value) => `Value Threshold ${value} Met`));
  expect(attributes.deliveryFeeAmount).toBe(fee);
  expect(attributes).not.toHaveProperty('Currency');
  expect(attributesOf('links: PURCHASE')).toMatchObject({ currency: 'USD' });
  expect(names().at(-1)).toBe(modeEvent ? `links: ${modeEvent}` : 'analytics: Purchase');
});
