import { useEffect, useEffectEvent } from 'react';

import { actions, selectors, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { getOfferOfEntry } from '@/state/in-restaurant-redemption/cart-entry';
import { appOfferToLoyaltyOffer } from '@/state/loyalty/offers/merge';
import {
  isLoyaltyOffer,
  isSanityOfferListItem,
  type LoyaltyOffer,
} from '@/state/loyalty/offers/types';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

const gives = (offer: LoyaltyOffer, productId: string): boolean =>
  'incentives' in offer &&
  Boolean(offer.incentives?.some((one) => one && '_id' in one && one._id === productId));

/** Of the offers that the guest has already put on the order or on My Code, the product's own. */
function getLoyaltyOfferInCart(
  productId: string,
  redeemedIds: ReadonlySet<string>,
): LoyaltyOffer | undefined {
  const state = store.getState();
  const appliedIds = new Set(selectors.loyalty.selectAppliedOffers(state).map(({ id }) => id));
  // What was made for this guest counts before what everybody gets.
  const candidates: LoyaltyOffer[] = [
    ...selectors.loyalty
      .selectAppPersonalizedOffers(state)
      .flatMap((offer) => ('offers' in offer ? [] : appOfferToLoyaltyOffer(offer))),
    ...selectors.loyalty
      .selectCmsOffers(state)
      .flatMap((offer) => (isSanityOfferListItem(offer) && isLoyaltyOffer(offer) ? offer : [])),
  ];
  const offers = candidates.filter(
    ({ loyaltyEngineId, _id }) =>
      loyaltyEngineId && _id && (appliedIds.has(loyaltyEngineId) || redeemedIds.has(_id)),
  );
  // Another offer's price isn't this product's, and its own line would go for it.
  return offers.find((offer) => gives(offer, productId));
}

export const checkIsOfferBenefit = (product: MenuObject | undefined): boolean =>
  product !== undefined && 'isOfferBenefit' in product && Boolean(product.isOfferBenefit);

/** A product that only an offer gives can't be had without that offer: its page closes then. */
export function useHandleMenuItemInOffer(product: MenuObject | undefined): void {
  const { setIsOffer } = useMainMenuContext();
  const { inRestaurantRedemptionCart } = useInRestaurantRedemptionContext();
  const check = useEffectEvent(() => {
    if (!product) return;
    const isOfferBenefit = checkIsOfferBenefit(product);
    setIsOffer(isOfferBenefit);
    if (!isOfferBenefit) return;
    const selected = selectors.loyalty.selectSelectedOffer(store.getState());
    if (isLoyaltyOffer(selected) && gives(selected, product._id)) return;
    const redeemedIds = inRestaurantRedemptionCart.flatMap(
      (entry) => getOfferOfEntry(entry)?._id ?? [],
    );
    const offer = getLoyaltyOfferInCart(product._id, new Set(redeemedIds));
    if (offer) store.dispatch(actions.loyalty.setSelectedOffer(offer));
    else goBackOrHome();
  });
  useEffect(() => {
    check();
    // What is opened next doesn't belong to this offer.
    return () => setIsOffer(false);
  }, [product?._id, setIsOffer]);
}
