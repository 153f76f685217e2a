import { OrderStatus } from '@/state/order/statuses';
import { ServiceMode } from '@/state/service-mode/modes';

import { priceForCartEntry, shouldRedirectToMenu } from './cart-entry';
import { getMenuObjectCartQuantity } from './limits';

it('adds up a line: its own price covers all its units, what is in it only one', () => {
  const slot = { children: [{ price: 100, quantity: 3, children: [{ price: 50 }] }] };
  expect(priceForCartEntry({ price: 500, quantity: 2, children: [slot] })).toBe(800);
});

const inCart = {
  isMounted: true,
  hydrationStatus: { processed: true, executing: false, error: false },
  cartEntries: [{}],
  hasItemsOrCombos: true,
  serviceMode: ServiceMode.TAKEOUT,
};

it.each([
  ['with something to eat', {}, false],
  ['before the screen stands', { isMounted: false, hasItemsOrCombos: false }, false],
  [
    'while lines are being built',
    {
      hydrationStatus: { processed: true, executing: true, error: false },
      hasItemsOrCombos: false,
    },
    false,
  ],
  ['empty', { cartEntries: [] }, true],
  ['empty, but paid', { cartEntries: [], orderStatus: OrderStatus.PAYMENT_SUCCESSFUL }, false],
  ['with nothing but a donation', { hasItemsOrCombos: false }, true],
  ['with no way of getting the order', { serviceMode: null }, true],
  [
    'with the way of the priced order',
    { serviceMode: null, orderServiceMode: ServiceMode.DELIVERY },
    false,
  ],
])('a cart %s sends the guest to the menu or not', (_name, changes, expected) => {
  expect(shouldRedirectToMenu({ ...inCart, ...changes })).toBe(expected);
});

it.each([
  ['the most of anything', {}, 1, 2, null],
  ['its own limit, rounded down', { menuObjectSettings: { limitPerOrder: 7.9 } }, 1, 0, null],
  ['no limit below one', { menuObjectSettings: { limitPerOrder: 0 } }, 1, 2, null],
  ['without the line that is being changed', {}, 6, 5, 'edited'],
])(
  'a product fits into the cart up to %s',
  (_name, settings, quantityToAdd, left, cartIdEditing) => {
    const cartEntries = [
      { _id: 'burger', cartId: 'edited', quantity: 3 },
      { _id: 'burger', cartId: 'other', quantity: 4 },
      { _id: 'fries', cartId: 'side', quantity: 9 },
    ];
    const menuObject = { _id: 'burger', ...settings };
    expect(
      getMenuObjectCartQuantity({
        menuObject,
        quantityToAdd,
        cartEntries,
        cartIdEditing,
      }),
    ).toMatchObject({ availableCartQuantity: left, maxCartQuantityMet: quantityToAdd > left });
  },
);
