import { selectors, useAppSelector } from '@/state/global-state';
import { useMenuContext } from '@/state/menu/menu-context';
import { PosVendors } from '@/state/menu/pos-vendors';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { usePosVendor } from '@/state/menu/use-pos-vendor';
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

/** Says whether offers and rewards can be had at the chosen restaurant now, and if not, why. */
export function useLoyaltyIncentivesAvailabilityUtils() {
  const menu = useRestaurantMenu();
  const { activeDayParts, dayParts, showVizirasForBreakfast } = useMenuContext();
  const { vendor } = usePosVendor();
  const stagedCartPoints = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  const formatters = useIncentiveFormatters();

  /** Of a product, by its typed id. Fails when the older menu can't be asked. */
  const checkIncentiveAvailability = useStableCallback(menu.checkBenefit);

  /** What nobody knows isn't ruled out. */
  const isIncentiveOnMenu = (incentive: IncentiveContent) => menu.isListed(incentive) !== false;

  const checkLoyaltyOfferAvailability = (offer: LoyaltyOffer): boolean =>
    !vendor ||
    (VENDORS_WITH_FREE_DISCOUNTS.includes(vendor) && isDiscountLoyaltyOffer(offer)) ||
    isIncentiveOnMenu(offer);

  const burgersForBreakfastEnabled = showVizirasForBreakfast;
  const isServedNow = (incentive: IncentiveContent): boolean =>
    checkIncentiveAvailableForDayPart({ incentive, activeDayParts, burgersForBreakfastEnabled });

  /** Only the time of day keeps it off the unified menu. */
  const isOnMenuLater = (incentive: IncentiveContent): boolean =>
    !isServedNow(incentive) && menu.hasOffer({ cmsId: incentive._id, incentives: null });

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
    return makeIncentiveUnavailableMessage({
      incentive,
      isIncentiveAvailable: isLoyaltyOffer(incentive)
        ? checkLoyaltyOfferAvailability(incentive)
        : isIncentiveOnMenu(incentive) || isOnMenuLater(incentive),
      isAvailableForDayPart: isServedNow(incentive),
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
    /** In this part of the day. */
    isServedNow,
    /** The parts of the day are known. */
    ready: activeDayParts.length > 0,
  };
}
