import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';

/** Says how soon an order is ready that isn't put off. */
export function PickupNowEtaIndicator() {
  const formatMessage = useFormatMessage();
  const { pickupDate } = useOrderContext();
  if (pickupDate) return null;
  return (
    <HStack
      alignItems="center"
      flexShrink={1}
      gap="$1"
      px="$2"
      py="$1"
      borderRadius="full"
      bg="blackOpacity.5"
    >
      <Icon variant="time" size="4" aria-hidden />
      <Text variant="copyTwo" flexShrink={1}>
        {formatMessage({ id: 'pickupNowEta' })}
      </Text>
    </HStack>
  );
}
