import { Redirect, useFocusEffect, useNavigation, useRouter } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { StaticMap } from '@/components/map/static-map';
import { Picture } from '@/components/picture';
import { StoreSanityOrderEta } from '@/components/store/sanity-order-eta';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Header, Text } from '@/ruv/components/text';
import { logNavigationClick } from '@/state/amplitude/clicks';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { usePlacementState } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import { findPaymentMethod } from '@/state/payment/payment-kinds';
import { useServiceModeContext } from '@/state/service-mode';
import { getHeadingForServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { useDistanceText } from '@/state/store/use-distance';
import { useUIContext } from '@/state/ui';
import { getUSState } from '@/utils/restaurant/geography';
import { routes } from '@/utils/routing/routes';

import { CheckoutErrorsModal } from '../footer/checkout-errors-modal';
import { CheckoutFooter } from '../footer/checkout-footer';
import { PlaceOrderButton } from '../footer/place-order-button';
import { useCheckoutContext } from '../state/context';
import { Card } from '../widget';

import { AwayFromStoreAlert } from './away-from-store-alert';
import { PaymentProvider } from './provider';
import { useSubmitOptions } from './use-submit-options';

/** How and where the guest gets the order. */
function StoreCard() {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const mode = getHeadingForServiceMode(
    formatMessage,
    useFlag(LaunchDarklyFlag.ENABLE_FAST_LANE_DRIVE_THRU),
    useFlag(LaunchDarklyFlag.ENABLE_MOBILE_ORDER_DRIVE_THRU_LANE),
    serviceMode,
  );
  const { distanceText } = useDistanceText({
    restaurant: store,
    shouldUseUserCoordinatesIfAvailable: true,
  });
  const { address1, city, stateProvince, postalCode } = store.physicalAddress ?? {};
  const [zip = ''] = (postalCode ?? '').split('-');
  const town = [city, getUSState(stateProvince ?? ''), zip].filter(Boolean).join(' ');
  return (
    <Card gap="$2" testID="store-confirmation-card">
      {mode ? (
        <HStack alignItems="center" gap="$2">
          <Icon variant={mode.icon as IconVariant} size="6" aria-hidden />
          <Text bold>{mode.heading}</Text>
        </HStack>
      ) : null}
      <Header variant="headerTwo" mb="$0" testID="street-address">
        {address1 ?? ''}
      </Header>
      <HStack justifyContent="space-between" gap="$2">
        <Text flexShrink={1} testID="city-state-zip-address">
          {town}
        </Text>
        {distanceText ? <Text bold>{distanceText}</Text> : null}
      </HStack>
      <StoreSanityOrderEta store={store} />
    </Card>
  );
}

/** When the payment was refused, another one is chosen on the page beneath. */
function useBackAfterRefusal(): void {
  const navigation = useNavigation();
  const state = usePlacementState();
  const what = 'outcome' in state ? state.outcome?.what : undefined;
  const isRefused = what === 'refused' || what === 'no payment';
  const wasRefused = useRef(false);
  // The router would leave the support pages instead, to which the dialog's link may have led.
  const goBack = useEffectEvent(() => navigation.goBack());
  useEffect(() => {
    if (wasRefused.current && !isRefused) goBack();
    wasRefused.current = isRefused;
  }, [isRefused]);
}

/** An app that starts here has forgotten what pays, and for when. The cart leads to both again. */
function useCartFirst(): boolean {
  const router = useRouter();
  const navigation = useNavigation();
  const [hasComeFromPayment] = useState(() =>
    Boolean(navigation.getState()?.routes.some(({ name }) => name === 'cart/payment/index')),
  );
  useEffect(() => {
    if (!hasComeFromPayment) router.dismissTo(routes.cart);
  }, [hasComeFromPayment, router]);
  return !hasComeFromPayment;
}

/** Only the page before says what pays, and a link may have led to a new card or gift card since. */
function useBackForOtherPayment(): void {
  const router = useRouter();
  const navigation = useNavigation();
  const { checkoutPaymentMethod, checkoutPaymentMethodId } = usePaymentContext();
  const { isDeliveryOrder, isNothingToOrder, isSubmittingOrder } = useCheckoutContext();
  const [shownId] = useState(checkoutPaymentMethodId);
  // Who has stayed here has chosen nothing else, though their card may be off the list for a moment.
  const [wasLeft, setWasLeft] = useState(false);
  useEffect(() => navigation.addListener('blur', () => setWasLeft(true)), [navigation]);
  const isOther =
    wasLeft &&
    checkoutPaymentMethod !== undefined &&
    !findPaymentMethod([checkoutPaymentMethod], shownId);
  // A pickup that has become a delivery is on its way back to the cart.
  const canGoBack = !isDeliveryOrder && !isNothingToOrder && !isSubmittingOrder;
  useFocusEffect(
    useCallback(() => {
      if (isOther && canGoBack) router.dismissTo(routes.cartPayment);
    }, [isOther, canGoBack, router]),
  );
}

function StoreConfirmationModal() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { store } = useStoreContext();
  const { shouldConfirmStoreOnCheckout } = useUIContext();
  const { isNothingToOrder, isSubmittingOrder } = useCheckoutContext();
  const submitOptions = useSubmitOptions();
  const isCartFirst = useCartFirst();
  useBackAfterRefusal();
  useBackForOtherPayment();
  if (isCartFirst) return null;
  if (isNothingToOrder) return <Redirect href={routes.cart} />;

  const chooseOther = () => {
    logNavigationClick('Click Change Store Button');
    // A restaurant that was chosen just now needn't be confirmed.
    shouldConfirmStoreOnCheckout(false);
    router.dismissTo(routes.cart);
    router.navigate(routes.storeLocator);
  };
  return (
    <CardModal
      headerText={formatMessage({ id: 'confirmYourStore' })}
      dismissType="back"
      analyticsEvent="Confirm store"
      scrollView
      standardPadding
      footer={
        <VStack width="full" gap="$2">
          <AwayFromStoreAlert />
          <CheckoutFooter>
            <PlaceOrderButton isSecure {...submitOptions} />
          </CheckoutFooter>
          <ActionButton
            fullWidth
            testID="choose-other-restaurant"
            variant={ActionButtonVariants.TEXT_ONLY}
            skipLogEvent
            disabled={isSubmittingOrder}
            onPress={chooseOther}
          >
            {formatMessage({ id: 'confirmationDifferentLocation' })}
          </ActionButton>
        </VStack>
      }
    >
      <VStack gap="$4" testID="store-confirmation-modal">
        {store.restaurantImage ? (
          <Picture
            image={{ asset: { _id: store.restaurantImage.asset?._id } }}
            alt={store.name ?? ''}
            width="full"
            height="300px"
            borderRadius="xl"
            overflow="hidden"
          />
        ) : (
          <Box height="300px" borderRadius="xl" overflow="hidden">
            <StaticMap
              position={{ lat: store.latitude ?? 0, lng: store.longitude ?? 0 }}
              title={store.name || store.physicalAddress?.address1 || ''}
            />
          </Box>
        )}
        <StoreCard />
      </VStack>
      <CheckoutErrorsModal />
    </CardModal>
  );
}

/** The last page before a pickup order of the older checkout is placed. */
export const StoreConfirmation = () => (
  <PaymentProvider>
    <StoreConfirmationModal />
  </PaymentProvider>
);
