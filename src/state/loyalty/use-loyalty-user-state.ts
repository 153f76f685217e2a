import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useLoyaltyUserLazyQuery } from '@/generated/graphql-gateway';
import { useAskAgain } from '@/remote/graphql/use-ask-again';
import { useAuthContext } from '@/state/auth';
import { actions, selectors, store, useAppDispatch } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/state/launchdarkly';
import { deepEqual } from '@/utils/equality';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useIsLoyaltyEnabled } from './use-is-loyalty-enabled';
import { useLoyaltyUser, useLoyaltyUserId } from './use-loyalty-user';

/** The last request decides, wherever it came from; once a guest has left, none does. */
let latestRequest = 0;

/** A failed load leaves the account as it was. */
function useLoadableLoyaltyUser(onSuccess?: () => void) {
  const dispatch = useAppDispatch();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const isCooldownEnabled = useFlag(LaunchDarklyFlag.ENABLE_GLOBAL_OFFERS_COOLDOWN);
  const { updateLDUser } = useLDContext();
  const { loyaltyUser, loading } = useLoyaltyUser();
  const { loyaltyUserId } = useLoyaltyUserId();
  const [runQuery, { error }] = useLoyaltyUserLazyQuery({ fetchPolicy: 'no-cache' });
  // Of the last load that has ended: `error` is gone as soon as the next one begins.
  const [hasFailed, setHasFailed] = useState(false);

  const refetch = useStableCallback(async () => {
    if (!isLoyaltyEnabled || !loyaltyUserId) return undefined;
    latestRequest += 1;
    const request = latestRequest;
    dispatch(actions.loyalty.setLoyaltyLoading(true));
    const answer = await runQuery({ variables: { loyaltyId: loyaltyUserId } });
    // A member's account that the gateway leaves out is as missing as one that it can't load.
    const user = answer.error ? undefined : answer.data?.loyaltyUserV2;
    setHasFailed(!user);
    if (request !== latestRequest) return answer;

    if (user) {
      if (!deepEqual(user, selectors.loyalty.selectUser(store.getState()))) {
        dispatch(actions.loyalty.setUser(user));
      }
      const availableAfter = user.offerRedemptionAvailability?.availableAfter;
      if (availableAfter && isCooldownEnabled) {
        dispatch(actions.loyalty.setOfferRedemptionAvailableAfter(availableAfter));
      }
      void updateLDUser({ loyaltyId: user.id });
      onSuccess?.();
    }
    dispatch(actions.loyalty.setLoyaltyLoading(false));
    return answer;
  });

  return { loyaltyUser, error, hasFailed, refetch, loading };
}

/** The guest's account for a screen that loads it again with every visit. */
export function useLoyaltyUserState({ onSuccess }: { onSuccess?: () => void } = {}) {
  const { loyaltyUserId } = useLoyaltyUserId();
  const state = useLoadableLoyaltyUser(onSuccess);
  const { refetch } = state;
  useFocusEffect(
    useCallback(() => {
      if (loyaltyUserId) void refetch();
    }, [loyaltyUserId, refetch]),
  );
  return state;
}

/** Keeps the stored account that of whoever is signed in. The loyalty provider runs it. */
export function useFollowedLoyaltyUser() {
  const dispatch = useAppDispatch();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { loyaltyUserId } = useLoyaltyUserId();
  const { isReAuthenticating } = useAuthContext();
  const state = useLoadableLoyaltyUser();
  const { loyaltyUser, hasFailed, refetch } = state;
  useAskAgain(hasFailed && Boolean(loyaltyUserId) && !loyaltyUser, refetch);
  const followed = useRef<string>(undefined);

  useEffect(() => {
    // The guest is about to come back, to the rewards in their cart.
    if (isReAuthenticating) return;
    if (followed.current && followed.current !== loyaltyUserId) {
      latestRequest += 1;
      dispatch(actions.loyalty.setLoyaltyLoading(false));
      dispatch(actions.loyalty.setUser(null));
    }
    followed.current = loyaltyUserId;
    if (isLoyaltyEnabled && loyaltyUserId) void refetch();
  }, [loyaltyUserId, isReAuthenticating, isLoyaltyEnabled, refetch, dispatch]);

  return state;
}
