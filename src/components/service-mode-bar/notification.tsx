import { router, usePathname } from 'expo-router';

import { STATUS_MESSAGES, getDeliveryHeading } from '@/components/order/delivery-progress/status';
import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { VStack } from '@/ruv/components/box';
import { Pressable, type PressableProps } from '@/ruv/components/pressable';
import { Header, Text } from '@/ruv/components/text';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isNews, useLatestOrder } from '@/state/order/latest-order';
import { isPickup } from '@/state/service-mode/modes';
import { routes } from '@/utils/routing/routes';

import { getInfoForServiceMode } from './order-status';

const EXACT: readonly string[] = [routes.base, routes.menuRecent, routes.menuFavorites];
const WITH_ALL_BELOW: readonly string[] = [
  routes.orders,
  routes.offers,
  routes.myCode,
  routes.rewards,
];

/** Where the guest looks around, and may like to hear of the order. */
export function isRouteWithNotification(path: string, isDesktop: boolean): boolean {
  if (EXACT.includes(path) || WITH_ALL_BELOW.some((route) => path.startsWith(route))) return true;
  if (isDesktop) return path.startsWith(routes.menu);
  return path === routes.menu || path.startsWith(`${routes.menu}/section/`);
}

interface Notification {
  icon: string;
  headingId: MessageId;
  detailsId: MessageId;
}

/** What there is to tell of an order: that it was placed, or how far its delivery is. */
export function describeOrder(
  { cart, delivery }: Pick<UserOrderFragment, 'cart' | 'delivery'>,
  isMobileOrderLaneOn: boolean,
): Notification | undefined {
  if (isPickup(cart.serviceMode)) {
    const placed = getInfoForServiceMode(cart.serviceMode, isMobileOrderLaneOn);
    return placed && { ...placed, detailsId: 'tapToSeeDetails' };
  }
  const deliveryStatus = delivery?.status;
  if (!deliveryStatus) return undefined;
  return {
    icon: 'delivery',
    headingId: getDeliveryHeading({ deliveryStatus }),
    detailsId: STATUS_MESSAGES[deliveryStatus],
  };
}

const Strip = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: '60px',
  px: '$4',
  gap: '$3',
  bg: 'token.background-footer',
});

/** Announces the guest's latest order, and leads to it. */
export function TopServiceModeNotification(strip: PressableProps) {
  const formatMessage = useFormatMessage();
  const pathname = usePathname();
  const isDesktop = useIsDesktopBreakpoint();
  const order = useLatestOrder();
  const hasStatusBar = useFlag(LaunchDarklyFlag.ENABLE_TOP_ORDER_STATUS_BAR);
  const minutes = Number(useFlag(LaunchDarklyFlag.TOP_ORDER_STATUS_BAR_TIME_OUT));
  const isLaneOn = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE);
  if (hasStatusBar || !isNews(order, minutes) || !isRouteWithNotification(pathname, isDesktop)) {
    return null;
  }
  const content = describeOrder(order, isLaneOn);
  if (!content) return null;
  const text = (id: MessageId) => (formatMessage as (message: { id: MessageId }) => string)({ id });
  return (
    <Strip
      {...strip}
      testID="order-notification"
      onPress={() => router.navigate(`${routes.orderConfirmation}/${order.tovarOrderId}`)}
    >
      <Icon variant={content.icon as IconVariant} size="$6" color="white" aria-hidden />
      <VStack flex={1}>
        <Header variant="headerThree" color="white" mb="$0" numberOfLines={1}>
          {text(content.headingId)}
        </Header>
        <Text variant="copyTwo" color="white" numberOfLines={1}>
          {text(content.detailsId)}
        </Text>
      </VStack>
      <Icon variant="forward" size="$6" color="white" aria-hidden />
    </Strip>
  );
}
