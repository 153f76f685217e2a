import { CheckoutErrorsModal as ErrorsModal } from '@/components/cart/checkout-errors-modal';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCheckoutContext } from '../state/context';
import { useCheckoutValidation } from '../validation';

/** Lists what the guest has to put right before the order can be placed. */
export function CheckoutErrorsModal() {
  const formatMessage = useFormatMessage();
  const { errorModalOpen, setCheckoutState } = useCheckoutContext();
  const errors = useCheckoutValidation()
    .validate()
    .filter(({ placement }) => placement === 'errorDialog');
  if (!errorModalOpen) return null;
  return (
    <ErrorsModal
      heading={formatMessage({ id: 'unableToPlaceOrder' })}
      moreInfo="CheckoutErrorsModal"
      checkoutErrors={errors.map(({ message }) => ({ messageId: '', hasError: true, message }))}
      onClose={() => setCheckoutState((state) => ({ ...state, errorModalOpen: false }))}
    />
  );
}
