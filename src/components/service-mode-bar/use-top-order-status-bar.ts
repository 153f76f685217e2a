import { router, usePathname } from 'expo-router';
import { useState } from 'react';

import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { isNews, useLatestOrder } from '@/state/order/latest-order';
import { routes } from '@/utils/routing/routes';

import { getInfoForServiceMode } from './order-status';

export interface TopOrderStatus {
  icon: string;
  heading: string;
  cta: { text: string; action: () => void };
}

/** What the strip below the header says of the guest's latest order, while that is news. */
export function useTopOrderStatusBar(): TopOrderStatus | undefined {
  const formatMessage = useFormatMessage();
  const pathname = usePathname();
  const order = useLatestOrder();
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_TOP_ORDER_STATUS_BAR);
  const minutes = Number(useFlag(LaunchDarklyFlag.TOP_ORDER_STATUS_BAR_TIME_OUT));
  const isLaneOn = useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE);

  // A challenge's page hides it, until the order or its delivery has news.
  const news = `${order?.tovarOrderId} ${order?.delivery?.status}`;
  const [hiddenNews, setHiddenNews] = useState('');
  if (pathname.includes(routes.loyaltyChallengeDetails) && hiddenNews !== news) {
    setHiddenNews(news);
  }

  if (!isOn || hiddenNews === news || !isNews(order, minutes)) return undefined;
  const placed = getInfoForServiceMode(order.cart.serviceMode, isLaneOn);
  if (!placed) return undefined;
  return {
    icon: placed.icon,
    heading: formatMessage({ id: placed.headingId }),
    cta: {
      text: formatMessage({ id: 'seeDetails' }),
      action: () => router.navigate(`${routes.orderConfirmation}/${order.tovarOrderId}`),
    },
  };
}
