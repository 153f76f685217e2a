import { createFormatter } from '@/state/intl/format-message';
import messagesEnUS from '@/state/intl/messages/en-us';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { initialCheckoutState } from './state/context';
import { useCheckoutValidation, validateCheckout } from './validation';

const mockCart = { pricedAndAvailable: true, unavailableCartEntries: [], vehicleDescription: {} };
const mockCheckout = { totals: {}, isPaymentType: {} };
jest.mock('@/pages/cart/context', () => ({ useCartContext: () => mockCart }));
jest.mock('./state/context', () => ({
  ...jest.requireActual<object>('./state/context'),
  useCheckoutContext: () => mockCheckout,
}));
jest.mock('@/pages/cart/content/use-cart-has-unavailable-offers', () => ({
  useCartHasUnavailableOffers: () => false,
}));

const { formatMessage } = createFormatter('en-US', messagesEnUS);
const { tipSelection } = initialCheckoutState;

type Checkout = Parameters<typeof validateCheckout>[0];
const checkout = {
  totals: { subTotalCents: 2000, tipAmount: 300, grandTotal: 2300 } as Checkout['totals'],
  isDeliveryOrder: false,
  deliveryAddress: {},
  orderPhoneNumber: '+13055550100',
  isPricedAndAvailable: true,
  hasUnsoldLines: false,
  serverOrder: null,
  isVehicleDescriptionEnabled: false,
  vehicleDescription: { value: '', hasError: false },
  tipSelection,
  isPaymentType: { cashApp: false } as Checkout['isPaymentType'],
};
const deliveryAddress = { addressLine1: '900 Brickell Ave' };
const delivery = { ...checkout, isDeliveryOrder: true, deliveryAddress };
const car = (value: string) => ({
  ...checkout,
  isVehicleDescriptionEnabled: true,
  vehicleDescription: { value, hasError: false },
});
const otherTip = (otherAmount: number | undefined, subTotalCents = 8000) => ({
  ...delivery,
  totals: { ...checkout.totals, subTotalCents, tipAmount: (otherAmount ?? 0) * 100 },
  tipSelection: { ...tipSelection, isOtherSelected: true, otherAmount },
});
const sum = (cents: number) => ({ subTotalCents: cents, grandTotal: cents }) as Checkout['totals'];

const limits = { deliveryMinimum: 500, vehicleDescriptionLength: 17, areOffersAvailable: true };

it.each<[string, Checkout, string[]]>([
  ['nothing in the way', checkout, []],
  ['a delivery below the minimum', { ...delivery, totals: sum(499) }, ['errorDialog']],
  ['a delivery at the minimum', { ...delivery, totals: sum(500) }, []],
  ['a delivery to nowhere', { ...delivery, deliveryAddress: {} }, ['errorDialog']],
  [
    'a delivery whose driver can call nobody',
    { ...delivery, orderPhoneNumber: '305' },
    ['errorDialog'],
  ],
  [
    'something that is not to be had',
    { ...checkout, isPricedAndAvailable: false },
    ['errorDialog'],
  ],
  ['a car that nobody could find', car(''), ['errorDialog']],
  ['17 characters', car('x'.repeat(17)), []],
  ['18 characters', car('x'.repeat(18)), ['errorDialog', 'vehicleDescription']],
  ['another tip, not typed yet', otherTip(undefined), ['errorDialog']],
  ['the largest tip', otherTip(50), []],
  ['a larger one', otherTip(50.01), ['tipAmount', 'errorDialog']],
  ['a tip beyond the food', otherTip(15, 1000), ['tipAmount', 'errorDialog']],
  ['a typed tip, then pickup', { ...otherTip(undefined), isDeliveryOrder: false }, []],
  [
    'too little for Cash App',
    { ...checkout, totals: sum(99), isPaymentType: { cashApp: true } as Checkout['isPaymentType'] },
    ['footer'],
  ],
])('says where the guest reads of %s', (_case, given, placements) => {
  const errors = validateCheckout(given, limits, formatMessage);
  expect(errors.map(({ placement }) => placement)).toEqual(placements);
});

it.each([
  ['breakfast is over', true, 'Some items are not available'],
  ['the restaurant has closed', false, 'This restaurant is currently unavailable.'],
])('says why there is nothing to be had: %s', (_why, hasUnsoldLines, message) => {
  const given = { ...checkout, isPricedAndAvailable: false, hasUnsoldLines };
  expect(validateCheckout(given, limits, formatMessage)).toEqual([
    { placement: 'errorDialog', message },
  ]);
});

it.each([
  ['nothing has changed', true, false, []],
  ['the restaurant has closed', false, false, ['This restaurant is currently unavailable.']],
  ['an offer takes off more than is left', true, true, ['Your offer is invalid.']],
])(
  'lets nobody pay a price that holds no longer: %s',
  (_since, isStoreOpenAndAvailable, isCartTotalNegative, messages) => {
    Object.assign(mockCart, { isCartTotalNegative });
    const { result } = renderHookInApp(useCheckoutValidation, {
      store: { isStoreOpenAndAvailable },
      order: { deliveryAddress },
      payment: {},
      money: {},
    });
    expect(result.current.validate().map(({ message }) => message)).toEqual(messages);
  },
);
