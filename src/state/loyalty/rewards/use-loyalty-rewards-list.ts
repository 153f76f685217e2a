import { useLoyaltyContext } from '..';

/** The guest's rewards with their content, as the loyalty provider holds them for all screens. */
export function useLoyaltyRewardsList() {
  const {
    allRewards,
    rewards,
    rewardsLoading,
    engineRewardsMap,
    sanityRewardsMap,
    refetchRewards,
  } = useLoyaltyContext();
  return {
    allRewards,
    rewards,
    loading: rewardsLoading,
    engineRewardsMap,
    sanityRewardsMap,
    refetchRewards,
  };
}
