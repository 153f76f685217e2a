import { router } from 'expo-router';
import { useState, type ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import { BlankScreen } from '@/components/error-pages/blank-screen';
import {
  PullToReloadScrollView,
  pullToReloadStyles,
} from '@/components/loaders/pull-to-reload-scroll-view';
import { usePullToReload } from '@/components/loaders/use-pull-to-reload';
import { ROOM_FOR_VIEW_CART } from '@/pages/menu/tab/floating-view-cart-fab';
import { VStack } from '@/ruv/components/box';
import { logButtonClick, logLoyaltyEvent } from '@/state/amplitude/clicks';
import { ClickEventComponentNames, CustomEventNames } from '@/state/amplitude/event-names';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFlag, LaunchDarklyFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { appOfferToLoyaltyOffer } from '@/state/loyalty/offers/merge';
import {
  isAppOffer,
  isAppOfferGroup,
  type AppOffer,
  type AppOfferListItem,
  type LoyaltyOffer,
} from '@/state/loyalty/offers/types';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

import { AnimatedOfferItem } from './cards/animated-offer-item';
import { OfferListItem } from './cards/offer-list-item';
import { useDescribeOffer } from './cards/use-describe-offer';
import { ConfettiFriesAnimation } from './confetti';
import { OffersEmptyScreen } from './empty-screen';
import { LoyaltyEndOfOffers } from './end-of-offers';
import { OFFERS_CONTENT } from './list-layout';
import { usePromoCodeDrawer } from './promo-code/use-promo-code-drawer';
import { LoyaltyPromoCodeCTA } from './promo-code/tile';
import { LoyaltyOffersSkeletonLoader } from './skeleton';
import { useLoyaltyBaseOffers } from './use-loyalty-base-offers';
import { useOffersEvents } from './use-offers-events';
import { useOffersLinks } from './use-offers-links';
import { useRemoveOffer } from './use-remove-offer';

function openOffer(offer: LoyaltyOffer): void {
  const attributes = { serviceMode: offer.offerServiceMode };
  logLoyaltyEvent({ name: CustomEventNames.OFFER_SELECTED, incentives: [offer], attributes });
  router.navigate(`${routes.loyaltyOfferList}/${offer.loyaltyEngineId}`);
}

const openGroup = (cmsId: string) => router.navigate(`${routes.loyaltyOfferGroup}/${cmsId}`);

interface Listed {
  offers: readonly AppOfferListItem[];
  offersInCart: readonly AppOffer[];
}

/** What the cards do, by an offer's id at the loyalty engine. */
function useCardActions({ offers, offersInCart }: Listed) {
  const removeOffer = useRemoveOffer();
  const withOffer = (engineId: string, act: (offer: LoyaltyOffer) => void) => {
    const offer = [...offersInCart, ...offers.filter(isAppOffer)].find(
      ({ loyaltyEngineId }) => loyaltyEngineId === engineId,
    );
    if (offer) act(appOfferToLoyaltyOffer(offer));
  };
  return {
    open: useStableCallback((engineId: string) => withOffer(engineId, openOffer)),
    remove: useStableCallback((engineId: string) => withOffer(engineId, removeOffer)),
  };
}

/** Draws an offer, a group, or an offer that the guest has taken. */
function useDrawCard({ isDropping, ...listed }: Listed & { isDropping: boolean }) {
  const { describeOffer, describeGroup, isShownToGuest } = useDescribeOffer();
  const { isActive: isResting } = useLoyaltyContext().offersCooldown;
  const { open, remove } = useCardActions(listed);

  const drawTaken = (item: AppOffer): ReactElement => (
    <OfferListItem
      key={item.loyaltyEngineId}
      {...describeOffer(appOfferToLoyaltyOffer(item))}
      id={item.loyaltyEngineId}
      alert={undefined}
      isResting={isResting}
      onPress={open}
      onRemove={remove}
    />
  );
  const drawItem = ({ item }: { item: AppOfferListItem }): ReactElement => {
    if (isAppOfferGroup(item)) {
      return (
        <OfferListItem
          {...describeGroup(item)}
          id={item.cmsId}
          isResting={isResting}
          onPress={openGroup}
        />
      );
    }
    const content = describeOffer(appOfferToLoyaltyOffer(item));
    const card = (
      <OfferListItem {...content} id={item.loyaltyEngineId} isResting={isResting} onPress={open} />
    );
    return isDropping && content.isFromCode ? <AnimatedOfferItem>{card}</AnimatedOfferItem> : card;
  };
  return { drawTaken, drawItem, isShownToGuest };
}

/** What a guest can have cheaper now. */
export function LoyaltyOffersBase() {
  const { offers, offersInCart, loading, hasFailed, refreshOffers } = useLoyaltyBaseOffers();
  const isReloading = useAppSelector(selectors.loyalty.selectOffersLoading);
  const isPromoCodeEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_PROMO_CODES);
  const [isDropping, setIsDropping] = useState(false);
  const { openPromoCodeDrawer, promoCodeDrawer } = usePromoCodeDrawer({
    onAdded: () => setIsDropping(true),
  });
  const { drawTaken, drawItem, isShownToGuest } = useDrawCard({
    isDropping,
    offers,
    offersInCart,
  });
  const shownOffers = offers.filter(isShownToGuest);
  const { pullToReloadProps, pullToReloadSpinner } = usePullToReload({ onRefresh: refreshOffers });
  useLoyaltyUserState();
  useOffersLinks({ isLoading: loading });
  useOffersEvents({ offers, isLoading: loading });
  useRumPageView('loyalty-offers-list', 'Loyalty Offers List');

  const openByTile = () => {
    const component = ClickEventComponentNames.PROMO_CODE_TILE;
    const attributes = { component, name: 'Have a Promo Code?' };
    logButtonClick({ attributes }, { logDuplicateClickEvent: true });
    openPromoCodeDrawer();
  };

  const isEmpty = shownOffers.length === 0 && offersInCart.length === 0;
  const isMissing = isEmpty && hasFailed;
  if (loading || (isMissing && isReloading)) return <LoyaltyOffersSkeletonLoader />;
  if (isMissing) {
    return <BlankScreen context={{ reason: 'No offers after loading' }} onReload={refreshOffers} />;
  }
  if (isEmpty) {
    return (
      <>
        <PullToReloadScrollView onRefresh={refreshOffers} progressViewOffset={10}>
          <OffersEmptyScreen />
        </PullToReloadScrollView>
        {promoCodeDrawer}
      </>
    );
  }
  return (
    <>
      <View style={pullToReloadStyles.scrollViewContainer}>
        {pullToReloadSpinner}
        <FlatList
          testID="offers-list"
          data={shownOffers}
          renderItem={drawItem}
          keyExtractor={getKey}
          initialNumToRender={5}
          scrollEventThrottle={16}
          contentContainerStyle={CONTENT}
          ListHeaderComponent={
            <VStack gap="$3">
              {isPromoCodeEnabled ? <LoyaltyPromoCodeCTA onPress={openByTile} /> : null}
              {offersInCart.map(drawTaken)}
            </VStack>
          }
          ListFooterComponent={<LoyaltyEndOfOffers />}
          {...pullToReloadProps}
        />
        <ConfettiFriesAnimation />
      </View>
      {promoCodeDrawer}
    </>
  );
}

const CONTENT = { ...OFFERS_CONTENT, ...ROOM_FOR_VIEW_CART };

/** A guest may have the same offer twice: only the engine tells them apart. */
const getKey = (item: AppOfferListItem) => (isAppOffer(item) ? item.loyaltyEngineId : item.cmsId);
