import type { UserAccountsQuery } from '@/generated/graphql-gateway';
import {
  CartPaymentCardType,
  CartPaymentType,
  LoyaltyPaymentMethod,
} from '@/generated/graphql-gateway/enums';

/** Brands of cards and kinds of other ways to pay. */
export const CardTypes = CartPaymentCardType;
export type CardTypes = CartPaymentCardType;

/** Why a wallet or a processor gave the checkout nothing to pay with. */
export enum paymentErrorType {
  genericError = 'genericError',
  cashAppGeneric = 'cashAppGenericError',
  cashAppDeclined = 'cashAppDeclined',
  cashAppTimeout = 'cashAppTimeout',
  applePayGeneric = 'applePayGeneric',
  googlePayGeneric = 'googlePayGeneric',
  storeUnavailable = 'storeUnavailable',
  firstDataCreditCardGeneric = 'firstDataCreditCardGeneric',
}

/** What stands in place of a method's id while the guest is entering a new one. */
export enum CurrentSelectedMethodType {
  ADD_NEW_PAYMENT_METHOD = 'addNewPaymentMethod',
  ADD_NEW_GIFT_CARD = 'addNewGiftCard',
  /** A card for this order only. It stands in the list of methods under this id. */
  ADD_NEW_CARD = 'addNewCard',
  SELECTED_PAYMENT_METHOD_OPTION = 'selectedPaymentMethodOption',
}

export const CASH_ACCOUNT_IDENTIFIER = 'CASH';
export const CASH_APP_ACCOUNT_IDENTIFIER = 'CASHAPP';
export const PAYPAL_ACCOUNT_IDENTIFIER = 'PAYPAL';
export const VENMO_ACCOUNT_IDENTIFIER = 'VENMO';

export const DEFAULT_BILLING_COUNTRY = 'USA';

type UserAccounts = NonNullable<UserAccountsQuery['userAccounts']>;
type StoredAccount = NonNullable<NonNullable<UserAccounts['accounts']>[number]>;

/** One way to pay: a card or gift card that the gateway keeps, or an entry of the app's own. */
export interface PaymentAccount extends Omit<StoredAccount, '__typename'> {
  cash?: boolean | null;
  venmo?: boolean | null;
  cashapp?: boolean | null;
  /** Only the card for this order is marked so. */
  selected?: boolean;
}
export type CreditAccount = NonNullable<PaymentAccount['credit']>;

/** All but what the gateway keeps for the guest, and the card for one order. */
type OwnKind = Exclude<PaymentKind, 'card' | 'oneTimeCard' | 'prepaid' | 'paypalAccount'>;

/** Ways to pay that are the app's own entries, each under an id that no account has. */
const OWN_IDS = {
  cash: CASH_ACCOUNT_IDENTIFIER,
  applePay: CardTypes.APPLE_PAY,
  googlePay: CardTypes.GOOGLE_PAY,
  paypal: PAYPAL_ACCOUNT_IDENTIFIER,
  venmo: VENMO_ACCOUNT_IDENTIFIER,
  cashApp: CASH_APP_ACCOUNT_IDENTIFIER,
} satisfies Record<OwnKind, string>;

const devicePayEntry = (kind: 'applePay' | 'googlePay'): PaymentAccount => ({
  accountIdentifier: OWN_IDS[kind],
  fdAccountId: OWN_IDS[kind],
  credit: { cardType: OWN_IDS[kind] },
});

export const applePayCardDetails = devicePayEntry('applePay');
export const googlePayCardDetails = devicePayEntry('googlePay');

const ownEntry = (kind: OwnKind, marks: Partial<PaymentAccount>): PaymentAccount => ({
  accountIdentifier: OWN_IDS[kind],
  fdAccountId: OWN_IDS[kind],
  orbitalIdentifier: null,
  credit: null,
  prepaid: null,
  ...marks,
});

export const CASH_PAYMENT_METHOD = ownEntry('cash', {
  cash: true,
  paypal: null,
  venmo: null,
  cashapp: null,
});
export const CASH_APP_PAYMENT_METHOD_PLACEHOLDER = ownEntry('cashApp', {
  cashapp: true,
  paypal: false,
  venmo: false,
});
export const PAYPAL_PAYMENT_METHOD_PLACEHOLDER = ownEntry('paypal', {
  paypal: true,
  venmo: false,
  cashapp: false,
});
export const VENMO_PAYMENT_METHOD_PLACEHOLDER = ownEntry('venmo', {
  venmo: true,
  paypal: false,
  cashapp: false,
});

