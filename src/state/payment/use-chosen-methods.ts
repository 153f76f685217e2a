import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';

import { appVersion } from '@/platform/app-info';
import { useAuthContext } from '@/state/auth';
import type { UserInfoValues } from '@/state/auth/use-current-user';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getConfigValue, isWeb } from '@/utils/environment';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';
import { settledWithin } from '@/utils/network/settled-within';

import { tellChosenCard } from './events';
import { getPaymentMethodsState, getValidPaymentMethodId } from './method-selection';
import {
  CASH_PAYMENT_METHOD,
  CurrentSelectedMethodType,
  findPaymentMethod,
  type PaymentAccount,
} from './payment-kinds';

/** What the guest has chosen in this run of the app; the profile tells the rest. */
interface Choices {
  checkout?: string;
  default?: string;
  reload?: string;
  defaultReload?: string;
}

const NO_CHOICES: Choices = {};

/** The choice counts at once: an order doesn't wait for a profile that can't be saved now. */
const SAVE_WAIT_MS = 3000;

const logUnavailable = (wallet: string): void =>
  logger.info({ message: `${wallet} unavailable`, isWeb, appVersion }, { isQuiet: true });

interface Input {
  accounts: readonly PaymentAccount[];
  oneTimeCard: PaymentAccount | undefined;
  canUseApplePay: boolean;
  canUseGooglePay: boolean;
  /** Everything that decides about the list is known. */
  isComplete: boolean;
  isQuickPayMethodSelected: boolean;
}

/**
 * The list of methods, and which of them pays what. Both follow from what the gateway keeps and what
 * the guest wants: a method that comes late, or goes, needs no repair of either.
 */
