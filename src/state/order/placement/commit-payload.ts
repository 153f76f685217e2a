import type { CommitOrderInput, PaymentInput } from '@/generated/graphql-gateway/types';
import type { PageEncryptionResult } from '@/platform/page-encryption/types';
import {
  getFraudPreventionValues,
  splitExpiry,
  transformPaymentValues,
  type PaymentFieldVariations,
  type PaymentValues,
} from '@/state/payment/card-values';
import {
  CASH_ACCOUNT_IDENTIFIER,
  CurrentSelectedMethodType,
  getPaymentMethodId,
  mapPaymentMethodCardTypes,
  type ChosenKind,
  type PaymentAccount,
  type PaymentKind,
} from '@/state/payment/payment-kinds';
import type { WalletNonce } from '@/state/payment/value';
import { logger } from '@/utils/logger';

/** How an order is paid, as the checkout hands it to the commit. Used once, and never stored. */
export interface CommitOrderPayload extends Pick<
  CommitOrderInput,
  | 'applePayDetails'
  | 'billingAddress'
  | 'cashAppInput'
  | 'ccBin'
  | 'ccLast4'
  | 'creditType'
  | 'fdAccessToken'
  | 'fdAccountId'
  | 'fdNonce'
  | 'fullName'
  | 'googlePayDetails'
  | 'payment'
  | 'paypalDetails'
  | 'vehicleDescription'
  | 'venmoDetails'
> {
  /** Month and year with "/" between them. */
  ccExpiry?: string | null;
  /** Only for a delivery. */
  deliveryTipCents?: number;
}

/** What was asked for before the commit, when no stored account pays. */
export interface RequestedPaymentDetails {
  fdAccessToken?: string;
  fdNonce?: string;
  googlePayDetails?: unknown;
  applePayDetails?: unknown;
  paypalDetails?: WalletNonce;
  venmoDetails?: WalletNonce;
  cashappDetails?: {
    /** A card that is good for this one payment. */
    virtualCard: { cardNumber: string; expiryMonth: string | number; expiryYear: string | number };
    fdAccessToken?: string;
    fdNonce?: string;
  };
}

/** What the checkout knows of the payment, under the names of its context. */
export interface CheckoutPayment {
  checkoutPaymentMethodId: string | null | undefined;
  checkoutPaymentMethod: PaymentAccount | null | undefined;
  isPaymentProcessor: { firstData: boolean; orbital: boolean; braintree: boolean };
  isPaymentType: ChosenKind;
  /** The card form, if the guest has filled one in. */
  paymentValues?: PaymentValues | null;
  /** Stands in for the name on the card, where no card was filled in. */
  payerName?: string;
  paymentFieldVariations: PaymentFieldVariations;
  orbitalEncryptionResult?: Partial<PageEncryptionResult> | null;
  isOneTimePaymentFlowEnabled: boolean;
  isDelivery: boolean;
  /** In cents. */
  tipAmount: number;
  vehicleDescription: { value: string; hasError: boolean };
}

const getPayerName = ({ paymentValues, payerName }: CheckoutPayment): string =>
  paymentValues?.nameOnCard ?? payerName ?? '';

/** What goes with every way to pay. */
function buildHead(checkout: CheckoutPayment): CommitOrderPayload {
  const { isDelivery, tipAmount, vehicleDescription, checkoutPaymentMethod } = checkout;
  const { value, hasError } = vehicleDescription;
  return {
    creditType: mapPaymentMethodCardTypes(checkoutPaymentMethod?.credit?.cardType),
    deliveryTipCents: isDelivery ? tipAmount : undefined,
    vehicleDescription: (!hasError && value) || undefined,
  };
}

/** An order that is paid by what the guest's account holds: a stored card, a gift card, or cash. */
export function buildCommitOrderPayloadWithAccount(
  checkout: CheckoutPayment,
): CommitOrderPayload | undefined {
  const { checkoutPaymentMethodId, checkoutPaymentMethod, isPaymentProcessor } = checkout;
  const head = buildHead(checkout);
  const fullName = getPayerName(checkout);
  if (checkoutPaymentMethodId === CASH_ACCOUNT_IDENTIFIER) {
    return {
      ...head,
      creditType: CASH_ACCOUNT_IDENTIFIER,
      payment: { cashPayment: true, fullName },
    };
  }
  const account = { accountIdentifier: getPaymentMethodId(checkoutPaymentMethod) };
  if (isPaymentProcessor.orbital) return { ...head, payment: { orbitalInput: account, fullName } };
  if (isPaymentProcessor.firstData) {
    return { ...head, payment: { firstDataInput: account, fullName } };
  }
  return undefined;
}

const toMetadata = (cardNumber: string, month: string, year: string) => ({
  ccBin: cardNumber.slice(0, 6),
  ccExpiryMonth: month,
  ccExpiryYear: year,
  ccLast4: cardNumber.slice(-4),
});

function payWithCashApp({ cashappDetails }: RequestedPaymentDetails): PaymentInput {
  const { virtualCard, fdAccessToken = '', fdNonce = '' } = cashappDetails ?? {};
  const month = String(virtualCard?.expiryMonth ?? '').padStart(2, '0');
  return {
    fullName: '',
    cashAppInput: { fdAccessToken, fdNonce },
    ccMetadata: virtualCard
      ? toMetadata(virtualCard.cardNumber, month, String(virtualCard.expiryYear))
      : undefined,
  };
}

