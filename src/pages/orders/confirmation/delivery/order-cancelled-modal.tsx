import { Modal } from '@/components/modal';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useReorder } from '@/state/order/reorder/use-reorder';
import { useOrderDetails } from '@/state/support/use-order-details';

interface Props {
  /** The order that was cancelled. */
  serverOrder: Pick<OrderFragment, 'tovarOrderId'>;
  modalAppearanceEventMessage: string;
  onDismiss: () => void;
}

/** Nobody will come: the guest learns it at once, and can order the same again. */
export function OrderCancelledModal({
  serverOrder,
  modalAppearanceEventMessage,
  onDismiss,
}: Props) {
  const formatMessage = useFormatMessage();
  const { reorder } = useOrderContext();
  const { order, loading } = useOrderDetails(serverOrder.tovarOrderId);
  const { handleReorderClick, isReorderingDisabled } = useReorder(order);
  const text = formatMessage({ id: 'cancelledOrderAction' });
  return (
    <Modal
      amplitudeEventData={{ modalAppearanceEventMessage, modalMessage: text }}
      backgroundColor="token.background-default"
      onDismiss={onDismiss}
    >
      <VStack px="$8" py="$6" gap="$4" alignItems="center" testID="order-cancelled">
        <Icon variant="errorFill" size="80px" aria-hidden />
        <OverlayTitle variant="headerOne" textAlign="center" mb="$0">
          {formatMessage({ id: 'cancelledOrderTitle' })}
        </OverlayTitle>
        <Text textAlign="center">{text}</Text>
        <ActionButton
          fullWidth
          isLoading={loading || reorder.reordering}
          disabled={!order || isReorderingDisabled}
          onPress={handleReorderClick}
        >
          {formatMessage({ id: 'reorder' })}
        </ActionButton>
      </VStack>
    </Modal>
  );
}
