import { selectors, useAppSelector } from '@/state/global-state';
import { itemIsAvailable } from '@/state/menu/availability';
import { useMenuContext } from '@/state/menu/menu-context';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { PosVendors } from '@/state/menu/pos-vendors';
import { isEntryAvailable } from '@/state/menu/unified/availability';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { usePosVendor } from '@/state/menu/use-pos-vendor';
import { useStoreContext } from '@/state/store';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useIncentiveFormatters } from '../formatters';
import { isDiscountLoyaltyOffer } from '../offers/lookups';
import { isLoyaltyOffer, type IncentiveContent, type LoyaltyOffer } from '../offers/types';
import { checkIncentiveAvailableForDayPart } from './day-part';
import { makeIncentiveUnavailableMessage } from './unavailable-message';

/** Their tills take a discount on the whole order without a code in the menu. */
const VENDORS_WITH_FREE_DISCOUNTS: readonly string[] = [
  PosVendors.NCR,
  PosVendors.NCR_DELIVERY,
  PosVendors.QDI,
  PosVendors.QDI_DELIVERY,
];

/** Whether the chosen restaurant sells something now. While its menu loads, nothing is ruled out. */
function useIsOnMenu() {
  const isUnified = useEnableUnifiedMenu();
  const { rawMenu, indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { activeDayParts } = useMenuContext();
  const { vendor } = usePosVendor();
  const { prices } = useStoreContext();

  const isIdOnUnifiedMenu = (id: string): boolean => {
    if (!rawMenu) return true;
    const entry = indexedMenu.find(id);
    const keys = activeDayParts.length > 0 ? activeDayParts.map(({ key }) => key) : undefined;
    return entry !== undefined && isEntryAvailable(entry, posServiceMode, keys);
  };
  const isIncentiveOnMenu = (incentive: IncentiveContent): boolean => {
    if (isUnified) return isIdOnUnifiedMenu(incentive._id);
    const isKnown = incentive.vendorConfigs && vendor && prices;
    return !isKnown || itemIsAvailable(incentive, vendor, prices);
  };
  return { isIdOnUnifiedMenu, isIncentiveOnMenu };
}

/** Says whether offers and rewards can be had at the chosen restaurant now, and if not, why. */
export function useLoyaltyIncentivesAvailabilityUtils() {
  const isUnified = useEnableUnifiedMenu();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const { activeDayParts, dayParts, showVizirasForBreakfast, checkItemAvailability } =
    useMenuContext();
  const { vendor } = usePosVendor();
  const stagedCartPoints = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  const formatters = useIncentiveFormatters();
  const { isIdOnUnifiedMenu, isIncentiveOnMenu } = useIsOnMenu();

  /** Of a product, by its typed id. Fails when the older menu can't be asked. */
  const checkIncentiveAvailability = useStableCallback(async (id: string): Promise<boolean> => {
    // An id of the unified menu may come with its kind before it.
    if (isUnified) return isIdOnUnifiedMenu(id) || isIdOnUnifiedMenu(id.replace(/^[^-]*-/, ''));
    if (!id || !isStoreOpenAndAvailable) return false;
    const { availabilityStatus } = await checkItemAvailability(id);
    return availabilityStatus === ItemAvailabilityStatus.AVAILABLE;
  });

  const checkLoyaltyOfferAvailability = (offer: LoyaltyOffer): boolean =>
    !vendor ||
    (VENDORS_WITH_FREE_DISCOUNTS.includes(vendor) && isDiscountLoyaltyOffer(offer)) ||
    isIncentiveOnMenu(offer);

  const getIncentiveUnavailableMessage = ({
    incentive,
    pointCost,
    locked,
  }: {
    incentive: IncentiveContent | null | undefined;
    pointCost?: number | null;
    locked?: boolean | null;
  }): string | undefined => {
    if (!incentive) return undefined;
    const burgersForBreakfastEnabled = showVizirasForBreakfast;
    return makeIncentiveUnavailableMessage({
      incentive,
      isIncentiveAvailable: isLoyaltyOffer(incentive)
        ? checkLoyaltyOfferAvailability(incentive)
        : isIncentiveOnMenu(incentive),
      isAvailableForDayPart: checkIncentiveAvailableForDayPart({
        incentive,
        activeDayParts,
        burgersForBreakfastEnabled,
      }),
      dayParts,
      burgersForBreakfastEnabled,
      locked,
      pointCost,
      stagedCartPoints,
      formatters,
    });
  };

  return {
    checkIncentiveAvailability,
    checkLoyaltyOfferAvailability,
    getIncentiveUnavailableMessage,
    /** The parts of the day are known. */
    ready: activeDayParts.length > 0,
  };
}
