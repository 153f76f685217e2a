import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, waitFor } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import type { ReactNode } from 'react';
import { delay, of, throwError } from 'rxjs';

import * as appState from '@/platform/app-state';
import { googlePay } from '@/platform/device-pay/google-pay';
import * as identity from '@/state/amplitude/identity';
import { createDeferred } from '@/utils/deferred';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { renderHookInApp, type AppAround } from '../../../tools/jest/render-in-app';

import { initialPaymentState } from './card-values';
import type { PaymentAccount } from './payment-kinds';
import { usePayment } from './use-payment';
import type { PageEncryptionResult } from './value';

jest.mock('@/remote/card-processor/get-nonce', () => ({ getNonce: async () => 'nonce' }));

const card = (id: string, expiryYear = '40', alias = '4242') => ({
  __typename: 'PaymentAccount' as const,
  accountIdentifier: id,
  fdAccountId: id,
  orbitalIdentifier: null,
  credit: {
    __typename: 'CreditAccount',
    alias,
    cardType: 'VISA',
    expiryMonth: '12',
    expiryYear,
    panToken: id,
  },
  prepaid: null,
  paypal: null,
});
const giftCard = (currentBalance: number) => ({
  ...card('gift'),
  credit: null,
  prepaid: {
    __typename: 'PrepaidAccount',
    alias: '0007',
    currentBalance,
    cardNumber: '6006491234560007',
    expiryMonth: '12',
    expiryYear: '40',
    feFormattedCurrentBalance: currentBalance,
    shuffledCardNumber: '',
  },
});

type Answer = object | Error | undefined;
/** What the gateway keeps, and how it answers a change. */
const gateway: {
  isDown?: boolean;
  /** It answers, but not what it keeps. */
  isForgetful?: boolean;
  slowMs?: number;
  accounts: ({ accountIdentifier: string; fdAccountId: string } | null)[];
  onChange: (name: string, input: Record<string, unknown>) => Answer;
  changes: string[];
} = { accounts: [], onChange: () => undefined, changes: [] };

function createProviders() {
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(({ operationName = '', variables }) => {
      if (operationName === 'UserAccounts') {
        const { accounts, isDown, isForgetful } = gateway;
        if (isDown) return throwError(() => new Error('500'));
        if (isForgetful) return of({ errors: [new GraphQLError('No accounts')] });
        const userAccounts = {
          __typename: 'UserAccounts',
          count: accounts.length,
          accounts: [...accounts],
          paymentProcessor: 'FIRSTDATA',
        };
        return of({ data: { userAccounts } });
      }
      if (operationName === 'GetEncryptionDetails') {
        const encryptionDetails = { fdPublicKey: 'key', fdAccessToken: 'token', fdApiKey: 'api' };
        return of({ data: { encryptionDetails } });
      }
      gateway.changes.push(operationName);
      const answer = gateway.onChange(operationName, variables.input as Record<string, unknown>);
      if (answer instanceof GraphQLError) return of({ errors: [answer] });
      if (answer instanceof Error) return throwError(() => answer);
      const said = of({ data: answer as never });
      return gateway.slowMs ? said.pipe(delay(gateway.slowMs)) : said;
    }),
  });
  return [
    ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  ];
}

const updateUserInfo = jest.fn(async () => {});
const signedIn = (details: object = {}): AppAround => ({
  auth: { user: { cognitoId: 'ann', details }, isAuthenticated: true, updateUserInfo },
});
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

async function open(details?: object, flags?: AppAround['flags']) {
  const view = renderHookInApp(usePayment, {
    ...signedIn(details),
    experiments: { variant: () => true, logExposure: () => {} },
    flags,
    providers: createProviders(),
  });
  await settle();
  return view;
}
const NO_WALLETS = { 'enable-paypal-payments': false, 'enable-venmo-payments': false };
const idsOf = (methods: readonly PaymentAccount[]) =>
  methods.map(({ accountIdentifier }) => accountIdentifier);

