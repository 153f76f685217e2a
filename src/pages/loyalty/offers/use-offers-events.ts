import { useEffect, useEffectEvent } from 'react';

import { logLoyaltyEvent } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { appOferListItemsCompat } from '@/state/loyalty/offers/merge';
import type { AppOfferListItem } from '@/state/loyalty/offers/types';

/** Tells analytics which offers the guest sees. */
export function useOffersEvents({
  offers,
  isLoading,
}: {
  offers: readonly AppOfferListItem[];
  isLoading: boolean;
}): void {
  const shown = isLoading ? '' : offers.map(({ cmsId }) => cmsId).join();
  const log = useEffectEvent(() => {
    const incentives = appOferListItemsCompat(offers);
    logLoyaltyEvent(
      {
        name: CustomEventNames.OFFERS_DISPLAYED,
        incentives,
        attributes: { offerCount: incentives.length },
      },
      { skipLoggingToBraze: true },
    );
  });
  useEffect(() => {
    if (shown) log();
  }, [shown]);
}
