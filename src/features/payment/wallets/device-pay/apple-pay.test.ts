import type { OrderFragment } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import type { FormatMessage } from '@/state/intl/format-message';

import { buildApplePayCartPayload } from './apple-pay-payload';

const formatMessage = (({ id }: { id: string }) => id) as unknown as FormatMessage;
const cartEntries = [
  { quantity: 2, name: 'Cola', price: 500 },
  { quantity: 1, name: 'Ketchup' },
] as CartEntry[];
const cart = { subTotalCents: 500, taxCents: 40, totalCents: 1240 };

it.each([
  ['a pickup', undefined, 540, []],
  [
    'a delivery',
    { tipCents: 200, feeCents: 500, feeDiscountCents: 100 },
    1340,
    ['deliveryFee', 'tip'],
  ],
  ['a free delivery', { tipCents: 200, feeCents: 500, feeDiscountCents: 500 }, 1340, ['tip']],
])('shows the bill of %s, with the tip that is chosen now', (_name, delivery, total, lines) => {
  const order = { cart: delivery ? cart : { ...cart, totalCents: 540 }, delivery };
  const payload = buildApplePayCartPayload(
    {
      serverOrder: order as unknown as OrderFragment,
      tipAmount: 300,
      billingCountry: 'CAN',
      cartEntries,
    },
    formatMessage,
  );
  expect(payload).toMatchObject({ currencyCode: 'CAD', total });
  expect(payload?.cartLabels).toEqual(['2 x Cola', '1 x Ketchup', 'subtotal', 'Taxes', ...lines]);
  expect(payload?.cartPrices.slice(0, 3)).toEqual([5, 0, 5]);
});
