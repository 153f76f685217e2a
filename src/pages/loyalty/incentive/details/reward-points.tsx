import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

/** What a reward costs. */
export function RewardPoints({ pointCost, locked }: { pointCost: number; locked: boolean }) {
  const formatMessage = useFormatMessage();
  const cost = pointCost === 0 ? formatMessage({ id: 'free' }) : String(pointCost);
  const unit = pointCost === 0 ? '' : formatMessage({ id: 'mirels' });
  return (
    <HStack alignItems="center" justifyContent="center" gap="$1">
      {locked ? <Icon variant="locked" aria-hidden /> : <LoyaltyPointsIcon aria-hidden />}
      <Header variant="headerOne" mb="$0" aria-label={`${cost} ${unit}`.trim()}>
        {cost}
      </Header>
    </HStack>
  );
}
