import { useRouter } from 'expo-router';
import { useEffect, useState } from 'react';

import { ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

/** Sends a signed-out guest home with the sign-in sheet open; signing in leads back here. */
export function useAuthRedirects({ skip = false }: { skip?: boolean } = {}): void {
  const router = useRouter();
  const { isAuthenticated, loading, openSignInModal } = useAuthContext();
  const { params, pathname } = useRoute();
  const [isMounted, setIsMounted] = useState(false);
  // oxlint-disable-next-line react/set-state-in-effect -- a route is replaced once its screen is there
  useEffect(() => setIsMounted(true), []);

  const query = new URLSearchParams(params as Record<string, string>).toString();
  // Its page may lie over this one, and leads home itself.
  const isSigningOut = pathname === routes.signOut;
  const isSentAway = isMounted && !skip && !loading && !isAuthenticated && !isSigningOut;
  useEffect(() => {
    if (!isSentAway) return;
    router.dismissTo(routes.base);
    openSignInModal({
      trigger: ModalAuthTrigger.Modal,
      navigateOnSuccessRoute: query ? `${pathname}?${query}` : pathname,
    });
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the router's identity says nothing
  }, [isSentAway, pathname, query, openSignInModal]);
}
