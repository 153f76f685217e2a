import { store } from '@/state/global-state';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { useGuestPhoneNumber } from './use-guest-phone-number';

it('gives the order the number of the account, in digits', () => {
  const user = { details: { phoneNumber: '+1 (416) 555-0123' } };
  renderHookInApp(useGuestPhoneNumber, { auth: { user } });
  expect(store.getState().orderDetails.orderPhoneNumber).toBe('+14165550123');
});
