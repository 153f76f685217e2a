import { mapEntryTypeToOfferType } from '@/pages/cart/context-hooks/map-entry-type-to-offer-type';
import { LoyaltyOfferType } from '@/generated/graphql-gateway/enums';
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
    if (!isLoyaltyOffer(offer) || !offer.loyaltyEngineId) return;
    const { loyaltyEngineId: id, _id: cmsId, vendorConfigs } = offer;
    // Of one that was found on the order only the content is known: the order knows the rest.
    const held = selectors.loyalty
      .selectAppliedOffers(store.getState())
      .find((one) => one.id === id);
    const type = offer.type ?? held?.type ?? LoyaltyOfferType.GLOBAL;
    const isStackable = offer.isStackable ?? held?.isStackable;
    const { cartId } = entry;
    for (const applied of selectors.loyalty.selectAppliedOffers(store.getState())) {
      // An order has an offer once, also one that goes with others.
      const isDisplaced = applied.id === id || !(isStackable || applied.isStackable);
      if (isDisplaced && applied.cartId !== cartId) removeAppliedOffer(applied);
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
