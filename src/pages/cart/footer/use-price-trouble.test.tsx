import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';

import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';
import { ServiceMode } from '@/state/service-mode/modes';
import { createTestStore } from '@/state/store/test-store';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { CartContext, emptyCartContext } from '../context';
import { useCartPricing } from '../context-hooks/use-cart-pricing';
import { usePriceTrouble } from './use-price-trouble';

const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: ApolloLink.empty(),
});
const Client = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);
const Cart = ({ children }: { children: ReactNode }) => {
  const pricing = useCartPricing({ isHydrationPending: false });
  return <CartContext value={{ ...emptyCartContext, ...pricing }}>{children}</CartContext>;
};

it("lets the guest ask for the restaurant's prices again when they haven't come", () => {
  store.dispatch(actions.ordering.addCartEntry(lineOf('burger')));
  const refetchPosData = jest.fn();
  const restaurant = {
    store: createTestStore(),
    isStoreOpenAndAvailable: true,
    prices: null,
    refetchPosData,
  };
  const { result, changeApp } = renderHookInApp(usePriceTrouble, {
    flags: { 'enable-one-menu': false },
    auth: { isAuthenticated: true },
    experiments: { variant: () => false },
    order: { deliveryAddress: {} },
    serviceMode: { serviceMode: ServiceMode.TAKEOUT },
    store: { ...restaurant, isPosDataLoading: true },
    providers: [Client, Cart],
  });
  expect(result.current.canAskAgain).toBe(false);
  changeApp({ store: { ...restaurant, isPosDataLoading: false } });
  expect(result.current.isPriceMissing).toBe(true);
  result.current.askAgain();
  expect(refetchPosData).toHaveBeenCalled();
});