beforeEach(() => {
  jest.restoreAllMocks();
  updateUserInfo.mockClear();
  WebLocalStorage.clearAll();
  Object.assign(gateway, { accounts: [], onChange: () => undefined, changes: [] });
  Object.assign(gateway, { isDown: false, isForgetful: false });
});

it('lists what can pay and keeps a default that can', async () => {
  gateway.accounts = [card('old', '20'), null, card('good'), giftCard(500)];
  const { result } = await open(
    { defaultAccountIdentifier: 'good' },
    { ...NO_WALLETS, 'enable-cash-payment': true },
  );
  expect(idsOf(result.current.paymentMethods)).toEqual(['gift', 'old', 'good', 'CASH']);
  expect(result.current.checkoutPaymentMethodId).toBe('good');
  expect(updateUserInfo).not.toHaveBeenCalled();
});

it('replaces a default that has run out, but not before the wallets have answered', async () => {
  const ability = createDeferred<{ available: boolean; hasCards: boolean }>();
  jest.spyOn(googlePay, 'isSupported').mockReturnValue(true);
  jest.spyOn(googlePay, 'canMakePayments').mockReturnValue(ability.promise);
  gateway.accounts = [card('good')];
  const { result } = await open({ defaultAccountIdentifier: 'GOOGLE_PAY' });
  expect(result.current.checkoutPaymentMethodId).toBe('good');
  expect(updateUserInfo).not.toHaveBeenCalled();
  ability.resolve({ available: true, hasCards: true });
  await settle();
  expect(result.current.checkoutPaymentMethodId).toBe('GOOGLE_PAY');
  expect(updateUserInfo).not.toHaveBeenCalled();

  jest.restoreAllMocks();
  const without = await open({ defaultAccountIdentifier: 'GOOGLE_PAY' });
  expect(without.result.current.defaultPaymentMethodId).toBe('good');
  expect(updateUserInfo).toHaveBeenCalledTimes(1);
  expect(updateUserInfo).toHaveBeenCalledWith(
    expect.objectContaining({ defaultCheckoutPaymentMethodId: 'good' }),
    { shouldMuteUserInfoErrors: true },
  );
});

it('waits for the stored cards through a bad moment', async () => {
  Object.assign(gateway, { accounts: [card('good')], isDown: true });
  const { result } = await open({ defaultAccountIdentifier: 'good' });
  expect(result.current.loading).toBe(true);
  gateway.isDown = false;
  await waitFor(() => expect(result.current.checkoutPaymentMethodId).toBe('good'), {
    timeout: 3000,
  });
  expect(result.current.loading).toBe(false);
});

it('speaks of a list that can’t be had only to a guest who has asked for it', async () => {
  gateway.accounts = [card('good')];
  const { result } = await open({}, NO_WALLETS);
  gateway.isDown = true;
  await act(() => result.current.refreshPaymentMethods());
  expect(result.current.paymentFailure).toBeUndefined();
  await act(() => result.current.getPaymentMethods());
  expect(result.current.paymentFailure).toBeDefined();
});

it('knows what is left on a gift card that has paid elsewhere while the app was away', async () => {
  const listen = jest.spyOn(appState, 'onAppStateChange');
  gateway.accounts = [giftCard(2500)];
  const { result } = await open();
  gateway.accounts = [giftCard(300)];
  listen.mock.lastCall![0]('active');
  await settle();
  expect(result.current.getPrepaidPaymentMethod()?.prepaid?.currentBalance).toBe(300);
});

it('takes nobody whose record is missing for a guest without cards', async () => {
  const { result, changeApp } = await open();
  const auth = { user: null, isAuthenticated: true, updateUserInfo };
  changeApp({ auth: { ...auth, loading: true } });
  expect(result.current).toMatchObject({ loading: true, haveAccountsFailed: false });
  changeApp({ auth: { ...auth, loading: false } });
  expect(result.current).toMatchObject({ loading: false, haveAccountsFailed: true });
});

