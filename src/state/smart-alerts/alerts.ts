import {
  isDelivery,
  PICKUP_SERVICE_MODES,
  ServiceMode,
  type isPickup,
} from '@/state/service-mode/modes';
import { getRestaurantLatestClosingTime, isStoreOpen } from '@/state/store/hours';
import type { Store } from '@/state/store/record';
import { DEFAULT_STORE_TIMEZONE, toInstant, toWallClock } from '@/utils/restaurant/time';

type ServiceModeOrNone = Parameters<typeof isPickup>[0];

/** In minutes. With fewer left, time is running out. */
const SOON = 30;
const MINUTE_MS = 60_000;

/** Whole minutes, a begun one counted in full; undefined unless they are few. */
export function minutesLeft(now: number, end: number): number | undefined {
  const minutes = Math.ceil((end - now) / MINUTE_MS);
  return minutes > 0 && minutes <= SOON ? minutes : undefined;
}

/** What a guest at this restaurant has to hurry for, or has missed. */
export type ServiceModeWarning =
  | { id: 'deliveryClosed' | 'restaurantClosed' }
  | {
      id: 'breakfastDayPartEnds' | 'deliveryClosing' | 'restaurantCloses';
      minutes: number;
    };

export function findServiceModeWarning({
  store,
  serviceMode,
  storeDate,
  activeDayParts,
}: {
  store: Store;
  serviceMode: ServiceModeOrNone;
  /** The time at the restaurant. */
  storeDate: string | null;
  /** Their ends are as the clock on the restaurant's wall shows them. */
  activeDayParts: readonly { key: string; endTime: Date }[];
}): ServiceModeWarning | null {
  if (!store._id || !storeDate) return null;
  const now = toInstant(storeDate);
  const isForDelivery = isDelivery(serviceMode);
  const serviceModes = isForDelivery ? [ServiceMode.DELIVERY] : PICKUP_SERVICE_MODES;
  if (!isStoreOpen({ store, serviceModes, currentStoreDate: new Date(now) })) {
    return { id: isForDelivery ? 'deliveryClosed' : 'restaurantClosed' };
  }

  const breakfast = activeDayParts.find(({ key }) => key.toLowerCase() === 'breakfast');
  const wallClock = toWallClock(now, store.timezone || DEFAULT_STORE_TIMEZONE).getTime();
  const ofBreakfast = breakfast && minutesLeft(wallClock, breakfast.endTime.getTime());
  if (ofBreakfast) return { id: 'breakfastDayPartEnds', minutes: ofBreakfast };

  const closing = getRestaurantLatestClosingTime({
    store,
    serviceModes: isForDelivery ? 'delivery' : 'pickup',
    storeLocalTime: storeDate,
  });
  const minutes = closing && minutesLeft(now, closing.closingTime.getTime());
  return minutes ? { id: isForDelivery ? 'deliveryClosing' : 'restaurantCloses', minutes } : null;
}

/** For how many minutes an order can still be picked up, once they are few. */
export function findPickupWindow(restaurant: Store): number | null {
  const closing = getRestaurantLatestClosingTime({ store: restaurant, serviceModes: 'pickup' });
  if (!closing) return null;
  return minutesLeft(toInstant(restaurant.localTime), closing.closingTime.getTime()) ?? null;
}
