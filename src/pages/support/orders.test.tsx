import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { waitFor } from '@testing-library/react-native';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { of } from 'rxjs';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { SupportV2OrdersListPage } from './orders';

jest.mock('@/state/amplitude/log-event');
jest.mock('@/state/support/use-support-data', () => ({
  useSupportData: () => ({ isSupportDataLoading: false }),
}));

it('asks for the guest’s orders at each visit: one may have been placed since the last', async () => {
  let orders: [] | null = [];
  const answer = jest.fn(() =>
    of({
      data: { userOrders: { __typename: 'UserOrders', count: 0, resumeAfter: null, orders } },
    }),
  );
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(answer),
  });
  const Gateway = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  for (const visits of [1, 2]) {
    const { unmount } = renderInApp(
      <SafeAreaInsetsContext.Provider value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
        <SupportV2OrdersListPage />
      </SafeAreaInsetsContext.Provider>,
      { auth: { isAuthenticated: true }, providers: [Gateway] },
    );
    await waitFor(() => expect(answer).toHaveBeenCalledTimes(visits));
    // Without an order to choose, the guest writes at once.
    await waitFor(() => expect(router.replace).toHaveBeenCalledTimes(visits));
    unmount();
    orders = null;
  }
});
