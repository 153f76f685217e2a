import { useRouter } from 'expo-router';

import { useRedeemReward } from '@/components/loyalty/cart-line-reward/use-redeem-reward';
import { logTOVARProductsDetailsEvent } from '@/state/amplitude/commerce';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { booleanToString } from '@/state/amplitude/value-rules';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store, useAppDispatch } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useGetAvailableRewards } from '@/state/order/use-cart-entry-rewards';
import { getStaticPathname } from '@/utils/route-path-keeper';
import { routes } from '@/utils/routing/routes';

import { useCartLinesContext } from '../context';
import { getEditUrl } from './edit-url';

const findAppliedReward = (cartId: string) =>
  selectors.loyalty.selectAppliedLoyaltyRewards(store.getState())[cartId];

/** What a guest can do to a line that stands in the cart. */
export function useCartItemEditingTools({
  item,
  isOffer = false,
}: {
  item: CartEntry;
  isOffer?: boolean;
}) {
  const router = useRouter();
  const dispatch = useAppDispatch();
  const { confirmRemoveItemFromCart } = useCartLinesContext();
  const { updateQuantity } = useCartOperations();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { getAvailableRewardFromCartEntry } = useGetAvailableRewards();
  const { incentiveNotInMenu } = useRedeemReward(item);
  const { cartId, _id, name, reorder, isExtra } = item;

  const handleEditItem = (): void => {
    if (isExtra) return router.push(routes.cartAddExtras);
    const isFromCart = getStaticPathname().startsWith(routes.cart);
    const url = getEditUrl(item, { reward: findAppliedReward(cartId), isFromCart });
    logTOVARProductsDetailsEvent({
      name: CustomEventNames.EDIT_CART,
      products: [item],
      attributes: {
        'Product Id': _id,
        'Product Name': name,
        'Edit Url': url,
        'Is Reorder': booleanToString(reorder),
        'Is Offer': booleanToString(isOffer),
      },
    });
    return router.push(url);
  };

  /** The line's reward pays for as many units as before, or for fewer where there are fewer. */
  const adaptReward = (quantity: number, direction: 'increment' | 'decrement'): void => {
    const rewardBenefitId = getAvailableRewardFromCartEntry(item)?.rewardBenefitId;
    if (!isLoyaltyEnabled || !rewardBenefitId) return;
    if (quantity < (findAppliedReward(cartId)?.timesApplied ?? 0)) {
      dispatch(actions.loyalty.unApplyReward({ cartId }));
    }
    // What the menu doesn't list can only be had for points.
    if (incentiveNotInMenu && direction === 'increment') {
      dispatch(
        actions.loyalty.applyReward({
          cartId,
          rewardBenefitId,
          enableRewardUnstacking: isUnstacking,
        }),
      );
    }
  };

  return {
    handleEditItem,
    handleRemoveItem: () => confirmRemoveItemFromCart(cartId),
    handleQuantityChange: (quantity: number, direction: 'increment' | 'decrement'): void => {
      adaptReward(quantity, direction);
      updateQuantity(cartId, quantity);
    },
  };
}
