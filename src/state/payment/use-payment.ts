import { useCallback, useEffect, useEffectEvent, useMemo } from 'react';

import { useAuthContext } from '@/state/auth';
import { FlagsLoadStatus, useLDContext } from '@/state/launchdarkly';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { transformPaymentValues } from './card-values';
import {
  filterExpiredCreditCards,
  transformPaymentDetailsToPaymentMethod,
} from './method-selection';
import { CardTypes, CurrentSelectedMethodType, findGiftCard, getBalance } from './payment-kinds';
import { startPayment } from './nothing-loaded';
import { forgetOpenChanges } from './operations/change-or-look';
import { useAccounts } from './use-accounts';
import { useChosenMethods } from './use-chosen-methods';
import { useDevicePay } from './use-device-pay';
import { usePaymentDetails } from './use-payment-details';
import { usePaymentOperations } from './use-payment-operations';
import { useScreenState } from './use-screen-state';

/**
 * The checkout wants a card that nobody has entered: a wallet takes its place, as the quickest other
 * way to pay, and becomes the default. Without one the guest's own default pays.
 */
function useNativePriority(
  isCardMissing: boolean,
  {
    setDefaultPaymentMethodId,
    forgetCheckoutChoice,
  }: Pick<
    ReturnType<typeof useChosenMethods>,
    'setDefaultPaymentMethodId' | 'forgetCheckoutChoice'
  >,
  { canUseApplePay, canUseGooglePay }: { canUseApplePay: boolean; canUseGooglePay: boolean },
) {
  const setPaymentMethodByNativePriority = useEffectEvent(() => {
    if (canUseApplePay) void setDefaultPaymentMethodId(CardTypes.APPLE_PAY);
    else if (canUseGooglePay) void setDefaultPaymentMethodId(CardTypes.GOOGLE_PAY);
    else forgetCheckoutChoice();
  });
  useEffect(() => {
    if (isCardMissing) setPaymentMethodByNativePriority();
  }, [isCardMissing]);
}

/** All that the app knows about paying, put together. */
export function usePayment() {
  const { isAuthenticated, isReAuthenticating } = useAuthContext();
  // They say whether cash and some wallets are offered.
  const areFlagsKnown = useLDContext().flagsLoadStatus === FlagsLoadStatus.Network;
  const { haveWalletsAnswered, ...wallets } = useDevicePay();
  const { source, accounts, haveAccountsAnswered, areAccountsLoading, ...processor } =
    useAccounts();
  const { forgetScreens, ...screens } = useScreenState();
  const details = usePaymentDetails();
  const { paymentDetails } = details;
  const oneTimeCard = useMemo(
    () => transformPaymentDetailsToPaymentMethod(paymentDetails),
    [paymentDetails],
  );
  const { forgetChoices, forgetCheckoutChoice, isSavingDefault, ...methods } = useChosenMethods({
    accounts,
    oneTimeCard,
    isComplete: areFlagsKnown && haveWalletsAnswered && haveAccountsAnswered,
    isQuickPayMethodSelected: screens.isQuickPayMethodSelected,
    ...wallets,
  });
  const { paymentMethods, checkoutPaymentMethodId } = methods;
  const { isOperationRunning, ...operations } = usePaymentOperations({
    source,
    isSignedIn: isAuthenticated,
    isOrbital: processor.isOrbital,
    ...methods,
  });
  useNativePriority(
    checkoutPaymentMethodId === CurrentSelectedMethodType.ADD_NEW_CARD && !paymentDetails.state,
    { ...methods, forgetCheckoutChoice },
    wallets,
  );

  // What was chosen and typed goes with its guest: the next one must not pay with it.
  const hasGuest = isAuthenticated || isReAuthenticating;
  useEffectOnUpdates(() => {
    if (hasGuest) return;
    forgetOpenChanges();
    details.clearPaymentDetails();
    forgetChoices();
    forgetScreens();
  }, [hasGuest]);

  // Screens call it while they render: another list has to be another function.
  const getPrepaidPaymentMethod = useCallback(() => findGiftCard(paymentMethods), [paymentMethods]);
  const value = useMemoAll({
    ...screens,
    ...details,
    ...methods,
    ...processor,
    ...wallets,
    ...operations,
    getPrepaidPaymentMethod,
    getBalanceFromPaymentMethods: getBalance,
    transformPaymentValues,
    /** The methods aren't there yet, or are being changed. */
    loading: areAccountsLoading || isOperationRunning,
    /** A default is being saved. */
    savingPaymentMethods: isSavingDefault,
    noPaymentMethodsAvailable:
      haveAccountsAnswered && filterExpiredCreditCards(paymentMethods).length === 0,
  });
  useEffect(() => startPayment(value), [value]);
  return value;
}

export type PaymentContextValue = ReturnType<typeof usePayment>;
