import { useMemo } from 'react';

import type { AppliedOfferInput } from '@/generated/graphql-gateway/types';
import { selectors, useAppSelector } from '@/state/global-state';

/** The applied offers as a price is asked for with them. */
export function useTransformedAppliedOffers(): AppliedOfferInput[] {
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  return useMemo(
    () =>
      appliedOffers.map(({ id, cartId, type, cmsId }) => ({ id, cartId, type, sanityId: cmsId })),
    [appliedOffers],
  );
}
