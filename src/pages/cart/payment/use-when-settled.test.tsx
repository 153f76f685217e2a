import { act, renderHook } from '@testing-library/react-native';
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';

import { CheckoutContext } from '@/pages/checkout/state/context';
import type { CheckoutValue } from '@/pages/checkout/state/use-checkout-value';
import { createLateProvider } from '@/utils/create-late-provider';
import { noop } from '@/utils/noop';

import { useWhenSettled } from './use-when-settled';

const NOT_LOADED = { method: '', choose: noop as (method: string) => void };
const Payment = createContext(NOT_LOADED);
const PaymentProvider = createLateProvider(Payment, NOT_LOADED, () => {
  const [method, choose] = useState('card');
  return useMemo(() => ({ method, choose }), [method]);
});
const wrapper = ({ children }: { children: ReactNode }) => (
  <PaymentProvider>
    <CheckoutContext.Provider value={{ isCheckoutLoading: false } as CheckoutValue}>
      {children}
    </CheckoutContext.Provider>
  </PaymentProvider>
);

it('pays with the method that was chosen by the same press', () => {
  const pay = jest.fn();
  const { result } = renderHook(
    () => {
      const { method, choose } = useContext(Payment);
      return { choose, goOn: useWhenSettled(() => pay(method)) };
    },
    { wrapper },
  );
  act(() => {
    result.current.choose('PAYPAL');
    result.current.goOn();
  });
  expect(pay.mock.calls).toEqual([['PAYPAL']]);
});
