import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { useCart } from '@/state/cart/use-cart';
import { actions, selectors, store, useAppSelector } from '@/state/global-state';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useFormatMessage } from '@/state/intl/format-message';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';

interface Switch {
  to: RewardRedemptionMethod;
  answer: (isAgreed: boolean) => void;
}

/** A guest orders with the app or redeems at the counter: what is begun the other way has to go. */
export function useSwitchCartMethodDialog() {
  const formatMessage = useFormatMessage();
  const { isCartEmpty, emptyCart } = useCart();
  // At restaurants with the older menu, a discount needs no line.
  const hasAppliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers).length > 0;
  const {
    inRestaurantRedemptionEnabled,
    inRestaurantRedemptionCart,
    enableOfferRedemption,
    enableRewardRedemption,
    resetInRestaurantRedemption,
  } = useInRestaurantRedemptionContext();
  const shouldShowSwitchToStoreDialog =
    inRestaurantRedemptionEnabled &&
    (!isCartEmpty || hasAppliedOffers) &&
    (enableOfferRedemption || enableRewardRedemption);
  const shouldShowSwitchToMobileDialog =
    inRestaurantRedemptionEnabled && inRestaurantRedemptionCart.length > 0;

  const [Question, open, pending] = useDialogModal<Switch>({
    showCancel: true,
    modalAppearanceEventMessage: 'Switching redemption method',
    onConfirm: (asked) => {
      if (asked?.to === RewardRedemptionMethod.MOBILE) resetInRestaurantRedemption();
      else {
        emptyCart();
        store.dispatch(actions.ordering.resetMinimalCart());
      }
      asked?.answer(true);
    },
    // Also for a guest who goes back.
    onCancel: (asked) => asked?.answer(false),
  });

  const isToMobile = pending?.to === RewardRedemptionMethod.MOBILE;
  return {
    shouldShowSwitchToStoreDialog,
    shouldShowSwitchToMobileDialog,
    /** True when nothing stands in the way any more. */
    openSwitchCartMethod: (to: RewardRedemptionMethod): Promise<boolean> => {
      const isNeeded =
        to === RewardRedemptionMethod.MOBILE
          ? shouldShowSwitchToMobileDialog
          : shouldShowSwitchToStoreDialog;
      return isNeeded
        ? new Promise<boolean>((answer) => open({ to, answer }))
        : Promise.resolve(true);
    },
    switchCartMethodDialog: (
      <Question
        heading={formatMessage({
          id: isToMobile ? 'changeRedemptionToPickUp' : 'changeRedemptionToInStore',
        })}
        body={formatMessage({
          id: isToMobile
            ? 'changeRedemptionToPickUpDescription'
            : 'changeRedemptionToInStoreDescription',
        })}
        buttonLabel={formatMessage({
          id: isToMobile
            ? 'changeRedemptionToPickUpConfirmLabel'
            : 'changeRedemptionToInStoreConfirmLabel',
        })}
        cancelLabel={formatMessage({ id: 'noThankYou' })}
      />
    ),
  };
}
