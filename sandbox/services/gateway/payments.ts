import { generateKeyPairSync, randomUUID } from 'node:crypto';

import { guestOf, type Call } from './context';
import type { Guest, PaymentAccount } from './guest';
import { REFUSED_CARDS } from './orders';
import { refuse } from './refuse';

const CURRENCY = { US: 'USD', CA: 'CAD' } as const;
/** Gift cards that exist outside any account, with what is on them. */
const LOOSE_GIFT_CARDS: Record<string, number> = { '6006491111111111': 2500 };

const WALLET = { schemeMerchantId: 'merchant.velkaro', prepaidMerchantId: 'merchant.velkaro.gift' };

const publicKey = generateKeyPairSync('rsa', { modulusLength: 2048 })
  .publicKey.export({ type: 'spki', format: 'der' })
  .toString('base64');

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

const prepaidDetails = (account: PaymentAccount, { region }: Call) => ({
  last4: account.prepaid?.alias,
  cardNumber: account.prepaid?.cardNumber,
  expiryMonth: account.prepaid?.expiryMonth,
  expiryYear: account.prepaid?.expiryYear,
  balance: account.prepaid?.currentBalance,
  currency: CURRENCY[region],
});

function giftCard(cardNumber: string, currentBalance: number): PaymentAccount {
  const id = `account-${randomUUID()}`;
  return {
    accountIdentifier: id,
    fdAccountId: id,
    orbitalIdentifier: null,
    prepaid: {
      alias: cardNumber.slice(-4),
      cardNumber,
      currentBalance,
      feFormattedCurrentBalance: currentBalance,
      expiryMonth: '01',
      expiryYear: '2035',
      shuffledCardNumber: [...cardNumber].reverse().join(''),
    },
  };
}

/** A token ends in its card's last digits; that is how the sandbox knows the card. */
function addCard(guest: Guest, token: string, billingAddress?: unknown): PaymentAccount {
  const last4 = /\d{4}$/.exec(token)?.[0] ?? '4242';
  if (REFUSED_CARDS[last4]) throw refuse('CARD_REFUSED', 'Card refused', { statusCode: 402 });
  const id = `account-${randomUUID()}`;
  const account: PaymentAccount = {
    accountIdentifier: id,
    fdAccountId: id,
    orbitalIdentifier: guest.details.isoCountryCode === 'CAN' ? `orbital-${id}` : null,
    credit: {
      alias: last4,
      billingAddress,
      cardType: 'VISA',
      expiryMonth: '12',
      expiryYear: '2031',
      panToken: `token-${last4}`,
    },
  };
  guest.accounts.push(account);
  return account;
}

const accountOf = (guest: Guest, id: string): PaymentAccount => {
  const account = guest.accounts.find((one) => one.accountIdentifier === id);
  if (!account) throw refuse('ACCOUNT_NOT_FOUND');
  return account;
};

function reload(guest: Guest, id: string, cents: number) {
  const account = accountOf(guest, id);
  if (!account.prepaid) throw refuse('ACCOUNT_NOT_FOUND');
  account.prepaid.currentBalance += cents;
  account.prepaid.feFormattedCurrentBalance = account.prepaid.currentBalance;
  return account;
}

/** Loading exactly that many cents is what the bank declines. */
export const DECLINED_RELOAD = 6666;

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
    try {
      const account = addCard(guestOf(call), input.encryptedCard);
      return {
        __typename: 'AddPaymentMethodSuccess',
        storedPaymentMethod: methodOf(account, call),
      };
    } catch (error) {
      if (call.user) return { __typename: 'AddPaymentMethodRefused', code: 'CARD_REFUSED' };
      throw error;
    }
  },
  mergePrepaid({ input }: { input: { sourceCardNumber: string } }, call: Call) {
    const guest = guestOf(call);
    const { sourceCardNumber: number } = input;
    const balance = LOOSE_GIFT_CARDS[number];
    const used = `gift-${number}`;
    if (balance === undefined || call.memory.usedCodes.has(used)) throw refuse('CARD_NOT_FOUND');
    call.memory.usedCodes.add(used);
    const own = guest.accounts.find(({ prepaid }) => prepaid);
    const account = own ? reload(guest, own.accountIdentifier, balance) : giftCard(number, balance);
    if (!own) guest.accounts.push(account);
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
    const success = rest.length < guest.accounts.length;
    guest.accounts = rest;
    return { success };
  },
  reloadPrepaid(
    { input }: { input: { amount: number; storedPaymentMethodId: string } },
    call: Call,
  ) {
    if (input.amount === DECLINED_RELOAD) {
      return { __typename: 'ReloadPrepaidRefused', code: 'BANK_DECLINED' };
    }
    const guest = guestOf(call);
    const own = guest.accounts.find(({ prepaid }) => prepaid);
    if (!own) throw refuse('ACCOUNT_NOT_FOUND');
    const account = reload(guest, own.accountIdentifier, input.amount);
    return { __typename: 'ReloadPrepaidAuthorized', prepaidDetails: prepaidDetails(account, call) };
  },
  updateDefaultPaymentMethod({ input }: { input: { storedPaymentMethodId: string } }, call: Call) {
    const guest = guestOf(call);
    const { accountIdentifier } = accountOf(guest, input.storedPaymentMethodId);
    guest.details.defaultPaymentAccountId = accountIdentifier;
    return { defaultPaymentMethodId: accountIdentifier };
  },

  latestPaymentTransaction(_args: unknown, call: Call) {
    const order = guestOf(call).orders.find(({ payment }) => payment);
    return (
      order && {
        amount: order.totalCents,
        client: 'app',
        createdAt: order.updatedAt,
        currency: CURRENCY[order.restaurant.region],
        orderId: order.tovarOrderId,
        paymentId: `payment-${order.tovarOrderId}`,
        paymentMethodType: 'SCHEME',
        schemeType: 'VISA',
        region: order.restaurant.region,
        status: 'SUCCESSFUL',
        storeId: order.restaurant.number,
        type: 'PAYMENT',
      }
    );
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
    const balance = LOOSE_GIFT_CARDS[cardNumber];
    return balance === undefined ? null : prepaidDetails(giftCard(cardNumber, balance), call);
  },

  encryptionDetails: () => ({
    fdPublicKey: publicKey,
    fdAccessToken: randomUUID(),
    fdPublicKeyExpiresInSeconds: 600,
    fdApiKey: 'sandbox',
    algorithm: 'RSA/NONE/PKCS1Padding',
    fdCustomerId: 'sandbox',
  }),
  addCreditAccount(
    {
      input,
    }: {
      input: {
        billingAddress?: unknown;
        firstDataInput?: { fdNonce: string } | null;
        orbitalInput?: { encryptedCardNum: string } | null;
      };
    },
    call: Call,
  ) {
    const token = input.firstDataInput?.fdNonce ?? input.orbitalInput?.encryptedCardNum ?? '';
    return addCard(guestOf(call), token, input.billingAddress);
  },
  prepaidsReload(
    { input }: { input: { fundValue: number; prepaidFdAccountId: string } },
    call: Call,
  ) {
    if (input.fundValue === DECLINED_RELOAD) throw refuse('BANK_DECLINED');
    const account = reload(guestOf(call), input.prepaidFdAccountId, input.fundValue);
    return {
      currentBalance: account.prepaid?.currentBalance,
      fdAccountId: account.fdAccountId,
      fdCorrelationId: randomUUID(),
      transactionId: randomUUID(),
    };
  },
};
