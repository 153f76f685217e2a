export type MyCodeView =
  | 'unavailableAtDelivery'
  | 'unavailableAtRestaurant'
  | 'notEnrolled'
  | 'empty'
  | 'unavailableOffers'
  | 'redemptionBaseView';

interface Circumstances {
  isDelivery: boolean;
  isSessionLoading: boolean;
  /** Only members have one. */
  loyaltyId: string | undefined;
  /** Nothing can be redeemed on this phone or at this restaurant. */
  isUnavailableHere: boolean;
  /** It isn't known yet whether the restaurant takes part, or how the page is laid out. */
  isLoading: boolean;
  hasUnavailableOffers: boolean;
}

/** What My Code shows to a guest who has chosen a restaurant: the first that holds. */
export function chooseView(now: Circumstances): MyCodeView {
  if (now.isDelivery) return 'unavailableAtDelivery';
  if (now.loyaltyId && now.isUnavailableHere) return 'unavailableAtRestaurant';
  if (now.isSessionLoading) return 'empty';
  if (!now.loyaltyId) return 'notEnrolled';
  if (now.isLoading) return 'empty';
  return now.hasUnavailableOffers ? 'unavailableOffers' : 'redemptionBaseView';
}
