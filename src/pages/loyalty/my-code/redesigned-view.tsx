import { ScrollView, useWindowDimensions } from 'react-native';

import { LayoutContainer } from '@/components/layout-container';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Helmet } from '@/platform/document-head';
import { ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { routes } from '@/utils/routing/routes';

import { InRestaurantRedemptionRewardList } from './cart/reward-list';
import { ShortCodeOfferStatusPoller } from './claim/offer-status-poller';
import { ShortCodePaymentResultPoller } from './claim/payment-result-poller';
import { LoyaltyQrCodeLoyaltyIdWidget } from './qr-code-widget';
import { LoyaltyQuickPayWidget } from './quick-pay/quick-pay-widget';
import { LoyaltyShortCodeWidget } from './short-code-widget';
import { useLoyaltyMyCode } from './use-loyalty-my-code';
import { StyledButton, StyledWrapper } from './widgets/button-array-widget';

const { $dodBrown, $mayoEggWhite } = primitive.zu;

/** My Code in one card: the code, what it redeems, and the ways to more. */
export function LoyaltyRedemptionRedesign({
  areWordsLate,
}: {
  /** They come while the code is shown already, and mustn't move it. */
  areWordsLate: boolean;
}) {
  const formatMessage = useFormatMessage();
  const { height } = useWindowDimensions();
  const isOneEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const { data } = useLoyaltyMyCode();
  return (
    <>
      <LayoutContainer isFullContainer flex={1}>
        <Helmet title={formatMessage({ id: 'redeemInRestaurant' })} />
        <ScrollView>
          <VStack bg={$dodBrown} minHeight={`${height}px`} px="$4" py="$6" gap="$4">
            <VStack minHeight="540px">
              <LoyaltyShortCodeWidget
                areWordsLate={areWordsLate}
                borderBottomRadius="none"
                // The room to spare stands above the QR code, or below it for words that are to come.
                flexGrow={areWordsLate ? 0 : 1}
              />
              <LoyaltyQrCodeLoyaltyIdWidget isRedesign areWordsLate={areWordsLate} />
              <VStack
                bg="white"
                borderBottomRadius="xl"
                overflow="hidden"
                justifyContent="flex-end"
                flexGrow={areWordsLate ? 1 : 0}
              >
                <LoyaltyQuickPayWidget isRedesign />
                <StyledWrapper>
                  <StyledButton variant={ActionButtonVariants.OUTLINE} to={routes.loyaltyOfferList}>
                    {formatMessage({ id: isOneEnough ? 'addOffer' : 'addOffers' })}
                  </StyledButton>
                  <StyledButton
                    variant={ActionButtonVariants.OUTLINE}
                    to={routes.loyaltyRewardsList}
                  >
                    {formatMessage({ id: isOneEnough ? 'addReward' : 'addRewards' })}
                  </StyledButton>
                </StyledWrapper>
                <InRestaurantRedemptionRewardList />
              </VStack>
            </VStack>
            <SanityBlockRenderer
              content={data?.myCodeLegalTerms?.locale}
              px="$8"
              textProps={{ fontSize: '2xs', textAlign: 'center', color: $mayoEggWhite }}
            />
          </VStack>
        </ScrollView>
      </LayoutContainer>
      <ShortCodeOfferStatusPoller />
      <ShortCodePaymentResultPoller />
    </>
  );
}
