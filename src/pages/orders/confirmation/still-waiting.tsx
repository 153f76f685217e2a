import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

/** Nobody asks any more what became of the order: the guest can look for it later. */
export function StillWaiting() {
  const formatMessage = useFormatMessage();
  return (
    <VStack p="$4" gap="$3" alignItems="center" testID="order-still-waiting">
      <Text textAlign="center">{formatMessage({ id: 'orderTakesLonger' })}</Text>
      <ActionButton variant={ActionButtonVariants.OUTLINE} to={routes.orders}>
        {formatMessage({ id: 'recentOrders' })}
      </ActionButton>
    </VStack>
  );
}
