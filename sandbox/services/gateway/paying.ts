/*
 * Works out what an order is paid with. payWith is the way in: findWay looks for a wallet, then a
 * stored account, then a new card, and settles for an anonymous payment without a card when there
 * is none. Nonces, wallet tokens and encrypted numbers are resolved by the sandbox's card
 * processor, and one that doesn't hold is refused by throwing. Some last digits are refused here
 * at once, while those in REFUSED_CARDS pass through and make the order fail later, when it is
 * placed.
 */
import { brandOf, isExpired, last4Of, type Card } from '../card-processor/cards';
import { cardProcessorOf } from '../card-processor/processor';

import { guestOf, type Call } from './context';
import type { PaymentAccount } from './guest';
import { refuse } from './refuse';

/** A card's last digits that make an order fail, and how. */
export const REFUSED_CARDS: Record<string, string> = {
  '0002': 'PAYMENT_ERROR',
  '0119': 'INSERT_ERROR',
  '0341': 'VALIDATION_ERROR',
};
/** The processor gives its reason for these at once: 0405 is its code 405. */
const EXPLAINED_CARDS = /^0([1-9]05|10[67])$/;
/**
 * Given for a stored or new card whose expiry has passed. A card ending in 0705 gets the same code
 * through the pattern above, whatever its expiry.
 */
const EXPIRED_CODE = '705';

interface Nonce {
  fdAccessToken?: string | null;
  fdNonce?: string | null;
}

/**
 * Only the number and the security code are encrypted; the expiry comes in plain text.
 */
export interface OrbitalCard {
  encryptedCardNum: string;
  encryptedCvv: string;
  expiryMonth: string;
  expiryYear: string;
  pieKeyID?: string | null;
}

interface PaymentDetails {
  firstDataInput?:
    (Nonce & { accountIdentifier?: string | null; storePaymentMethod?: boolean | null }) | null;
  orbitalInput?: {
    accountIdentifier?: string | null;
    encryptedPayload?: OrbitalCard | null;
    savePaymentMethod?: boolean | null;
  } | null;
  cashAppInput?: Nonce | null;
  billingAddress?: unknown;
  /**
   * Lets findWay look up wallet members by name, without each of them being declared.
   */
  [wallet: string]: unknown;
}

/**
 * Wallet details may stand at the top or inside payment, and a nonce likewise.
 */
export interface PaymentInput extends PaymentDetails, Nonce {
  creditType?: string | null;
  fdAccountId?: string | null;
  payment?: PaymentDetails | null;
}

/** The members that say how it is paid, when no card of the guest's is. */
const WALLETS = {
  applePayDetails: 'APPLE_PAY',
  cashAppInput: 'CASHAPP',
  cashPayment: 'CASH',
  googlePayDetails: 'GOOGLE_PAY',
  paypalDetails: 'PAYPAL',
  venmoDetails: 'VENMO',
};

/**
 * account is set only for a stored account, whose balance and id are needed when the order is
 * placed.
 */
export interface Paying {
  payment: { cardType: string; ccLast4: string; panToken?: unknown; paymentType: string };
  account?: PaymentAccount;
  /** The card is to be kept once the order is placed. */
  cardToStore?: Card;
}

const refuseDetails = (why: string) => refuse('PAYMENTS_DETAILS_ERROR', why);

/** What a nonce stands for. The processor gives it out once. */
export function redeemNonce({ fdNonce, fdAccessToken }: Nonce, { memory }: Call): Card {
  const card = cardProcessorOf(memory.world).redeem(fdNonce ?? '', fdAccessToken ?? '');
  if (!card) throw refuseDetails('The nonce does not hold');
  return card;
}

/** What a page has encrypted with the key of that id. */
export function readOrbitalCard(input: OrbitalCard, { memory }: Call): Card {
  const { pageKeys } = cardProcessorOf(memory.world);
  const { encryptedCardNum, encryptedCvv, expiryMonth, expiryYear, pieKeyID } = input;
  const number = pageKeys.read(encryptedCardNum, pieKeyID);
  const securityCode = pageKeys.read(encryptedCvv, pieKeyID);
  // An empty number counts as unreadable, but for the security code only undefined does.
  if (!number || securityCode === undefined) throw refuseDetails('Not encrypted with that key');
  return { number, securityCode, expiryMonth, expiryYear };
}

/**
 * Gives undefined when the input holds no card at all, which is no error here. An encrypted card
 * goes before a nonce.
 */
