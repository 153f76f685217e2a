import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { RuvProvider } from '@/ruv/provider';
import { theme } from '@/ruv/themes/theme';
import { lineOf } from '@/state/cart/test-lines';
import { actions, store } from '@/state/global-state';

import { renderInApp } from '../../../tools/jest/render-in-app';

import { RemoveUnavailableItemsModal } from './remove-unavailable-items-modal';

jest.mock('@/components/modal', () => ({
  Modal: ({ footer }: { footer: ReactNode }) => footer,
}));
const mockRemoveOffer = jest.fn();
jest.mock('@/state/order/use-remove-applied-offer', () => ({
  useRemoveAppliedOffer: () => mockRemoveOffer,
}));
jest.mock('@/state/cart/operations/use-cart-operations', () => ({
  useCartOperations: () => ({ removeAllFromCart: () => {} }),
}));

it('takes along only the offers that the guest can do nothing about', () => {
  const problems = {
    'spend $10': 'below-minimum-spend',
    'pay by Visa': 'invalid-payment-method',
    'sold elsewhere': 'not-available-in-store',
  };
  const applied = [...Object.keys(problems), 'good'].map((id) => ({ id, cartId: id }));
  const feedback = Object.entries(problems).map(([id, code]) => [id, [{ code }]]);
  store.dispatch(actions.loyalty.setAppliedOffers(applied as never));
  store.dispatch(actions.loyalty.setOffersFeedbackMap(Object.fromEntries(feedback)));
  renderInApp(
    <RuvProvider theme={theme}>
      <RemoveUnavailableItemsModal unavailableCartEntries={[lineOf('burger')]} />
    </RuvProvider>,
    { order: { setUnavailableCartEntries: () => {} } },
  );
  fireEvent.press(screen.getByText('OK'));
  expect(mockRemoveOffer.mock.calls.map(([{ id }]) => id)).toEqual(['sold elsewhere']);
});
