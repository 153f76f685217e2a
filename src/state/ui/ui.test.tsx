import { act } from '@testing-library/react-native';

import type { IsoCountryCode } from '@/generated/graphql-gateway';
import { nativeSplashScreenHiddenDeferred } from '@/utils/splash-screen';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { UIProvider, useUIContext } from '.';
import {
  getCurrencySymbol,
  getFormatCurrencyForLocale,
  getFormatCurrencyForUser,
} from './currency-formatters';

jest.mock('@/platform/splash-screen', () => ({ hideNativeSplash: () => Promise.resolve() }));

const guestOf = (isoCountryCode?: IsoCountryCode) => ({ user: { details: { isoCountryCode } } });
const confirmStore = (isOn: boolean) => ({ enableStoreConfirmationModal: isOn });
const start = () =>
  renderHookInApp(useUIContext, {
    locale: 'fr-CA',
    auth: guestOf(),
    flags: confirmStore(true),
    providers: [UIProvider],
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
  const { result, changeApp } = start();
  const before = result.current.formatCurrencyForUser;
  changeApp({ auth: guestOf('CAN') });
  const inCanada = result.current.formatCurrencyForUser;
  expect(inCanada).not.toBe(before);
  changeApp({ auth: guestOf() });
  expect(result.current.formatCurrencyForUser).toBe(inCanada);
  expect(getFormatCurrencyForUser({ userISOCountryCode: 'CAN', locale: 'fr-CA' })(500)).toMatch(
    /^5,00\s\$$/,
  );
});

it('opens the closed-restaurant dialog only once the splash is gone, in the order of calls', async () => {
  const { result } = start();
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
  const { result, changeApp } = start();
  act(() => result.current.shouldConfirmStoreOnCheckout(false));
  expect(result.current.confirmStoreOnCheckout).toBe(false);

  changeApp({ flags: confirmStore(false) });
  act(() => result.current.shouldConfirmStoreOnCheckout(true));
  changeApp({ flags: confirmStore(true) });
  expect(result.current.confirmStoreOnCheckout).toBe(false);
});
