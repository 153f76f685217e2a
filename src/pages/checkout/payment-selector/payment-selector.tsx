import { usePrepaidsPaymentMethods } from '@/features/payment/prepaid/use-prepaids-payment-methods';
import { usePaymentContext } from '@/state/payment';
import { CurrentSelectedMethodType, getPaymentMethodId } from '@/state/payment/payment-kinds';

import { useCheckoutContext } from '../state/context';

import { PaymentMethodSelector, type SelectorActions } from './payment-method-selector';
import { useForgottenCard } from './use-forgotten-card';
import { useLogChosenMethod } from './use-log-chosen-method';

/** How the order will be paid, and everything that can be changed about it. */
export function PaymentSelector() {
  const checkout = useCheckoutContext();
  const {
    isLoadingPaymentMethods,
    isSubmittingOrder,
    isCheckoutLoading,
    showReloadPaymentMethods,
    reloadAmount,
  } = checkout;
  const payment = usePaymentContext();
  const { paymentMethods, checkoutPaymentMethod, checkoutPaymentMethodId } = payment;
  const { reloadPaymentMethods, selectedReloadPaymentMethod } = usePrepaidsPaymentMethods();
  useForgottenCard();
  useLogChosenMethod(checkoutPaymentMethod);

  const openCardForm = (isReload: boolean) =>
    isReload
      ? checkout.setIsAddUpdateCardForReloadModalVisible(true)
      : checkout.setIsAddCreditCardModalVisible(true);
  const actions: SelectorActions = {
    add(isReload) {
      checkout.setAccountToDelete('');
      openCardForm(isReload);
    },
    update(id, isReload) {
      checkout.setAccountToDelete(id);
      openCardForm(isReload);
    },
    addGiftCard: () => checkout.setIsAddReloadPrepaidMethodModalVisible(true),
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
