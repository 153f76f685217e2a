import { getNonce } from '@/remote/card-processor/get-nonce';
import type { Event } from '@/state/order/placement/machine';
import { placement } from '@/state/order/placement/placement';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { requestCashAppCard } from './request-cash-app-card';
import { useCashAppPayment } from './use-cash-app-payment';

let mockGuest = 'ann';
jest.mock('@/utils/cognito/use-cognito-id', () => ({ useCognitoId: () => mockGuest }));
jest.mock('@/remote/card-processor/get-nonce', () => ({ getNonce: jest.fn() }));
jest.mock('./request-cash-app-card', () => ({ requestCashAppCard: jest.fn() }));

it('takes the money from a guest once, until an order has used it', async () => {
  const card = { cardNumber: '4242424242424242', cvc: '123', expiryMonth: 1, expiryYear: 40 };
  jest.mocked(requestCashAppCard).mockResolvedValue(card);
  const getEncryptionDetails = async () => ({ fdAccessToken: 'token' });
  const openPage = () =>
    renderHookInApp(useCashAppPayment, { payment: { getEncryptionDetails } as never });
  const sums = { total: 1000, tax: 80 };

  jest.mocked(getNonce).mockRejectedValue(new Error('Network request failed'));
  const first = openPage();
  await expect(first.result.current(sums)).rejects.toThrow('Network');
  first.unmount();
  await expect(openPage().result.current(sums)).rejects.toThrow('Network');
  expect(requestCashAppCard).toHaveBeenCalledTimes(1);

  mockGuest = 'bob';
  jest.mocked(getNonce).mockResolvedValue('nonce');
  await expect(openPage().result.current(sums)).resolves.toMatchObject({ fdNonce: 'nonce' });
  expect(requestCashAppCard).toHaveBeenCalledTimes(2);

  const order = { id: 'lunch', cents: 1000 };
  const commit = (...answers: Event[]) => {
    const paid: Event[] = [
      { type: 'pressed', order },
      { type: 'prepared', payment: {} as never },
    ];
    [...paid, ...answers].forEach(placement.happen);
  };
  commit({ type: 'committed', answer: 'unsent' });
  await openPage().result.current(sums);
  expect(requestCashAppCard).toHaveBeenCalledTimes(2);
  commit({ type: 'committed', answer: 'taken' }, { type: 'looked', progress: 'placed', took: 0 });
  await openPage().result.current(sums);
  expect(requestCashAppCard).toHaveBeenCalledTimes(3);
});
