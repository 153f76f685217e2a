import { useEffect, useState } from 'react';

import { useAuthContext } from '@/state/auth';
import { useOrderContext } from '@/state/order';
import { priceOrderErrorStatuses } from '@/state/order/use-price-order';
import { useUnavailableCartEntries } from '@/state/order/use-unavailable-cart-entries';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useCartPricing } from './context-hooks/use-cart-pricing';
import { useHydration } from './context-hooks/use-hydration';
import { useVehicleDescription } from './context-hooks/use-vehicle-description';

/** An address that is to be kept has been kept by the price: the guest's record has it now. */
function useRefreshAfterSavedAddress(): void {
  const { refreshCurrentUser } = useAuthContext();
  const { shouldSave } = useOrderContext().deliveryAddress;
  const refresh = useStableCallback(() => void refreshCurrentUser());
  useEffect(() => (shouldSave ? refresh : undefined), [shouldSave, refresh]);
}

/** All that the cart's screens share, but for what they say and ask. */
export function useCartValue() {
  const { isStoreChangeHydrationInProgress } = useOrderContext();
  const { hydrationStatus, hydrateAgain } = useHydration();
  const isHydrationPending = !hydrationStatus.processed || hydrationStatus.executing;
  const { pricedEntries, priceResult, ...pricing } = useCartPricing({ isHydrationPending });
  const { serverOrder, priceOrderSuccess } = pricing;
  const unavailable = useUnavailableCartEntries({
    cartEntries: pricedEntries,
    serverOrder,
    isStoreChangeHydrationInProgress,
  });
  const [cardSuccessfullyAdded, setCardSuccessfullyAdded] = useState(false);
  useRefreshAfterSavedAddress();

  const status = serverOrder?.status;
  return useMemoAll({
    ...pricing,
    ...unavailable,
    ...useVehicleDescription(),
    priceMutationError: priceResult.error,
    pricedAndAvailable:
      priceOrderSuccess &&
      unavailable.unavailableCartEntries.length === 0 &&
      Boolean(status && !priceOrderErrorStatuses.includes(status)),
    selectedDonationCartEntry: pricedEntries.find(({ isDonation }) => isDonation),
    /** Screen readers hear of it in the cart. */
    cardSuccessfullyAdded,
    setCardSuccessfullyAdded,
    hydrationStatus,
    isHydrationPending,
    /** For lines that the gateway couldn't build when the cart was opened. */
    hydrateAgain,
  });
}
