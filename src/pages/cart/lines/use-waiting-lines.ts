import { useAppSelector } from '@/state/global-state';

/** New lines and changes that aren't in the cart yet, and whether the gateway is at work on them. */
export function useWaitingLines() {
  const waiting = useAppSelector(({ ordering }) => ordering.cart.minimalCartEntries);
  const isBeingBuilt = useAppSelector(({ ordering }) =>
    ordering.cart.minimalCartEntries.some(({ cartId }) => ordering.cart.sent[cartId]),
  );
  return { waiting, isBeingBuilt };
}
