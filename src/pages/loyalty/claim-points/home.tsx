import { useEffect } from 'react';

import { useAuthContext } from '@/state/auth';

import { openContentPath } from './open-content-path';
import { useLoyaltyClaimPointsContext } from './provider';
import { LoyaltyClaimPointsView } from './view';

/** Explains the receipt's code. Points need an account to go to. */
export function ClaimPointsHomePage() {
  const { data } = useLoyaltyClaimPointsContext();
  const { isAuthenticated, openSignInModal, closeModalAuth } = useAuthContext();
  useEffect(() => closeModalAuth, [closeModalAuth]);
  return (
    <LoyaltyClaimPointsView
      content={data.claimPointsHomeScreenContent}
      onPress={(path) => (isAuthenticated ? openContentPath(path) : openSignInModal())}
    />
  );
}
