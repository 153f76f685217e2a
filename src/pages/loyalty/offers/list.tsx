import { router, type Href } from 'expo-router';
import { useState, type ReactElement } from 'react';
import { FlatList, View } from 'react-native';

import {
  PullToReloadScrollView,
  pullToReloadStyles,
} from '@/components/loaders/pull-to-reload-scroll-view';
import { usePullToReload } from '@/components/loaders/use-pull-to-reload';
import { VStack } from '@/ruv/components/box';
import { logButtonClick, logLoyaltyEvent } from '@/state/amplitude/clicks';
import { ClickEventComponentNames, CustomEventNames } from '@/state/amplitude/event-names';
import { useFlag, LaunchDarklyFlag } from '@/state/launchdarkly';
import { useLoyaltyContext } from '@/state/loyalty';
import { appOfferToLoyaltyOffer } from '@/state/loyalty/offers/merge';
import {
  isAppOfferGroup,
  type AppOffer,
  type AppOfferListItem,
  type LoyaltyOffer,
} from '@/state/loyalty/offers/types';
import { useLoyaltyUserState } from '@/state/loyalty/use-loyalty-user-state';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';

import { AnimatedOfferItem } from './cards/animated-offer-item';
import { OfferCard } from './cards/offer-card';
import { useDescribeOffer } from './cards/use-describe-offer';
import { ConfettiFriesAnimation } from './confetti';
import { OffersEmptyScreen } from './empty-screen';
import { LoyaltyEndOfOffers } from './end-of-offers';
import { OFFERS_CONTENT } from './list-layout';
import { usePromoCodeDrawer } from './promo-code/use-promo-code-drawer';
import { LoyaltyPromoCodeCTA } from './promo-code/tile';
import { LoyaltyOffersSkeletonLoader } from './skeleton';
import { useListedOffers } from './use-listed-offers';
import { useOffersEvents } from './use-offers-events';
import { useOffersLinks } from './use-offers-links';
import { useRemoveOffer } from './use-remove-offer';

function openOffer(offer: LoyaltyOffer): void {
  const attributes = { serviceMode: offer.offerServiceMode };
  logLoyaltyEvent({ name: CustomEventNames.OFFER_SELECTED, incentives: [offer], attributes });
  router.navigate(`${routes.loyaltyOfferList}/${offer.loyaltyEngineId}` as Href);
}

const openGroup = (cmsId: string) =>
  router.navigate(`${routes.loyaltyOfferGroup}/${cmsId}` as Href);

/** Draws an offer, a group, or an offer that the guest has taken. */
function useDrawCard({ isDropping }: { isDropping: boolean }) {
  const { describeOffer, describeGroup, isShownToGuest } = useDescribeOffer();
  const { isActive: isResting } = useLoyaltyContext().offersCooldown;
  const removeOffer = useRemoveOffer();

  const drawTaken = (item: AppOffer): ReactElement => {
    const offer = appOfferToLoyaltyOffer(item);
    return (
      <OfferCard
        key={item.cmsId}
        {...describeOffer(offer)}
        alert={undefined}
        onPress={() => openOffer(offer)}
        onRemove={() => removeOffer(offer)}
      />
    );
  };
  const drawItem = ({ item }: { item: AppOfferListItem }): ReactElement | null => {
    if (isAppOfferGroup(item)) {
      const { cmsId } = item;
      return (
        <OfferCard
          {...describeGroup(item)}
          isResting={isResting}
          onPress={() => openGroup(cmsId)}
        />
      );
    }
    const offer = appOfferToLoyaltyOffer(item);
    const content = describeOffer(offer);
    if (!isShownToGuest(content)) return null;
    const card = <OfferCard {...content} isResting={isResting} onPress={() => openOffer(offer)} />;
    return isDropping && content.isFromCode ? <AnimatedOfferItem>{card}</AnimatedOfferItem> : card;
  };
  return { drawTaken, drawItem };
}

/** What a guest can have cheaper now. */
export function LoyaltyOffersBase() {
  const { offers, offersInCart, loading, refreshOffers } = useListedOffers();
  const isPromoCodeEnabled = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_PROMO_CODES);
  const [isDropping, setIsDropping] = useState(false);
  const { openPromoCodeDrawer, promoCodeDrawer } = usePromoCodeDrawer({
    onAdded: () => setIsDropping(true),
  });
  const { drawTaken, drawItem } = useDrawCard({ isDropping });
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

  if (loading) return <LoyaltyOffersSkeletonLoader />;
  if (offers.length === 0 && offersInCart.length === 0) {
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
          data={offers}
          renderItem={drawItem}
          keyExtractor={getKey}
          initialNumToRender={5}
          scrollEventThrottle={16}
          contentContainerStyle={OFFERS_CONTENT}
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

const getKey = ({ cmsId }: AppOfferListItem) => cmsId;
