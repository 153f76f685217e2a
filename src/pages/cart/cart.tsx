import { usePathname, useRouter } from 'expo-router';
import { useEffect, useState } from 'react';

import { CartError } from '@/components/cart/cart-error';
import { RemoveUnavailableItemsModal } from '@/components/cart/remove-unavailable-items-modal';
import { CardModal } from '@/components/card-modal';
import { VisuallyHidden } from '@/components/common/visually-hidden';
import { useAuthRedirects } from '@/pages/auth/use-auth-redirects';
import { Center } from '@/ruv/components/box';
import { Spinner } from '@/ruv/components/spinner';
import { shouldRedirectToMenu } from '@/state/cart/cart-entry';
import { useCart } from '@/state/cart/use-cart';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { useStorePosConnectivityStatus } from '@/state/store/use-pos-connectivity';
import { useUIContext } from '@/state/ui';
import { routes } from '@/utils/routing/routes';

import { CartContent } from './content';
import { useCartContext } from './context';
import { useIsFoodwareDue } from './extras/foodware';
import { useIsCartBusy } from './use-is-cart-busy';
import { useLogCheckout } from './use-log-checkout';

function LoadingPage() {
  const formatMessage = useFormatMessage();
  return (
    <CardModal
      isFullScreen
      invertHeaderColor
      dismissType="back"
      headerText={formatMessage({ id: 'yourOrder' })}
    >
      <Center pt="50%">
        <Spinner />
      </Center>
    </CardModal>
  );
}

/** Whether the guest is on this page: it stays beneath those of the checkout. */
function useIsOnTop(): boolean {
  const isCart = usePathname() === routes.cart;
  const [isMounted, setIsMounted] = useState(false);
  // oxlint-disable-next-line react/set-state-in-effect -- a route is replaced once its screen is there
  useEffect(() => setIsMounted(true), []);
  return isMounted && isCart;
}

function useLeaveEmptyCart(isOnTop: boolean): void {
  const router = useRouter();
  const { cartEntries, waitingCartEntries, hasItemsOrCombos } = useCart();
  const { serviceMode } = useServiceModeContext();
  const { store } = useStoreContext();
  const { hydrationStatus, orderStatus, serverOrder } = useCartContext();
  // Without a restaurant the cart would wait for its price for ever. The menu asks for one.
  const isWithoutStore = isOnTop && !store._id;
  const hasNothingToDo = shouldRedirectToMenu({
    isMounted: isOnTop,
    hydrationStatus,
    cartEntries: [...cartEntries, ...waitingCartEntries],
    orderStatus,
    serviceMode,
    orderServiceMode: serverOrder?.cart.serviceMode,
    hasItemsOrCombos,
  });
  const isLeaving = isWithoutStore || hasNothingToDo;
  useEffect(() => {
    if (!isLeaving) return undefined;
    // After the screen that says why has been drawn.
    const timer = setTimeout(() => router.replace(routes.menu));
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the router's identity says nothing
  }, [isLeaving]);
}

/** Loads what the older menu's lines are priced by, and tells whether the cart waits for it. */
function useMenuOfStore(): boolean {
  const { region } = useLocale();
  const { store } = useStoreContext();
  const { getStoreMenu } = useMainMenuContext();
  useEffect(() => {
    if (store.number) void getStoreMenu({ region, storeId: store.number });
  }, [region, store.number, getStoreMenu]);
  return useRestaurantMenu().isDueInCart;
}

/**
 * What the restaurant can't make, asked about when nothing is about to change it. After a change of
 * the restaurant, the app may be asking the same over every screen.
 */
function useLinesToRemove(isOnTop: boolean) {
  const isBusy = useIsCartBusy();
  const { isStoreOrderUnavailableDialogOpen } = useUIContext();
  const { storeChangeQuestion } = useStoreContext();
  const { unavailableCartEntries } = useCartContext();
  const isAsked = isOnTop && !isBusy && !isStoreOrderUnavailableDialogOpen && !storeChangeQuestion;
  return isAsked ? unavailableCartEntries : [];
}

/** The guest's order before it is paid. */
export function Cart() {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const isOnTop = useIsOnTop();
  const isSignUpAfterCart = useIsSignUpAfterCartEnabled();
  const { isCartTotalNegative } = useCart().calculateCartTotalWithDiscount();
  const { isDelivery } = useServiceModeContext();
  const { store } = useStoreContext();
  const { shouldConfirmStoreOnCheckout } = useUIContext();
  const { isStoreAvailableForDelivery, isStoreAvailableForPickup } = useStoreAvailabilityFns();
  const till = useStorePosConnectivityStatus({ storeId: store.number ?? '' });
  const isMenuLoading = useMenuOfStore();
  const isFoodwareDue = useIsFoodwareDue();
  const linesToRemove = useLinesToRemove(isOnTop);
  const {
    isHydrationPending,
    shouldSkipPriceOrder,
    cardSuccessfullyAdded,
    setUnavailableCartEntries,
  } = useCartContext();
  useAuthRedirects({ skip: isSignUpAfterCart });
  useLogCheckout();
  useLeaveEmptyCart(isOnTop);

  const isLoading = till.loading || isHydrationPending || isMenuLoading || isFoodwareDue;
  if (isLoading && !isCartTotalNegative && !isSignUpAfterCart) return <LoadingPage />;

  const isAvailable = isDelivery ? isStoreAvailableForDelivery : isStoreAvailableForPickup;
  if (!isAvailable(store)) {
    const { isRestaurantPosOnline } = till;
    return (
      <CartError
        additionalLoggingContext={{ isRestaurantPosOnline, shouldSkipPriceOrder }}
        onDismiss={() => {
          router.replace(routes.menu);
          shouldConfirmStoreOnCheckout(true);
        }}
      />
    );
  }
  if (linesToRemove.length > 0) {
    return (
      <RemoveUnavailableItemsModal
        isInline
        unavailableCartEntries={linesToRemove}
        onConfirmCb={() => setUnavailableCartEntries([])}
      />
    );
  }
  return (
    <>
      <CartContent />
      {cardSuccessfullyAdded ? (
        <VisuallyHidden
          accessibilityLabel={formatMessage({ id: 'yourNewPaymentMethodHasBeenSuccessfullySaved' })}
        />
      ) : null}
    </>
  );
}
