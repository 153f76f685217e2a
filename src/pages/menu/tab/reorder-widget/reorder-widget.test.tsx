import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { of } from 'rxjs';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { useUserOrders } from '@/state/order/use-user-orders';

import { renderInApp } from '../../../../../tools/jest/render-in-app';

import { MenuReorderWidget } from '.';

const mockUseUserOrders = useUserOrders;
jest.mock('./use-last-order', () => ({
  useLastOrderAvailableToReorder: () => mockUseUserOrders({}, 'no-cache').orders[0],
}));
const MockText = Text;
jest.mock('./menu-reorder-card', () => ({
  MenuReorderCard: ({ order }: { order: { tovarOrderId: string } }) => (
    <MockText>{order.tovarOrderId}</MockText>
  ),
}));
jest.mock('@/components/action-sheet', () => ({ ActionsheetWrapper: () => null }));

const order = { __typename: 'UserOrder', tovarOrderId: 'lunch', cart: { cartEntries: [] } };
const ofGuest = { count: 1, resumeAfter: null, orders: [order] };
let userOrders: object | null;
const client = new ApolloClient({
  cache: new InMemoryCache(),
  devtools: { enabled: false },
  link: new ApolloLink(() => of({ data: { userOrders } })),
});
const GatewayProvider = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

it('shows a guest who signs in again their last order, and nobody else', async () => {
  userOrders = ofGuest;
  const { changeApp } = renderInApp(
    <RuvProvider theme={theme}>
      <MenuReorderWidget />
    </RuvProvider>,
    {
      auth: { isAuthenticated: true },
      order: {},
      store: { store: {} },
      providers: [GatewayProvider],
    },
  );
  const signInAgain = () => {
    changeApp({ auth: { isAuthenticated: false } });
    expect(screen.queryByText('lunch')).toBeNull();
    changeApp({ auth: { isAuthenticated: true } });
  };
  await screen.findByText('lunch');
  signInAgain();
  await screen.findByText('lunch');
  userOrders = null;
  signInAgain();
  await waitFor(() => expect(screen.queryByText('lunch')).toBeNull());
});
