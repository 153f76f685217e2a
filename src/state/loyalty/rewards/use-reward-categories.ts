import { useMemo } from 'react';

import {
  useFeatureLoyaltyRewardListCategoriesQuery,
  type FeatureLoyaltyRewardListCategoriesQuery,
} from '@/generated/sanity-graphql';

import type { SanityRewardsMap } from './join-rewards';
import { findEngineReward, type EngineRewardsMap } from './parse-engine-rewards';
import { useLoyaltyRewardsList } from './use-loyalty-rewards-list';

type Content = NonNullable<
  NonNullable<
    NonNullable<FeatureLoyaltyRewardListCategoriesQuery['RewardList']>['rewardCategories']
  >[number]
>;
type RewardReference = NonNullable<NonNullable<Content['rewards']>[number]>;

/** Rewards that cost the same. */
export interface RewardCategory extends Omit<Content, 'rewards'> {
  rewards: RewardReference[];
}

const variables = { featureLoyaltyRewardListCategoriesId: 'reward-list-singleton' };

export function useFeatureLoyaltyRewardListCategories() {
  const { data, loading, refetch } = useFeatureLoyaltyRewardListCategoriesQuery({ variables });
  return { data: data?.RewardList?.rewardCategories, loading, refetch };
}

/** Leaves in what both the content service and the loyalty engine know for this guest. */
export const filterRewardCategories = (
  categories: readonly (Content | null)[],
  sanityRewardsMap: SanityRewardsMap,
  engineRewardsMap: EngineRewardsMap,
): RewardCategory[] =>
  categories.flatMap((category) => {
    const rewards = (category?.rewards ?? [])
      .filter((reward) => reward !== null)
      .filter((reward) => reward._id in sanityRewardsMap)
      .filter((reward) => findEngineReward(engineRewardsMap, reward));
    return category && rewards.length > 0 ? { ...category, rewards } : [];
  });

/** Empty until everybody has answered. */
export function useFilteredRewardCategories(): RewardCategory[] {
  const { data } = useFeatureLoyaltyRewardListCategories();
  const { sanityRewardsMap, engineRewardsMap } = useLoyaltyRewardsList();
  return useMemo(
    () =>
      data && sanityRewardsMap
        ? filterRewardCategories(data, sanityRewardsMap, engineRewardsMap)
        : [],
    [data, sanityRewardsMap, engineRewardsMap],
  );
}
