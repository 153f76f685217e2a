import { useDeferredValue } from 'react';

import { selectors, useAppSelector } from '@/state/global-state';

import { useCartLinesContext } from './context';

/** While the price or the offers load, what a guest would press is about to change. */
export function useIsCartBusy(): boolean {
  const { isOrderPriceLoading } = useCartLinesContext();
  const areOffersLoading = useAppSelector(selectors.loyalty.selectOffersLoading);
  return isOrderPriceLoading || areOffersLoading;
}

/** For the buttons beside what the guest has tapped, which shows first: they follow at once. */
export const useIsCartBusyBeside = (): boolean => useDeferredValue(useIsCartBusy());
