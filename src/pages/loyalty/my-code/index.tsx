import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { RemoveUnavailableItemsModal } from '@/components/cart/remove-unavailable-items-modal';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';
import { useAuthContext } from '@/state/auth';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ICartEntryType } from '@/state/in-restaurant-redemption/cart-entry';
import { useGuestLoyaltyId } from '@/state/in-restaurant-redemption/use-guest-loyalty-id';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useServiceModeContext } from '@/state/service-mode';
import { usePatience } from '@/utils/hooks/use-patience';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import { chooseView, type MyCodeView } from './choose-view';
import { LoyaltyInRestaurantRedemptionView } from './classic-view';
import { LoyaltyRedemptionRedesign } from './redesigned-view';
import { LoyaltyNotAvailableAtDeliveryMode } from './unavailable/at-delivery-mode';
import { LoyaltyNotAvailableAtThisRestaurant } from './unavailable/at-restaurant';
import { useFirstShortCode } from './use-first-short-code';
import { useLoyaltyMyCode } from './use-loyalty-my-code';
import { useShortCodeRefresh } from './use-short-code-refresh';
import { CODE_ALONE, layOutBelowCode, WIDGET_COMPONENTS } from './widgets/components';
import {
  useFeaturesInRestaurantRedemption,
  useWidgetComponents,
} from './widgets/use-widget-components';

/** How long a guest at the till waits for words and pictures around the code. */
const PATIENCE_MS = 1500;

/**
 * The page as the content service lays it out, or the code alone if it says nothing in time. Until
 * the next visit the code then stays in its place, below a title that needs no content.
 */
function useLayout() {
  const formatMessage = useFormatMessage();
  const { data, loading } = useFeaturesInRestaurantRedemption();
  const myCode = useLoyaltyMyCode();
  const isComing = (loading && !data) || (myCode.loading && !myCode.data);
  const { isWaiting, isLate } = usePatience(isComing, PATIENCE_MS);
  // The code's own words push down what follows them, so that waits for both.
  const below = isComing ? undefined : data;
  const { topWidgets, bottomWidgets } = isLate ? layOutBelowCode(below) : (data ?? CODE_ALONE);
  const ownTitle = [{ _type: 'block', children: [{ text: formatMessage({ id: 'navMyCode' }) }] }];
  return {
    isLayoutLoading: isWaiting,
    areWordsLate: isLate,
    title: isLate ? ownTitle : myCode.data?.myCodeTitle?.locale,
    widgets: {
      topWidgets: useWidgetComponents(WIDGET_COMPONENTS, topWidgets),
      bottomWidgets: useWidgetComponents(WIDGET_COMPONENTS, bottomWidgets),
    },
  };
}

/** Offers on My Code that the chosen restaurant can't honour. */
function useUnavailableOffers() {
  const isFocused = useIsFocused();
  const { inRestaurantRedemptionCart } = useInRestaurantRedemptionContext();
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  // The question would open over the page on which the guest changes the restaurant.
  if (!isFocused) return [];
  return inRestaurantRedemptionCart.flatMap((entry) => {
    if (entry.type !== ICartEntryType.OFFER) return [];
    const { offer } = entry.details;
    return checkLoyaltyOfferAvailability(offer) ? [] : [offer];
  });
}

/** Tells that the page has shown, and asks a guest without an account to sign in. */
function useVisits(view: MyCodeView): void {
  const isFocused = useIsFocused();
  const { isAuthenticated, modalAuthIsOpen, openSignInModal } = useAuthContext();
  const askToSignIn = useEffectEvent(() => {
    // The view may change while the guest signs in: the sheet must not begin anew.
    if (!modalAuthIsOpen) openSignInModal();
  });
  useEffect(() => {
    if (!isFocused) return;
    emitEvent(EventName.SCREEN_RENDER, { screenId: 'inRestaurantRedemption' });
    if (view === 'notEnrolled' && !isAuthenticated) askToSignIn();
  }, [isFocused, view, isAuthenticated]);
}

/** Where the guest at the counter is known, redeems and pays. */
export function MyCodeScreen() {
  const { isDelivery } = useServiceModeContext();
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  const loyaltyId = useGuestLoyaltyId();
  const isStoreCheckSkipped = useFlag(LaunchDarklyFlag.SKIP_LOYALTY_STORE_VALIDATION);
  const isRedesign = useFlag(LaunchDarklyFlag.ENABLE_MY_CODE_REDESIGN);
  const {
    inRestaurantRedemptionEnabled,
    inRestaurantLoyaltyEnabledAtRestaurant,
    inRestaurantLoyaltyEnabledAtRestaurantLoading,
    isStaticIdentifierEnabled,
    isInRestaurantRedemptionCartEmpty,
    resetInRestaurantRedemption,
  } = useInRestaurantRedemptionContext();
  const { isLayoutLoading, areWordsLate, title, widgets } = useLayout();
  const unavailableOffers = useUnavailableOffers();

  const isUnavailableHere =
    !inRestaurantRedemptionEnabled ||
    (!isStoreCheckSkipped &&
      !inRestaurantLoyaltyEnabledAtRestaurantLoading &&
      !inRestaurantLoyaltyEnabledAtRestaurant);
  const view = chooseView({
    isDelivery,
    isSessionLoading: isSessionLoading && !loyaltyId,
    loyaltyId,
    isUnavailableHere,
    isLoading: inRestaurantLoyaltyEnabledAtRestaurantLoading || isLayoutLoading,
    hasUnavailableOffers: unavailableOffers.length > 0,
  });

  const isIdEnough = isStaticIdentifierEnabled && isInRestaurantRedemptionCartEmpty;
  useFirstShortCode(Boolean(loyaltyUserId) && !isUnavailableHere && !isIdEnough);
  useShortCodeRefresh();
  useVisits(view);

  switch (view) {
    case 'unavailableAtDelivery':
      return <LoyaltyNotAvailableAtDeliveryMode />;
    case 'unavailableAtRestaurant':
      return <LoyaltyNotAvailableAtThisRestaurant />;
    case 'notEnrolled':
      return <LoyaltyNotEnrolled />;
    case 'empty':
      return <LoadingIndicator />;
    case 'unavailableOffers':
      return (
        <RemoveUnavailableItemsModal
          unavailableOffersInRestaurantRedemption={unavailableOffers}
          onConfirmCb={resetInRestaurantRedemption}
        />
      );
    default:
      return isRedesign ? (
        <LoyaltyRedemptionRedesign areWordsLate={areWordsLate} />
      ) : (
        <LoyaltyInRestaurantRedemptionView title={title} widgets={widgets} />
      );
  }
}
