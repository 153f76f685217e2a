import { useAppSelector } from '@/state/global-state';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';
import {
  isDeliveryRunning,
  useLatestOrder,
  useRefetchLatestOrder,
} from '@/state/order/latest-order';
import type { DeliveryAddress } from '@/state/order/order-details';
import { useServiceModeContext } from '@/state/service-mode';
import {
  getTsmBarHeadingForServiceMode,
  isDelivery,
  isPickup,
  type ServiceMode,
} from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import type { Store } from '@/state/store/record';

export interface ServiceModeDetails {
  heading: string;
  /** The address that the order comes from, or goes to. */
  details?: string;
  icon: string;
}

const writeAddress = ({ addressLine1, city, state, zip }: DeliveryAddress): string =>
  `${addressLine1 ?? ''} ${city ?? ''}, ${state ?? ''} ${zip ?? ''}`;

/** Says in a line how and where a guest is ordering. */
export function getServiceModeDetails(
  {
    store,
    serviceMode,
    deliveryAddress,
  }: { store: Store; serviceMode: ServiceMode | null; deliveryAddress: DeliveryAddress },
  formatMessage: FormatMessage,
): ServiceModeDetails {
  const base = getTsmBarHeadingForServiceMode(formatMessage, serviceMode) ?? {
    heading: formatMessage({ id: 'forItemAvailability' }),
    icon: 'zuOrder',
  };
  if (!store._id) return base;
  const street = store.physicalAddress?.address1;
  const hasDeliveryAddress = isDelivery(serviceMode) && Boolean(deliveryAddress.addressLine1);
  const details = hasDeliveryAddress ? writeAddress(deliveryAddress) : street || undefined;
  if (!store.hasMobileOrdering && street) {
    return { heading: formatMessage({ id: 'yourSelectedStore' }), icon: 'restaurant', details };
  }
  return hasDeliveryAddress || (isPickup(serviceMode) && street) ? { ...base, details } : base;
}

export function useTopServiceModeDetails() {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const deliveryAddress = useAppSelector(({ orderDetails }) => orderDetails.deliveryAddress);
  const order = useLatestOrder();
  const refetchUserOrder = useRefetchLatestOrder();
  return {
    ...getServiceModeDetails({ store, serviceMode, deliveryAddress }, formatMessage),
    /** Of an order that is on its way to the guest. */
    tovarOrderId: order && isDeliveryRunning(order) ? order.tovarOrderId : undefined,
    refetchUserOrder,
  };
}
