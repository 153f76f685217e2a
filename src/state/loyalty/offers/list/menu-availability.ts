import { applyFiltersForAvailability } from '@/state/menu/documents/filter-menu-data';
import type { MenuData } from '@/state/menu/documents/menu-data';
import type { RawPluPrices } from '@/state/menu/plu';
import { isEntryAvailable } from '@/state/menu/unified/availability';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { PosServiceMode } from '@/state/menu/unified/menu-entry';

import type { AppOffer } from '../types';

/** Whether the restaurant's menu has an offer, whatever the time of day. */
export function isOneMenuOfferEntityAvailable(
  { cmsId }: Pick<AppOffer, 'cmsId'>,
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
): boolean {
  // Its id may come with its kind before it.
  const entry = menu.find(cmsId) ?? menu.find(cmsId.replace(/^[^-]*-/, ''));
  return entry !== undefined && isEntryAvailable(entry, posServiceMode);
}

const PRODUCTS: readonly string[] = ['Combo', 'Picker', 'Item'];

/** The same by the older menu: every product that the offer gives must be sold. */
export function isLegacyMenuOfferEntityAvailable(
  { incentives }: Pick<AppOffer, 'incentives'>,
  prices: RawPluPrices | null | undefined,
  vendor: string | null | undefined,
): boolean {
  const filterForAvailability = applyFiltersForAvailability({ prices, vendor });
  const products = incentives?.filter(
    (incentive) => incentive && PRODUCTS.includes(incentive.__typename),
  );
  return products?.every((product) => filterForAvailability(product as MenuData)) ?? false;
}
