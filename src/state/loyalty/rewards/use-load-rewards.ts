import { useMemo } from 'react';

import { useCmsConfigRewardsQuery, useLoyaltyRewardsQuery } from '@/generated/sanity-graphql';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { joinRewards } from './join-rewards';
import { parseEngineRewards } from './parse-engine-rewards';
import { useLoyaltyEngineRewards } from './use-loyalty-engine-rewards';

const useCachedRewardsQuery = withSimpleCache(useLoyaltyRewardsQuery);

/** The guest's rewards, joined with their content. Once for the whole app: the loyalty provider. */
export function useLoadRewards() {
  const { engineRewards, engineRewardsLoading, refetchEngineRewards } = useLoyaltyEngineRewards();
  // One record for each answer: the loyalty context's readers and the store go by it.
  const parsed = useMemo(() => parseEngineRewards(engineRewards), [engineRewards]);
  const { engineRewardIds, personalizedRewardIds, engineRewardsMap } = parsed;

  const general = useCachedRewardsQuery({ skip: engineRewardIds.length === 0 });
  const personalized = useCmsConfigRewardsQuery({
    variables: { ids: personalizedRewardIds },
    skip: personalizedRewardIds.length === 0,
  });
  const allRewards = general.data?.allRewards;
  const ownRewards = personalized.data?.allConfigRewards;

  // Only what has been asked for is waited for: many guests have rewards of one kind alone.
  const isKnown = Boolean(
    engineRewards &&
    (allRewards ?? engineRewardIds.length === 0) &&
    (engineRewardIds.length > 0 || ownRewards || !personalized.loading),
  );
  const joined = useMemo(
    () => (isKnown ? joinRewards(parsed, allRewards ?? [], ownRewards ?? []) : undefined),
    [isKnown, parsed, allRewards, ownRewards],
  );

  /** For a guest who pulls the list down. A failure leaves what was there. */
  const refetchRewards = useStableCallback(async (): Promise<void> => {
    await Promise.allSettled([refetchEngineRewards(), general.refetch()]);
  });

  return {
    engineRewardsMap,
    refetchEngineRewards,
    refetchRewards,
    allRewards,
    /** Null until they are known. */
    rewards: joined?.rewards ?? null,
    sanityRewardsMap: joined?.sanityRewardsMap ?? null,
    rewardsLoading: engineRewardsLoading || general.loading || personalized.loading,
  };
}
