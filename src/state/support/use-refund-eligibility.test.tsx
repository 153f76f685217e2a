import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { of } from 'rxjs';

import { renderHookInApp } from '../../../tools/jest/render-in-app';

import { useRefundEligibility } from './use-refund-eligibility';

jest.mock('@/state/amplitude/log-event');

it('says no longer that an order is being delivered once it has arrived', async () => {
  let ineligibilityReason: string | null = 'ORDER_BEING_DELIVERED';
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    devtools: { enabled: false },
    link: new ApolloLink(() =>
      of({
        data: {
          checkRefundEligibility: {
            __typename: 'RefundEligibility',
            eligible: !ineligibilityReason,
            ineligibilityReason,
          },
        },
      }),
    ),
  });
  const Gateway = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const open = () =>
    renderHookInApp(() => useRefundEligibility({ orderId: 'order-1' }), { providers: [Gateway] });

  const first = open();
  await waitFor(() => expect(first.result.current.isDeliveryActive).toBe(true));
  first.unmount();
  ineligibilityReason = null;
  const second = open();
  await waitFor(() =>
    expect(second.result.current).toEqual({
      isDeterminingRefundEligibility: false,
      refundIneligibilityReason: '',
      isDeliveryActive: false,
    }),
  );
});
