import type { AppliedOffer } from '@/state/loyalty/incentives';

import type { CartEntry, MinimalCartEntry } from '../cart-entry';
import { mapLegacyToMinimalCartEntries } from '../minimal/minimal-entries';
import { mapLegacyEntriesForHydration } from './sanitize';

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
