/*
 * Answers the menu queries for one restaurant: its prices by code, as a list of pairs or as a map,
 * and its menu in two forms. Each field finds the restaurant first, and those that depend on a
 * service mode take pickup when none is given.
 */
import { findRestaurant, type Restaurant } from '../../brand/restaurants';

import { priceMap } from './price-map';
import type { Channel } from './prices';
import { refuse } from './refuse';
import { presentStoreMenu } from './store-menu';
import { presentUnifiedMenu } from './unified-menu';

/** The menu experiment's other menu; any other name is unknown. */
const VARIANTS = ['late-night'];

function restaurantOf(storeId: string, variantName?: string | null): Restaurant {
  const restaurant = findRestaurant(storeId);
  // An unknown restaurant and an unknown variant get the same 404; no variant at all passes.
  if (!restaurant || (variantName && !VARIANTS.includes(variantName))) {
    throw refuse('404', 'Store menu not found', { statusCode: 404 });
  }
  return restaurant;
}

interface MenuQuery {
  storeId: string;
  serviceMode?: Channel | null;
  variantName?: string | null;
}

export const menuFields = {
  plusV2: ({ storeId, serviceMode }: MenuQuery) =>
    Object.entries(priceMap(restaurantOf(storeId), serviceMode ?? 'pickup')).map(
      ([plu, price]) => ({ plu, price }),
    ),
  plusV3: ({ storeId, serviceMode }: MenuQuery) =>
    priceMap(restaurantOf(storeId), serviceMode ?? 'pickup'),
  storeMenuWithDayParts: ({ storeId, serviceMode, variantName }: MenuQuery) =>
    presentStoreMenu(restaurantOf(storeId, variantName), serviceMode ?? 'pickup'),
  OneStoreMenu: ({ storeId, variantName }: MenuQuery) =>
    presentUnifiedMenu(restaurantOf(storeId, variantName)),
};
