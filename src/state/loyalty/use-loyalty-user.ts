import { useAuthContext } from '@/state/auth';
import { selectors, useAppSelector } from '@/state/global-state';

/** The guest's account at the loyalty programme; null until it is loaded. */
export const useLoyaltyUser = () => useAppSelector(selectors.loyalty.selectLoyaltyUser);

/** Known as soon as the guest is signed in, before the account is loaded. */
export function useLoyaltyUserId() {
  const { user, isSessionLoading } = useAuthContext();
  return { loyaltyUserId: user?.loyaltyId ?? undefined, loading: isSessionLoading };
}
