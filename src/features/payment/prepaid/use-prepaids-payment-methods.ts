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
    isOrbital,
  } = usePaymentContext();
  const allowed: Readonly<Record<string, boolean>> =
    useFlag(LaunchDarklyFlag.ENABLE_PREPAID_PAYMENT_METHODS) ??
    defaultPrepaidPaymentMethodsVariation;

  const isAllowed = (method: PaymentAccount) => {
    const kind = extractPaymentTypeForLD(method);
    return isAllowedReloadMethod(method) && (!kind || allowed[kind]) && canPay(method, isOrbital);
  };
  const reloadPaymentMethods = allowed.EXISTING_METHOD ? paymentMethods.filter(isAllowed) : [];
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
