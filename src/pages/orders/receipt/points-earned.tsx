import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';

export type LoyaltyTransaction = Pick<
  NonNullable<OrderFragment['loyaltyTransaction']>,
  'pointsEarned' | 'bonusPointsEarned'
>;

export const getPointsLabel = (points: number, formatMessage: FormatMessage): string =>
  formatMessage({ id: 'mirelsEarned' }, { points });

export function PointsEarned({ lylTransaction }: { lylTransaction: LoyaltyTransaction }) {
  const formatMessage = useFormatMessage();
  const points = (lylTransaction.pointsEarned ?? 0) + (lylTransaction.bonusPointsEarned ?? 0);
  if (points === 0) return null;
  return (
    <HStack alignItems="center" gap="$2" py="$3">
      <LoyaltyPointsIcon width="24px" height="24px" />
      <Text bold>{getPointsLabel(points, formatMessage)}</Text>
    </HStack>
  );
}
