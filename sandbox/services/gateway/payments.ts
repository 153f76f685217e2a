/*
 * Answers the gateway's operations on a guest's payment methods: listing, adding and deleting
 * them, topping up gift cards, and showing the latest transaction. Stored cards and gift cards
 * share one list of accounts on the guest, told apart by whether they have a credit or a prepaid
 * part. New cards are read by the functions that orders use too, and then pass through addCard.
 * Money goes onto a gift card as a negative charge. A loose gift card that has been merged is
 * remembered in usedCodes, which both merging and looking up a number consult.
 */
import { randomUUID } from 'node:crypto';

import { last4Of, type Card } from '../card-processor/cards';
import { cardProcessorOf } from '../card-processor/processor';

import { guestOf, type Call } from './context';
import type { Guest, PaymentAccount } from './guest';
import { readOrbitalCard, redeemNonce, redeemWallet, type OrbitalCard } from './paying';
import { refuse } from './refuse';
import { giftCard, storeCard } from './stored-cards';

const CURRENCY = { US: 'USD', CA: 'CAD' } as const;
/** Gift cards that exist outside any account, with what is on them. */
const LOOSE_GIFT_CARDS: Record<string, number> = { '6006491111111111': 2500 };

/** How long a payment is under way. */
const PAYING_MS = 400;

const WALLET = { schemeMerchantId: 'merchant.velkaro', prepaidMerchantId: 'merchant.velkaro.gift' };

/**
 * The prepaid part decides the kind: a gift card shows its balance and currency, any other account
 * its brand, expiry and token.
 */
const methodOf = ({ accountIdentifier, credit, prepaid }: PaymentAccount, { region }: Call) => {
  if (prepaid) {
    return {
      __typename: 'PrepaidStoredPaymentMethod',
      id: accountIdentifier,
      type: 'PREPAID',
      last4: prepaid.alias,
      balance: prepaid.currentBalance,
      currency: CURRENCY[region],
      shuffledCardNumber: prepaid.shuffledCardNumber,
    };
  }
  return {
    __typename: 'SchemeStoredPaymentMethod',
    id: accountIdentifier,
    type: 'SCHEME',
    last4: credit?.alias,
    brand: credit?.cardType,
    expiryMonth: credit?.expiryMonth,
    expiryYear: credit?.expiryYear,
    panToken: credit?.panToken,
  };
};

/**
 * For an account without a prepaid part everything but the currency comes out undefined.
 */
const prepaidDetails = (account: PaymentAccount, { region }: Call) => ({
  last4: account.prepaid?.alias,
  cardNumber: account.prepaid?.cardNumber,
  expiryMonth: account.prepaid?.expiryMonth,
  expiryYear: account.prepaid?.expiryYear,
  balance: account.prepaid?.currentBalance,
  currency: CURRENCY[region],
});

/** Keeps the card, unless the processor is against it. */
function addCard(guest: Guest, card: Card, { region }: Call, billingAddress?: unknown) {
  // A card ending in 0402 is refused with CARD_REFUSED and status 402. One that isn't in the table
  // gives an empty list here, so code is undefined and the card is stored.
  const [code, statusCode] = UNSAVABLE_CARDS[last4Of(card)] ?? [];
  if (code) throw refuse(code, 'The card can not be saved', { statusCode });
  return storeCard(guest, card, region, billingAddress);
}

/**
 * Looks only among the guest's own accounts, so another guest's id is as unknown as a made-up one.
 */
const accountOf = (guest: Guest, id: string): PaymentAccount => {
  const account = guest.findAccount(id);
  if (!account) throw refuse('ACCOUNT_NOT_FOUND');
  return account;
};

/**
 * Only makes the account. The caller decides whether it joins the guest's list: mergePrepaid adds
 * it, prepaidByNumber just shows it.
 */
const newGiftCard = (number: string, balance: number): PaymentAccount =>
  giftCard(`account-${randomUUID()}`, number, balance);

/**
 * A guest with several gift cards is served by the first in the list.
 */
const giftCardOf = (guest: Guest): PaymentAccount | undefined =>
  guest.accounts.find(({ prepaid }) => prepaid);

/** Exactly that many cents is what the bank declines. */
export const DECLINED_CENTS = 6666;
/** By their last digits. All others can be saved, also those that won't pay. */
const UNSAVABLE_CARDS: Record<string, [code: string, status: number]> = {
  '0402': ['CARD_REFUSED', 402],
  '0429': ['TOO_MANY_REQUESTS', 429],
};
/**
 * In cents, and still allowed: a card with 2500 takes another 7500, but not 7501. Only
 * prepaidsReload keeps to this limit.
 */
const FULL_GIFT_CARD = 10_000;
/**
 * prepaidsReload takes these in place of an account id, when a wallet pays.
 */
