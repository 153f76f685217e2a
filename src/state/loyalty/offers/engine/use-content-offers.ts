import { useEffect } from 'react';

import {
  useFeatureSortedLoyaltyOffersLazyQuery,
  useLoyaltySystemwideOffersByIdsQuery,
} from '@/generated/sanity-graphql';
import { withLazySimpleCache } from '@/remote/with-simple-cache';
import { actions, selectors, store, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { upsertSanityOfferLists } from '../lookups';
import type { OfferDocument } from '../types';

const useCachedSortedOffers = withLazySimpleCache(useFeatureSortedLoyaltyOffersLazyQuery);
const variables = { id: 'feature-loyalty-offers-ui-singleton' };

/** Puts newer copies in the places of the held ones, so that the list keeps its order. */
export const mergeIntoCmsOffers = (documents: readonly OfferDocument[]) =>
  actions.loyalty.setCmsOffers(
    upsertSanityOfferLists(selectors.loyalty.selectCmsOffers(store.getState()), documents),
  );

/** The content of the offers for everybody, in the order in which the editors want them. */
function useSortedOffers() {
  const dispatch = useAppDispatch();
  const { language } = useLocale();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS);
  const [run, { data, loading }] = useCachedSortedOffers({ variables });
  const sorted = data?.LoyaltyOffersUI?.sortedSystemwideOffers;

  useEffect(() => {
    if (isEnabled) void run({ allowFromCache: true });
  }, [isEnabled, language, run]);

  useEffect(() => {
    if (sorted) dispatch(actions.loyalty.setCmsOffers(sorted.filter((offer) => offer !== null)));
  }, [sorted, dispatch]);

  // The personal ones are worded by the engine's next answer.
  useEffectOnUpdates(() => {
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
  }, [language]);

  const refetchCmsOffers = useStableCallback(async (): Promise<void> => {
    const { error } = await run();
    if (error) throw error;
  });
  return { loading, isKnown: !isEnabled || Boolean(sorted), refetchCmsOffers };
}

/** An offer on the cart may have left the list since. */
function useAppliedOffersContent() {
  const dispatch = useAppDispatch();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const ids = appliedOffers.flatMap(({ cmsId }) => cmsId || []);
  const { data, loading } = useLoyaltySystemwideOffersByIdsQuery({
    variables: { ids },
    skip: ids.length === 0,
  });
  const offers = data?.allSystemwideOffers;
  useEffect(() => {
    if (offers) dispatch(mergeIntoCmsOffers(offers));
  }, [offers, dispatch]);
  return { loading, isKnown: ids.length === 0 || Boolean(offers) };
}

export function useContentOffers() {
  const { refetchCmsOffers, ...sorted } = useSortedOffers();
  const applied = useAppliedOffersContent();
  return {
    refetchCmsOffers,
    contentOffersLoading: sorted.loading || applied.loading,
    areContentOffersKnown: sorted.isKnown && applied.isKnown,
  };
}