type Method = PaymentAccount | null | undefined;

/** The one id of a method. A new card may have only the processor's. */
export const getPaymentMethodId = (method: Method): string =>
  method?.accountIdentifier || method?.fdAccountId || '';

/** Finds a method by either of its ids. */
export const findPaymentMethod = (
  methods: readonly PaymentAccount[],
  id: string | null | undefined,
): PaymentAccount | undefined =>
  id
    ? methods.find(
        ({ accountIdentifier, fdAccountId }) => accountIdentifier === id || fdAccountId === id,
      )
    : undefined;

export const findKind = (methods: readonly PaymentAccount[], kind: PaymentKind) =>
  methods.find((method) => isOfKind(method, kind));

export const findGiftCard = (methods: readonly PaymentAccount[]): PaymentAccount | null =>
  findKind(methods, 'prepaid') ?? null;

/** In cents. The gateway prepares one balance for display, which counts when it is there. */
export const getBalance = (method: Method): number =>
  method?.prepaid?.feFormattedCurrentBalance || method?.prepaid?.currentBalance || 0;

type Id = string | null | undefined;

export const isApplePay = (id: Id): boolean => id === CartPaymentType.APPLE_PAY;
export const isGooglePay = (id: Id): boolean => id === CartPaymentType.GOOGLE_PAY;
export const isPayPal = (id: Id): boolean => id === CartPaymentType.PAYPAL;
export const isCash = (id: Id): boolean => id === CartPaymentType.CASH;
export const isVenmo = (id: Id): boolean => id === CartPaymentType.VENMO;
export const isCashApp = (id: Id): boolean => id === CartPaymentType.CASHAPP;

/** Google Pay or Apple Pay, which pay with a card that the phone keeps. */
export const isDevicePay = (id: Id): boolean => isApplePay(id) || isGooglePay(id);

/** The ways to pay. A new one doesn't compile before every table of kinds has it. */
export type PaymentKind =
  | 'card'
  /** Typed in for this order only. */
  | 'oneTimeCard'
  /** A gift card. */
  | 'prepaid'
  | 'cash'
  | 'applePay'
  | 'googlePay'
  /** Asked for a payment when the order is placed. */
  | 'paypal'
  /** Kept by the gateway, which charges it like a card. */
  | 'paypalAccount'
  | 'venmo'
  | 'cashApp';

/** Marks one of them: `isPaymentType.cashApp`. */
export type ChosenKind = Readonly<Partial<Record<PaymentKind, boolean>>>;

/** Nothing for no method, nor for an account of which the gateway tells no more than its id. */
export function kindOf(method: Method): PaymentKind | undefined {
  if (!method) return undefined;
  const id = getPaymentMethodId(method);
  const own = (Object.keys(OWN_IDS) as OwnKind[]).find((kind) => OWN_IDS[kind] === id);
  if (own) return own;
  if (method.selected) return 'oneTimeCard';
  if (method.credit) return 'card';
  if (method.prepaid) return 'prepaid';
  return method.paypal ? 'paypalAccount' : undefined;
}

export const isOfKind = (method: Method, ...kinds: readonly PaymentKind[]): boolean =>
  kinds.some((kind) => kind === kindOf(method));

interface Rules {
  /** At the till only a stored card pays. */
  paysAtTill?: boolean;
  /** Not the card for one order, which that order uses up. */
  loadsGiftCard?: boolean;
  /** The kind by which flags can be targeted. */
  flagType?: 'CASH' | 'CREDIT' | 'APPLE_PAY' | 'GOOGLE_PAY';
  /** What the loyalty engine calls it, where that isn't the same. */
  loyaltyType?: 'PAYPAL' | 'VENMO' | 'CASHAPP';
}

const RULES: Readonly<Record<PaymentKind, Rules>> = {
  card: { paysAtTill: true, loadsGiftCard: true, flagType: 'CREDIT' },
  oneTimeCard: { flagType: 'CREDIT' },
  prepaid: {},
  cash: { flagType: 'CASH' },
  applePay: { loadsGiftCard: true, flagType: 'APPLE_PAY' },
  googlePay: { loadsGiftCard: true, flagType: 'GOOGLE_PAY' },
  paypal: { loyaltyType: 'PAYPAL' },
  paypalAccount: { loyaltyType: 'PAYPAL' },
  venmo: { loyaltyType: 'VENMO' },
  cashApp: { loyaltyType: 'CASHAPP' },
};

