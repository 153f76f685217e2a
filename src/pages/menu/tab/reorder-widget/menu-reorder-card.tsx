import { useEffect } from 'react';

import { ItemThumbnailWithBadge } from '@/components/order/summary-card/item-thumbnail';
import { useOrderDetailsCard } from '@/components/order/summary-card/use-order-details-card';
import { useCreateOrderAriaLabel } from '@/components/order/use-create-order-aria-label';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useReorder } from '@/state/order/reorder/use-reorder';
import { hapticImpact, HapticsImpactStyle } from '@/utils/haptics';

import type { LastOrder } from './use-last-order';

export const REORDER_CARD_HEIGHT = '104px';

const Card = HStack.withConfig({
  width: 'full',
  minHeight: REORDER_CARD_HEIGHT,
  alignItems: 'center',
  gap: '$2',
  px: '$3',
  py: '$2',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});

interface Props {
  order: LastOrder;
  toggleDetailsDrawer: () => void;
  drawerIsOpen: boolean;
}

/** The last order at a glance, and the way to have it again. */
export function MenuReorderCard({ order, toggleDetailsDrawer, drawerIsOpen }: Props) {
  const formatMessage = useFormatMessage();
  const createLabel = useCreateOrderAriaLabel();
  const { reorder } = useOrderContext();
  const { itemHighlighted, totalItems, itemNames } = useOrderDetailsCard(order, true);
  const { handleReorderClick, isReorderingDisabled } = useReorder(order);
  useEffect(() => logEvent(CustomEventNames.LAST_ORDER_HOME_VIEW, EventTypes.Other), []);

  const toggle = () => {
    toggleDetailsDrawer();
    logEvent(CustomEventNames.LAST_ORDER_DETAILS, EventTypes.Other);
  };
  const orderAgain = () => {
    if (drawerIsOpen) toggleDetailsDrawer();
    handleReorderClick();
    hapticImpact({ style: HapticsImpactStyle.Light });
    logEvent(CustomEventNames.LAST_ORDER_REORDER, EventTypes.Other);
  };

  return (
    <Card testID="last-order">
      <ItemThumbnailWithBadge totalItems={totalItems} item={itemHighlighted} />
      <VStack flex={1} alignItems="flex-start">
        <Text variant="copyOne" bold numberOfLines={2}>
          {itemNames}
        </Text>
        <ActionButton
          size={ActionButtonSizes.SMALL}
          variant={ActionButtonVariants.TEXT_ONLY}
          px="$0"
          minHeight="40px"
          _text={{ textDecorationLine: 'underline' }}
          aria-expanded={drawerIsOpen}
          onPress={toggle}
        >
          {formatMessage({ id: drawerIsOpen ? 'hideDetails' : 'viewDetails' })}
        </ActionButton>
      </VStack>
      <ActionButton
        size={ActionButtonSizes.SMALL}
        disabled={isReorderingDisabled}
        isLoading={reorder.reorderedOrderId === order.tovarOrderId}
        aria-label={createLabel({ buttonType: 'reorder', order })}
        onPress={orderAgain}
      >
        {formatMessage({ id: 'reorder' })}
      </ActionButton>
    </Card>
  );
}