export function useChosenMethods({
  accounts,
  oneTimeCard,
  isComplete,
  isQuickPayMethodSelected,
  canUseApplePay,
  canUseGooglePay,
}: Input) {
  const { user, updateUserInfo } = useAuthContext();
  const enableCashPayment = useFlag(LaunchDarklyFlag.ENABLE_CASH_PAYMENT);
  const enableCashApp = useFlag(LaunchDarklyFlag.ENABLE_CASH_APP_PAYMENTS);
  const enablePayPal = useFlag(LaunchDarklyFlag.ENABLE_PAYPAL_PAYMENTS);
  const enableVenmo = useFlag(LaunchDarklyFlag.ENABLE_VENMO_PAYMENTS);
  const [choices, setChoices] = useState(NO_CHOICES);
  const [saves, setSaves] = useState(0);

  const details = user?.details;
  const storedDefaultId = details?.defaultAccountIdentifier || details?.defaultFdAccountId || '';
  const paymentMethodId = choices.default ?? storedDefaultId;
  const prepaidPaymentMethodId = choices.defaultReload ?? details?.defaultPaymentAccountId ?? '';
  const paymentMethodHasBeenInit = choices.defaultReload !== undefined;
  const {
    availablePaymentMethodList: paymentMethods,
    validDefaultPaymentMethodId: defaultPaymentMethodId,
    validDefaultReloadPaymentMethodId: defaultReloadPaymentMethodId,
  } = useMemo(
    () =>
      getPaymentMethodsState({
        paymentMethodId,
        prepaidPaymentMethodId,
        paymentMethodHasBeenInit,
        accounts: [
          ...(oneTimeCard ? [oneTimeCard] : []),
          ...accounts,
          ...(enableCashPayment ? [CASH_PAYMENT_METHOD] : []),
        ],
        enableCashPayment,
        enableCashApp,
        enablePayPal,
        enableVenmo,
        braintreeAuthorizationKey: getConfigValue({ key: 'firstData', defaultValue: undefined })
          ?.braintreeAuthorizationKey,
        canUseApplePay,
        canUseGooglePay,
      }),
    [
      paymentMethodId,
      prepaidPaymentMethodId,
      paymentMethodHasBeenInit,
      oneTimeCard,
      accounts,
      enableCashPayment,
      enableCashApp,
      enablePayPal,
      enableVenmo,
      canUseApplePay,
      canUseGooglePay,
    ],
  );

  // One record for each list that goes without.
  useEffect(() => {
    if (!canUseApplePay) logUnavailable('Apple Pay');
    if (!canUseGooglePay) logUnavailable('Google Pay');
  }, [paymentMethods, canUseApplePay, canUseGooglePay]);

  /** The choice for as long as it can pay, then the default. Empty is a choice, too: none yet. */
  const resolve = (choice: string | undefined, fallback: string): string => {
    if (choice === undefined) return fallback;
    if (choice === '' || choice === CurrentSelectedMethodType.ADD_NEW_CARD) return choice;
    return (
      getValidPaymentMethodId({
        paymentMethodId: choice,
        paymentMethods,
        canUseApplePay,
        canUseGooglePay,
      }) || fallback
    );
  };
  const checkoutPaymentMethodId = resolve(choices.checkout, defaultPaymentMethodId);
  const prepaidReloadPaymentMethodId = resolve(choices.reload, defaultReloadPaymentMethodId);

  const choose = (choice: Choices) => setChoices((before) => ({ ...before, ...choice }));

  // What was sent last: the profile follows a moment later.
  const lastSaved = useRef<string | undefined>(undefined);
  const save = async (
    values: Pick<UserInfoValues, 'defaultCheckoutPaymentMethodId' | 'defaultReloadPaymentMethodId'>,
    options?: { shouldMuteUserInfoErrors: boolean },
  ) => {
    if (!details) return;
    lastSaved.current = values.defaultCheckoutPaymentMethodId ?? lastSaved.current;
    await updateUserInfo({ ...(details as UserInfoValues), ...values }, options);
  };
  const saveChoice = async (values: Parameters<typeof save>[0]) => {
    setSaves((count) => count + 1);
    await settledWithin(SAVE_WAIT_MS, save(values));
    setSaves((count) => count - 1);
  };

  const setCheckoutPaymentMethodId = useStableCallback((id: string) => choose({ checkout: id }));
  const setPrepaidReloadPaymentMethodId = useStableCallback((id: string) => choose({ reload: id }));
  const setDefaultPaymentMethodId = useStableCallback(async (id: string, isAlsoReload = false) => {
    choose({
      checkout: id,
      default: id,
      ...(isAlsoReload ? { reload: id, defaultReload: id } : undefined),
    });
    await saveChoice({
      defaultCheckoutPaymentMethodId: id,
      ...(isAlsoReload ? { defaultReloadPaymentMethodId: id } : undefined),
    });
  });
  const setDefaultReloadPaymentMethodId = useStableCallback(async (id: string) => {
    choose({ reload: id, defaultReload: id });
    await saveChoice({ defaultReloadPaymentMethodId: id });
  });
  /** The default pays the order again. */
  const forgetCheckoutChoice = useStableCallback(() => choose({ checkout: undefined }));
  const forgetChoices = useStableCallback(() => {
    lastSaved.current = undefined;
    setChoices(NO_CHOICES);
  });

  /**
   * A default that can't pay any more gives way to the next, also in the profile. The guest has chosen
   * nothing and needn't wait for it.
   */
  const saveFallback = useEffectEvent(() => {
    const isKnown = [details?.defaultAccountIdentifier ?? '', lastSaved.current].includes(
      defaultPaymentMethodId,
    );
    if (isKnown) return;
    void save(
      {
        defaultCheckoutPaymentMethodId: defaultPaymentMethodId,
        defaultReloadPaymentMethodId,
      },
      { shouldMuteUserInfoErrors: true },
    );
  });
  const mayFallBack =
    isComplete &&
    Boolean(user) &&
    !isQuickPayMethodSelected &&
    checkoutPaymentMethodId !== CurrentSelectedMethodType.ADD_NEW_CARD;
  const guest = user?.cognitoId;
  useEffect(() => {
    if (mayFallBack && defaultPaymentMethodId) saveFallback();
  }, [mayFallBack, defaultPaymentMethodId, guest]);

  const checkoutPaymentMethod = findPaymentMethod(paymentMethods, checkoutPaymentMethodId);
  // A new card is chosen a moment before it stands in the list.
  const chosenCard = choices.checkout && checkoutPaymentMethod?.credit?.panToken;
  useEffect(() => {
    if (chosenCard) tellChosenCard(chosenCard);
  }, [chosenCard]);

  return {
    paymentMethods,
    checkoutPaymentMethodId,
    checkoutPaymentMethod,
    defaultPaymentMethodId,
    defaultReloadPaymentMethodId,
    prepaidReloadPaymentMethodId,
    setCheckoutPaymentMethodId,
    setPrepaidReloadPaymentMethodId,
    setDefaultPaymentMethodId,
    setDefaultReloadPaymentMethodId,
    forgetCheckoutChoice,
    forgetChoices,
    isSavingDefault: saves > 0,
  };
}
