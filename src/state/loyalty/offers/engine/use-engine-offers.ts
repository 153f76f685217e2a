import { useEffect, useRef, useState } from 'react';

import {
  useLoyaltyOfferItemsLazyQuery,
  useLoyaltyUserOfferItemsLazyQuery,
  type LoyaltyOffersInput,
} from '@/generated/graphql-gateway';
import { LoyaltyOfferRedemptionType } from '@/generated/graphql-gateway/enums';
import type { CartEntry } from '@/state/cart/cart-entry';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

import { parseOffers } from '../../evaluation/applied-incentives';
import { parseEntriesForOffers } from '../../evaluation/evaluation-entries';
import type { AppliedLoyaltyRewards, AppliedOffer } from '../../incentives';
import { useLoyaltyUserId } from '../../use-loyalty-user';
import { isEngineNonPersonalizedOfferListItem } from '../types';
import { mergeIntoCmsOffers } from './use-content-offers';
import { usePersonalizedOffers } from './use-personalized-offers';

const redemptionTypes = [LoyaltyOfferRedemptionType.STANDARD];

/** What the loyalty engine lists for whoever isn't signed in. */
function useGuestOffers(place: Pick<LoyaltyOffersInput, 'serviceMode' | 'storeId'>) {
  const dispatch = useAppDispatch();
  const [runQuery, { loading }] = useLoyaltyOfferItemsLazyQuery({ fetchPolicy: 'no-cache' });
  const newest = useRef(0);

  const queryLoyaltyOffers = useStableCallback(
    async ({ subtotalAmount = 0 }: { subtotalAmount?: number } = {}): Promise<void> => {
      newest.current += 1;
      const request = newest.current;
      const where = { ...place, subtotalAmount, redemptionTypes, includeOfferGroups: true };
      const { data, error } = await runQuery({ variables: { where } });
      if (error) throw error;
      const items = data?.loyaltyOfferItems;
      if (!items?.length || request !== newest.current) return;
      dispatch(actions.loyalty.setGuestEngineOfferListItems(items));
    },
  );
  return { queryLoyaltyOffers, loading };
}

/** Asks for a signed-in guest's offers and keeps them. An empty answer changes nothing. */
function useLoadUserOffers() {
  const dispatch = useAppDispatch();
  const isCooldownEnabled = useFlag(LaunchDarklyFlag.ENABLE_GLOBAL_OFFERS_COOLDOWN);
  const [runQuery] = useLoyaltyUserOfferItemsLazyQuery({ fetchPolicy: 'no-cache' });
  const mergeWithContent = usePersonalizedOffers();
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  const isSignedIn = useStableCallback((loyaltyId: string) => loyaltyId === loyaltyUserId);
  const [answeredFor, setAnsweredFor] = useState<string>();
  const newest = useRef(0);
  const [pending, setPending] = useState(0);

  const load = async (loyaltyId: string, where: LoyaltyOffersInput): Promise<void> => {
    newest.current += 1;
    const request = newest.current;
    const isWanted = () => request === newest.current && isSignedIn(loyaltyId);
    const { data, error } = await runQuery({
      variables: { loyaltyId, where: { ...where, includeOfferGroups: true } },
    });
    if (error) {
      logger.error(`Error fetching user offers: ${String(error)}`);
      throw error;
    }
    if (!isWanted()) return;
    const user = data?.loyaltyUserV2;
    // That isn't the same as an account without offers.
    if (!user) throw new Error('No account to have offers');

    const availableAfter = user.offerRedemptionAvailability?.availableAfter;
    if (availableAfter && isCooldownEnabled) {
      dispatch(actions.loyalty.setOfferRedemptionAvailableAfter(availableAfter));
    }
    const items = user.offerItems ?? [];
    if (items.length === 0) return setAnsweredFor(loyaltyId);
    const personalized = await mergeWithContent(items).catch((reason: unknown) => {
      logger.error({ error: reason, message: 'Error fetching personalized offers data' });
    });
    if (!isWanted()) return;
    if (personalized) dispatch(mergeIntoCmsOffers(personalized));
    dispatch(
      actions.loyalty.setEngineOfferListItems(items.filter(isEngineNonPersonalizedOfferListItem)),
    );
    // The guest's own offers stay as they were, until somebody asks again.
    if (!personalized) throw new Error('Personalized offers without content');
    dispatch(actions.loyalty.setAppPersonalizedOffers(personalized));
    setAnsweredFor(loyaltyId);
  };

  const loadUserOffers = useStableCallback(
    async (loyaltyId: string, where: LoyaltyOffersInput): Promise<void> => {
      setPending((count) => count + 1);
      await load(loyaltyId, where).finally(() => setPending((count) => count - 1));
    },
  );
  return {
    loadUserOffers,
    loading: pending > 0,
    isKnown: !isSessionLoading && (!loyaltyUserId || answeredFor === loyaltyUserId),
  };
}

/** The offers of the last run are still on the cart; what the engine says of them isn't known. */
function useRestoreAppliedOffers(
  loadUserOffers: ReturnType<typeof useLoadUserOffers>['loadUserOffers'],
  /** The engine is about to say, or has said, what this guest has. */
  isAsked: boolean,
) {
  const { loyaltyUserId } = useLoyaltyUserId();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const listed = useAppSelector(selectors.loyalty.selectEngineOfferListItems);
  const restoredFor = useRef<string>(undefined);
  useEffect(() => {
    const isDue = loyaltyUserId && restoredFor.current !== loyaltyUserId && !isAsked;
    if (!isDue || appliedOffers.length === 0 || listed.length > 0) return;
    restoredFor.current = loyaltyUserId;
    loadUserOffers(loyaltyUserId, {
      omitInvalids: false,
      ids: appliedOffers.map(({ id }) => id),
    }).catch(noop);
  }, [loyaltyUserId, appliedOffers, listed, isAsked, loadUserOffers]);
}

/** The offers that the loyalty engine has for the guest at the chosen restaurant. */
export function useEngineOffers() {
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const place = { serviceMode: serviceMode ?? undefined, storeId: store.number };
  const { queryLoyaltyOffers, loading: guestOffersLoading } = useGuestOffers(place);
  const { loadUserOffers, loading: userOffersLoading, isKnown } = useLoadUserOffers();
  useRestoreAppliedOffers(loadUserOffers, userOffersLoading || isKnown);

  const queryLoyaltyUserStandardOffers = useStableCallback(
    ({
      loyaltyId,
      cartEntries,
      appliedRewards = {},
      subtotalAmount,
      appliedLoyaltyOffers = [],
    }: {
      loyaltyId: string;
      cartEntries?: readonly CartEntry[];
      appliedRewards?: AppliedLoyaltyRewards;
      subtotalAmount?: number;
      appliedLoyaltyOffers?: readonly AppliedOffer[];
    }): Promise<void> =>
      loadUserOffers(loyaltyId, {
        ...place,
        appliedIncentives: parseOffers(appliedLoyaltyOffers),
        cartEntries: cartEntries && parseEntriesForOffers(cartEntries, appliedRewards),
        redemptionTypes,
        subtotalAmount,
        omitInvalids: false,
      }),
  );

  return {
    queryLoyaltyOffers,
    queryLoyaltyUserStandardOffers,
    engineOffersLoading: guestOffersLoading || userOffersLoading,
    areEngineOffersKnown: isKnown,
  };
}
