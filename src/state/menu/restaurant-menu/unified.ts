import { useMemo } from 'react';

import { repriceByUnifiedMenu } from '@/state/cart/pricing/by-unified-menu';
import { isOneMenuOfferEntityAvailable } from '@/state/loyalty/offers/list/menu-availability';
import { createMenuTierPrices } from '@/state/loyalty/offers/tier-groups';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';

import { useMenuDayPartsContext } from '../day-parts-context';
import { ItemAvailabilityStatus } from '../menu-object-types';
import {
  getOneMenuAvailability,
  getOneMenuItemAvailability,
  isEntryAvailable,
} from '../unified/availability';
import { useUnifiedMenuContext } from '../unified/context';
import { useMenuQueryOptions } from '../use-menu-query-options';
import type { RestaurantMenu } from './types';

const ALWAYS: readonly string[] = [];

function useFacts() {
  const { rawMenu, indexedMenu, isLoading, hasError, refetchMenu } = useUnifiedMenuContext();
  return useMemoAll({
    isLoaded: rawMenu !== undefined,
    isLoading,
    hasError,
    refetchMenu,
    menu: indexedMenu,
    posServiceMode: useMenuQueryOptions().posServiceMode,
    activeDayParts: useMenuDayPartsContext().activeDayParts,
    hasVizirasForBreakfast: useStoreContext().store.hasVizirasForBreakfast === true,
  });
}

function createMenu(facts: ReturnType<typeof useFacts>): RestaurantMenu {
  const { isLoaded, isLoading, menu, posServiceMode, activeDayParts } = facts;

  const isListed = ({ _id }: { _id: string }): boolean | undefined => {
    if (!isLoaded) return undefined;
    const entry = menu.find(_id);
    if (!entry || !isEntryAvailable(entry, posServiceMode)) return false;
    // Which part of the day it is isn't known yet.
    if (entry.dayParts && activeDayParts.length === 0) return undefined;
    const keys = activeDayParts.map(({ key }) => key);
    return isEntryAvailable(entry, posServiceMode, keys);
  };

  return {
    isLoaded,
    isLoading,
    reload: facts.refetchMenu,
    isDueInCart: false,
    isSold: (id) =>
      isLoaded
        ? getOneMenuItemAvailability(menu, id, posServiceMode, activeDayParts) ===
          ItemAvailabilityStatus.AVAILABLE
        : undefined,
    getStatus: (product) =>
      getOneMenuAvailability(
        menu.find(product?._id),
        activeDayParts,
        posServiceMode,
        facts.hasVizirasForBreakfast,
      ),
    getDayParts: (id) => menu.find(id)?.dayParts ?? ALWAYS,
    hasOffer: (offer) => isOneMenuOfferEntityAvailable(offer, menu, posServiceMode),
    isListed,
    getBenefitId: ({ _id }) => _id,
    // Its id may come with its kind before it.
    checkBenefit: async (id) =>
      [id, id.replace(/^[^-]*-/, '')].some((_id) => isListed({ _id }) !== false),
    arePricesSettled: !isLoading && (isLoaded || facts.hasError),
    reprice:
      isLoaded && !isLoading
        ? (lines) => repriceByUnifiedMenu(menu, posServiceMode, lines)
        : undefined,
    tierPrices: isLoaded ? createMenuTierPrices(menu, posServiceMode) : undefined,
  };
}

/** As the gateway sends it, whole. */
export function useUnifiedRestaurantMenu(): RestaurantMenu {
  const facts = useFacts();
  return useMemo(() => createMenu(facts), [facts]);
}
