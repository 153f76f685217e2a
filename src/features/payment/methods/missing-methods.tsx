import { MissingPart } from '@/components/error-pages/missing-part';
import { useAuthContext } from '@/state/auth';
import { usePaymentContext } from '@/state/payment';

/** The guest's cards couldn't be had, maybe because nobody knows whose they are. */
export function MissingMethods() {
  const { user, askForUserAgain } = useAuthContext();
  const { getPaymentMethods } = usePaymentContext();
  return (
    <MissingPart
      messageId="paymentLoadingError"
      onRetry={() => (user ? void getPaymentMethods() : askForUserAgain())}
    />
  );
}
