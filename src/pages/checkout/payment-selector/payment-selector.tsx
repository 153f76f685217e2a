import { useEffect, useEffectEvent, useRef } from 'react';

import { usePrepaidsPaymentMethods } from '@/features/payment/prepaid/use-prepaids-payment-methods';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import { usePaymentContext } from '@/state/payment';
import {
  CurrentSelectedMethodType,
  getPaymentMethodId,
  isCreditCardPaymentMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';

import { useCheckoutContext } from '../state/context';

import { PaymentMethodSelector, type SelectorActions } from './payment-method-selector';

function logMethodSelected(method: PaymentAccount) {
  const attributes = isCreditCardPaymentMethod(method)
    ? { paymentMethod: 'CREDIT', cardBrand: method.credit?.cardType }
    : { paymentMethod: method.prepaid ? 'GIFT_CARD' : (method.accountIdentifier ?? '') };
  logTOVAREvent(
    { name: CustomEventNames.PAYMENT_METHOD_SELECTED, type: EventTypes.Other, attributes },
    { skipLoggingToBraze: true },
  );
}

/** A card that was typed for one order is forgotten with it, and when the order becomes another. */
function useForgottenCard(serviceMode: string | null) {
  const { clearPaymentDetails } = usePaymentContext();
  const knownMode = useRef(serviceMode);
  useEffect(() => {
    clearPaymentDetails();
    return clearPaymentDetails;
  }, [clearPaymentDetails]);
  useEffect(() => {
    // An order that is being priced has no mode, which is no other mode.
    if (!serviceMode) return;
    if (knownMode.current && knownMode.current !== serviceMode) clearPaymentDetails();
    knownMode.current = serviceMode;
  }, [serviceMode, clearPaymentDetails]);
}

/** How the order will be paid, and everything that can be changed about it. */
export function PaymentSelector() {
  const {
    paymentMethods,
    checkoutPaymentMethod,
    checkoutPaymentMethodId,
    serviceMode,
    isLoadingPaymentMethods,
    isSubmittingOrder,
    isCheckoutLoading,
    showReloadPaymentMethods,
    reloadAmount,
  } = useCheckoutContext();
  const payment = usePaymentContext();
  const { reloadPaymentMethods, selectedReloadPaymentMethod } = usePrepaidsPaymentMethods();
  useForgottenCard(serviceMode);

  // They may be there now; if not, the guest is told.
  const { haveAccountsFailed, getPaymentMethods } = payment;
  useEffect(() => {
    if (haveAccountsFailed) void getPaymentMethods();
  }, [haveAccountsFailed, getPaymentMethods]);

  const methodId = getPaymentMethodId(checkoutPaymentMethod);
  const logSelected = useEffectEvent(() => {
    if (checkoutPaymentMethod) logMethodSelected(checkoutPaymentMethod);
  });
  useEffect(() => {
    if (methodId) logSelected();
  }, [methodId]);

  const openCardForm = (isReload: boolean) =>
    isReload
      ? payment.setIsAddUpdateCardForReloadModalVisible(true)
      : payment.setIsAddCreditCardModalVisible(true);
  const actions: SelectorActions = {
    add(isReload) {
      payment.setAccountToDelete('');
      openCardForm(isReload);
    },
    update(id, isReload) {
      payment.setAccountToDelete(id);
      openCardForm(isReload);
    },
    addGiftCard: () => payment.setIsAddReloadPrepaidMethodModalVisible(true),
    select(id, isReload) {
      if (isReload) void payment.setDefaultReloadPaymentMethodId(id);
      // A card for one order is nobody's default.
      else if (id === CurrentSelectedMethodType.ADD_NEW_CARD)
        payment.setCheckoutPaymentMethodId(id);
      else void payment.setDefaultPaymentMethodId(id);
    },
  };

  return (
    <PaymentMethodSelector
      methods={paymentMethods}
      selectedMethodId={checkoutPaymentMethodId}
      // The list may change while the order is placed, which is no reason to hide it.
      isLoading={isLoadingPaymentMethods && !isSubmittingOrder}
      isDisabled={isCheckoutLoading}
      isEmpty={payment.noPaymentMethodsAvailable || paymentMethods.length === 0}
      reload={
        showReloadPaymentMethods
          ? {
              amount: reloadAmount,
              methods: reloadPaymentMethods,
              selectedMethodId: getPaymentMethodId(selectedReloadPaymentMethod),
            }
          : undefined
      }
      actions={actions}
    />
  );
}
