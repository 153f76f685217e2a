import type { CartEntry } from '@/state/cart/cart-entry';

import { UNSET } from './event-names';
import { transformLoyaltyDocument } from './loyalty-attributes';
import {
  createCRMProducts,
  createProduct,
  getCartDataItems,
  getProductsDetails,
} from './product-attributes';
import { serializePaymentType, serializePickupMode, serializeServiceMode } from './serializers';
import { extractAmplitudeUserAttributes, getAge } from './user-attributes';
import { booleanToString, normalizeBooleans, sanitizeValues } from './value-rules';

/** Without a content id it is a line of the gateway's. */
const entry = (fields: Partial<CartEntry>) =>
  ({ cartId: 'line-1', type: 'Item', quantity: 1, children: [], ...fields }) as CartEntry;
const fries = entry({ _id: 'item_5678', name: 'Fries', productHierarchy: { L1: 'Sides' } });
const slot = entry({
  _id: 'slot',
  type: 'ComboSlot',
  name: 'Side',
  quantity: 2,
  children: [fries],
});
const combo = entry({
  _id: 'item_1234',
  name: 'Meal',
  type: 'Combo',
  price: 1000,
  quantity: 4,
  children: [slot, { ...slot, _id: 'slot-2' }],
});

test('booleans, texts that mean one, and empty values', () => {
  const values = { a: 'Y', b: 'N', c: 'yes', d: 'TRUE', e: 1, f: true, g: [true], h: 'false' };
  expect(normalizeBooleans(values)).toEqual({
    a: 'True',
    b: 'False',
    c: 'yes',
    d: 'TRUE',
    e: 1,
    f: 'True',
    g: [true],
    h: 'False',
  });
  expect(sanitizeValues({ a: null, b: undefined, c: '', d: 0, e: false, f: [] })).toEqual({
    d: 0,
    e: false,
    f: [],
  });
  expect([booleanToString('false'), booleanToString(0)]).toEqual(['True', 'False']);
});

test('a combo is a parent that counts the items inside it', () => {
  const product = createProduct(combo)!;
  expect(product).toMatchObject({
    price: 2.5,
    total_product_amount: 10,
    cartId: 'line-1',
    'Item Level': 'Parent',
    sublevelItems: '[{"id":"item_5678","quantity":2}]',
  });
  expect(product).not.toHaveProperty('L1');

  const order = { cart: { rewardsApplied: [{ cartId: 'line-1' }] } };
  const products = createCRMProducts({ serverOrder: order, cartEntries: [combo] });
  expect(
    products.map(({ name, rewardItem, comboChild }) => [name, rewardItem, comboChild]),
  ).toEqual([
    ['Meal', 'True', 'False'],
    ['Fries', undefined, 'True'],
    ['Fries', undefined, 'True'],
  ]);
  expect(getCartDataItems([combo, entry({ _id: 'ITEM_12' })])).toBe(
    'item_1234,item_5678,item_5678',
  );

  const details = getProductsDetails([combo]);
  expect(details.map(({ name, quantity, parentName }) => [name, quantity, parentName])).toEqual([
    ['Meal', 4, ''],
    ['Fries', 2, 'Side'],
    ['Fries', 2, 'Side'],
  ]);
});

test("a line of the gateway's cart goes by its own id, one without any id is left out", () => {
  const line = entry({ sanityId: 'item_1', lineId: '77', children: [entry({ sanityId: 'x' })] });
  expect(createProduct(line)).toMatchObject({
    id: 'item_1',
    cartId: '77',
    'Item Level': 'Child',
    sublevelItems: '[]',
  });
  expect(createProduct(entry({ sanityId: '' }))).toBeUndefined();
});

test("a guest's address goes out only where they want advertising", () => {
  const email = 'a@b.example';
  expect(
    extractAmplitudeUserAttributes({ email, password: 'x', zipcode: '33130', ccToken: 'card' }),
  ).toEqual({
    ccToken: 'card',
    $Zip: '33130',
    Zip: '33130',
  });
  expect(extractAmplitudeUserAttributes({ email, adsPersonalizationOptOut: 'False' })).toEqual({
    adsPersonalizationOptOut: 'False',
    'Interest-based Advertising': 'True',
    email,
  });
  expect(extractAmplitudeUserAttributes({ email, adsPersonalizationOptOut: 'True' })).toEqual({
    adsPersonalizationOptOut: 'True',
    'Interest-based Advertising': 'False',
    email: UNSET,
  });
});

test.each([
  ['2000-12-22', 26],
  ['2000-12-23', 25],
  ['22/12/2000', undefined],
  [undefined, undefined],
])('someone born on %s is %s', (dob, age) => {
  expect(getAge(dob, new Date(2026, 11, 22))).toBe(age);
});

test.each([
  ['DELIVERY', 'Delivery', 'Delivery'],
  ['MOBILE_ORDER_DRIVE_THRU', 'Pickup', 'Mobile Order Drive Thru'],
  ['TAKEOUT', 'Pickup', 'Take Out'],
  ['CURBSIDE', 'None', 'None'],
  [null, 'None', 'None'],
])('the service mode %s is %s, picked up as %s', (mode, serviceMode, pickupMode) => {
  expect([serializeServiceMode(mode), serializePickupMode(mode)]).toEqual([
    serviceMode,
    pickupMode,
  ]);
});

test('own wallets have a name, all other cards are vaulted ones', () => {
  expect(['GOOGLE_PAY', 'VENMO', null].map(serializePaymentType)).toEqual([
    'GOOGLE_PAY',
    'VAULTED_ACCOUNT',
    'VAULTED_ACCOUNT',
  ]);
});

test('offers and rewards have their names in different places', () => {
  const block = { _type: 'block', children: [{ _type: 'span', text: 'Free ' }, { text: 'fries' }] };
  expect(
    transformLoyaltyDocument({
      __typename: 'SystemwideOffer',
      _id: 'o',
      name: { localeRaw: [block] } as never,
      daypart: ['lunch', null],
    }),
  ).toMatchObject({ name: 'Free fries', incentiveType: 'OFFER', dayParts: ['lunch'] });
  expect(
    transformLoyaltyDocument({
      __typename: 'ConfigReward',
      _id: 'r',
      name: { locale: 'A meal' },
      loyaltyEngineId: '9',
    }),
  ).toMatchObject({ name: 'A meal', incentiveType: 'REWARD', dayParts: [], engineId: '9' });
});
