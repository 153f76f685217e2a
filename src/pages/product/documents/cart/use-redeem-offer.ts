import { mapEntryTypeToOfferType } from '@/pages/cart/context-hooks/map-entry-type-to-offer-type';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { actions, selectors, store } from '@/state/global-state';
import { isLoyaltyOffer } from '@/state/loyalty/offers/types';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';

import { useOfferPrice } from '../price/use-product-price';

/** Orders a product that only an offer gives, at the offer's price. */
export function useRedeemOffer() {
  const getOfferPrice = useOfferPrice();
  const { addItemToCart, updateCartEntry } = useCartOperations();
  const removeAppliedOffer = useRemoveAppliedOffer();

  return (entry: CartEntry, isEdited: boolean): void => {
    const offer = selectors.loyalty.selectSelectedOffer(store.getState());
    if (!isLoyaltyOffer(offer) || !offer.loyaltyEngineId || !offer.type) return;
    const { loyaltyEngineId: id, type, isStackable, _id: cmsId, vendorConfigs } = offer;
    const { cartId } = entry;
    if (!isStackable) {
      for (const applied of selectors.loyalty.selectAppliedOffers(store.getState())) {
        if (!applied.isStackable && applied.cartId !== cartId) removeAppliedOffer(applied);
      }
    }
    store.dispatch(actions.loyalty.applyOffer({ id, type, cartId, isStackable, cmsId }));
    store.dispatch(actions.loyalty.setSelectedOffer(null));
    const line = {
      ...entry,
      price: getOfferPrice(offer),
      offerVendorConfigs: vendorConfigs,
      type: mapEntryTypeToOfferType(entry.type),
    };
    if (isEdited) updateCartEntry(line, cartId);
    else addItemToCart(line);
  };
}
