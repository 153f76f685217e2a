import { useEffect, useMemo } from 'react';

import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { getOfferOfEntry } from '@/state/in-restaurant-redemption/cart-entry';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { reduceOffers, type OffersInput } from '@/state/loyalty/offers/list/reduce-offers';
import { transformTierGroupsToOffers } from '@/state/loyalty/offers/tier-groups';
import { useTierGroupProcessor } from '@/state/loyalty/offers/use-tier-group-processor';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useServiceModeContext } from '@/state/service-mode';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import type { OffersList } from '.';
import { useGetOfferUnavailableMessage } from './use-unavailable-message';
import { useRefreshOffers } from './use-refresh-offers';

const selectOffers = selectors.loyalty;
const showNoTierGroup = () => undefined;

/** Content, with tier groups as the offer that the chosen restaurant has of them. */
function useContentOffers() {
  const documents = useAppSelector(selectOffers.selectCmsOffers);
  const processTierGroup = useTierGroupProcessor() ?? showNoTierGroup;
  return useMemo(
    () => transformTierGroupsToOffers(documents, processTierGroup),
    [documents, processTierGroup],
  );
}

/** Everything that an offer's place in the list depends on. */
function useOffersInput(): OffersInput {
  const { loyaltyUserId } = useLoyaltyUserId();
  const forEverybody = useAppSelector(selectOffers.selectGuestEngineOfferListItems);
  const forGuest = useAppSelector(selectOffers.selectEngineOfferListItems);
  const { inRestaurantRedemptionCart } = useInRestaurantRedemptionContext();
  const { serviceMode } = useServiceModeContext();
  const availability = useLoyaltyIncentivesAvailabilityUtils();
  return {
    sanityOfferListItems: useContentOffers(),
    appPersonalizedOffers: useAppSelector(selectOffers.selectAppPersonalizedOffers),
    engineOfferListItems: loyaltyUserId ? forGuest : forEverybody,
    appliedOffers: useAppSelector(selectOffers.selectAppliedOffers),
    inRestaurantCmsIds: new Set(
      inRestaurantRedemptionCart.flatMap((entry) => getOfferOfEntry(entry)?._id ?? []),
    ),
    checkLoyaltyOfferAvailability: availability.checkLoyaltyOfferAvailability,
    getIncentiveUnavailableMessage: useGetOfferUnavailableMessage(availability),
    enableSortOffersForServiceMode: useFlag(LaunchDarklyFlag.ENABLE_SORT_OFFERS_FOR_SERVICE_MODE),
    selectedServiceMode: serviceMode,
    formatMessage: useFormatMessage(),
    enableOfferGroups: useFlag(LaunchDarklyFlag.ENABLE_OFFER_GROUPS_V2),
  };
}

/** One list for each change of the offers, the cart or the restaurant. */
export function useMakeOffersList(): OffersList {
  const dispatch = useAppDispatch();
  const { hasAnswered, ...refreshing } = useRefreshOffers();
  const { isLoading: isMenuLoading } = useRestaurantMenu();
  const input = useMemoAll(useOffersInput());
  const { offers, offersInCart, feedback } = useMemo(() => reduceOffers(input), [input]);

  useEffect(() => {
    if (hasAnswered) dispatch(actions.loyalty.setListedOffersFeedback(feedback));
  }, [hasAnswered, feedback, dispatch]);

  return useMemoAll({
    ...refreshing,
    offerListItems: offers,
    offersInCart,
    sanityOfferListItems: input.sanityOfferListItems,
    loading: !hasAnswered || isMenuLoading,
  });
}
