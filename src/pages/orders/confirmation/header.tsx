import { useOrderNumber } from '@/components/order/order-number';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { FullScreenVideo, type FullScreenVideoProps } from '@/platform/video';
import { Box, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Text } from '@/ruv/components/text';
import { contentColor } from '@/ruv/content-color';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeover } from '@/state/app-takeover';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage, type FormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isPickup, ServiceMode } from '@/state/service-mode/modes';
import { isCA } from '@/utils/environment';
import { noop } from '@/utils/noop';

/** As far as the card goes, over its padding. */
const Band = VStack.withConfig({ mx: '-$4', px: '$4', pt: '$2', pb: '$5', gap: '$2' });
const OrderNumber = Header.withConfig({
  variant: 'headerOne',
  fontSize: 40,
  lineHeight: 48,
  accessibilityLevel: 1,
  mb: '$0',
  tabIndex: 0,
});
const Instructions = Text.withConfig({ variant: 'copyOne', tabIndex: 0 });

type InstructionsId = Extract<MessageId, `orderConfirmationInstructions${string}`>;

const INSTRUCTIONS: Partial<Record<ServiceMode, InstructionsId>> = {
  [ServiceMode.EAT_IN]: 'orderConfirmationInstructionsConfirmed',
  [ServiceMode.TAKEOUT]: 'orderConfirmationInstructionsTakeOut',
  [ServiceMode.DELIVERY]: 'orderConfirmationInstructionsDelivery',
  [ServiceMode.DRIVE_THRU]: 'orderConfirmationInstructionsDriveThru',
  [ServiceMode.MOBILE_ORDER_DRIVE_THRU]: 'orderConfirmationInstructionsMobileDriveThru',
};

export const getOrderConfirmationHeader = ({
  userName,
  formatMessage,
}: {
  userName: string;
  formatMessage: FormatMessage;
}): string => formatMessage({ id: 'orderIsBeingMadeVorrant' }, { userName });

/** Tells the guest what to do to get the order. */
export function getOrderConfirmationInstructions({
  serviceMode,
  formatMessage,
  isMobileOrderForDriveThruLaneEnabled,
  hasNumber = true,
}: {
  serviceMode: ServiceMode | null | undefined;
  formatMessage: FormatMessage;
  isMobileOrderForDriveThruLaneEnabled: boolean;
  /** Not every till gives its orders numbers that guests can use. */
  hasNumber?: boolean;
}): string | null {
  const lane =
    serviceMode === ServiceMode.DRIVE_THRU && isMobileOrderForDriveThruLaneEnabled
      ? ServiceMode.MOBILE_ORDER_DRIVE_THRU
      : serviceMode;
  const id = lane ? INSTRUCTIONS[lane] : undefined;
  if (!id) return null;
  if (hasNumber || !isPickup(serviceMode)) return formatMessage({ id });
  return formatMessage({
    id:
      lane === ServiceMode.MOBILE_ORDER_DRIVE_THRU
        ? 'orderConfirmationInstructionsMobileDriveThruByName'
        : 'orderConfirmationInstructionsByName',
  });
}

interface Props {
  serverOrder: OrderFragment;
  /** The guest has nothing left to do for it. */
  hasNoInstructions?: boolean;
  /** The restaurant may still give it one. */
  isNumberPending?: boolean;
}

/** What the guest says at the counter, larger than anything else. */
export function OrderConfirmationHeader({
  serverOrder,
  hasNoInstructions = false,
  isNumberPending = false,
}: Props) {
  const formatMessage = useFormatMessage();
  const { user } = useAuthContext();
  const orderNumber = useOrderNumber(serverOrder);
  const { orderConfirmDetails: look = {} } = useAppTakeover();
  const instructions = getOrderConfirmationInstructions({
    serviceMode: serverOrder.cart.serviceMode,
    formatMessage,
    isMobileOrderForDriveThruLaneEnabled: useFlag(
      LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE,
    ),
    hasNumber: Boolean(orderNumber) || isNumberPending,
  });
  const userName = user?.details?.name?.trim().split(/\s+/)[0] ?? '';
  const color = contentColor(look.headerFontColor ?? primitive.zu.$mayoEggWhite);
  return (
    <>
      <Band bg={contentColor(look.headerBackgroundColor ?? primitive.zu.$dodBrown)}>
        {orderNumber ? (
          <OrderNumber color={color} testID="order-number">
            {formatMessage({ id: 'orderConfirmationNumber' }, { orderNumber })}
          </OrderNumber>
        ) : isNumberPending ? (
          <Skeleton width="200px" height="48px" borderRadius="md" opacity={0.3} />
        ) : null}
        {userName ? (
          <Text bold color={color} tabIndex={0} data-private>
            {getOrderConfirmationHeader({ userName, formatMessage })}
          </Text>
        ) : null}
        {instructions && !hasNoInstructions ? (
          <Instructions color={color}>{instructions}</Instructions>
        ) : null}
      </Band>
      {look.headerVideo ? (
        <Box mx="-$4" style={{ aspectRatio: look.headerVideoAspectRatio }}>
          <FullScreenVideo
            video={look.headerVideo as FullScreenVideoProps['video']}
            isMuted={isCA}
            onComplete={noop}
          />
        </Box>
      ) : null}
    </>
  );
}
