import { toaster } from '@/components/toaster';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { getOfferOfEntry } from '@/state/in-restaurant-redemption/cart-entry';
import { useFormatMessage } from '@/state/intl/format-message';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { isDiscountLoyaltyOffer } from '@/state/loyalty/offers/lookups';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';

/** Takes an offer off My Code, or off the order. */
export function useRemoveOffer() {
  const formatMessage = useFormatMessage();
  const isUnified = useEnableUnifiedMenu();
  const { removeFromCart } = useCartOperations();
  const { removeItemFromMinimalCart } = useMinimalCart();
  const { inRestaurantRedemptionCart, removeInRestaurantRedemptionEntry } =
    useInRestaurantRedemptionContext();

  const remove = (offer: LoyaltyOffer): boolean => {
    const entry = inRestaurantRedemptionCart.find(
      (candidate) => getOfferOfEntry(candidate)?._id === offer._id,
    );
    if (entry) {
      removeInRestaurantRedemptionEntry(entry);
      return true;
    }
    if (isDiscountLoyaltyOffer(offer)) {
      const line = { cartId: DISCOUNT_OFFER_CART_ID };
      if (isUnified) removeItemFromMinimalCart(line);
      removeFromCart(line);
      store.dispatch(actions.loyalty.setSelectedOffer(null));
      store.dispatch(actions.loyalty.resetAppliedDiscountOffers());
      return true;
    }
    const applied = selectors.loyalty
      .selectAppliedOffers(store.getState())
      .find(({ id }) => id === offer.loyaltyEngineId);
    if (!applied?.cartId) return false;
    store.dispatch(actions.loyalty.removeAppliedOffer(applied));
    removeFromCart(applied);
    return true;
  };

  return (offer: LoyaltyOffer): void => {
    if (remove(offer)) toaster.positive(formatMessage({ id: 'offerAppliedSuccess' }));
  };
}
