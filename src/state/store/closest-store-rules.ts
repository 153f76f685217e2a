import type { Coordinates } from '@/utils/geolocation/device';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { coordinateDistance } from '@/utils/restaurant/distance';
import {
  isFavoritesRoute,
  isItemPickerOrComboRoute,
  isRecentItemsRoute,
  isSectionRoute,
} from '@/utils/routing/route-predicates';
import { routes } from '@/utils/routing/routes';

import type { Store } from './record';

const MINUTE_MS = 60_000;

const ELIGIBLE_PATHS: readonly string[] = [
  routes.base,
  routes.menu,
  routes.cart,
  routes.rewards,
  `${routes.rewards}/history`,
  routes.offers,
];

/** Pages within the menu that show what one restaurant has. */
export const isWithinMenu = (path: string): boolean =>
  isFavoritesRoute(path) ||
  isSectionRoute(path) ||
  isRecentItemsRoute(path) ||
  isItemPickerOrComboRoute(path);

/** Where a guest looks around, and a nearer restaurant may be offered. */
export const isEligibleRoute = (path: string): boolean =>
  ELIGIBLE_PATHS.includes(path) || isWithinMenu(path);

/** Whether that many minutes have passed since the guest last declined a nearer restaurant. */
export function isTimestampExpired(minutes: number): boolean {
  const dismissedAt = Number(WebLocalStorage.getItem(StorageKeys.AUTO_SELECT_TIMESTAMP));
  return !dismissedAt || Date.now() - dismissedAt >= minutes * MINUTE_MS;
}

interface Comparison {
  userCoordinates: Coordinates | null | undefined;
  newStore: Store;
  activeStore: Store;
}

/** A restaurant whose place isn't known can't be shown to be nearer than the new one. */
export function isNewStoreFurtherOrEqual({
  userCoordinates,
  newStore,
  activeStore,
}: Comparison): boolean {
  if (!userCoordinates) return false;
  const guest = { latitude: userCoordinates.lat, longitude: userCoordinates.lng };
  const measure = ({ _id, latitude, longitude }: Store) =>
    _id && latitude && longitude ? coordinateDistance(guest, { latitude, longitude }) : undefined;
  const toNew = measure(newStore);
  const toActive = measure(activeStore);
  return toNew !== undefined && toActive !== undefined && toNew >= toActive;
}
