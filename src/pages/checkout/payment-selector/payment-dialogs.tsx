import { AddPaymentMethodModal } from '@/features/payment/card-form/newer/add-payment-method-modal';
import { AddReloadPrepaidMethodModal } from '@/features/payment/prepaid/reload-modal/add-reload-prepaid-method-modal';

import { useCheckoutContext } from '../state/context';

/** What lies over the checkout while the guest brings in something to pay with. */
export function PaymentDialogs() {
  const checkout = useCheckoutContext();
  const isReloadMethod = checkout.isAddUpdateCardForReloadModalVisible;
  return (
    <>
      {isReloadMethod || checkout.isAddCreditCardModalVisible ? (
        <AddPaymentMethodModal
          isReloadMethod={isReloadMethod}
          accountToDelete={checkout.accountToDelete}
          close={() => {
            checkout.setIsAddCreditCardModalVisible(false);
            checkout.setIsAddUpdateCardForReloadModalVisible(false);
          }}
        />
      ) : null}
      {checkout.isAddReloadPrepaidMethodModalVisible ? (
        <AddReloadPrepaidMethodModal
          close={() => checkout.setIsAddReloadPrepaidMethodModalVisible(false)}
        />
      ) : null}
    </>
  );
}