function rulesOf(method: Method): Rules {
  const kind = kindOf(method);
  return kind ? RULES[kind] : {};
}

export const isAllowedQuickPayMethod = (method: PaymentAccount): boolean =>
  Boolean(rulesOf(method).paysAtTill);

export const isAllowedReloadMethod = (method: PaymentAccount): boolean =>
  Boolean(rulesOf(method).loadsGiftCard);

export const extractPaymentTypeForLD = (method: Method): Rules['flagType'] =>
  rulesOf(method).flagType;

export const isCreditCardPaymentMethod = (method: Method): boolean =>
  extractPaymentTypeForLD(method) === 'CREDIT';

/** A card holds to the end of its month, by the guest's clock. */
export function isCreditCardNotExpired(
  { expiryYear, expiryMonth }: Pick<CreditAccount, 'expiryYear' | 'expiryMonth'>,
  now = new Date(),
): boolean {
  if (!expiryYear || !expiryMonth) return false;
  const end = new Date(2000 + Number.parseInt(expiryYear, 10), Number.parseInt(expiryMonth, 10), 1);
  return now < end;
}

/** Whether the guest's processor can charge the method as it is stored. */
export function validatePaymentMethod({
  isDigitalPayment,
  isCashPayment,
  isOrbitalPaymentEnabled,
  clickedPaymentMethod,
}: {
  isDigitalPayment: boolean;
  isCashPayment: boolean;
  isOrbitalPaymentEnabled: boolean;
  clickedPaymentMethod: Method;
}): boolean {
  if (isDigitalPayment || isCashPayment || !isOrbitalPaymentEnabled) return true;
  return Boolean(clickedPaymentMethod?.credit && clickedPaymentMethod.orbitalIdentifier);
}

export interface ReVault {
  isInvalid: boolean;
  isExpired: boolean;
}

/**
 * Whether a stored card has to be entered again. Nothing else ever has: what is entered again
 * replaces what was stored, and a gift card would go with its money.
 */
export function shouldReVaultPaymentMethod(
  method: PaymentAccount,
  isOrbitalPaymentEnabled: boolean,
): ReVault {
  if (!method.credit || !isOfKind(method, 'card')) {
    return { isInvalid: false, isExpired: false };
  }
  return {
    isInvalid: !validatePaymentMethod({
      isDigitalPayment: false,
      isCashPayment: false,
      isOrbitalPaymentEnabled,
      clickedPaymentMethod: method,
    }),
    isExpired: !isCreditCardNotExpired(method.credit),
  };
}

/** Whether the method can pay as it is, without being entered again. */
export function canPay(method: PaymentAccount, isOrbitalPaymentEnabled: boolean): boolean {
  const { isInvalid, isExpired } = shouldReVaultPaymentMethod(method, isOrbitalPaymentEnabled);
  return !isInvalid && !isExpired;
}

const toLoyaltyMethod = (name: string): LoyaltyPaymentMethod | null =>
  (LoyaltyPaymentMethod as Record<string, LoyaltyPaymentMethod | undefined>)[name] ?? null;

export function mapCardTypeToLoyalty(
  cardType: string | null | undefined,
): LoyaltyPaymentMethod | null {
  if (!cardType) return null;
  return toLoyaltyMethod(cardType === CardTypes.DINERS_CLUB ? 'DINERSCLUB' : cardType);
}

/** Nothing for a gift card, of which the engine isn't told. */
export function mapPaymentMethodToLoyaltyPaymentMethods(
  method: Method,
): LoyaltyPaymentMethod | null {
  const { flagType, loyaltyType: kind = flagType } = rulesOf(method);
  if (!kind) return null;
  return kind === 'CREDIT' ? mapCardTypeToLoyalty(method?.credit?.cardType) : toLoyaltyMethod(kind);
}

const SHORT_NAMES: Readonly<Record<string, CardTypes>> = {
  mc: CardTypes.MASTERCARD,
  visa: CardTypes.VISA,
  amex: CardTypes.AMEX,
  discover: CardTypes.DISCOVER,
  jcb: CardTypes.JCB,
  diners: CardTypes.DINERS_CLUB,
};

/** Reads a card's brand as flags and stored cards name it. */
export function mapPaymentMethodCardTypes(name: string | null | undefined): CardTypes | null {
  if (!name) return null;
  const byKey = CardTypes as Readonly<Record<string, CardTypes | undefined>>;
  return SHORT_NAMES[name] ?? byKey[name.toUpperCase()] ?? null;
}
