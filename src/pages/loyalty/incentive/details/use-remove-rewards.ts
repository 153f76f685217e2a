import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';

/** Gives back the points that the order and My Code have taken. */
export function useRemoveRewards() {
  const { removeFromCart } = useCartOperations();
  const { clearInRestaurantRedemptionAllRewards } = useInRestaurantRedemptionContext();
  return (): void => {
    const applied = selectors.loyalty.selectAppliedLoyaltyRewardsArray(store.getState());
    if (!applied) return;
    for (const { cartId } of applied) {
      removeFromCart({ cartId });
      store.dispatch(actions.loyalty.removeAppliedReward({ cartId }));
    }
    clearInRestaurantRedemptionAllRewards();
  };
}
