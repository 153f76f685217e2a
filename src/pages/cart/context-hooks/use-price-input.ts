import type { CartEntry } from '@/state/cart/cart-entry';
import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import type { OrderOptions } from '@/state/order/price-order-input';
import { useServiceModeContext } from '@/state/service-mode';
import { ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import { useDeepMemo } from '@/utils/hooks/use-deep-memo';

import { useSanitizedRewards } from './use-sanitized-rewards';
import { useTransformedAppliedOffers } from './use-transformed-applied-offers';

type PriceInput = Omit<OrderOptions, 'serviceMode'> & { serviceMode: ServiceMode | null };

/** What the gateway must know to price the cart. A new record means that there is a new price. */
export function usePriceInput({
  cartEntries,
  requestedAmountCents,
}: {
  cartEntries: readonly CartEntry[];
  requestedAmountCents: number;
}): PriceInput {
  const { user } = useAuthContext();
  const { locale } = useLocale();
  const { serviceMode } = useServiceModeContext();
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  const { deliveryAddress, orderPhoneNumber, deliveryInstructions } = useOrderContext();
  const rewardsApplied = useSanitizedRewards({ cartEntries });
  const appliedOffers = useTransformedAppliedOffers();
  const isFastLaneOn = useFlag(LaunchDarklyFlag.ENABLE_FAST_LANE_DRIVE_THRU);
  const isFastLane = isFastLaneOn && serviceMode === ServiceMode.TAKEOUT;

  const { number, posRestaurantId, pos, vatNumber, physicalAddress, phoneNumber } = store;
  const { addressLine1, city } = deliveryAddress;
  return useDeepMemo<PriceInput>({
    rewardsApplied,
    appliedOffers,
    customerLocale: locale,
    customerName: isFastLane ? `FL-${user?.details?.name ?? ''}` : null,
    customerPhoneNumber: user?.details?.phoneNumber,
    deliveryAddress:
      addressLine1 && city
        ? { ...deliveryAddress, addressLine1, city, phoneNumber: orderPhoneNumber }
        : null,
    orderPhoneNumber,
    deliveryInstructions,
    requestedAmountCents,
    serviceMode,
    isStoreOpenAndAvailable,
    store: { number, posRestaurantId, pos, vatNumber, physicalAddress, phoneNumber },
  });
}
