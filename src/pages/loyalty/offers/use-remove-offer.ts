import { toaster } from '@/components/toaster';
import { selectors, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { getOfferOfEntry } from '@/state/in-restaurant-redemption/cart-entry';
import { useFormatMessage } from '@/state/intl/format-message';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';

/** Takes an offer off My Code, or off the order. */
export function useRemoveOffer() {
  const formatMessage = useFormatMessage();
  const removeAppliedOffer = useRemoveAppliedOffer();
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
    const applied = selectors.loyalty
      .selectAppliedOffers(store.getState())
      .find(({ id }) => id === offer.loyaltyEngineId);
    if (!applied?.cartId) return false;
    removeAppliedOffer(applied);
    return true;
  };

  return (offer: LoyaltyOffer): void => {
    if (remove(offer)) toaster.positive(formatMessage({ id: 'offerAppliedSuccess' }));
  };
}
