import {
  appOfferToLoyaltyOffer,
  sanitySystemwideOfferToLoyaltyOffer,
} from '@/state/loyalty/offers/merge';
import {
  isAppOffer,
  isAppOfferGroup,
  isSanityOfferGroup,
  isSanitySystemwideOffer,
  type LoyaltyOffer,
  type SystemwideOffersFragment,
} from '@/state/loyalty/offers/types';
import type { OffersList } from '@/state/order/offers-list';

export interface FoundOffer {
  offer: LoyaltyOffer;
  /** False for one that the loyalty engine doesn't offer to this guest. */
  isListed: boolean;
}

/** The offer of that id at the loyalty engine, on its own or in a group. */
export function findOffer(
  {
    offersInCart,
    offerListItems,
    sanityOfferListItems,
  }: Pick<OffersList, 'offersInCart' | 'offerListItems' | 'sanityOfferListItems'>,
  engineId: string | undefined,
): FoundOffer | undefined {
  const isWanted = (item: object | null): boolean =>
    item !== null && 'loyaltyEngineId' in item && item.loyaltyEngineId === engineId;
  if (!engineId) return undefined;

  const listed = [
    ...offersInCart,
    ...offerListItems.flatMap((item) => (isAppOfferGroup(item) ? item.offers : item)),
  ].find((item) => isAppOffer(item) && isWanted(item));
  if (listed && isAppOffer(listed)) {
    return { offer: appOfferToLoyaltyOffer(listed), isListed: true };
  }
  const contents: readonly (LoyaltyOffer | SystemwideOffersFragment | null)[] =
    sanityOfferListItems.flatMap<LoyaltyOffer | SystemwideOffersFragment | null>((item) =>
      isSanityOfferGroup(item) ? (item.offers ?? []) : item,
    );
  const known = contents.find((item) => isSanitySystemwideOffer(item) && isWanted(item));
  return known
    ? {
        offer: sanitySystemwideOfferToLoyaltyOffer(known as SystemwideOffersFragment),
        isListed: false,
      }
    : undefined;
}
