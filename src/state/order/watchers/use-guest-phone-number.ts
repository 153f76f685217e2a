import { useEffect } from 'react';

import { useAuthContext } from '@/state/auth';
import { actions, useAppDispatch, useAppSelector } from '@/state/global-state';
import { removeSeparators } from '@/utils/form-validation/phone-number';

/** The order's phone number is the guest's own until another one is given. */
export function useGuestPhoneNumber(): void {
  const dispatch = useAppDispatch();
  const { user } = useAuthContext();
  const hasNumber = useAppSelector(({ orderDetails }) => Boolean(orderDetails.orderPhoneNumber));
  const phoneNumber = removeSeparators(user?.details?.phoneNumber ?? '');
  useEffect(() => {
    if (hasNumber || !phoneNumber) return;
    dispatch(actions.orderDetails.setOrderDetails({ orderPhoneNumber: phoneNumber }));
  }, [hasNumber, phoneNumber, dispatch]);
}