function readCard({ payment, ...input }: PaymentInput, call: Call): Card | undefined {
  const { firstDataInput, orbitalInput } = payment ?? {};
  if (orbitalInput?.encryptedPayload) return readOrbitalCard(orbitalInput.encryptedPayload, call);
  // Once firstDataInput is there, it alone is looked at, even if it holds no nonce.
  const nonce = firstDataInput ?? input;
  return nonce.fdNonce ? redeemNonce(nonce, call) : undefined;
}

function payWithAccount(account: PaymentAccount, { memory }: Call): Paying {
  const { credit, prepaid } = account;
  // Only credit cards are checked for expiry; a gift card passes here and is measured by its
  // balance when the order is placed.
  if (credit && isExpired(credit.expiryMonth, credit.expiryYear, memory.now())) {
    throw refuseCard(EXPIRED_CODE);
  }
  return {
    account,
    payment: {
      cardType: prepaid ? 'GIFT_CARD' : String(credit?.cardType),
      ccLast4: String(credit?.alias ?? prepaid?.alias ?? ''),
      panToken: credit?.panToken ?? null,
      paymentType: 'VAULTED_ACCOUNT',
    },
  };
}

const refuseCard = (code: string) =>
  refuse('PAYMENTS_ERROR', 'Card refused', { responseMessage: `Code${code}` });

/** Takes what the wallet has signed, and gives the last digits of the card behind it. */
export function redeemWallet(details: unknown, { memory }: Call): string {
  // Details that are missing become an empty object, so they end in the refusal below and not in a
  // TypeError.
  const { signature, nonce } = (details ?? {}) as { signature?: unknown; nonce?: unknown };
  const last4 = cardProcessorOf(memory.world).redeemWalletToken(signature ?? nonce);
  if (!last4) throw refuseDetails('The wallet has signed no such payment');
  return last4;
}

function payWithWallet(kind: string, details: unknown, call: Call): string {
  // Cash has no card behind it, so there is nothing to redeem.
  if (kind === 'CASH') return '';
  return kind === 'CASHAPP'
    ? last4Of(redeemNonce(details as Nonce, call))
    : redeemWallet(details, call);
}

function findWay(input: PaymentInput, call: Call): Paying {
  const { payment } = input;
  // The order in WALLETS decides when several are sent: Apple Pay wins over cash. Any wallet wins
  // over a stored account or a card.
  const wallet = Object.entries(WALLETS).find(([member]) => input[member] ?? payment?.[member]);
  if (wallet) {
    const [member, kind] = wallet;
    const details = input[member] ?? payment?.[member];
    return {
      payment: { cardType: kind, ccLast4: payWithWallet(kind, details, call), paymentType: kind },
    };
  }
  const stored =
    input.fdAccountId ||
    payment?.firstDataInput?.accountIdentifier ||
    payment?.orbitalInput?.accountIdentifier;
  if (stored) {
    const account = guestOf(call).findAccount(stored);
    // Somebody else's card, or one that is gone.
    if (!account) throw refuseDetails('No such account');
    return payWithAccount(account, call);
  }
  const card = readCard(input, call);
  if (!card) {
    // No error yet. Placing recognises this payment by its missing digits and counts it as paying
    // nothing, so an order that costs something ends in PAYMENT_ERROR.
    return { payment: { cardType: 'CREDIT', ccLast4: '', paymentType: 'CREDIT_ANONYMOUS' } };
  }
  // By now the nonce is redeemed, so an expired card has used it up all the same.
  if (isExpired(card.expiryMonth, card.expiryYear, call.memory.now())) {
    throw refuseCard(EXPIRED_CODE);
  }
  // An explicit false in storePaymentMethod stands, because only null or undefined passes on to
  // savePaymentMethod.
  const isToBeStored =
    payment?.firstDataInput?.storePaymentMethod ?? payment?.orbitalInput?.savePaymentMethod;
  return {
    cardToStore: isToBeStored ? card : undefined,
    payment: {
      cardType: brandOf(card.number),
      ccLast4: last4Of(card),
      paymentType: 'CREDIT_ANONYMOUS',
    },
  };
}

/** How the order is paid; an error when the processor refuses at once. */
export function payWith(input: PaymentInput, call: Call): Paying {
  const paying = findWay(input, call);
  // For 0405 the pattern captures 405, and the refusal says Code405. Digits that don't match leave
  // reason undefined, and the payment goes on.
  const [, reason] = EXPLAINED_CARDS.exec(paying.payment.ccLast4) ?? [];
  if (reason) throw refuseCard(reason);
  return paying;
}
