import { isVenmoAvailable } from '@/platform/payer-wallets';
import { hasWalletPages } from '@/platform/wallet-page';
import { isUS } from '@/utils/environment';
import { isPayPalSupported, isVenmoSupported } from '@/utils/wallet-support';

import { splitExpiry, type PaymentValues } from './card-values';
import {
  applePayCardDetails,
  CASH_APP_PAYMENT_METHOD_PLACEHOLDER,
  CurrentSelectedMethodType,
  findKind,
  findPaymentMethod,
  getPaymentMethodId,
  googlePayCardDetails,
  isAllowedReloadMethod,
  isApplePay,
  isCreditCardNotExpired,
  isDevicePay,
  isGooglePay,
  isOfKind,
  PAYPAL_PAYMENT_METHOD_PLACEHOLDER,
  VENMO_PAYMENT_METHOD_PLACEHOLDER,
  type PaymentAccount,
} from './payment-kinds';

interface Wallets {
  canUseApplePay: boolean;
  canUseGooglePay: boolean;
}

/** Cash App pays in dollars only. */
export const isCashAppSupported = (): boolean => isUS;

/** All methods but the cards that have run out. */
export const filterExpiredCreditCards = (
  methods: readonly PaymentAccount[],
): readonly PaymentAccount[] =>
  methods.filter(({ credit }) => !credit?.expiryYear || isCreditCardNotExpired(credit));

/** The card that the guest entered for this order only, as an entry of the list. */
export function transformPaymentDetailsToPaymentMethod({
  state,
}: {
  state?: PaymentValues;
}): PaymentAccount | undefined {
  if (!state) return undefined;
  const id = CurrentSelectedMethodType.ADD_NEW_CARD;
  return {
    accountIdentifier: id,
    fdAccountId: id,
    orbitalIdentifier: id,
    credit: {
      alias: state.cardNumber.slice(-4),
      cardType: state.cardType ?? '',
      ...splitExpiry(state.expiry),
      panToken: '',
    },
    selected: true,
    prepaid: null,
    cash: false,
    cashapp: false,
    paypal: false,
    venmo: false,
  };
}

export const isNativePaymentDefaulted = ({
  paymentMethodId,
  canUseApplePay,
  canUseGooglePay,
}: Wallets & { paymentMethodId: string }): boolean =>
  (isApplePay(paymentMethodId) && canUseApplePay) ||
  (isGooglePay(paymentMethodId) && canUseGooglePay);

/** The wanted method when it can pay, else the first that can, where one is asked for. */
export function getValidPaymentMethodId({
  paymentMethodId,
  paymentMethods,
  returnFirstValid = false,
  ...wallets
}: Wallets & {
  paymentMethodId: string;
  paymentMethods: readonly PaymentAccount[];
  returnFirstValid?: boolean;
}): string {
  if (isNativePaymentDefaulted({ paymentMethodId, ...wallets })) return paymentMethodId;
  const candidates = filterExpiredCreditCards(paymentMethods);
  return getPaymentMethodId(
    findPaymentMethod(candidates, paymentMethodId) ??
      (returnFirstValid ? candidates[0] : undefined),
  );
}

const usableWallets = ({ canUseApplePay, canUseGooglePay }: Wallets): PaymentAccount[] => [
  ...(canUseGooglePay ? [googlePayCardDetails] : []),
  ...(canUseApplePay ? [applePayCardDetails] : []),
];

/** Which method loads the gift card. Until the guest has chosen one, a wallet is the quickest. */
export function getPrepaidReloadPaymentMethodId({
  paymentMethodHasBeenInit,
  accounts,
  usersPaymentMethodId,
  ...wallets
}: Wallets & {
  /** A choice was made in this run of the app. */
  paymentMethodHasBeenInit: boolean;
  /** Without the wallets. */
  accounts: readonly PaymentAccount[];
  usersPaymentMethodId: string;
}): string {
  const usable = usableWallets(wallets);
  const isWalletFirst = !paymentMethodHasBeenInit && usable.length > 0;
  return getValidPaymentMethodId({
    paymentMethodId: isWalletFirst ? getPaymentMethodId(usable[0]) : usersPaymentMethodId,
    paymentMethods: [...usable, ...accounts].filter(isAllowedReloadMethod),
    returnFirstValid: true,
    ...wallets,
  });
}

export interface PaymentMethodsInput extends Wallets {
  /** The wanted method for the order. */
  paymentMethodId: string;
  /** The wanted method for loading the gift card. */
  prepaidPaymentMethodId: string;
  /** What the gateway keeps, the card for this order before it and cash behind it. */
  accounts: readonly PaymentAccount[];
  enableCashPayment: boolean;
  enableCashApp: boolean;
  enablePayPal: boolean;
  enableVenmo: boolean;
  paymentMethodHasBeenInit: boolean;
  braintreeAuthorizationKey: string | undefined;
}

export interface PaymentMethodsState {
  availablePaymentMethodList: readonly PaymentAccount[];
  /** Empty when nothing can pay. */
  validDefaultPaymentMethodId: string;
  validDefaultReloadPaymentMethodId: string;
}

/**
 * The methods as the screens offer them: the gift card, the phone's wallets, the cards, then what
 * needs an app or a counter.
 */
export function getPaymentMethodsState({
  paymentMethodId,
  prepaidPaymentMethodId,
  accounts,
  enableCashPayment,
  enableCashApp,
  enablePayPal,
  enableVenmo,
  paymentMethodHasBeenInit,
  braintreeAuthorizationKey,
  ...wallets
}: PaymentMethodsInput): PaymentMethodsState {
  const stored = accounts.filter(({ fdAccountId }) => !isDevicePay(fdAccountId));
  const giftCard = findKind(stored, 'prepaid');
  const cash = enableCashPayment ? findKind(stored, 'cash') : undefined;
  // A phone can't open them: who has no card would find one chosen that never pays.
  const canOpenWallets = hasWalletPages();

  const availablePaymentMethodList = [
    ...(giftCard ? [giftCard] : []),
    ...usableWallets(wallets),
    ...stored.filter((account) => !isOfKind(account, 'prepaid', 'cash')),
    ...(cash ? [cash] : []),
    ...(enableCashApp && isCashAppSupported() && canOpenWallets
      ? [CASH_APP_PAYMENT_METHOD_PLACEHOLDER]
      : []),
    ...(enablePayPal && isPayPalSupported() && canOpenWallets && !findKind(stored, 'paypalAccount')
      ? [PAYPAL_PAYMENT_METHOD_PLACEHOLDER]
      : []),
    ...(enableVenmo && isVenmoSupported() && isVenmoAvailable(braintreeAuthorizationKey)
      ? [VENMO_PAYMENT_METHOD_PLACEHOLDER]
      : []),
  ];
  return {
    availablePaymentMethodList,
    validDefaultPaymentMethodId: getValidPaymentMethodId({
      paymentMethodId,
      // A card for one order is nobody's default.
      paymentMethods: availablePaymentMethodList.filter(
        (method) => !isOfKind(method, 'oneTimeCard'),
      ),
      returnFirstValid: true,
      ...wallets,
    }),
    validDefaultReloadPaymentMethodId: getPrepaidReloadPaymentMethodId({
      paymentMethodHasBeenInit,
      accounts: stored,
      usersPaymentMethodId: prepaidPaymentMethodId,
      ...wallets,
    }),
  };
}
