import { VisuallyHidden } from '@/components/common/visually-hidden';
import { Box, Center, HStack, VStack, type BoxProps } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import type { DeliveryStatus } from '@/state/order/statuses';

import { getCheckpoints, STATUS_MESSAGES, STATUS_PERCENTS } from './status';

export const DELIVERY_PROGRESS_COLOR = primitive.zu.$fieryRed;
/** It lies over the bar, so nothing shows through it. */
const INACTIVE = '#CCC6BE';

const Checkpoint = VStack.withConfig({ flex: 1, alignItems: 'center', gap: '$1' });

export function ProgressBar({
  percentComplete = 0,
  styles,
}: {
  percentComplete?: number;
  styles?: BoxProps;
}) {
  return (
    <HStack height="4px" borderRadius="full" overflow="hidden" {...styles}>
      <Box width={`${percentComplete}%`} bg={DELIVERY_PROGRESS_COLOR} />
      <Box flex={1} bg={INACTIVE} />
    </HStack>
  );
}

export const ProgressCheckpoint = ({ isActive }: { isActive: boolean }) => (
  <Center size="24px" borderRadius="full" bg={isActive ? DELIVERY_PROGRESS_COLOR : INACTIVE}>
    <Icon name="mi:check" size="$4" color="white" aria-hidden />
  </Center>
);

/** How far a delivery is: in words, and on the way from the kitchen to the door. */
export function DeliveryProgress({ deliveryStatus }: { deliveryStatus: DeliveryStatus }) {
  const formatMessage = useFormatMessage();
  const checkpoints = getCheckpoints(deliveryStatus).map(({ id, isActive }) => ({
    id,
    isActive,
    label: formatMessage({ id }),
  }));
  const spoken = checkpoints
    .map(
      ({ label, isActive }) =>
        `${label} ${formatMessage({ id: isActive ? 'complete' : 'incomplete' })},`,
    )
    .join('\n');
  return (
    <VStack gap="$4" width="full">
      <Text variant="copyTwo" tabIndex={0} testID="delivery-status">
        {formatMessage({ id: STATUS_MESSAGES[deliveryStatus] })}
      </Text>
      <VisuallyHidden role="alert" accessibilityLabel={spoken} />
      <Box>
        <ProgressBar
          percentComplete={STATUS_PERCENTS[deliveryStatus]}
          // From the middle of the first mark to that of the last.
          styles={{ position: 'absolute', top: '10px', left: '12.5%', right: '12.5%' }}
        />
        <HStack aria-hidden>
          {checkpoints.map(({ id, label, isActive }) => (
            <Checkpoint key={id}>
              <ProgressCheckpoint isActive={isActive} />
              <Text variant="copyTwo" size="xs" textAlign="center" bold={isActive}>
                {label}
              </Text>
            </Checkpoint>
          ))}
        </HStack>
      </Box>
    </VStack>
  );
}