describe('a card for one order', () => {
  const state = { ...initialPaymentState(), cardNumber: '4242424242424242', cvv: '987' };
  const encryptionResult = { cryptCard: 'crypt' } as PageEncryptionResult;

  it('is listed, stored without what could pay, and gone with its guest', async () => {
    gateway.accounts = [card('good')];
    const { result, changeApp, rerender } = await open({ defaultAccountIdentifier: 'good' });
    act(() => {
      result.current.storePaymentDetails({ state, encryptionResult });
      result.current.setCheckoutPaymentMethodId('addNewCard');
    });
    expect(result.current.checkoutPaymentMethod?.credit?.alias).toBe('4242');
    const before = result.current;
    rerender(undefined);
    expect(result.current).toBe(before);
    const stored = JSON.stringify(WebLocalStorage.getItem(StorageKeys.PAYMENT));
    expect(stored).toContain('"expiry"');
    expect(stored).not.toMatch(/4242|987|crypt/);

    // To change their account, guests sign in once more.
    const nobody = { user: null, isAuthenticated: false, updateUserInfo };
    changeApp({ auth: { ...nobody, isReAuthenticating: true } });
    await settle();
    changeApp(signedIn({ defaultAccountIdentifier: 'good' }));
    await settle();
    expect(result.current.checkoutPaymentMethodId).toBe('addNewCard');

    changeApp({ auth: nobody });
    await settle();
    changeApp(signedIn({ defaultAccountIdentifier: 'good' }));
    await settle();
    expect(result.current.paymentDetails).toEqual({});
    expect(result.current.checkoutPaymentMethodId).toBe('good');
    expect(idsOf(result.current.paymentMethods)).not.toContain('addNewCard');
  });

  it('that nobody has entered gives way to the default, or to a wallet', async () => {
    gateway.accounts = [card('good'), giftCard(500)];
    const { result } = await open({ defaultAccountIdentifier: 'good' });
    act(() => result.current.setCheckoutPaymentMethodId('addNewCard'));
    await settle();
    expect(result.current.checkoutPaymentMethodId).toBe('good');
    expect(updateUserInfo).not.toHaveBeenCalled();

    jest.spyOn(googlePay, 'isSupported').mockReturnValue(true);
    const ability = { available: true, hasCards: true };
    jest.spyOn(googlePay, 'canMakePayments').mockResolvedValue(ability);
    const withWallet = await open({ defaultAccountIdentifier: 'good' });
    act(() => withWallet.result.current.setCheckoutPaymentMethodId('addNewCard'));
    await settle();
    expect(withWallet.result.current.defaultPaymentMethodId).toBe('GOOGLE_PAY');
  });
});

const cardInput = {
  billingAddress: {
    country: null,
    postalCode: '33132',
    unitNumber: null,
    locality: null,
    region: null,
    streetAddress: null,
  },
  cardNumber: '5555555555554444',
  cardType: 'MASTERCARD',
  expiryDate: { month: '12', year: '40' },
  nameOnCard: 'Ann',
  securityCode: '123',
};

const addedCard = () => {
  const { prepaid: _prepaid, paypal: _paypal, ...added } = card('new', '40', '4444');
  return { addCreditAccount: { ...added, credit: { ...added.credit, billingAddress: null } } };
};

