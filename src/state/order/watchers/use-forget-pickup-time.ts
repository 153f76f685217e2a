import { actions, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';

/**
 * The time for which an order is wanted goes with the order. It is one of a pickup or of a delivery,
 * by the clock on the wall of a restaurant.
 */
export function useForgetPickupTime(): void {
  const dispatch = useAppDispatch();
  const { isDelivery } = useServiceModeContext();
  const { timezone } = useStoreContext().store;
  const isEmpty = useAppSelector(
    ({ ordering: { cart } }) => cart.cartEntries.length + cart.minimalCartEntries.length === 0,
  );
  useEffectOnUpdates(() => {
    dispatch(actions.orderDetails.setOrderDetails({ pickupDate: null }));
  }, [isEmpty, isDelivery, timezone]);
}
