import { useEffect } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { defaultPrepaidPaymentMethodsVariation } from '@/state/launchdarkly/flag-variations';
import { usePaymentContext } from '@/state/payment';
import {
  canPay,
  extractPaymentTypeForLD,
  findPaymentMethod,
  getPaymentMethodId,
  isAllowedReloadMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';

/** The methods that can load the gift card, and the one that will. */
export function usePrepaidsPaymentMethods() {
  const {
    paymentMethods,
    prepaidReloadPaymentMethodId,
    setPrepaidReloadPaymentMethodId,
    cardAddedForReload,
    isOrbital,
  } = usePaymentContext();
  const allowed: Readonly<Record<string, boolean>> =
    useFlag(LaunchDarklyFlag.ENABLE_PREPAID_PAYMENT_METHODS) ??
    defaultPrepaidPaymentMethodsVariation;

  // Where stored methods can't, the guest is asked for a card, and that one can.
  const addedCard = findPaymentMethod(paymentMethods, cardAddedForReload);
  const isOffered = (method: PaymentAccount) => {
    const kind = extractPaymentTypeForLD(method);
    return method === addedCard || (allowed.EXISTING_METHOD && (!kind || allowed[kind]));
  };
  const reloadPaymentMethods = paymentMethods.filter(
    (method) => isAllowedReloadMethod(method) && isOffered(method) && canPay(method, isOrbital),
  );
  const selectedReloadPaymentMethod = findPaymentMethod(
    reloadPaymentMethods,
    prepaidReloadPaymentMethodId,
  );

  const firstId = getPaymentMethodId(reloadPaymentMethods[0]);
  const isNoneSelected = !selectedReloadPaymentMethod;
  useEffect(() => {
    if (isNoneSelected && firstId) setPrepaidReloadPaymentMethodId(firstId);
  }, [isNoneSelected, firstId, setPrepaidReloadPaymentMethodId]);

  return {
    reloadPaymentMethods,
    selectedReloadPaymentMethod,
    nonSelectedReloadPaymentMethods: reloadPaymentMethods.filter(
      (method) => method !== selectedReloadPaymentMethod,
    ),
  };
}
