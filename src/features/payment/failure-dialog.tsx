import { useEffect, useEffectEvent } from 'react';

import { useErrorModal } from '@/components/error-modal';
import { usePaymentContext } from '@/state/payment';

/** Tells what went wrong with the guest's methods, over whichever screen has asked for it. */
export function PaymentFailureDialog() {
  const { paymentFailure, dismissPaymentFailure } = usePaymentContext();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Payment Error',
    onDismiss: dismissPaymentFailure,
    onCancel: dismissPaymentFailure,
  });
  const open = useEffectEvent(openErrorDialog);
  useEffect(() => {
    if (paymentFailure) open(paymentFailure);
  }, [paymentFailure]);
  return <ErrorDialog />;
}
