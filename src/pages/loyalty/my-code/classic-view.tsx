import { ScrollView } from 'react-native';

import { LayoutContainer } from '@/components/layout-container';
import { SanityBlockRenderer } from '@/components/rich-text';
import { Helmet } from '@/platform/document-head';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';

import { ShortCodeOfferStatusPoller } from './claim/offer-status-poller';
import { ShortCodePaymentResultPoller } from './claim/payment-result-poller';
import { LoyaltyQuickPayWidget } from './quick-pay/quick-pay-widget';
import { useLoyaltyMyCode } from './use-loyalty-my-code';
import type { WidgetElement } from './widgets/use-widget-components';

/** My Code as the content service lays it out. */
export function LoyaltyInRestaurantRedemptionView({
  title,
  widgets,
}: {
  title: Parameters<typeof SanityBlockRenderer>[0]['content'];
  widgets: { topWidgets: WidgetElement[]; bottomWidgets: WidgetElement[] };
}) {
  const formatMessage = useFormatMessage();
  const { data } = useLoyaltyMyCode();
  return (
    <>
      <LayoutContainer isFullContainer flex={1}>
        <Helmet title={formatMessage({ id: 'redeemInRestaurant' })} />
        <ScrollView>
          <VStack px="$4" py="$6" gap="$4">
            <SanityBlockRenderer
              content={title}
              textProps={{ fontFamily: 'heading', fontSize: '2xl', textAlign: 'center' }}
            />
            {widgets.topWidgets.map(({ element }) => element)}
            <LoyaltyQuickPayWidget />
            {widgets.bottomWidgets.map(({ element }) => element)}
            <SanityBlockRenderer
              content={data?.myCodeLegalTerms?.locale}
              px="$8"
              textProps={{ fontSize: '2xs', textAlign: 'center' }}
            />
          </VStack>
        </ScrollView>
      </LayoutContainer>
      <ShortCodeOfferStatusPoller />
      <ShortCodePaymentResultPoller />
    </>
  );
}
