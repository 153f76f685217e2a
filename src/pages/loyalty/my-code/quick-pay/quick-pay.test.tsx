import { act } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { useState } from 'react';

import { InRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import type { PaymentAccount } from '@/state/payment/payment-kinds';

import { renderHookInApp, type AppAround } from '../../../../../tools/jest/render-in-app';

import { useQuickPayState } from './use-quick-pay-state';

interface Setting {
  enabled: boolean;
  storedPaymentMethodId?: string;
}

/** What the gateway holds. */
let mockSetting: Setting;
let mockIsDown = false;
const mockUseState = useState;
const mockUpdate = jest.fn();
jest.mock('@/generated/graphql-gateway', () => ({
  ...jest.requireActual('@/generated/graphql-gateway'),
  useLoyaltyUserQuery: () => {
    const [answer, setAnswer] = mockUseState(mockIsDown ? undefined : mockSetting);
    const toData = (idPay?: Setting) => ({ data: { loyaltyUserV2: { idPay } } });
    const refetch = async () => {
      setAnswer(mockSetting);
      return toData(mockSetting);
    };
    return { ...toData(answer), error: answer ? undefined : 'down', loading: false, refetch };
  },
  useLoyaltyUpdateIdAndPayMutation: () => [mockUpdate, { loading: false }],
}));
jest.mock('@/components/toaster', () => ({ toaster: { negative: jest.fn() } }));

const card = (id: string, expiryYear = '99'): PaymentAccount =>
  ({
    accountIdentifier: id,
    fdAccountId: `fd-${id}`,
    credit: { cardType: 'VISA', expiryMonth: '12', expiryYear },
  }) as PaymentAccount;
const gold = card('gold');
const blue = card('blue');
const old = card('old', '20');

/** What the gateway was told, one text for each time. */
const takeSent = () => {
  const sent = mockUpdate.mock.calls.map(([{ variables }]) => {
    const { enabled, storedPaymentMethodId } = variables.idAndPayInput as Setting;
    return `${enabled ? 'on' : 'off'} ${storedPaymentMethodId ?? 'none'}`;
  });
  mockUpdate.mockClear();
  return sent;
};

const withCards = (paymentMethods: PaymentAccount[], more: object = {}): AppAround => ({
  payment: {
    paymentMethods,
    loading: false,
    haveAccountsFailed: false,
    cardAddedForQuickPay: '',
    setCardAddedForQuickPay: () => {},
    ...more,
  },
});

/** As when somebody else signs in. */
let forget = () => {};

async function open(setting: Setting, around: AppAround) {
  mockSetting = setting;
  const view = renderHookInApp(useQuickPayState, {
    auth: { user: { loyaltyId: 'ann' }, loading: false },
    ...around,
    providers: [
      function Redemption({ children }) {
        const [isQuickPayEnabled, setIsQuickPayEnabled] = useState<boolean>();
        forget = () => setIsQuickPayEnabled(undefined);
        const value = { isQuickPayEnabled, setIsQuickPayEnabled } as never;
        return (
          <InRestaurantRedemptionContext value={value}>{children}</InRestaurantRedemptionContext>
        );
      },
    ],
  });
  await act(async () => {});
  return view;
}

beforeEach(() => {
  mockUpdate.mockReset();
  mockUpdate.mockImplementation(async ({ variables }) => ({
    data: { loyaltyUpdateIdAndPay: { enabled: variables.idAndPayInput.enabled } },
  }));
});

it.each<[string, Setting, AppAround, string[], boolean]>([
  [
    'a stored card stays',
    { enabled: true, storedPaymentMethodId: 'gold' },
    withCards([gold, blue]),
    [],
    true,
  ],
  [
    'by either of its ids',
    { enabled: true, storedPaymentMethodId: 'fd-gold' },
    withCards([gold]),
    [],
    true,
  ],
  [
    'a deleted one no longer pays',
    { enabled: true, storedPaymentMethodId: 'gone' },
    withCards([blue]),
    ['off blue'],
    false,
  ],
  [
    'nor does any without cards',
    { enabled: true, storedPaymentMethodId: 'gone' },
    withCards([]),
    ['off none'],
    false,
  ],
  [
    'cards that are on their way are waited for',
    { enabled: true, storedPaymentMethodId: 'gold' },
    withCards([], { loading: true }),
    [],
    false,
  ],
  [
    'cards that nobody knows are not gone',
    { enabled: true, storedPaymentMethodId: 'gold' },
    withCards([], { haveAccountsFailed: true }),
    [],
    false,
  ],
])('%s', async (_what, setting, around, sent, isOn) => {
  const { result } = await open(setting, around);
  expect(takeSent()).toEqual(sent);
  expect(result.current.isQuickPayEnabled).toBe(isOn);
});

it('shows what the gateway has confirmed, and can always be switched off', async () => {
  const { result } = await open({ enabled: true, storedPaymentMethodId: 'old' }, withCards([old]));
  mockUpdate.mockRejectedValueOnce(new Error('down'));
  await act(async () => result.current.handleToggle());
  expect(result.current.isQuickPayEnabled).toBe(true);
  await act(async () => result.current.handleToggle());
  expect(result.current.isQuickPayEnabled).toBe(false);
  expect(takeSent()).toEqual(['off old', 'off old']);
  // Such a card can't pay.
  await act(async () => result.current.handleToggle());
  expect(takeSent()).toEqual([]);
});

it('shows the card that will pay when the answer to its choice was lost', async () => {
  const { result } = await open(
    { enabled: true, storedPaymentMethodId: 'gold' },
    withCards([gold, blue]),
  );
  mockUpdate.mockImplementationOnce(async ({ variables }) => {
    mockSetting = variables.idAndPayInput;
    throw new Error('cut');
  });
  act(() => result.current.handleSelection('blue'));
  // Until that is settled, no other card may overtake it.
  await act(async () => result.current.handleSelection('gold'));
  expect(takeSent()).toEqual(['on blue']);
  expect(result.current).toMatchObject({ selectedId: 'blue', isQuickPayEnabled: true });
});

it('shows with each visit what the till will charge, also when that has changed meanwhile', async () => {
  // The other card was added on another phone.
  const refreshPaymentMethods = async () => changeApp(withCards([gold, blue]));
  const cards = withCards([gold], { refreshPaymentMethods });
  const { result, changeApp } = await open(
    { enabled: false, storedPaymentMethodId: 'gold' },
    cards,
  );
  mockSetting = { enabled: true, storedPaymentMethodId: 'blue' };
  for (const isFocused of [false, true]) {
    jest.mocked(useIsFocused).mockReturnValue(isFocused);
    changeApp(cards);
    await act(async () => {});
    expect(result.current.isQuickPayEnabled).toBe(isFocused);
  }
  expect(result.current.selectedId).toBe('blue');
  expect(takeSent()).toEqual([]);
});

it('shows what the till will charge to a guest who is back after another one', async () => {
  const setting = { enabled: true, storedPaymentMethodId: 'gold' };
  const { result } = await open(setting, withCards([gold]));
  act(() => forget());
  expect(result.current.isQuickPayEnabled).toBe(true);
  expect(takeSent()).toEqual([]);
});

it('shows what the till will charge as soon as the gateway is well again', async () => {
  jest.useFakeTimers();
  mockIsDown = true;
  const setting = { enabled: true, storedPaymentMethodId: 'gold' };
  const { result } = await open(setting, withCards([gold]));
  expect(result.current.isQuickPayEnabled).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current.isQuickPayEnabled).toBe(true);
  mockIsDown = false;
  jest.useRealTimers();
});