it('replaces a card: the old one goes once, and the new one pays', async () => {
  gateway.accounts = [card('good'), giftCard(500)];
  gateway.onChange = (name) => {
    if (name === 'deletePaymentMethod') {
      gateway.accounts = gateway.accounts.filter((one) => one?.accountIdentifier !== 'good');
      return { deletePaymentMethod: { __typename: 'DeletedPaymentMethod', success: true } };
    }
    const { prepaid: _prepaid, paypal: _paypal, ...added } = card('new', '40', '4444');
    gateway.accounts = [...gateway.accounts, { ...card('new', '40', '4444'), fdAccountId: 'fd' }];
    return {
      addCreditAccount: {
        ...added,
        // It may tell no more than the processor's id.
        accountIdentifier: null,
        fdAccountId: 'fd',
        credit: { ...added.credit, billingAddress: null },
      },
    };
  };
  const tellAnalytics = jest.spyOn(identity, 'updateAmplitudeUserAttributes');
  const { result } = await open({ defaultAccountIdentifier: 'good' }, NO_WALLETS);
  const replacement = { ...cardInput, accountToDelete: 'good' };
  await act(async () => expect(await result.current.addPaymentMethod(replacement)).toBe('new'));
  expect(tellAnalytics).toHaveBeenCalledWith({ ccToken: 'new' });
  expect(gateway.changes).toEqual(['deletePaymentMethod', 'AddCreditAccount']);
  expect(idsOf(result.current.paymentMethods)).toEqual(['gift', 'new']);
  expect(result.current.checkoutPaymentMethodId).toBe('new');
  expect(result.current.loading).toBe(false);
});

it.each([
  [true, 'is told of'],
  [false, 'was deleted on another phone'],
])('a card that the gateway doesn’t delete (still there: %p) %s', async (isThere) => {
  gateway.accounts = [card('good')];
  const { result } = await open();
  gateway.onChange = () => {
    if (!isThere) gateway.accounts = [];
    return { deletePaymentMethod: { __typename: 'DeletedPaymentMethod', success: false } };
  };
  await act(() => result.current.deletePaymentMethod('good'));
  expect(Boolean(result.current.paymentFailure)).toBe(isThere);
  expect(idsOf(result.current.paymentMethods).includes('good')).toBe(isThere);
});

it.each([null, { __typename: 'MergedPrepaid', storedPaymentMethodId: null, prepaidDetails: null }])(
  'takes no gift card for the guest’s that the gateway has not taken: %p',
  async (mergePrepaid) => {
    gateway.accounts = [card('good')];
    gateway.onChange = () => ({ mergePrepaid });
    const { result } = await open();
    const sourceCardNumber = '6006491111111111';
    await act(() =>
      expect(result.current.mergePrepaidCardBalances({ sourceCardNumber })).rejects.toThrow(
        'not taken',
      ),
    );
    expect(result.current.checkoutPaymentMethodId).toBe('good');
  },
);

it.each([
  ['leaves it out', { storedPaymentMethodId: 'gift', prepaidDetails: null }],
  ['was lost', undefined],
])('reads from the gift card itself what has arrived, when the answer %s', async (_what, said) => {
  gateway.accounts = [card('good')];
  gateway.onChange = () => {
    gateway.accounts = [card('good'), giftCard(1500)];
    return said
      ? { mergePrepaid: { __typename: 'MergedPrepaid', ...said } }
      : new Error('Network request failed');
  };
  const { result } = await open();
  await act(() =>
    expect(
      result.current.mergePrepaidCardBalances({ sourceCardNumber: '6006491111111111' }),
    ).resolves.toEqual({ storedPaymentMethodId: 'gift', balance: 1500 }),
  );
  expect(result.current.checkoutPaymentMethodId).toBe('gift');
});

it('asks for a list that couldn’t be had once a card was saved, and says so when that fails', async () => {
  Object.assign(gateway, { isDown: true });
  gateway.onChange = () => {
    gateway.accounts = [card('good'), card('new', '40', '4444')];
    return addedCard();
  };
  const { result } = await open({ defaultAccountIdentifier: 'good' }, NO_WALLETS);
  await act(async () => expect(await result.current.addPaymentMethod(cardInput)).toBe('new'));
  await settle();
  expect(result.current.paymentFailure?.message).toMatch(/card was saved/);
  gateway.isDown = false;
  act(() => result.current.dismissPaymentFailure());
  await settle();
  expect(result.current.checkoutPaymentMethod?.credit?.alias).toBe('4444');
});

