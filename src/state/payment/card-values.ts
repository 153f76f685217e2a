import type { CreditCardValues } from '@/remote/card-processor/credit-card';
import type { defaultPaymentFieldVariation } from '@/state/launchdarkly/flag-variations';
import { sanitizeAlphanumeric, sanitizeNumber } from '@/utils/form-validation/rules';

import { CardTypes, DEFAULT_BILLING_COUNTRY } from './payment-kinds';

export type BillingCountry = 'USA' | 'CAN';

/** What the guest types into a card form. */
export interface PaymentValues {
  nameOnCard: string;
  /** Digits only. */
  cardNumber: string;
  isCardNumberValid: boolean;
  isExpiryValid: boolean;
  cardType: CardTypes | null;
  cvv: string;
  /** Two digits of the month, "/", two of the year. */
  expiry: string;
  billingStreetAddress: string;
  billingApt: string;
  billingCity: string;
  billingState: string;
  billingZip: string;
  billingAddressSameAsDelivery: boolean;
  saveCard: boolean;
  billingCountry: BillingCountry | null;
}

/** Which fields of the form this deployment shows. */
export type PaymentFieldVariations = Record<keyof typeof defaultPaymentFieldVariation, boolean>;

interface Address {
  addressLine1?: string | null;
  addressLine2?: string | null;
  city?: string | null;
  state?: string | null;
  zip?: string | null;
}

export const mapDeliveryToCCFormAddress = (address: Address | null | undefined) => ({
  billingStreetAddress: address?.addressLine1 ?? '',
  billingApt: address?.addressLine2 ?? '',
  billingCity: address?.city ?? '',
  billingState: address?.state ?? '',
  billingZip: address?.zip ?? '',
});

export const toBillingCountry = (country: string | null | undefined): BillingCountry =>
  country === 'CAN' ? 'CAN' : DEFAULT_BILLING_COUNTRY;

interface InitialOptions {
  isDelivery?: boolean;
  deliveryAddress?: Address | null;
  billingCountry?: string | null;
  userDetailsName?: string | null;
}

/** The empty form. */
export const initialPaymentState = ({
  isDelivery = false,
  deliveryAddress,
  billingCountry,
  userDetailsName,
}: InitialOptions = {}): PaymentValues => ({
  nameOnCard: userDetailsName ?? '',
  cardNumber: '',
  isCardNumberValid: false,
  isExpiryValid: false,
  cardType: null,
  cvv: '',
  expiry: '',
  ...mapDeliveryToCCFormAddress(isDelivery ? deliveryAddress : null),
  billingAddressSameAsDelivery: isDelivery,
  saveCard: true,
  billingCountry: toBillingCountry(billingCountry),
});

/** A card that always pays, for testers who don't want to type one. */
export const testCardPaymentState = ({
  isDelivery = false,
  paymentFieldVariations,
}: {
  isDelivery?: boolean;
  paymentFieldVariations: PaymentFieldVariations;
}): PaymentValues => ({
  nameOnCard: 'Test Guest',
  cardNumber: '4242424242424242',
  isCardNumberValid: true,
  isExpiryValid: true,
  cardType: CardTypes.VISA,
  cvv: paymentFieldVariations.cvv ? '123' : '',
  expiry: paymentFieldVariations.expiration ? '12/40' : '',
  billingStreetAddress: '405 Biscayne Blvd',
  billingApt: '',
  billingCity: 'Miami',
  billingState: 'FL',
  billingZip: '33132',
  billingAddressSameAsDelivery: isDelivery,
  saveCard: true,
  billingCountry: paymentFieldVariations.country ? DEFAULT_BILLING_COUNTRY : null,
});

/** Empty texts for what isn't there. */
export function splitExpiry(expiry: string): { expiryMonth: string; expiryYear: string } {
  const [expiryMonth = '', expiryYear = ''] = expiry.split('/');
  return { expiryMonth, expiryYear };
}

/** The card as the processors take it. A field that isn't shown gets the fill value. */
export function transformPaymentValues(
  {
    paymentValues: values,
    paymentFieldVariations: shown,
  }: { paymentValues: PaymentValues; paymentFieldVariations: PaymentFieldVariations },
  fill: string | null = null,
): CreditCardValues {
  const { expiryMonth: month, expiryYear: year } = splitExpiry(values.expiry);
  return {
    billingAddress: {
      country: shown.country ? values.billingCountry : fill,
      postalCode: shown.zip ? sanitizeAlphanumeric(values.billingZip) : '',
      unitNumber: shown.addressLine2 ? values.billingApt : fill,
      locality: shown.city ? values.billingCity : fill,
      region: shown.state ? values.billingState : fill,
      streetAddress: shown.addressLine1 ? values.billingStreetAddress : fill,
    },
    cardNumber: sanitizeNumber(values.cardNumber),
    cardType: values.cardType ?? '',
    expiryDate: values.expiry ? { month, year } : null,
    nameOnCard: values.nameOnCard,
    securityCode: values.cvv,
  };
}

/** What the fraud check of a payment gets to see of a card. */
export const getFraudPreventionValues = (values: PaymentValues) => ({
  billingAddress: {
    country: values.billingCountry,
    unitNumber: values.billingApt,
    locality: values.billingCity,
    postalCode: values.billingZip,
    region: values.billingState,
    streetAddress: values.billingStreetAddress,
  },
  fullName: values.nameOnCard,
  ccBin: values.cardNumber ? values.cardNumber.slice(0, 6) : undefined,
  ccLast4: values.cardNumber ? values.cardNumber.slice(-4) : undefined,
  expiry: values.expiry,
});
