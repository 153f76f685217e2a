import { createCartEntry, type InRestaurantCart, type RewardEntry } from './cart-entry';
import { addOffer, addReward, removeCartEntry, updateCartEntryQuantity } from './cart-rules';
import { generateOrderLineItems, getAppliedOffersFromInRestaurantCart } from './line-items';

let mockCount = 0;
jest.mock('@/platform/random', () => ({
  randomUUID: () => {
    mockCount += 1;
    return `entry-${mockCount}`;
  },
}));

const offer = (_id: string, isStackable: boolean, more: object = {}) =>
  createCartEntry({
    offer: { _id, isStackable, loyaltyEngineId: `engine-${_id}`, ...more } as never,
  }) as never;
const reward = (_id: string, quantity = 1, more: object = {}): RewardEntry => ({
  ...(createCartEntry({
    reward: { _id, ...more } as never,
    engineReward: { id: `engine-${_id}` } as never,
  }) as RewardEntry),
  quantity,
});

const single = offer('single', false);
const stackable = offer('stackable', true);
const fries = reward('fries', 2);

const describeCart = (cart: InRestaurantCart) =>
  cart.map(({ details, quantity }) => {
    const { _id } = 'offer' in details ? details.offer : details.reward;
    return quantity === 1 ? _id : `${_id} x${quantity}`;
  });

it.each<[string, InRestaurantCart, string[]]>([
  [
    'an offer that stands alone replaces the other one',
    addOffer([single, stackable, fries], offer('new', false)),
    ['stackable', 'fries x2', 'new'],
  ],
  [
    'one that can be combined joins, once',
    addOffer([stackable, single], offer('stackable', true)),
    ['single', 'stackable'],
  ],
  ['a reward is had once more', addReward([fries], reward('fries'), true), ['fries x3']],
  [
    'or, where one is enough, in place of the others',
    addReward([fries, single], reward('shake'), false),
    ['single', 'shake'],
  ],
])('%s', (_what, cart, expected) => expect(describeCart(cart)).toEqual(expected));

it('gives the same list when nothing changes, which would cost a new code', () => {
  const cart = [reward('fries', 9), single];
  expect(addReward(cart, reward('fries'), true)).toBe(cart);
  expect(updateCartEntryQuantity(cart, single, 2)).toBe(cart);
  expect(updateCartEntryQuantity(cart, reward('fries'), 10)).toBe(cart);
  expect(removeCartEntry(cart, stackable)).toBe(cart);
});

it('tells the till what to ring up', () => {
  const ncr = { constantPlu: '7' };
  const item = { _type: 'item', vendorConfigs: { ncr, unknown: ncr } };
  const picker = { _type: 'picker', options: [{ option: item }, { option: { _type: 'item' } }] };
  const text = (words: string) => ({
    localeRaw: [{ _type: 'block', children: [{ text: words }] }],
  });
  const cart = [
    offer('duo', true, {
      name: text('Duo'),
      shortCode: 'D1',
      incentives: [picker, { __typename: 'OfferDiscount', discountType: 'percentage' }],
    }),
    reward('fries', 2, { incentives: [item], vendorConfigs: { ncr } }),
  ];
  expect(generateOrderLineItems(cart)).toEqual([
    {
      incentive: {
        id: 'engine-duo',
        name: 'Duo',
        description: '',
        incentiveVendorConfigs: [{ ncr }],
        type: 'OFFER',
        offerCode: 'D1',
        discount: { type: 'PERCENTAGE', value: 0 },
      },
      quantity: 1,
      productId: 'duo',
      referenceId: expect.any(String),
      vendorConfigs: {},
    },
    {
      incentive: { id: 'engine-fries', incentiveVendorConfigs: [{ ncr }], type: 'REWARD' },
      quantity: 2,
      productId: 'fries',
      referenceId: expect.any(String),
      vendorConfigs: { ncr },
    },
  ]);
  expect(getAppliedOffersFromInRestaurantCart(cart)).toEqual([
    { id: 'engine-duo', cartId: 'duo', cmsId: 'duo', isStackable: true },
  ]);
});
