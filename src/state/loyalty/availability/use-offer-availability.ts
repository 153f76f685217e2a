import { selectors, useAppSelector } from '@/state/global-state';

import { FixableEvaluationErrors, type AppliedOffer } from '../incentives';
import { getCmsOffersMapByCmsId } from '../offers/lookups';
import { mapOffersToTierGroup } from '../offers/tier-groups';
import type { LoyaltyOffer } from '../offers/types';
import { useTierGroupProcessor } from '../offers/use-tier-group-processor';
import { useLoyaltyIncentivesAvailabilityUtils } from './use-incentives-availability';

/** Tells of applied offers whether they have to leave the cart. */
export function useLoyaltyOfferAvailabilityEvaluation() {
  const cmsOffers = useAppSelector(selectors.loyalty.selectCmsOffers);
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap);
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  const processTierGroup = useTierGroupProcessor();
  const byCmsId = getCmsOffersMapByCmsId(cmsOffers);
  const tierGroups = mapOffersToTierGroup(cmsOffers);

  const findCmsOfferByCmsId = (cmsId: string | null | undefined): LoyaltyOffer | undefined =>
    byCmsId[cmsId ?? ''];

  /** What the guest can still put right, or nobody knows yet, doesn't make it unavailable. */
  const isOfferUnavailable = (offer: AppliedOffer | LoyaltyOffer): boolean => {
    const engineId = 'cartId' in offer ? offer.id : offer.loyaltyEngineId;
    if (!engineId) return true;
    const tierGroup = tierGroups[engineId];
    if (tierGroup && processTierGroup) {
      if (processTierGroup(tierGroup)?.loyaltyEngineId !== engineId) return true;
    }
    const content = 'cartId' in offer ? findCmsOfferByCmsId(offer.cmsId) : undefined;
    if (content && !checkLoyaltyOfferAvailability(content)) return true;
    return (feedback[engineId] ?? []).some(({ code }) => !FixableEvaluationErrors.has(code));
  };

  return { isOfferUnavailable, findCmsOfferByCmsId };
}
