import {
  pushMarquellNewHalloween25OfferToTop,
  pushMarquellOffersToTop,
  pushMarquellQuarterlyGrandolToBottom,
} from '@/state/loyalty/marquell/partner-offers';
import { pushUnavailableOffersToBottom } from '@/state/loyalty/offers/list/push-unavailable-to-bottom';
import type { AppOfferListItem } from '@/state/loyalty/offers/types';

/** What can be redeemed comes first, and in it the retail partner's offers. */
export function sortOffers<T extends Pick<AppOfferListItem, '_id'>>(
  items: readonly T[],
  { seasonalIds, isSeasonShown }: { seasonalIds: readonly string[]; isSeasonShown: boolean },
): T[] {
  const sorted = [...items]
    .sort(pushMarquellOffersToTop(isSeasonShown ? seasonalIds : []))
    .sort(pushMarquellNewHalloween25OfferToTop);
  if (isSeasonShown) sorted.sort(pushMarquellQuarterlyGrandolToBottom);
  return sorted.sort(pushUnavailableOffersToBottom);
}
