import { Redirect, useLocalSearchParams } from 'expo-router';

import { CardModal } from '@/components/card-modal';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { findEngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useLoyaltyRewardsList } from '@/state/loyalty/rewards/use-loyalty-rewards-list';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { getLegacyRedirect } from '@/utils/routing/legacy-redirect';
import { routes } from '@/utils/routing/routes';

import { IncentiveDetails } from '../incentive/details';
import { IncentiveLoadingPage } from '../incentive/loading-page';
import { useLeaveWhenMissing } from '../incentive/use-leave-when-missing';
import { MembersOnly } from '../members-only';

/** The page of one reward. Older links to other pages lead here too, and on. */
export function RewardDetail() {
  const formatMessage = useFormatMessage();
  const { loyaltyUserId, isAccountMissing } = useLoyaltyContext();
  const isMember = Boolean(useLoyaltyUserId().loyaltyUserId);
  const { rewardId, ...params } = useLocalSearchParams<{ rewardId: string }>();
  const redirect = getLegacyRedirect(`${routes.rewards}/${rewardId}`, params);
  const { sanityRewardsMap, engineRewardsMap, loading, refetchRewards } = useLoyaltyRewardsList();
  useAuthRequiredInModal(redirect !== null);

  const reward = sanityRewardsMap?.[rewardId];
  const isMissing = !redirect && !reward && !loading;
  // Without an answer nobody has said that the guest can't have it.
  const isUnanswered = isMissing && !sanityRewardsMap;
  useLeaveWhenMissing(
    isMissing && !isUnanswered && Boolean(loyaltyUserId),
    formatMessage({ id: 'nonAvailableReward' }),
    routes.rewards,
  );
  if (redirect) return <Redirect href={redirect} />;
  // Some rewards show to their guest only.
  if ((isMissing && !loyaltyUserId) || (isMember && isAccountMissing)) return <MembersOnly />;
  if (isUnanswered) {
    return (
      <CardModal alwaysShowHeader>
        <BlankScreen context={{ reason: 'No reward after loading' }} onReload={refetchRewards} />
      </CardModal>
    );
  }
  // Without the account, a member would seem to lack the points.
  if (!reward || (isMember && !loyaltyUserId)) return <IncentiveLoadingPage />;
  return (
    <IncentiveDetails
      selectedIncentive={reward}
      engineReward={findEngineReward(engineRewardsMap, reward)}
    />
  );
}