const WALLETS = ['APPLE_PAY', 'GOOGLE_PAY'];

const config = {
  allowedPaymentMethods: ['SCHEME', 'PREPAID', 'GOOGLE_PAY', 'APPLE_PAY'],
  applePay: WALLET,
  googlePay: WALLET,
};

export const paymentFields = {
  paymentConfig: (_args: unknown, { region }: Call) => ({
    ...config,
    frontendIntegration: region === 'CA' ? 'CHASE_ORBITAL' : 'FIRSTDATA',
  }),
  storedPaymentMethods: (_args: unknown, call: Call) =>
    guestOf(call).accounts.map((account) => methodOf(account, call)),
  paymentPreferences(_args: unknown, call: Call) {
    const { details, accounts } = guestOf(call);
    return {
      storedPaymentMethodId:
        details.defaultPaymentAccountId ?? accounts[0]?.accountIdentifier ?? null,
      reloadAmount: details.defaultReloadAmt ?? 2500,
      autoReload: Boolean(details.autoReloadEnabled),
      autoReloadThreshold: details.autoReloadThreshold ?? 1000,
    };
  },
  validateApplePay: (_args: unknown, call: Call) => {
    guestOf(call);
    const now = call.memory.now().getTime();
    return {
      displayName: 'Velkaro',
      domainName: 'velkaro.example',
      epochTimestamp: now,
      expiresAt: now + 300_000,
      merchantIdentifier: WALLET.schemeMerchantId,
      merchantSessionIdentifier: randomUUID(),
      nonce: randomUUID().slice(0, 8),
      operationalAnalyticsIdentifier: 'velkaro',
      pspId: 'sandbox',
      retries: 0,
      signature: randomUUID(),
    };
  },

  addPaymentMethod({ input }: { input: { encryptedCard: string } }, call: Call) {
    const guest = guestOf(call);
    // Whatever addCard throws turns into an ordinary answer of the refused type. The code is the
    // same for all, so a card ending in 0429 also reads CARD_REFUSED here.
    try {
      // The input brings no expiry, so a fixed one is filled in.
      const card = { number: input.encryptedCard, expiryMonth: '12', expiryYear: '31' };
      const account = addCard(guest, { ...card, securityCode: null }, call);
      return {
        __typename: 'AddPaymentMethodSuccess',
        storedPaymentMethod: methodOf(account, call),
      };
    } catch {
      return { __typename: 'AddPaymentMethodRefused', code: 'CARD_REFUSED' };
    }
  },
  /** Another gift card's money goes onto the guest's own, or the card becomes it. */
  mergePrepaid({ input }: { input: { sourceCardNumber: string } }, call: Call) {
    const guest = guestOf(call);
    const { sourceCardNumber: number } = input;
    const balance = LOOSE_GIFT_CARDS[number];
    const used = `gift-${number}`;
    // Each loose card can be merged once. An unknown number and a used one get the same refusal.
    if (balance === undefined || call.memory.usedCodes.has(used)) throw refuse('CARD_NOT_FOUND');
    call.memory.usedCodes.add(used);
    // With 1000 on the guest's own card, merging 2500 makes 3500. A guest without one gets a new
    // card that starts at 0 and ends at 2500.
    const account = giftCardOf(guest) ?? newGiftCard(number, 0);
    // A new card has to be in the list before the next line, which names it by its id alone.
    if (!guest.accounts.includes(account)) guest.accounts.push(account);
    guest.chargeGiftCard(account.accountIdentifier, -balance);
    return {
      storedPaymentMethodId: account.accountIdentifier,
      prepaidDetails: prepaidDetails(account, call),
    };
  },
  deletePaymentMethod({ input }: { input: { storedPaymentMethodId: string } }, call: Call) {
    const guest = guestOf(call);
    const rest = guest.accounts.filter(
      (one) => one.accountIdentifier !== input.storedPaymentMethodId,
    );
    // An id that matches nothing removes nothing and gives success false, not an error.
    const success = rest.length < guest.accounts.length;
    guest.accounts = rest;
    return { success };
  },
  reloadPrepaid(
    { input }: { input: { amount: number; storedPaymentMethodId: string } },
    call: Call,
  ) {
    const guest = guestOf(call);
    // Checks only that the named account is the guest's. The money goes onto the guest's first
    // gift card, whichever account was named.
    accountOf(guest, input.storedPaymentMethodId);
    // Comes before the charge, so a declined reload leaves the balance alone.
    if (input.amount === DECLINED_CENTS) {
      return { __typename: 'ReloadPrepaidRefused', code: 'BANK_DECLINED' };
    }
    const account = guest.chargeGiftCard(giftCardOf(guest)?.accountIdentifier ?? '', -input.amount);
    if (!account) throw refuse('ACCOUNT_NOT_FOUND');
    return { __typename: 'ReloadPrepaidAuthorized', prepaidDetails: prepaidDetails(account, call) };
  },
  updateDefaultPaymentMethod({ input }: { input: { storedPaymentMethodId: string } }, call: Call) {
    const guest = guestOf(call);
    const { accountIdentifier } = accountOf(guest, input.storedPaymentMethodId);
    guest.details.defaultPaymentAccountId = accountIdentifier;
    return { defaultPaymentMethodId: accountIdentifier };
  },

  latestPaymentTransaction(_args: unknown, call: Call) {
    const now = call.memory.now().getTime();
    // What comes back follows a moment later.
    const last = guestOf(call).payments.find(({ createdAt }) => Date.parse(createdAt) <= now);
    if (!last) return null;
    const region = last.restaurant?.region ?? call.region;
    // For its first 400 ms a payment reads REQUESTED, even one that is going to fail; from then on
    // it shows how it ended.
    const isPending = now - Date.parse(last.createdAt) < PAYING_MS;
    return {
      amount: last.amount,
      client: last.client,
      createdAt: last.createdAt,
      currency: CURRENCY[region],
      orderId: last.orderId,
      paymentId: `payment-${last.createdAt}`,
      paymentMethodType: last.method,
      schemeType: last.method === 'SCHEME' ? 'VISA' : null,
      region,
      status: isPending ? 'REQUESTED' : last.hasFailed ? 'FAILED' : 'SUCCESSFUL',
      storeId: last.restaurant?.number ?? null,
      type: last.type,
    };
  },
  userAccounts({ feCountryCode }: { feCountryCode: string }, call: Call) {
    const { accounts } = guestOf(call);
    return {
      count: accounts.length,
      accounts,
      paymentProcessor: feCountryCode === 'CAN' ? 'ORBITAL' : 'FIRSTDATA',
    };
  },
  prepaidByNumber({ cardNumber }: { cardNumber: string }, call: Call) {
    const own = guestOf(call).accounts.find(({ prepaid }) => prepaid?.cardNumber === cardNumber);
    if (own) return prepaidDetails(own, call);
    // A merged card still exists but is empty, so it shows a balance of 0. Only a number that was
    // never known gives null.
    const isEmpty = call.memory.usedCodes.has(`gift-${cardNumber}`);
    const balance = isEmpty ? 0 : LOOSE_GIFT_CARDS[cardNumber];
    return balance === undefined ? null : prepaidDetails(newGiftCard(cardNumber, balance), call);
  },

  encryptionDetails: (_args: unknown, { memory }: Call) =>
    cardProcessorOf(memory.world).startExchange(),
  addCreditAccount(
    {
      input: { billingAddress, firstDataInput, orbitalInput },
    }: {
      input: {
        billingAddress?: unknown;
        firstDataInput?: { fdNonce: string; fdAccessToken: string } | null;
        orbitalInput?: OrbitalCard | null;
      };
    },
    call: Call,
  ) {
    const guest = guestOf(call);
    // An encrypted card goes before a nonce when both are sent. The account that comes back has
    // the accountIdentifier with which an order can be paid.
    const card = orbitalInput
      ? readOrbitalCard(orbitalInput, call)
      : redeemNonce(firstDataInput ?? {}, call);
    return addCard(guest, card, call, billingAddress);
  },
  prepaidsReload(
    {
      input,
    }: {
      input: {
        applePayDetails?: unknown;
        fdAccountId: string;
        fundValue: number;
        googlePayDetails?: unknown;
        prepaidFdAccountId: string;
      };
    },
    call: Call,
  ) {
    const guest = guestOf(call);
    if (WALLETS.includes(input.fdAccountId)) {
      // Called for its refusal alone: a token that doesn't hold throws, and the digits it returns
      // aren't needed.
      redeemWallet(input.googlePayDetails ?? input.applePayDetails, call);
    } else {
      accountOf(guest, input.fdAccountId);
    }
    const { accountIdentifier, prepaid } = accountOf(guest, input.prepaidFdAccountId);
    // An account that is no gift card counts as infinitely full, so it is refused here as over the
    // limit.
    const isTooMuch = (prepaid?.currentBalance ?? Infinity) + input.fundValue > FULL_GIFT_CARD;
    if (isTooMuch) throw refuse('BAD_USER_INPUT', 'Over the limit');
    // Both refusals come before the charge, so neither changes the balance. An amount that is over
    // the limit is reported as that first.
    if (input.fundValue === DECLINED_CENTS) throw refuse('PAYMENTS_DECLINED_ERROR');
    guest.chargeGiftCard(accountIdentifier, -input.fundValue);
    return {
      currentBalance: prepaid?.currentBalance,
      fdAccountId: accountIdentifier,
      fdCorrelationId: randomUUID(),
      transactionId: randomUUID(),
    };
  },
};
