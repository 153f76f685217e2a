import { LoyaltyIncentiveCooldownMessage } from '@/components/loyalty/cooldown-message';
import { LoyaltyRewardsTabs } from '@/components/loyalty/rewards-tabs';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';

import { LoyaltyRewards } from './list';

/** The first page of the rewards tab. */
export const Rewards = () => (
  <>
    <LoyaltyRewardsTabs />
    <LoyaltyRewards />
    <LoyaltyIncentiveCooldownMessage incentiveType={LoyaltyPromotionType.REWARD} />
  </>
);
