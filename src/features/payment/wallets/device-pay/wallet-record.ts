import { sanitizeAlphanumeric } from '@/utils/form-validation/rules';

interface Address {
  street?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  country?: string;
}

const toText = (value: unknown): string =>
  value === undefined || value === null ? '' : String(value);

/** In one line, without what is missing. */
export const buildFormattedBillingAddress = ({
  street,
  city,
  state,
  postalCode,
  country,
}: Address): string =>
  [street, city, [state, postalCode].filter(Boolean).join(' '), country].filter(Boolean).join(', ');

interface GooglePaymentData {
  paymentMethodData?: {
    description?: string;
    info?: {
      cardNetwork?: string;
      billingAddress?: {
        address1?: string;
        locality?: string;
        administrativeArea?: string;
        postalCode?: string;
        countryCode?: string;
      };
    };
    tokenizationData?: { token?: string };
  };
}

/** What Google Pay has answered, as the gateway takes it; nothing when it names no way to pay. */
export function toGooglePayRecord(answer: string, country: string) {
  const { paymentMethodData } = JSON.parse(answer) as GooglePaymentData;
  if (!paymentMethodData) return undefined;
  const { description, info, tokenizationData } = paymentMethodData;
  const paymentData = tokenizationData?.token ?? '';
  const token = JSON.parse(paymentData) as Record<string, string | undefined>;
  const address = info?.billingAddress;
  return {
    signature: token.signature,
    country,
    data: token.signedMessage,
    formatted: buildFormattedBillingAddress({
      street: toText(address?.address1),
      city: toText(address?.locality),
      state: toText(address?.administrativeArea),
      postalCode: toText(address?.postalCode),
      country: toText(address?.countryCode),
    }),
    primary: true,
    type: 'work',
    version: token.protocolVersion,
    billingAddress: {
      locality: address?.locality,
      postalCode: sanitizeAlphanumeric(address?.postalCode),
      region: address?.administrativeArea,
      streetAddress: address?.address1,
    },
    paymentData,
    PaymentMethodData: { paymentType: info?.cardNetwork, displayName: description },
  };
}
export type GooglePayRecord = NonNullable<ReturnType<typeof toGooglePayRecord>>;

interface ApplePaymentData {
  version?: string;
  data?: string;
  signature?: string;
  header?: { ephemeralPublicKey?: string; publicKeyHash?: string; transactionId?: string };
}

/** The same of Apple Pay. Both texts are JSON. */
export function toApplePayRecord(
  {
    paymentData,
    billingInformation,
    paymentType,
    displayName,
  }: {
    paymentData: string;
    billingInformation: string;
    paymentType?: string;
    displayName?: string;
  },
  { country, decryptAlias }: { country: string; decryptAlias: string },
) {
  const { signature, data, version, header } = JSON.parse(paymentData) as ApplePaymentData;
  const address = JSON.parse(billingInformation) as Address;
  return {
    signature,
    applicationData: '',
    country,
    data,
    decryptAlias,
    ephemeralPublicKey: header?.ephemeralPublicKey,
    publicKeyHash: header?.publicKeyHash,
    transactionId: header?.transactionId,
    formatted: buildFormattedBillingAddress({
      street: toText(address.street),
      city: toText(address.city),
      state: toText(address.state),
      postalCode: toText(address.postalCode),
      country: toText(address.country),
    }),
    primary: true,
    type: 'home',
    version,
    billingAddress: {
      locality: address.city,
      postalCode: sanitizeAlphanumeric(address.postalCode),
      region: address.state,
      streetAddress: address.street,
    },
    paymentData,
    PaymentMethodData: { paymentType, displayName },
  };
}
export type ApplePayRecord = ReturnType<typeof toApplePayRecord>;
