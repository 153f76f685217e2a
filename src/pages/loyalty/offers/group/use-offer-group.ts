import { useState } from 'react';

import { useGetLoyaltyOffersQuery, useLoyaltyUserOffersQuery } from '@/generated/graphql-gateway';
import { useLoyaltyOfferGroupsByIdsQuery } from '@/generated/sanity-graphql';
import { selectors, useAppSelector } from '@/state/global-state';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import type { EngineOffer, SystemwideOffersFragment } from '@/state/loyalty/offers/types';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import { noop } from '@/utils/noop';

import { evaluateGroup } from './evaluate-group';

/** What the loyalty engine says of the offers: to the guest, or to everybody. Asked once a visit. */
function useEngineOffers(contentOffers: readonly SystemwideOffersFragment[]) {
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const [place] = useState({ serviceMode: serviceMode ?? undefined, storeId: store.number });
  const ids = contentOffers.flatMap(({ loyaltyEngineId }) => loyaltyEngineId ?? []);
  const where = { ...place, ids, omitInvalids: false };
  const isReady = ids.length > 0 && !isSessionLoading;

  const own = useLoyaltyUserOffersQuery({
    variables: { loyaltyId: loyaltyUserId ?? '', where },
    skip: !isReady || !loyaltyUserId,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const ownOffers = own.data?.loyaltyUserV2?.offers;
  const general = useGetLoyaltyOffersQuery({
    variables: { where },
    // Also for a guest whose own list doesn't come.
    skip: !isReady || (Boolean(loyaltyUserId) && (own.loading || Boolean(ownOffers))),
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const engineOffers: readonly EngineOffer[] = ownOffers ?? general.data?.loyaltyOffersV2 ?? [];
  return {
    engineOffers,
    loading: isSessionLoading || own.loading || general.loading,
    error: general.error,
    refetch: (loyaltyUserId ? own : general).refetch,
  };
}

/** A group of offers, by the id of its content. */
export function useLoyaltyOfferGroupsById(groupId: string) {
  const content = useLoyaltyOfferGroupsByIdsQuery({
    variables: { ids: groupId },
    skip: !groupId,
    notifyOnNetworkStatusChange: true,
  });
  const group = content.data?.allOfferGroups[0];
  const contentOffers = (group?.offers ?? []).filter((offer) => offer !== null);
  const { engineOffers, ...engine } = useEngineOffers(contentOffers);
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { getIncentiveUnavailableMessage } = useLoyaltyIncentivesAvailabilityUtils();
  const formatters = useIncentiveFormatters();
  return {
    offers: evaluateGroup({
      contentOffers,
      engineOffers,
      appliedIds: new Set(appliedOffers.map(({ id }) => id)),
      getUnavailableMessage: (incentive) => getIncentiveUnavailableMessage({ incentive }),
      cartEntries,
      formatters,
    }),
    groupName: group ? blockContentToPlainText(group.name?.localeRaw) : undefined,
    canOnlyChooseOne: Boolean(group?.canOnlyChooseOne),
    loading: content.loading || engine.loading,
    hasFailed: Boolean(content.error ?? engine.error),
    /** Its own state tells of a failure. */
    reload: () => void (content.error ? content : engine).refetch().catch(noop),
  };
}
