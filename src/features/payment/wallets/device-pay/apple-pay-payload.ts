import type { OrderFragment } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';
import { getSumDue } from '@/state/payment/sum-due';
import { getCountryAndCurrencyCodes } from '@/utils/geolocation/countries';
import { logger } from '@/utils/logger';

interface PayloadInput {
  serverOrder: OrderFragment | null | undefined;
  /** In cents. */
  tipAmount: number;
  billingCountry: string | null | undefined;
  cartEntries: readonly CartEntry[];
}

export interface ApplePayCartPayload {
  countryCode: string;
  currencyCode: string;
  /** In cents. */
  total: number;
  cartLabels: string[];
  /** In units of the currency, in the labels' order. */
  cartPrices: number[];
}

const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The bill that Apple Pay shows; nothing before the order has a price. */
export function buildApplePayCartPayload(
  { serverOrder, tipAmount, billingCountry, cartEntries }: PayloadInput,
  formatMessage: FormatMessage,
): ApplePayCartPayload | null {
  if (!serverOrder?.cart || cartEntries.length === 0) {
    logger.error('Missing values to format apple pay cart payload.');
    return null;
  }
  const { cart, delivery } = serverOrder;
  const deliveryFee = delivery?.feeCents ?? 0;
  const isDeliveryPaid = deliveryFee - (delivery?.feeDiscountCents ?? 0) !== 0;
  const tip = delivery ? tipAmount : 0;
  const lines: [label: string, cents: number][] = [
    ...cartEntries.map(({ quantity, name, price }): [string, number] => [
      `${quantity} x ${name}`,
      price ?? 0,
    ]),
    [formatMessage({ id: 'subtotal' }), cart.subTotalCents ?? 0],
    [capitalize(formatMessage({ id: 'taxes' })), cart.taxCents ?? 0],
    ...(isDeliveryPaid
      ? [[formatMessage({ id: 'deliveryFee' }), deliveryFee] as [string, number]]
      : []),
    ...(tip ? [[formatMessage({ id: 'tip' }), tip] as [string, number]] : []),
  ];
  return {
    ...getCountryAndCurrencyCodes(billingCountry),
    total: getSumDue(serverOrder, tipAmount),
    cartLabels: lines.map(([label]) => label),
    cartPrices: lines.map(([, cents]) => cents / 100),
  };
}

export function useFormatApplePayCartPayload(input: PayloadInput) {
  const formatMessage = useFormatMessage();
  return { formatApplePayCartPayload: () => buildApplePayCartPayload(input, formatMessage) };
}
