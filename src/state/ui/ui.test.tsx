import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useFlag } from '@/state/launchdarkly';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { UIProvider, useUIContext } from '.';
import {
  getCurrencySymbol,
  getFormatCurrencyForLocale,
  getFormatCurrencyForUser,
} from './currency-formatters';

jest.mock('@/platform/splash-screen', () => ({ hideNativeSplash: () => Promise.resolve() }));
jest.mock('@/state/auth', () => ({ useAuthContext: jest.fn() }));
jest.mock('@/state/intl', () => ({ useLocale: jest.fn() }));
jest.mock('@/state/launchdarkly', () => ({ LaunchDarklyFlag: {}, useFlag: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => <UIProvider>{children}</UIProvider>;
const signIn = (isoCountryCode?: string) =>
  jest.mocked(useAuthContext).mockReturnValue({ user: { details: { isoCountryCode } } } as never);

beforeEach(() => {
  signIn();
  jest.mocked(useLocale).mockReturnValue({
    language: 'fr',
    region: 'CA',
    locale: 'fr-CA',
  } as never);
  jest.mocked(useFlag).mockReturnValue(true as never);
});

it.each([
  [{ userISOCountryCode: 'CAN', language: 'fr', region: 'CA' }, '12,50 $'],
  [{ userISOCountryCode: 'USA', language: 'en', region: 'US' }, '$12.50'],
  [{ userISOCountryCode: 'XXX', language: 'en', region: 'CA' }, '$12.50'],
])('formats a price for %o', (inputs, text) => {
  const format = getFormatCurrencyForLocale(inputs);
  expect(format(1250).replace(/\s/g, ' ')).toBe(text);
  expect(getCurrencySymbol(format)).toBe('$');
});

it("shows balances in the money of the guest's country, also after sign-out", () => {
  const { result, rerender } = renderHook(useUIContext, { wrapper });
  const before = result.current.formatCurrencyForUser;
  signIn('CAN');
  rerender({});
  const inCanada = result.current.formatCurrencyForUser;
  expect(inCanada).not.toBe(before);
  signIn();
  rerender({});
  expect(result.current.formatCurrencyForUser).toBe(inCanada);
  expect(getFormatCurrencyForUser({ userISOCountryCode: 'CAN', locale: 'fr-CA' })(500)).toMatch(
    /^5,00\s\$$/,
  );
});

it('opens the closed-restaurant dialog only once the splash is gone, in the order of calls', async () => {
  const { result } = renderHook(useUIContext, { wrapper });
  act(() => result.current.setIsStoreOrderUnavailableDialogOpen(true));
  expect(result.current.isStoreOrderUnavailableDialogOpen).toBe(false);
  await act(async () => nativeSplashScreenHiddenDeferred.resolve());
  expect(result.current.isStoreOrderUnavailableDialogOpen).toBe(true);
  await act(async () => {
    result.current.setIsStoreOrderUnavailableDialogOpen(true);
    result.current.setIsStoreOrderUnavailableDialogOpen(false);
  });
  expect(result.current.isStoreOrderUnavailableDialogOpen).toBe(false);
});

it('confirms the restaurant only while the flag is on, as last wanted under it', () => {
  const { result, rerender } = renderHook(useUIContext, { wrapper });
  act(() => result.current.shouldConfirmStoreOnCheckout(false));
  expect(result.current.confirmStoreOnCheckout).toBe(false);

  jest.mocked(useFlag).mockReturnValue(false as never);
  rerender({});
  act(() => result.current.shouldConfirmStoreOnCheckout(true));
  jest.mocked(useFlag).mockReturnValue(true as never);
  rerender({});
  expect(result.current.confirmStoreOnCheckout).toBe(false);
});
