import type { AppliedOffer } from '@/state/loyalty/incentives';
import { routes } from '@/utils/routing/routes';

import { CartEntryType, type CartEntry, type MinimalCartEntry } from '../cart-entry';
import { mapLegacyToMinimalCartEntries } from '../minimal/minimal-entries';
import { generateCartEntryUrl, isOfferCombo } from './sanitize';

/** In the unified menu, what an offer brings goes by the offer. */
function mapLegacyEntriesForHydration(
  entries: readonly CartEntry[],
  appliedOffers: readonly AppliedOffer[],
): CartEntry[] {
  const offerIds = new Map(appliedOffers.map(({ cartId, cmsId }) => [cartId, cmsId]));
  return entries.map((entry) => {
    const offerId = offerIds.get(entry.cartId);
    if (offerId && entry.type === CartEntryType.offerItem) {
      // The offer may have left the choice, so it has to be told which item was chosen.
      const url = `${routes.menu}/picker/${entry._id}?offerId=${offerId}`;
      return { ...entry, _id: offerId, sanityId: offerId, url, children: [entry] };
    }
    const id = (isOfferCombo(entry) && offerId) || entry._id;
    return { ...entry, _id: id, sanityId: id, url: generateCartEntryUrl(entry, offerId) };
  });
}

/**
 * Makes changes of lines from a restaurant with the older menu: the gateway builds each anew from the
 * unified menu, and it comes back in its own place.
 */
export const adaptToUnifiedMenu = (
  lines: readonly CartEntry[],
  appliedOffers: readonly AppliedOffer[],
): MinimalCartEntry[] =>
  mapLegacyToMinimalCartEntries(mapLegacyEntriesForHydration(lines, appliedOffers)).map((line) => ({
    ...line,
    isEdit: true,
  }));
