import { HStack, VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { PickupNowEtaIndicator } from './pickup-now-eta-indicator';
import { PickupTimeSelector } from './pickup-time-selector';

/** Where a restaurant begins with an order when the guest wants it to. */
export function PickupTimeSection({ isDisabled }: { isDisabled?: boolean }) {
  const formatMessage = useFormatMessage();
  return (
    <VStack gap="$2">
      <HStack alignItems="center" justifyContent="space-between" gap="$2" minHeight="$6">
        <Header variant="headerTwo" mb="$0">
          {formatMessage({ id: 'pickUpTime' })}
        </Header>
        <PickupNowEtaIndicator />
      </HStack>
      <PickupTimeSelector isDisabled={isDisabled} />
    </VStack>
  );
}