it('keeps a card once, though it got no answer and had to be saved again', async () => {
  const { result } = await open();
  gateway.onChange = () => {
    Object.assign(gateway, { accounts: [card('new', '40', '4444')], isDown: true });
    return new Error('Network request failed');
  };
  jest.useFakeTimers();
  const press = () =>
    act(async () => {
      const id = result.current.addPaymentMethod(cardInput).catch(() => 'failed');
      await jest.advanceTimersByTimeAsync(10_000);
      return id;
    });
  try {
    expect(await press()).toBe('failed');
    gateway.isDown = false;
    expect(await press()).toBe('new');
    expect(gateway.changes).toEqual(['AddCreditAccount']);
  } finally {
    jest.useRealTimers();
  }
});

describe('loading a gift card', () => {
  const reload = {
    countryCode: 'US' as const,
    fdAccountId: 'good',
    fundValue: 1000,
    prepaidFdAccountId: 'gift',
    prepaidBalance: 500,
  };

  it.each([
    ['the answer was lost', new Error('Network request failed')],
    ['the answer names no balance', { prepaidsReload: { currentBalance: null } }],
  ])('counts when the money has come, though %s', async (_what, answer) => {
    gateway.accounts = [card('good'), giftCard(500)];
    gateway.onChange = () => {
      gateway.accounts = [card('good'), giftCard(1500)];
      return answer;
    };
    const { result } = await open();
    await act(async () => expect(await result.current.reloadPrepaidCard(reload)).toBe(1500));
    expect(gateway.changes).toEqual(['PrepaidsReload']);
    expect(result.current.paymentFailure).toBeUndefined();
    expect(
      result.current.getBalanceFromPaymentMethods(result.current.getPrepaidPaymentMethod()),
    ).toBe(1500);
  });

  it('counts when the money has come, though the cards can not be fetched afterwards', async () => {
    gateway.accounts = [card('good'), giftCard(500)];
    gateway.onChange = () => {
      gateway.isForgetful = true;
      return { prepaidsReload: { __typename: 'PrepaidsReload', currentBalance: 1500 } };
    };
    const { result } = await open();
    await act(async () => expect(await result.current.reloadPrepaidCard(reload)).toBe(1500));
    expect(result.current.paymentFailure).toBeUndefined();
  });

  it('takes no more money before it is known what became of the last', async () => {
    gateway.accounts = [card('good'), giftCard(500)];
    const { result } = await open();
    gateway.onChange = () => {
      Object.assign(gateway, { accounts: [card('good'), giftCard(1500)], isDown: true });
      return new Error('Network request failed');
    };
    jest.useFakeTimers();
    const press = () =>
      act(async () => {
        const balance = result.current.reloadPrepaidCard(reload);
        await jest.advanceTimersByTimeAsync(10_000);
        return balance;
      });
    try {
      expect([await press(), await press()]).toEqual([undefined, undefined]);
      expect(result.current.paymentFailure?.message).toMatch(/check your gift card balance/);
      gateway.isDown = false;
      expect(await press()).toBe(1500);
      expect(gateway.changes).toEqual(['PrepaidsReload']);
    } finally {
      jest.useRealTimers();
    }
  });

  it.each([
    [9500, 'SOME_ERROR', 'up to $100'],
    [500, 'SOME_ERROR', 'reload your gift card'],
    [500, 'PAYMENTS_DECLINED_ERROR', 'declined'],
  ])('says why it was refused (balance %p, %s)', async (prepaidBalance, code, words) => {
    gateway.onChange = () => new GraphQLError('No', { extensions: { code } });
    const { result } = await open();
    await act(async () =>
      expect(await result.current.reloadPrepaidCard({ ...reload, prepaidBalance })).toBeUndefined(),
    );
    const { title, message } = result.current.paymentFailure!;
    expect(`${title} ${message}`).toMatch(new RegExp(words.replace('$', '\\$'), 'i'));
  });
});

