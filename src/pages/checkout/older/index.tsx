import { Redirect } from 'expo-router';
import { useState } from 'react';

import { useExperiments } from '@/state/experiments';
import { useEnableCheckoutV2Experiment } from '@/state/payment/use-enable-checkout-v2-experiment';
import { routes } from '@/utils/routing/routes';

import { Payment } from './payment';
import { PaymentProvider } from './provider';

/** A page that is opened directly may stand before the guest's experiments have been told. */
function useAreExperimentsKnown() {
  const { isLoading } = useExperiments();
  const [areKnown, setAreKnown] = useState(!isLoading);
  // They are asked for again when the guest signs in; the page stays meanwhile.
  if (!isLoading && !areKnown) setAreKnown(true);
  return areKnown;
}

/** The older checkout, for guests who don't get the newer one. */
export function CartPaymentPage() {
  const areExperimentsKnown = useAreExperimentsKnown();
  const isNewerOn = useEnableCheckoutV2Experiment();
  if (!areExperimentsKnown) return null;
  if (isNewerOn) return <Redirect href={routes.cartCheckout} />;
  return (
    <PaymentProvider>
      <Payment />
    </PaymentProvider>
  );
}
