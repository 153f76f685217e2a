import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { RunningExperiments, useExperiments } from '@/state/experiments';
import { routes } from '@/utils/routing/routes';

/** Whether the guest gets the newer checkout. Opening the cart counts as having seen which. */
export function useEnableCheckoutV2Experiment(): boolean {
  const { variant, logExposure } = useExperiments();
  const isInCart = usePathname() === routes.cart;
  useEffect(() => {
    if (isInCart) logExposure(RunningExperiments.CheckoutV2);
  }, [isInCart, logExposure]);
  return variant(RunningExperiments.CheckoutV2, 'treatment', { skipExposureLogging: true });
}