describe('a change whose answer is not there in time', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => {
    jest.useRealTimers();
    gateway.slowMs = 0;
  });
  const pass = (milliseconds: number) =>
    act(async () => jest.advanceTimersByTimeAsync(milliseconds));
  const openNow = async () => {
    const view = renderHookInApp(usePayment, { ...signedIn(), providers: createProviders() });
    await pass(100);
    return view;
  };

  it('is waited for by the next press, and sent once', async () => {
    gateway.accounts = [card('good'), giftCard(500)];
    const { result } = await openNow();
    gateway.slowMs = 40_000;
    gateway.onChange = () => ({
      prepaidsReload: { __typename: 'PrepaidsReload', currentBalance: 1500 },
    });
    const told: unknown[] = [];
    const press = () =>
      act(async () => {
        const request = {
          countryCode: 'US' as const,
          fdAccountId: 'good',
          fundValue: 1000,
          prepaidFdAccountId: 'gift',
          prepaidBalance: 500,
        };
        void result.current.reloadPrepaidCard(request).then((balance) => told.push(balance));
      });
    await press();
    await pass(30_000);
    expect(told).toEqual([undefined]);
    expect(result.current.paymentFailure?.message).toMatch(/check your gift card balance/);
    await press();
    await pass(5000);
    expect(told).toHaveLength(1);
    gateway.accounts = [card('good'), giftCard(1500)];
    await pass(10_000);
    expect(told).toEqual([undefined, 1500]);
    expect(gateway.changes).toEqual(['PrepaidsReload']);
  });

  it('has moved another gift card’s money once, and moves that of a card whose number ends alike', async () => {
    gateway.accounts = [giftCard(500)];
    const { result } = await openNow();
    gateway.slowMs = 40_000;
    gateway.onChange = () => ({
      mergePrepaid: {
        __typename: 'MergePrepaid',
        storedPaymentMethodId: 'gift',
        prepaidDetails: { __typename: 'PrepaidDetails', balance: 3000 },
      },
    });
    const told: unknown[] = [];
    const merge = (sourceCardNumber: string) =>
      act(async () => {
        const merging = result.current.mergePrepaidCardBalances({ sourceCardNumber });
        void merging.then(({ balance }) => told.push(balance)).catch(() => told.push('failed'));
      });
    await merge('6006491111111111');
    await pass(35_000);
    gateway.accounts = [giftCard(3000)];
    await pass(10_000);
    expect(result.current.getPrepaidPaymentMethod()?.prepaid?.currentBalance).toBe(3000);
    await merge('6006491111111111');
    await pass(1000);
    expect(told).toEqual(['failed', 3000]);
    expect(gateway.changes).toHaveLength(1);
    await merge('6006492222221111');
    expect(gateway.changes).toHaveLength(2);
  });

  it('keeps one card of two presses, and two cards whose numbers end alike', async () => {
    const { result } = await openNow();
    gateway.slowMs = 5000;
    gateway.onChange = () => {
      gateway.accounts = [card('new', '40', '4444')];
      return addedCard();
    };
    const ids: string[] = [];
    const add = (year: string) =>
      act(async () => {
        const input = { ...cardInput, expiryDate: { month: '12', year } };
        void result.current.addPaymentMethod(input).then((id) => ids.push(id));
      });
    await add('40');
    await pass(1000);
    await add('40');
    await pass(10_000);
    expect(ids).toEqual(['new', 'new']);
    expect(gateway.changes).toHaveLength(1);
    await add('41');
    await pass(10_000);
    expect(gateway.changes).toHaveLength(2);
  });

  it('means nothing to the next guest, who holds the same card', async () => {
    const { result, changeApp } = await openNow();
    gateway.onChange = () => new Error('Its guest has left');
    let outcome = '';
    await act(async () => {
      const adding = result.current.addPaymentMethod(cardInput);
      adding.catch(() => (outcome = 'failed'));
    });
    changeApp({ auth: { user: null, isAuthenticated: false, updateUserInfo } });
    gateway.accounts = [card('theirs', '40', '4444')];
    await pass(100);
    changeApp(signedIn());
    await pass(10_000);
    expect(outcome).toBe('failed');
  });
});
