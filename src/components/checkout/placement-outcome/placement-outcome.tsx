import { usePathname, useRouter } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { PaymentProcessLoading } from '@/components/app-takeover/payment-process-loading';
import { useErrorModal, type ErrorDialogData } from '@/components/error-modal';
import { useAppTakeoverCart } from '@/state/app-takeover';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import type { Outcome, State } from '@/state/order/placement/machine';
import { placement } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import { isCashApp } from '@/state/payment/payment-kinds';
import { useEnableCheckoutV2Experiment } from '@/state/payment/use-enable-checkout-v2-experiment';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { useIOSLiveActivities } from '@/utils/live-activities';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { useHandleCommitError } from './use-handle-commit-error';
import { useHandlePspRefusedError } from './use-handle-psp-refused-error';

const { happen } = placement;

/** What is told by a heading and a text alone. */
const TEXTS = {
  'not placed': ['orderNotPlacedTitle', 'orderNotPlacedMessage'],
  'no price': ['orderNotPlacedTitle', 'orderNotPricedMessage'],
  'other price': ['orderPriceChangedTitle', 'orderPriceChangedMessage'],
  unsure: ['orderUnsureTitle', 'orderUnsureMessage'],
} as const satisfies Partial<Record<Outcome['what'], readonly [MessageId, MessageId]>>;

/** Closed without an answer, a question has been answered with no. */
const hear = () => {
  happen({ type: 'heard' });
  happen({ type: 'answered', isMeant: false });
};

const isInCheckout = (pathname: string) =>
  [routes.cart, routes.cartCheckout].some((route) => pathname.startsWith(route));

/** The older checkout's pages place an order themselves; its confirmation waits for a campaign's film. */
const FILM_COMES_FIRST: readonly string[] = [routes.cartPayment, routes.cartStoreConfirmation];

/** Tells the guest what becomes of an order, on whichever screen that is. */
export function PlacementOutcome({ state }: { state: State }) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const pathname = usePathname();
  const { startActivity } = useIOSLiveActivities();
  const { checkoutPaymentMethodId, refreshPaymentMethods } = usePaymentContext();
  const isNewerCheckout = useEnableCheckoutV2Experiment();
  const [ErrorDialog, openErrorDialog, dismissErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: isNewerCheckout
      ? 'Error: Submit Order Error'
      : 'Error: Order Commit Error',
    onConfirm: hear,
    onDismiss: hear,
  });
  const outcome = 'outcome' in state ? state.outcome : undefined;
  const isGiftCardLoaded = outcome && 'isGiftCardLoaded' in outcome && outcome.isGiftCardLoaded;
  const openFailureDialog = (failure: ErrorDialogData) =>
    openErrorDialog({
      ...failure,
      note: isGiftCardLoaded ? formatMessage({ id: 'giftCardKeepsMoney' }) : undefined,
    });
  const { handleCommitError } = useHandleCommitError({
    openErrorDialog: openFailureDialog,
    fdAccountId: checkoutPaymentMethodId,
  });
  const { handlePspRefusedError } = useHandlePspRefusedError({
    openErrorDialog: openFailureDialog,
  });

  const openConfirmation = (order: string) => {
    const confirmation = `${routes.orderConfirmation}/${order}?showToast=true`;
    startActivity(order);
    if (!isNewerCheckout) hapticNotification({ type: HapticsNotificationType.SUCCESS });
    if (isInCheckout(pathname)) router.replace(confirmation);
    else router.push(confirmation);
  };

  /** A dialog with two answers: the first one's button stands out. */
  const ask = (
    [title, message]: readonly [MessageId, MessageId],
    [confirm, onConfirm]: readonly [MessageId, () => void],
    [dismiss, onDismiss]: readonly [MessageId, () => void],
  ) => {
    const say = formatMessage as (text: { id: MessageId }) => string;
    const answer = (act: () => void) => () => {
      act();
      dismissErrorDialog();
    };
    openErrorDialog({
      title: say({ id: title }),
      message: say({ id: message }),
      confirmationText: say({ id: confirm }),
      dismissText: say({ id: dismiss }),
      onConfirm: answer(onConfirm),
      onDismiss: answer(onDismiss),
    } satisfies ErrorDialogData);
  };

  const placedOrder = outcome?.what === 'placed' ? outcome.order : undefined;
  const { hasPaymentProcessingTakeover = false } = useAppTakeoverCart();
  const isFilmFirst = hasPaymentProcessingTakeover && FILM_COMES_FIRST.includes(pathname);
  const isBeingPlaced = state.at === 'committing' || state.at === 'following';
  const hasFilm = isFilmFirst
    ? isBeingPlaced || Boolean(placedOrder)
    : isBeingPlaced && hasPaymentProcessingTakeover && isInCheckout(pathname);

  const tell = useEffectEvent((outcome: Outcome) => {
    switch (outcome.what) {
      case 'placed':
        return undefined;
      case 'refused': {
        // A gift card may hold less than it did: then the next press loads it first.
        void refreshPaymentMethods();
        const { error } = outcome.refusal ?? {};
        if (error && !isNewerCheckout) {
          const accountIdentifier = checkoutPaymentMethodId;
          logger.error({ error, accountIdentifier, message: 'Error committing order' });
        }
        const hasWords = handlePspRefusedError(error, isCashApp(checkoutPaymentMethodId));
        return hasWords ? undefined : handleCommitError(error);
      }
      case 'no payment':
        return openErrorDialog({
          message: (formatMessage as (text: { id: MessageId }) => string)({
            id: outcome.messageId ?? 'couldntProcessPayment',
          }),
        });
      case 'unsure':
        return ask(
          TEXTS.unsure,
          ['checkOrderAgain', () => happen({ type: 'woken' })],
          ['orderAnew', () => happen({ type: 'let go' })],
        );
      default: {
        const [title, message] = TEXTS[outcome.what];
        return openFailureDialog({
          title: formatMessage({ id: title }),
          message: formatMessage({ id: message }),
        });
      }
    }
  });

  const askWhetherMeant = useEffectEvent(() =>
    ask(
      ['errorDialogCooldownTitle', 'errorDialogCooldownMessage'],
      ['placeOrder', () => happen({ type: 'answered', isMeant: true })],
      ['viewRecentOrders', () => router.replace(routes.orders)],
    ),
  );

  const isAsking = state.at === 'asking';
  useEffect(() => {
    if (outcome) tell(outcome);
    else if (isAsking) askWhetherMeant();
  }, [outcome, isAsking]);

  const confirm = useEffectEvent(openConfirmation);
  const isConfirmed = pathname === `${routes.orderConfirmation}/${placedOrder}`;
  useEffect(() => {
    if (!placedOrder) return;
    // Not before: the checkout beneath, with nothing left to order, would lead elsewhere.
    if (isConfirmed) happen({ type: 'heard' });
    else if (!isFilmFirst) confirm(placedOrder);
  }, [placedOrder, isFilmFirst, isConfirmed]);

  if (!hasFilm) return <ErrorDialog />;
  if (!isFilmFirst) return <PaymentProcessLoading />;
  return (
    <PaymentProcessLoading
      commitOrderSuccess={Boolean(placedOrder)}
      navigateToOrderConfirmation={() => placedOrder && openConfirmation(placedOrder)}
    />
  );
}
