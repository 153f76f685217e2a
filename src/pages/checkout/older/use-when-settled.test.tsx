import { act, renderHook } from '@testing-library/react-native';
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

import { createLateProvider } from '@/utils/create-late-provider';
import { noop } from '@/utils/noop';

import { CheckoutContext } from '../state/context';
import type { CheckoutValue } from '../state/use-checkout-value';

import { useWhenSettled } from './use-when-settled';

const NOT_LOADED = { method: '', choose: noop as (method: string) => void };
const Payment = createContext(NOT_LOADED);
const PaymentProvider = createLateProvider(Payment, NOT_LOADED, () => {
  const [method, choose] = useState('card');
  return useMemo(() => ({ method, choose }), [method]);
});

it.each([
  ['pays with the method that the same press has chosen', 0, [['PAYPAL', 'PAYPAL']]],
  ['orders nothing long after the press', 60_000, []],
])('%s', (_what, waited, paid) => {
  const checkout = { isCheckoutLoading: waited > 0 } as CheckoutValue;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <PaymentProvider>
      <CheckoutContext.Provider value={{ ...checkout }}>{children}</CheckoutContext.Provider>
    </PaymentProvider>
  );
  const pay = jest.fn();
  const { result, rerender } = renderHook(
    () => {
      const { method, choose } = useContext(Payment);
      return { choose, goOn: useWhenSettled((wanted) => pay(wanted, method)) };
    },
    { wrapper },
  );
  act(() => {
    result.current.choose('PAYPAL');
    result.current.goOn({ id: 'PAYPAL', at: Date.now() - waited });
  });
  checkout.isCheckoutLoading = false;
  rerender(undefined);
  expect(pay.mock.calls).toEqual(paid);
});
