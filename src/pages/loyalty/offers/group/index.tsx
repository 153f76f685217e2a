import { router } from 'expo-router';
import { FlatList } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CardModalHeader } from '@/components/card-modal';
import { useModalAnalyticsAppearanceEvent } from '@/components/card-modal/use-modal-analytics-appearance-event';
import { CenteredRowContainer } from '@/components/centered-row-container';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { Box } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { appOfferToLoyaltyOffer } from '@/state/loyalty/offers/merge';
import type { AppSystemwideOffer } from '@/state/loyalty/offers/types';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { OfferListItem } from '../cards/offer-list-item';
import { useDescribeOffer } from '../cards/use-describe-offer';
import { OffersEmptyScreen } from '../empty-screen';
import { OFFERS_CONTENT } from '../list-layout';
import { useLoyaltyOfferGroupsById } from './use-offer-group';

const SQUARE = { borderTopLeftRadius: 0, borderTopRightRadius: 0 };

/** Offers that belong together, of which a guest may often take only one. */
export function OfferGroupDetails() {
  const formatMessage = useFormatMessage();
  const { top } = useSafeAreaInsets();
  const { offerGroupId = '' } = useRoute<{ offerGroupId: string }>().params;
  const { offers, groupName, canOnlyChooseOne, loading, hasFailed, reload } =
    useLoyaltyOfferGroupsById(offerGroupId);
  const { setAddOffersCallbackUrl, offersCooldown } = useLoyaltyContext();
  const { describeOffer, isShownToGuest } = useDescribeOffer();
  useModalAnalyticsAppearanceEvent('Offers Group Details');

  const openOffer = useStableCallback((loyaltyEngineId: string) => {
    setAddOffersCallbackUrl(`${routes.loyaltyOfferGroup}/${offerGroupId}`);
    router.navigate(`${routes.offers}/${loyaltyEngineId}?groupId=${offerGroupId}`);
  });
  const drawCard = ({ item }: { item: AppSystemwideOffer }) => (
    <OfferListItem
      {...describeOffer(appOfferToLoyaltyOffer(item))}
      id={item.loyaltyEngineId}
      isResting={offersCooldown.isActive}
      onPress={openOffer}
    />
  );

  const list = hasFailed ? (
    <Box flex={1}>
      <BlankScreen context={{ reason: 'No offer group after loading' }} onReload={reload} />
    </Box>
  ) : (
    <FlatList
      data={offers.filter(isShownToGuest)}
      renderItem={drawCard}
      keyExtractor={getKey}
      contentContainerStyle={OFFERS_CONTENT}
      ListEmptyComponent={OffersEmptyScreen}
    />
  );
  return (
    <Box flex={1} style={{ paddingTop: top }}>
      <CenteredRowContainer>
        <CardModalHeader
          headerText={groupName || formatMessage({ id: 'selectOffer' })}
          dismissType="back"
          containerStyle={SQUARE}
        />
      </CenteredRowContainer>
      {canOnlyChooseOne ? (
        <InlineAlert
          message={[
            formatMessage({ id: 'canOnlyChooseOneOfferLine1' }),
            formatMessage({ id: 'canOnlyChooseOneOfferLine2' }),
          ].join('\n')}
        />
      ) : null}
      {loading ? <LoadingIndicator /> : list}
    </Box>
  );
}

const getKey = ({ cmsId }: AppSystemwideOffer) => cmsId;
