import type { ReactNode, Ref } from 'react';
import type { ScrollView } from 'react-native';

import { CardModal } from '@/components/card-modal';
import { DeliveryCancellationPolicy } from '@/components/checkout/delivery-fees/cancellation-policy';
import { FutureOrderTimeCard } from '@/components/checkout/future-order-card';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { StorageKeys } from '@/utils/local-storage';
import { useLocalStorageState } from '@/utils/local-storage/use-local-storage-state';

import { useFeatureMenuAddOn } from '../extras/use-feature-menu-add-on';
import { CartHeader } from '../header/cart-header';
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
  const [futureOrderTime] = useLocalStorageState<string | undefined>({
    key: StorageKeys.TEMP_FUTURE_ORDERING_TIME,
    defaultReturnValue: undefined,
  });
  const extras = useFeatureMenuAddOn();
  return (
    <CardModal
      isFullScreen
      invertHeaderColor
      scrollView
      standardPadding
      scrollViewRef={scrollViewRef}
      _headerOverride={<CartHeader />}
      footer={footer}
    >
      {children}
      {futureOrderTime ? <FutureOrderTimeCard dateString={futureOrderTime} showIcon /> : null}
      {/* Its button keeps its place until it is known that there is nothing to add. */}
      <YourCart showAddExtrasBtn={extras.loading || extras.sections.length > 0} />
      {isPolicyOn || (isDelivery && isDeliveryPolicyOn) ? <DeliveryCancellationPolicy /> : null}
    </CardModal>
  );
}
