import { useEffect, useEffectEvent } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getMarquellSeasonalConfigOfferIds } from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';
import { appOfferToLoyaltyOffer } from '@/state/loyalty/offers/merge';
import { isAppOffer, type AppOffer, type AppOfferListItem } from '@/state/loyalty/offers/types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useOffersList } from '@/state/order/offers-list';

import { useLoyaltyUnavailableLogger } from '../incentive/use-unavailable-logger';
import { sortOffers } from './sort-offers';

/** Whether the chosen restaurant's menu has an offer. Until it is there, nothing is ruled out. */
function useIsOnMenu(): (offer: AppOffer) => boolean {
  const { isLoaded, hasOffer } = useRestaurantMenu();
  return (offer) => !isLoaded || hasOffer(offer);
}

/** The offers as the tab shows them. */
export function useLoyaltyBaseOffers() {
  const { offerListItems, ...list } = useOffersList();
  const isSeasonShown = useFlag(LaunchDarklyFlag.SHOW_MARQUELL_SEASONAL_PROMO);
  const { data: partner, loading: isPartnerLoading } = useLoyaltyMarquell();
  const logUnavailable = useLoyaltyUnavailableLogger('useLoyaltyBaseOffers');
  const isOnMenu = useIsOnMenu();
  const seasonalIds = getMarquellSeasonalConfigOfferIds(partner);

  const isOpen = (item: AppOfferListItem) =>
    !isAppOffer(item) || isSeasonShown || !seasonalIds.includes(item.cmsId);
  const open = offerListItems.filter(isOpen);
  const hidden = open.filter(isAppOffer).filter((offer) => !isOnMenu(offer));
  const hiddenIds = hidden.map(({ cmsId }) => cmsId).join();
  const loading = list.loading || isPartnerLoading;

  const logHidden = useEffectEvent(() =>
    hidden
      .map(appOfferToLoyaltyOffer)
      .forEach((loyaltyItem) => logUnavailable({ loyaltyItem, loyaltyItemType: 'Offer' })),
  );
  useEffect(() => {
    if (!loading) logHidden();
  }, [hiddenIds, loading]);

  return {
    ...list,
    loading,
    offers: sortOffers(
      open.filter((item) => !isAppOffer(item) || isOnMenu(item)),
      { seasonalIds, isSeasonShown },
    ),
  };
}
