import { useEffect } from 'react';

import { actions, useAppDispatch } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useContentOffers } from './use-content-offers';
import { useEngineOffers } from './use-engine-offers';

/** Loads offers into the store. Once for the whole app: the loyalty provider. */
export function useLoadOffers() {
  const dispatch = useAppDispatch();
  const loyaltyOffersEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_OFFERS);
  const loyaltyStandardOffersEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS);
  const { cmsOffersLoading, refetchCmsOffers, appliedOffersLoading } = useContentOffers();
  const { engineOffersLoading, ...queries } = useEngineOffers();

  const isLoading = cmsOffersLoading || appliedOffersLoading || engineOffersLoading;
  useEffect(() => {
    dispatch(actions.loyalty.setOffersLoading(isLoading));
  }, [isLoading, dispatch]);

  return {
    ...queries,
    loyaltyOffersEnabled,
    loyaltyStandardOffersEnabled,
    refetchCmsOffers,
    cmsOffersLoading,
  };
}
