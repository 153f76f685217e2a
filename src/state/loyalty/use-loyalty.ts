import { useContext, useEffect, useState } from 'react';

import { ContentServiceContext } from '@/remote/content/content-service-context';
import { useAskAgain } from '@/remote/graphql/use-ask-again';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useLoyaltyCooldown } from './cooldowns';
import { useEvaluateApplied } from './evaluation/use-evaluate-applied';
import { useLoyaltyUserNotifications } from './notifications';
import { fetchIncentiveIds } from './offers/engine/incentive-ids';
import { useLoyaltyOffers } from './offers/engine/use-loyalty-offers';
import { useLoyaltyQuestQuery } from './quests';
import { useLoadRewards } from './rewards/use-load-rewards';
import { useIsLoyaltyEnabled } from './use-is-loyalty-enabled';
import { useFollowedLoyaltyUser } from './use-loyalty-user-state';

/** The rewards, of which the store keeps what the cart needs. */
function useLoyaltyRewards(loyaltyUserId: string | undefined, refetchQuests: () => Promise<void>) {
  const dispatch = useAppDispatch();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const shouldRefetch = useAppSelector(selectors.loyalty.selectShouldRefetchRewards);
  const { refetchEngineRewards, ...rewards } = useLoadRewards();
  const { engineRewardsMap } = rewards;

  useEffectOnUpdates(() => {
    if (!isLoyaltyEnabled) dispatch(actions.loyalty.resetLoyaltyRewardsState({}));
  }, [isLoyaltyEnabled]);

  useEffect(() => {
    if (!shouldRefetch || !loyaltyUserId) return;
    dispatch(actions.loyalty.setShouldRefetchRewards(false));
    void refetchEngineRewards();
    // An order, or a visit to the counter, also takes a challenge further.
    void refetchQuests();
  }, [shouldRefetch, loyaltyUserId, refetchEngineRewards, refetchQuests, dispatch]);

  useEffect(() => {
    const available = Object.values(engineRewardsMap);
    if (isLoyaltyEnabled && available.length > 0) {
      dispatch(actions.loyalty.createAvailableLoyaltyRewardsMap(available));
    }
  }, [engineRewardsMap, isLoyaltyEnabled, loyaltyUserId, dispatch]);

  return rewards;
}

/** Products that only offers give have no place in the cart without one. */
function useIncentiveIds(): void {
  const dispatch = useAppDispatch();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { endpoints } = useContext(ContentServiceContext);
  const [hasFailed, setHasFailed] = useState(false);
  const load = useStableCallback(async () => {
    const ids = await fetchIncentiveIds(endpoints.groq);
    setHasFailed(!ids);
    if (ids) dispatch(actions.loyalty.setIncentivesIds(ids));
  });
  useEffect(() => {
    if (isLoyaltyEnabled) void load();
  }, [isLoyaltyEnabled, endpoints.groq, load]);
  useAskAgain(isLoyaltyEnabled && hasFailed, load);
}

/** What the screens tell each other. */
function useScreensState() {
  const [addOffersCallbackUrl, setAddOffersCallbackUrl] = useState('');
  const [shouldQuestsModalBeVisible, setShouldQuestsModalBeVisible] = useState(false);
  return {
    /** The page to return to once the guest has chosen an offer of a group. */
    addOffersCallbackUrl,
    setAddOffersCallbackUrl,
    /** The quest card shows its details. */
    shouldQuestsModalBeVisible,
    setShouldQuestsModalBeVisible,
  };
}

export function useLoyalty() {
  const claimPointsEnabled = useFlag(LaunchDarklyFlag.ENABLE_CLAIM_LOYALTY_POINTS);
  const { loyaltyUser, hasFailed, refetch: refetchLoyaltyUser } = useFollowedLoyaltyUser();
  const loyaltyUserId = loyaltyUser?.id;
  const { quest, loadingQuests, error, refetchQuests } = useLoyaltyQuestQuery({
    loyaltyId: loyaltyUserId,
  });
  useIncentiveIds();

  return useMemoAll({
    /** Known once the account is loaded. */
    loyaltyUserId,
    /** The guest is a member, but there is no account to show. */
    isAccountMissing: hasFailed && !loyaltyUser,
    claimPointsEnabled,
    refetchLoyaltyUser,
    userQuest: quest,
    loadingQuests,
    questsError: error,
    refetchQuests,
    ...useScreensState(),
    ...useLoyaltyOffers(),
    ...useLoyaltyRewards(loyaltyUserId, refetchQuests),
    ...useEvaluateApplied(),
    ...useLoyaltyCooldown(loyaltyUser, refetchLoyaltyUser),
    ...useLoyaltyUserNotifications({ loyaltyId: loyaltyUserId }),
  });
}

export type LoyaltyContextValue = ReturnType<typeof useLoyalty>;