type Wallet = Exclude<PaymentKind, 'card' | 'oneTimeCard' | 'prepaid' | 'cash' | 'paypalAccount'>;

/** What a wallet has given, as the gateway takes it. */
const WALLETS: Readonly<Record<Wallet, (given: RequestedPaymentDetails) => PaymentInput>> = {
  applePay: ({ applePayDetails }) => ({ applePayDetails }),
  googlePay: ({ googlePayDetails }) => ({ googlePayDetails }),
  paypal: ({ paypalDetails }) => ({ paypalDetails }),
  venmo: ({ venmoDetails }) => ({ venmoDetails }),
  cashApp: payWithCashApp,
};

/** The parts of the card form that go out beside the nonce or the encrypted card. */
function readCard({ paymentValues, paymentFieldVariations }: CheckoutPayment, payerOf: string) {
  if (!paymentValues) {
    logger.error({
      message: `[useBuildCommitOrderPayload][${payerOf}]: Missing required fraudPreventionValues, paymentValues, or reshapedPaymentValues.`,
      error: new Error('There is no card form'),
    });
    return undefined;
  }
  const { billingAddress, cardNumber } = transformPaymentValues({
    paymentValues,
    paymentFieldVariations,
  });
  const { expiryMonth, expiryYear } = splitExpiry(paymentValues.expiry);
  return {
    values: paymentValues,
    expiryMonth,
    expiryYear,
    bin: cardNumber.slice(0, 6),
    payment: {
      billingAddress,
      ccMetadata: toMetadata(paymentValues.cardNumber, expiryMonth, expiryYear),
      fullName: paymentValues.nameOnCard,
    },
  };
}

function payWithFirstDataCard(
  checkout: CheckoutPayment,
  { fdAccessToken, fdNonce }: RequestedPaymentDetails,
): CommitOrderPayload | undefined {
  const card = readCard(checkout, 'buildFirstDataPayload');
  if (!card) return undefined;
  const firstDataInput = { fdAccessToken, fdNonce, storePaymentMethod: card.values.saveCard };
  return {
    ...buildHead(checkout),
    creditType: card.values.cardType,
    payment: { ...card.payment, firstDataInput },
  };
}

function payWithOrbitalCard(checkout: CheckoutPayment): CommitOrderPayload | undefined {
  const card = readCard(checkout, 'buildOrbitalPayload');
  if (!card) return undefined;
  const { orbitalEncryptionResult: encrypted, checkoutPaymentMethod } = checkout;
  if (!encrypted?.cryptCard) {
    logger.error({
      message:
        '[useBuildCommitOrderPayload][buildOrbitalPayload]: Missing or invalid orbitalEncryptionResult. Expected property "cryptCard" to be present.',
      orbitalEncryptionResult: encrypted,
    });
    return undefined;
  }
  const head = { ...buildHead(checkout), creditType: card.values.cardType };
  const accountIdentifier = getPaymentMethodId(checkoutPaymentMethod);
  if (accountIdentifier && accountIdentifier !== CurrentSelectedMethodType.ADD_NEW_CARD) {
    const orbitalInput = { accountIdentifier, savePaymentMethod: false };
    return { ...head, payment: { ...card.payment, orbitalInput } };
  }
  const orbitalInput = {
    savePaymentMethod: checkout.isOneTimePaymentFlowEnabled && card.values.saveCard,
    encryptedPayload: {
      encryptedCardNum: encrypted.cryptCard,
      encryptedCvv: encrypted.cryptCvv ?? '',
      expiryMonth: card.expiryMonth,
      expiryYear: card.expiryYear,
      pieFormat: encrypted.pieFormat,
      pieMode: encrypted.mode,
      piePhaseId: encrypted.phase === undefined ? undefined : String(encrypted.phase),
      pieIntegrityCheck: encrypted.integrityCheck,
      pieSubscriberId: encrypted.subscriberId,
      pieKeyID: encrypted.keyId,
      cardBrand: card.values.cardType?.toLowerCase() ?? '',
      bin: card.bin,
    },
  };
  const { billingAddress } = getFraudPreventionValues(card.values);
  return { ...head, payment: { ...card.payment, billingAddress, orbitalInput } };
}

/** An order that is paid by a wallet, or by a card that was typed in for it. */
export function buildCommitOrderPayloadWithoutAccount(
  checkout: CheckoutPayment,
  details: RequestedPaymentDetails,
): CommitOrderPayload | undefined {
  const { isPaymentType, isPaymentProcessor } = checkout;
  const wallet = (Object.keys(WALLETS) as Wallet[]).find((kind) => isPaymentType[kind]);
  if (wallet) {
    return {
      ...buildHead(checkout),
      // The gateway knows it by the same name.
      creditType: checkout.checkoutPaymentMethodId,
      payment: { fullName: getPayerName(checkout), ...WALLETS[wallet](details) },
    };
  }
  if (isPaymentProcessor.firstData) return payWithFirstDataCard(checkout, details);
  return isPaymentProcessor.orbital ? payWithOrbitalCard(checkout) : undefined;
}
