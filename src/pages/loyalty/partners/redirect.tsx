import { router } from 'expo-router';
import { useEffect } from 'react';

import DrawerPage from '@/components/drawer-page';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { useAuthContext } from '@/state/auth';
import { isActiveMarquellUser } from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { routes } from '@/utils/routing/routes';

import { isLoyaltyUserLoading } from './is-loyalty-user-loading';
import { showOffers } from './leave';

/** Where the partner's links lead: members go on to their offers, others read what they miss. */
export function MarquellRedirect() {
  const { isAuthenticated, isSessionLoading } = useAuthContext();
  const { loyaltyUser, loading } = useLoyaltyUserState();
  const isMember = isAuthenticated && isActiveMarquellUser(loyaltyUser);

  useEffect(() => {
    if (isSessionLoading || loading || isLoyaltyUserLoading()) return;
    if (isMember) showOffers();
    // In place of this page: whoever closes the next one would be sent there again.
    else router.replace(`${routes.marquell}?type=distro`);
  }, [isSessionLoading, loading, isMember]);

  return (
    <DrawerPage>
      <LoyaltyLoader />
    </DrawerPage>
  );
}
