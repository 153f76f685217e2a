import { useRouter } from 'expo-router';

import { CardModal } from '@/components/card-modal';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import type { UserOrderFragment } from '@/generated/graphql-gateway';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Center, Divider, VStack } from '@/ruv/components/box';
import { Spinner } from '@/ruv/components/spinner';
import { Text } from '@/ruv/components/text';
import { logNavigationClick } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { useAuthContext } from '@/state/auth';
import type { GatewayLine } from '@/state/cart/hydration/merge';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useReorder } from '@/state/order/reorder/use-reorder';
import { useOrderDetails } from '@/state/support/use-order-details';
import { useRefundEligibility } from '@/state/support/use-refund-eligibility';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { CartEntry } from './cart-entry';
import { ReceiptDetails } from './details';
import { ReceiptHeadInfo } from './head-info';
import { PointsEarned, type LoyaltyTransaction } from './points-earned';
import { useHelpLinkUrlGenerator } from './use-help-link';

type ReceiptOrder = UserOrderFragment & { loyaltyTransaction?: LoyaltyTransaction | null };

function Receipt({ order }: { order: ReceiptOrder }) {
  const { loyaltyTransaction, cart } = order;
  const lines = (cart.cartEntries ?? []) as GatewayLine[];
  return (
    <VStack>
      <ReceiptHeadInfo order={order} />
      <Divider />
      {loyaltyTransaction ? (
        <>
          <PointsEarned lylTransaction={loyaltyTransaction} />
          <Divider />
        </>
      ) : null}
      {lines.map((line) =>
        line.isDummyItem ? null : (
          <VStack key={line.lineId}>
            <CartEntry cartEntry={line} />
            <Divider />
          </VStack>
        ),
      )}
      <ReceiptDetails order={order} />
    </VStack>
  );
}

function HelpButton({ orderId }: { orderId: string | undefined }) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { helpLinkUrl, isLoading } = useHelpLinkUrlGenerator(orderId);
  if (isLoading) return <Spinner />;
  const openHelp = () => {
    logNavigationClick(CustomEventNames.BUTTON_CLICK_RECENT_ORDER_NEED_HELP);
    router.navigate(helpLinkUrl);
  };
  return (
    <ActionButton
      fullWidth
      skipLogEvent
      variant={ActionButtonVariants.OUTLINE}
      size={ActionButtonSizes.SMALL}
      onPress={openHelp}
    >
      {formatMessage({ id: 'needHelp' })}
    </ActionButton>
  );
}

/** What the guest can do with the order now. */
function Footer({ order, isLoading }: { order: ReceiptOrder | undefined; isLoading: boolean }) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { params } = useRoute<{ tovarOrderId: string }>();
  const { tovarOrderId } = params;
  const { reorder } = useOrderContext();
  const { isDeliveryActive } = useRefundEligibility({ orderId: tovarOrderId });
  const { handleReorderClick, isReorderingDisabled } = useReorder(order);
  const track = () =>
    router.navigate(`${routes.orderConfirmation}/${tovarOrderId}?dismissOnly=true`);
  return (
    <VStack width="full" gap="$3" alignItems="center">
      {isDeliveryActive ? (
        <ActionButton fullWidth isLoading={isLoading} onPress={track}>
          {formatMessage({ id: 'trackOrder' })}
        </ActionButton>
      ) : (
        <ActionButton
          fullWidth
          isLoading={isLoading || reorder.reordering}
          disabled={isReorderingDisabled}
          onPress={handleReorderClick}
        >
          {formatMessage({ id: 'reorder' })}
        </ActionButton>
      )}
      <Text variant="copyTwo" textAlign="center">
        {formatMessage({
          id: 'pricesDiscountsAndAvailabilityAreSbujectToChangeWhenYouReorder',
        })}
      </Text>
      <HelpButton orderId={tovarOrderId} />
    </VStack>
  );
}

/** One earlier order in full. */
export function DetailsModal() {
  const formatMessage = useFormatMessage();
  const { params } = useRoute<{ tovarOrderId: string }>();
  const { isAuthenticated, isSessionLoading, modalAuthIsOpen } = useAuthContext();
  const { order, loading: isOrderLoading, refetch } = useOrderDetails(params.tovarOrderId);
  // A link may open it before the session of the last run is back, or before the guest has signed in.
  const loading = isOrderLoading || (!isAuthenticated && (isSessionLoading || modalAuthIsOpen));
  useAuthRequiredInModal();
  const body = order ? (
    <Receipt order={order} />
  ) : (
    <BlankScreen context={{ reason: 'there is not tovarOrderId' }} onReload={() => refetch()} />
  );
  return (
    <CardModal
      headerText={formatMessage({ id: 'receipt' })}
      analyticsEvent="Order Details"
      // What stands in for a missing order fills the page.
      scrollView={Boolean(order)}
      standardPadding
      footer={<Footer order={order} isLoading={loading} />}
    >
      {loading ? (
        <Center py="$16">
          <LoadingAnimation />
        </Center>
      ) : (
        body
      )}
    </CardModal>
  );
}

export const AccountOrderDetail = DetailsModal;
