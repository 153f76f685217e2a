import { selectors, useAppSelector } from '@/state/global-state';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { useCartHydration } from './restaurant-change/use-cart-hydration';
import { useCarryOutPlacement } from './placement/use-carry-out';
import { useCartAvailabilityCheck } from './use-cart-availability-check';
import { useOrderCommands } from './use-order-commands';
import { useSelectOrderStore } from './use-select-order-store';
import { useUnavailableCartEntries } from './use-unavailable-cart-entries';
import { useCurrentPrices } from './watchers/use-current-prices';
import { useDiscountLine } from './watchers/use-discount-line';
import { useGuestPhoneNumber } from './watchers/use-guest-phone-number';
import { useLinesOfOlderMenu } from './watchers/use-lines-of-older-menu';
import { useLinesOfUnifiedMenu } from './watchers/use-lines-of-unified-menu';
import { useOfferLines } from './watchers/use-offer-lines';
import { useOrderReports } from './watchers/use-order-reports';
import { useSignOut } from './watchers/use-sign-out';

/** Keeps the cart fit for the restaurant and its guest, for as long as the app runs. */
function useWatchers(isStoreChangeHydrationInProgress: boolean): void {
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const { loyaltyUserId } = useLoyaltyUserId();
  useSignOut();
  useGuestPhoneNumber();
  useOrderReports();
  useOfferLines();
  useLinesOfOlderMenu();
  useLinesOfUnifiedMenu();
  useDiscountLine(isStoreChangeHydrationInProgress);
  useCurrentPrices(isStoreChangeHydrationInProgress);
  useCartAvailabilityCheck({
    cartEntries,
    appliedOffers,
    isStoreChangeHydrationInProgress,
    loyaltyUserId,
  });
}

/** All of the order that the first screen doesn't need. */
export function useOrderWork() {
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const serverOrder = useAppSelector(({ orderDetails }) => orderDetails.serverOrder);
  const { isStoreChangeHydrationInProgress, ...hydration } = useCartHydration();
  useWatchers(isStoreChangeHydrationInProgress);

  return useMemoAll({
    isStoreChangeHydrationInProgress,
    ...hydration,
    ...useSelectOrderStore(hydration),
    ...useOrderCommands(),
    ...useUnavailableCartEntries({ cartEntries, serverOrder, isStoreChangeHydrationInProgress }),
    /** For an order that was placed: ends it on this device. */
    onCommitSuccess: useCarryOutPlacement(),
  });
}

export type OrderWork = ReturnType<typeof useOrderWork>;
