import { selectors, useAppSelector } from '@/state/global-state';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { getCmsOffersMapByLoyaltyId } from '@/state/loyalty/offers/lookups';

/** Whether an offer that is on a line can't be had at the chosen restaurant. */
export function useCartHasUnavailableOffers(): boolean {
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const cmsOffers = useAppSelector(selectors.loyalty.selectCmsOffers);
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  const content = getCmsOffersMapByLoyaltyId(cmsOffers);
  return appliedOffers.some(({ id, cartId }) => {
    const offer = cartId ? content[id] : undefined;
    return offer !== undefined && !checkLoyaltyOfferAvailability(offer);
  });
}
