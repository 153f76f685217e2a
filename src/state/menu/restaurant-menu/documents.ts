import { useMemo } from 'react';

import { repriceByMenuObjects } from '@/state/cart/pricing/by-menu-objects';
import { isLegacyMenuOfferEntityAvailable } from '@/state/loyalty/offers/list/menu-availability';
import { createPluTierPrices } from '@/state/loyalty/offers/tier-groups';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { getMenuItemDayParts } from '../day-parts';
import { useMenuDayPartsContext } from '../day-parts-context';
import { getAvailabilityStatus, itemIsAvailable } from '../documents/availability';
import { useMainMenuContext } from '../documents/main-menu-context';
import type { MenuData } from '../documents/menu-data';
import { useMenuOptionsContext } from '../documents/menu-options-context';
import { ItemAvailabilityStatus } from '../menu-object-types';
import { useMenuPricingContext } from '../pricing/context';
import { usePosVendor } from '../use-pos-vendor';
import type { RestaurantMenu } from './types';

function useFacts() {
  const { store, prices, refetchPosData, isStoreOpenAndAvailable } = useStoreContext();
  const { getPricingAndAvailability, ...menu } = useMainMenuContext();
  return useMemoAll({
    activeDayParts: useMenuDayPartsContext().activeDayParts,
    getPricingAndAvailability,
    isStoreMenuThere: menu.storeMenuData !== undefined,
    isLoading: menu.isMenuLoading,
    isDueInCart: !menu.storeMenuCalled || menu.storeMenuLoading,
    checkItemAvailability: useMenuOptionsContext().checkItemAvailability,
    pricing: useMenuPricingContext(),
    vendor: usePosVendor().vendor,
    prices,
    refetchPosData,
    isStoreOpenAndAvailable,
    storeHasVizirasForBreakfast: store.hasVizirasForBreakfast === true,
  });
}

function createMenu(facts: ReturnType<typeof useFacts>): RestaurantMenu {
  const { prices, vendor, pricing } = facts;
  const arePricesSettled = pricing.allPricingDependenciesAreSettled;
  return {
    isLoaded: Boolean(prices),
    isLoading: facts.isLoading,
    reload: () => facts.refetchPosData({ forceRefresh: true }),
    isDueInCart: facts.isDueInCart,
    isSold: (id) =>
      facts.isStoreMenuThere
        ? facts.getPricingAndAvailability(id)?.isAvailable === true
        : undefined,
    getStatus: (product, as) =>
      getAvailabilityStatus({
        ...facts,
        data: product as MenuData | null | undefined,
        isReward: as === 'reward',
        isExtra: as === 'extra',
      }),
    getDayParts: (_id, fetched) =>
      fetched === undefined ? undefined : getMenuItemDayParts(fetched),
    hasOffer: (offer) => isLegacyMenuOfferEntityAvailable(offer, prices, vendor),
    isListed: (incentive) =>
      incentive.vendorConfigs && vendor && prices
        ? itemIsAvailable(incentive, vendor, prices)
        : undefined,
    getBenefitId: (_incentive, { _type = '', _id = '' }) => `${_type}-${_id}`,
    checkBenefit: async (id) => {
      if (!id || !facts.isStoreOpenAndAvailable) return false;
      // Without them nothing would count as sold.
      if (!prices) throw new Error("The restaurant's prices aren't there");
      const { availabilityStatus } = await facts.checkItemAvailability(id);
      return availabilityStatus === ItemAvailabilityStatus.AVAILABLE;
    },
    arePricesSettled,
    reprice: arePricesSettled ? (lines) => repriceByMenuObjects(pricing, lines) : undefined,
    tierPrices: vendor && prices ? createPluTierPrices(vendor, prices) : undefined,
  };
}

/** As the content service has it, of which the restaurant sells what its till can ring up. */
export function useDocumentsRestaurantMenu(): RestaurantMenu {
  const facts = useFacts();
  return useMemo(() => createMenu(facts), [facts]);
}
