import { useCartContext } from '@/pages/cart/context';
import { AFTER_PRESS } from '@/remote/graphql/request-limits';
import { useAuthContext } from '@/state/auth';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { getStoreLocalTime } from '@/state/store/local-time';
import { useGetStoreFn } from '@/state/store/use-get-store-fn';
import { useUIContext } from '@/state/ui';
import { logger } from '@/utils/logger';

import { useCheckoutContext } from '../state/context';
import type { SubmitOptions } from '../submit/use-checkout-submit';

/** Asks the restaurant itself, since its hours or its till may have changed since the cart. */
function useRestaurantStatusChecker() {
  const getStore = useGetStoreFn();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { isStoreAvailable } = useStoreAvailabilityFns();
  return async (): Promise<'yes' | 'no' | 'not reached'> => {
    try {
      const live = await getStore(store.number, AFTER_PRESS);
      const time = live?.localTime ?? getStoreLocalTime();
      return isStoreAvailable({ ...store, ...live }, serviceMode, time) ? 'yes' : 'no';
    } catch (error) {
      logger.warn({ error, message: 'The restaurant could not be asked before the payment' });
      return 'not reached';
    }
  };
}

/** How the older checkout places an order: the restaurant calls a guest in a car by the car. */
export function useSubmitOptions(): SubmitOptions {
  const { user } = useAuthContext();
  const { isMobileOrderForDriveThru } = useServiceModeContext();
  const { vehicleDescription } = useCartContext();
  const { isVehicleDescriptionEnabled, isPaymentType } = useCheckoutContext();
  const { setIsStoreOrderUnavailableDialogOpen } = useUIContext();
  const askRestaurant = useRestaurantStatusChecker();

  const [firstName = ''] = (user?.details?.name ?? '').trim().split(/\s+/);
  const vehicle = vehicleDescription.value;
  const customerName = isMobileOrderForDriveThru ? `${vehicle} ${firstName}`.trim() : vehicle;
  return {
    customerName: isVehicleDescriptionEnabled ? customerName : undefined,
    payerName: user?.details?.name ?? '',
    async checkFirst() {
      const answer = await askRestaurant();
      if (answer === 'no') setIsStoreOrderUnavailableDialogOpen(true);
      return answer;
    },
    isDeliveryTimed: true,
    leftMessageId: isPaymentType.cashApp ? 'cashAppDecline' : undefined,
  };
}
