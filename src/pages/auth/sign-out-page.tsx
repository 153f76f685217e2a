import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { LoyaltyLoader } from '@/components/loaders/loading-animation';
import { graphQLClient } from '@/remote/graphql/client';
import { useAuthContext } from '@/state/auth';
import { useLocationContext } from '@/state/auth/location';
import { useGeolocation } from '@/state/geolocation';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useUIContext } from '@/state/ui';
import { noop } from '@/utils/noop';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

/** Signs the guest out, forgets what was theirs and leads home, whatever the sign-out gives. */
export function SignOutPage() {
  const router = useRouter();
  const { signOut, setOriginLocation, setModalAuthState } = useAuthContext();
  const { setSignUpEmail } = useLocationContext();
  const { setUserEmail } = useUIContext();
  const { resetStore } = useStoreContext();
  const { selectServiceMode } = useServiceModeContext();
  const { resetInRestaurantRedemption } = useInRestaurantRedemptionContext();
  const { resetCoordinatesManual } = useGeolocation();
  useRumPageView('sign-out', 'Sign Out');

  const leave = useEffectEvent(() => {
    resetStore();
    resetInRestaurantRedemption();
    selectServiceMode(null);
    setOriginLocation(null);
    // The next guest on this phone would find them in the sign-in sheet.
    setModalAuthState({ user: { name: '', email: '' } });
    setSignUpEmail('');
    setUserEmail('');
    // And in the restaurant finder the address that was searched.
    resetCoordinatesManual();
    graphQLClient.resetStore().catch(noop);
    router.dismissTo(routes.base);
  });
  useEffect(() => {
    // The session reports a failure itself.
    void signOut().catch(noop).then(leave);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- once, when the page first shows
  }, []);

  return <LoyaltyLoader />;
}
