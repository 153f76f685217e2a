import { useEffect } from 'react';

import {
  useGetRestaurantLoyaltyEnabledLazyQuery,
  useGetRestaurantLoyaltyEnabledQuery,
} from '@/generated/sanity-graphql';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useServiceModeContext } from '@/state/service-mode';
import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';
import { useStoreContext } from '@/state/store';
import type { Store } from '@/state/store/record';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Whether anything can be redeemed at the counter: on this phone, and at a restaurant. */
export function useAvailability() {
  const variations = useFlag(LaunchDarklyFlag.ENABLE_IN_RESTAURANT_VARIATIONS);
  const shouldForceRestaurantSelection = useFlag(
    LaunchDarklyFlag.FORCE_RESTAURANT_SELECTION_FOR_REWARDS,
  );
  const isMobile = useIsMobileBreakpoint();
  const { serviceMode } = useServiceModeContext();
  const { store, isFetchingStore, getStoreStatusFlags } = useStoreContext();
  const [askForLoyalty] = useGetRestaurantLoyaltyEnabledLazyQuery();

  const hasVariations = Object.keys(variations ?? {}).length > 0;
  const inRestaurantRedemptionEnabled = isMobile && hasVariations && !isDelivery(serviceMode);

  /** Undefined when only the content service knows. */
  const judge = (asked: Store, mode: ServiceMode | null | undefined): boolean | undefined => {
    if (!inRestaurantRedemptionEnabled) return false;
    if (!shouldForceRestaurantSelection) return true;
    if (!getStoreStatusFlags(asked, mode).isStoreOpenAndAvailable) return false;
    return 'hasLoyalty' in asked ? Boolean(asked.hasLoyalty) : undefined;
  };

  const isInRestaurantRedemptionEnabledAtStore = useStableCallback(
    async (asked: Store, mode: ServiceMode | null | undefined): Promise<boolean> => {
      const verdict = judge(asked, mode);
      if (verdict !== undefined) return verdict;
      const { data } = await askForLoyalty({ variables: { storeId: asked._id ?? '' } });
      return Boolean(data?.Restaurant?.hasLoyalty);
    },
  );

  const verdict = store._id ? judge(store, serviceMode) : false;
  const { data, loading } = useGetRestaurantLoyaltyEnabledQuery({
    variables: { storeId: store._id ?? '' },
    skip: verdict !== undefined,
  });
  const isEnabledHere = verdict ?? Boolean(data?.Restaurant?.hasLoyalty);

  return {
    inRestaurantRedemptionEnabled,
    inRestaurantLoyaltyEnabledAtRestaurant: isEnabledHere,
    // The record of the last run may say that the restaurant is closed.
    inRestaurantLoyaltyEnabledAtRestaurantLoading:
      !isEnabledHere && ((verdict === undefined && loading) || isFetchingStore),
    isInRestaurantRedemptionEnabledAtStore,
    shouldForceRestaurantSelection,
    enableOfferRedemption: variations?.enableOfferRedemption ?? false,
    enableRewardRedemption: variations?.enableRewardRedemption ?? false,
  };
}

/** What can no longer be redeemed doesn't wait on My Code. */
export function useResetWhenUnavailable(
  {
    inRestaurantRedemptionEnabled,
    inRestaurantLoyaltyEnabledAtRestaurant,
    inRestaurantLoyaltyEnabledAtRestaurantLoading,
  }: ReturnType<typeof useAvailability>,
  reset: () => void,
): void {
  const isUnavailable =
    !inRestaurantRedemptionEnabled ||
    (!inRestaurantLoyaltyEnabledAtRestaurant && !inRestaurantLoyaltyEnabledAtRestaurantLoading);
  useEffect(() => {
    if (isUnavailable) reset();
  }, [isUnavailable, reset]);
}
