import { Redirect, useGlobalSearchParams, usePathname } from 'expo-router';

import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { useFormatMessage } from '@/state/intl/format-message';
import { findEngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';
import { getLegacyRedirect } from '@/utils/routing/legacy-redirect';
import { routes } from '@/utils/routing/routes';

import { IncentiveDetails } from '../incentive/details';
import { IncentiveLoadingPage } from '../incentive/loading-page';
import { useLeaveWhenMissing } from '../incentive/use-leave-when-missing';

/** The page of one reward. Older links to other pages lead here too, and on. */
export function RewardDetail() {
  const formatMessage = useFormatMessage();
  const { rewardId, ...params } = useGlobalSearchParams<{ rewardId: string }>();
  const redirect = getLegacyRedirect(usePathname(), params);
  const { sanityRewardsMap, engineRewardsMap, loading } = useLoyaltyRewardsList();
  useAuthRequiredInModal(redirect !== null);

  const reward = sanityRewardsMap?.[rewardId];
  useLeaveWhenMissing(
    !redirect && !reward && !loading,
    formatMessage({ id: 'nonAvailableReward' }),
    routes.rewards,
  );
  if (redirect) return <Redirect href={redirect} />;
  if (!reward) return <IncentiveLoadingPage />;
  return (
    <IncentiveDetails
      selectedIncentive={reward}
      engineReward={findEngineReward(engineRewardsMap, reward)}
    />
  );
}
