import type { OrderFragment } from '@/generated/graphql-gateway';
import type { FormatMessage } from '@/state/intl/format-message';

/** What the order has done for the guest's points, a line for each. */
export function getRewardsAndPointsMessage({
  loyaltyTransaction,
  formatMessage,
  loyaltyEnabled,
}: {
  loyaltyTransaction: OrderFragment['loyaltyTransaction'];
  formatMessage: FormatMessage;
  loyaltyEnabled: boolean;
}): string {
  if (!loyaltyEnabled || !loyaltyTransaction) return '';
  const redeemedRewards = loyaltyTransaction.rewardsUsed ?? 0;
  const pointsEarned =
    (loyaltyTransaction.pointsEarned ?? 0) + (loyaltyTransaction.bonusPointsEarned ?? 0);
  return [
    redeemedRewards && formatMessage({ id: 'redeemedRewards' }, { redeemedRewards }),
    pointsEarned && formatMessage({ id: 'pointsEarned' }, { pointsEarned }),
  ]
    .filter(Boolean)
    .join('\n');
}
