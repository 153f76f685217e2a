import { Payment } from '../footer/payment';
import { usePickupServiceModeFallback } from '../use-pickup-service-mode-fallback';
import { CartFrame } from './cart-frame';
import { useOfferProblems } from './use-offer-problems';

/** The newer checkout's cart. */
export function NewerCartContent() {
  const { disabled, offerIsValid } = useOfferProblems();
  usePickupServiceModeFallback();
  return <CartFrame footer={<Payment disabled={disabled} offerIsValid={offerIsValid} />} />;
}
