import { router } from 'expo-router';

import { useCreateOrderlessTransactionMutation } from '@/generated/graphql-gateway';
import { LoyaltyPromotionType, LoyaltyTovarChannel } from '@/generated/graphql-gateway/enums';
import { getGraphQLErrors } from '@/remote/graphql/errors';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { actions, selectors, store } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import {
  canStackReward,
  type InRestaurantEntrySource,
} from '@/state/in-restaurant-redemption/cart-entry';
import { useLoyaltyContext } from '@/state/loyalty';
import {
  isLoyaltyOffer,
  isReward,
  type IncentiveContent,
  type LoyaltyOffer,
} from '@/state/loyalty/offers/types';
import { findEngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useStoreContext } from '@/state/store';
import { getFirstStringInLocaleBlockContent } from '@/utils/intl/content-locale';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';
import { routes } from '@/utils/routing/routes';

import type { ShowStep } from './request';
import { useShowOfferCooldownToast } from './use-cooldown-toast';

/** Puts an incentive on My Code. */
function useAddToMyCode(show: ShowStep) {
  const { noStoreSelected } = useStoreContext();
  const { engineRewardsMap } = useLoyaltyContext();
  const showCooldownToast = useShowOfferCooldownToast();
  const {
    shouldForceRestaurantSelection,
    inRestaurantRedemptionCart,
    addInRestaurantRedemptionEntry,
    clearInRestaurantRedemptionAllRewards,
  } = useInRestaurantRedemptionContext();

  const makeSource = (incentive: IncentiveContent): InRestaurantEntrySource | undefined => {
    if (!isReward(incentive)) return { offer: incentive as LoyaltyOffer };
    const engineReward = findEngineReward(engineRewardsMap, incentive);
    return engineReward && { reward: incentive, engineReward };
  };

  return async (incentive: IncentiveContent): Promise<void> => {
    if (shouldForceRestaurantSelection && noStoreSelected) {
      router.navigate(routes.storeLocator);
      return;
    }
    const source = makeSource(incentive);
    if (!source) return;
    if (!canStackReward(inRestaurantRedemptionCart)) {
      if (!(await show({ kind: 'replaceReward' }))) return;
      clearInRestaurantRedemptionAllRewards();
    }
    addInRestaurantRedemptionEntry(source);
    router.dismissTo(routes.myCode);
    if (isLoyaltyOffer(incentive)) showCooldownToast();
  };
}

/** Until when the guest has to wait for the next offer; nothing for one who needn't. */
function readPause(): string | undefined {
  const user = selectors.loyalty.selectUser(store.getState());
  const { isCooldownActive, availableAfter } = user?.offerRedemptionAvailability ?? {};
  return (isCooldownActive && availableAfter) || undefined;
}

/** Shows an offer's own code, where My Code can't be used. */
function useShowOfferCode(show: ShowStep) {
  const [record] = useCreateOrderlessTransactionMutation();
  // Known before the account is loaded: no redemption may go unrecorded.
  const { loyaltyUserId } = useLoyaltyUserId();
  const { refetchLoyaltyUser } = useLoyaltyContext();
  const showCooldownToast = useShowOfferCooldownToast();

  const recordRedemption = async (id: string): Promise<boolean> => {
    if (!loyaltyUserId || !id) return true;
    const incentives = [{ id, type: LoyaltyPromotionType.OFFER }];
    const input = { loyaltyId: loyaltyUserId, channel: LoyaltyTovarChannel.ORDERLESS, incentives };
    const pauseBefore = readPause();
    const { error } = await record({ variables: { input } }).catch((reason: unknown) => ({
      error: reason,
    }));
    if (!error) return true;
    if (getGraphQLErrors(error).length > 0) return false;
    // The answer was lost: a new pause tells that the engine counts the offer as redeemed.
    await refetchLoyaltyUser();
    return readPause() !== pauseBefore;
  };

  return async (offer: LoyaltyOffer): Promise<void> => {
    if (!(await show({ kind: 'readyToRedeem' }))) return;
    logTOVAREvent({
      name: CustomEventNames.LEGACY_OFFER_ADDED_IN_STORE_ORDER,
      type: EventTypes.Other,
      attributes: { sanityId: offer._id, name: getFirstStringInLocaleBlockContent(offer.name) },
    });
    const isRecorded = await recordRedemption(offer.loyaltyEngineId ?? '');
    if (!isRecorded) {
      await show({ kind: 'refused' });
      return;
    }
    showCooldownToast();
    await show({ kind: 'code', offer, redemptionStartTime: Date.now() });
    goBackOrHome();
    store.dispatch(actions.loyalty.setShouldRefetchOffers(true));
  };
}

/** Redeems an incentive at the counter. */
export function useRedeemInRestaurant(show: ShowStep) {
  const addToMyCode = useAddToMyCode(show);
  const showOfferCode = useShowOfferCode(show);
  const {
    inRestaurantRedemptionEnabled,
    inRestaurantLoyaltyEnabledAtRestaurant,
    enableOfferRedemption,
  } = useInRestaurantRedemptionContext();

  return async (incentive: IncentiveContent): Promise<void> => {
    const isCodeUsable =
      inRestaurantRedemptionEnabled &&
      inRestaurantLoyaltyEnabledAtRestaurant &&
      (isReward(incentive) || enableOfferRedemption);
    if (isCodeUsable) await addToMyCode(incentive);
    else if (isLoyaltyOffer(incentive)) await showOfferCode(incentive);
  };
}
