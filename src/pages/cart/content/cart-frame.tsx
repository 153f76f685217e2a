import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';

import { CardModal } from '@/components/card-modal';
import { DeliveryCancellationPolicy } from '@/components/checkout/delivery-fees/cancellation-policy';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';

import { CartPageHeader } from '../header/cart-page-header';
import { YourCart } from '../lines/your-cart';

interface Props {
  footer: ReactNode;
  scrollViewRef?: Ref<ScrollView>;
  /** Stands above the lines. */
  children?: ReactNode;
}

/** The page of both carts: the lines between header and footer. */
export function CartFrame({ footer, scrollViewRef, children }: Props) {
  const { isDelivery } = useServiceModeContext();
  const isPolicyOn = useFlag(LaunchDarklyFlag.ENABLE_CART_CANCELLATION_POLICY);
  const isDeliveryPolicyOn = useFlag(LaunchDarklyFlag.ENABLE_DELIVERY_CANCELLATION_POLICY);
  return (
    <CardModal
      isFullScreen
      invertHeaderColor
      scrollView
      standardPadding
      scrollViewRef={scrollViewRef}
      _headerOverride={<CartPageHeader />}
      footer={footer}
    >
      {children}
      <YourCart showAddExtrasBtn={false} />
      {isPolicyOn || (isDelivery && isDeliveryPolicyOn) ? <DeliveryCancellationPolicy /> : null}
    </CardModal>
  );
}
