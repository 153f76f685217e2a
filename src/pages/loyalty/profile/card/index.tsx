import type { EngineRewardsMap } from '@/state/loyalty/rewards/parse-engine-rewards';
import {
  useFeatureLoyaltyRewardListCategories,
  useFilteredRewardCategories,
} from '@/state/loyalty/rewards/use-reward-categories';
import { useLoyaltyPoints } from '@/state/loyalty/use-loyalty-points';
import type { LoyaltyUser } from '@/state/loyalty/user-slice';

import { BottomLinks } from './bottom-links';
import { ExpirationWarning } from './expiration-warning';
import { MainCard, MirelIcon, ProgressContainer } from './frame';
import { useLastSeenLoyaltyPoints } from './last-seen-points';
import { getProgressData } from './progress';
import { ProgressSection } from './progress-section';
import { RedeemCard } from './redeem-card';
import { ProfileCardSkeleton } from './skeleton';
import { getTiers } from './tiers';

interface Props {
  loyaltyUser: LoyaltyUser | null;
  engineRewardsMap: EngineRewardsMap;
  loading: boolean;
}

/** Where the guest stands: the points, what they are good for, and what the next reward takes. */
export function ProfileCard({ loyaltyUser, engineRewardsMap, loading }: Props) {
  const { loading: areCategoriesLoading } = useFeatureLoyaltyRewardListCategories();
  const rewardCategories = useFilteredRewardCategories();
  const tiers = getTiers({ engineRewardsMap, rewardCategories });
  const points = useLoyaltyPoints(loyaltyUser);
  const { currentPoints, pointsExpirationDate, userHasExpiringPoints } = points;
  const { lastSeenPoints, catchUp } = useLastSeenLoyaltyPoints(loyaltyUser?.id, currentPoints);

  // Without categories there is no ladder, but there is a balance.
  const isWaiting = loading || (rewardCategories.length === 0 && areCategoriesLoading);
  if (isWaiting || !loyaltyUser?.id || lastSeenPoints === null) return <ProfileCardSkeleton />;
  return (
    <>
      <MainCard>
        <MirelIcon />
        <ProgressContainer>
          <ProgressSection
            userName={loyaltyUser.name?.split(' ')[0] ?? ''}
            tiers={tiers}
            currentPoints={currentPoints}
            lastSeenPoints={lastSeenPoints}
            onGainShown={catchUp}
          />
        </ProgressContainer>
        {userHasExpiringPoints ? (
          <ExpirationWarning
            // Without months of their own, all of them run out together.
            pointsToExpire={points.isNewPointsModel ? points.pointsToExpire : currentPoints}
            expirationDate={pointsExpirationDate.raw}
          />
        ) : null}
      </MainCard>
      {getProgressData(tiers, currentPoints).currentTier > 0 ? <RedeemCard /> : null}
      <BottomLinks loyaltyUserId={loyaltyUser.id} />
    </>
  );
}
