import { useEffect } from 'react';

import { actions, useAppDispatch } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useContentOffers } from './use-content-offers';
import { useEngineOffers } from './use-engine-offers';

/** Loads offers into the store. Once for the whole app: the loyalty provider. */
export function useLoyaltyOffers() {
  const dispatch = useAppDispatch();
  const loyaltyOffersEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_OFFERS);
  const loyaltyStandardOffersEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS);
  const { contentOffersLoading, areContentOffersKnown, refetchCmsOffers } = useContentOffers();
  const { engineOffersLoading, areEngineOffersKnown, ...queries } = useEngineOffers();

  const isLoading = contentOffersLoading || engineOffersLoading;
  useEffect(() => {
    dispatch(actions.loyalty.setOffersLoading(isLoading));
  }, [isLoading, dispatch]);

  return {
    ...queries,
    loyaltyOffersEnabled,
    loyaltyStandardOffersEnabled,
    refetchCmsOffers,
    /** Everybody has answered: an offer without content is gone. */
    areOffersKnown: !isLoading && areContentOffersKnown && areEngineOffersKnown,
  };
}