it('takes a card that was added for it, as soon as and wherever the list holds it', async () => {
  const setting = { enabled: false, storedPaymentMethodId: 'gold' };
  const { result, changeApp } = await open(setting, withCards([gold]));
  const added = {
    cardAddedForQuickPay: 'blue',
    setCardAddedForQuickPay: () => queueMicrotask(() => changeApp(withCards([blue, gold]))),
  };
  changeApp(withCards([gold], added));
  changeApp(withCards([blue, gold], added));
  await act(async () => {});
  expect(takeSent()).toEqual(['on blue']);
  expect(result.current).toMatchObject({ selectedId: 'blue', isQuickPayEnabled: true });
});

it('a card deleted while the tab lives on no longer pays', async () => {
  const { result, changeApp } = await open(
    { enabled: true, storedPaymentMethodId: 'gold' },
    withCards([gold, blue]),
  );
  changeApp(withCards([blue]));
  await act(async () => {});
  expect(takeSent()).toEqual(['off blue']);
  expect(result.current).toMatchObject({ selectedId: 'blue', isQuickPayEnabled: false });
});

it('a card replaced for the till is the one that pays', async () => {
  const { result, changeApp } = await open(
    { enabled: true, storedPaymentMethodId: 'gold' },
    withCards([gold]),
  );
  changeApp(withCards([], { loading: true }));
  await act(async () => {});
  changeApp(
    withCards([blue], {
      cardAddedForQuickPay: 'blue',
      setCardAddedForQuickPay: () => queueMicrotask(() => changeApp(withCards([blue]))),
    }),
  );
  await act(async () => {});
  expect(takeSent()).toEqual(['on blue']);
  expect(result.current).toMatchObject({ selectedId: 'blue', isQuickPayEnabled: true });
});
