/*
 * Answers when a restaurant opens and closes, from the hours recorded for its service modes. Times
 * are compared as instants and turned into wall-clock dates or words only for the result. The
 * closing functions build on one search for the latest closing, the next-hours functions on one
 * fold over the entries. Null from these can mean that nothing is known or that a mode never
 * closes, so callers can't tell the two apart. The parts of the day alone depend on the stored
 * clock of the chosen restaurant.
 */
import {
  isDelivery,
  PICKUP_SERVICE_MODES,
  SERVICE_MODES,
  ServiceMode,
} from '@/state/service-mode/modes';
import { findServiceModeHours, isWithinWindow } from '@/state/service-mode/statuses';
import {
  DEFAULT_STORE_TIMEZONE,
  minutesBetween,
  readableHour,
  toInstant,
  toWallClock,
  type OperatingHours,
} from '@/utils/restaurant/time';

import { getStoreLocalTime } from './local-time';
import type { ServiceModeHours, Store } from './record';

type ServiceModeGroup = 'delivery' | 'pickup' | 'all';

const MODES: Record<ServiceModeGroup, readonly ServiceMode[]> = {
  delivery: [ServiceMode.DELIVERY],
  pickup: PICKUP_SERVICE_MODES,
  all: SERVICE_MODES,
};

/** Around the clock, or with no more than the minute between 23:59 and midnight closed. */
const neverCloses = ({ isOpen24Hours, close, nextOpen }: ServiceModeHours): boolean =>
  Boolean(isOpen24Hours) || minutesBetween(toInstant(close), toInstant(nextOpen)) <= 1;

export interface LatestClosing {
  serviceMode: ServiceMode;
  closingTime: Date;
  openingTime: Date;
}

/** When the last of the service modes closes; null too when one of them never does. */
export function getRestaurantLatestClosingTime({
  store,
  serviceModes = 'all',
  storeLocalTime,
  include24HourServiceModes = false,
  excludeServiceModes = [],
}: {
  store: Store;
  serviceModes?: ServiceModeGroup;
  storeLocalTime?: string | null;
  include24HourServiceModes?: boolean;
  excludeServiceModes?: readonly ServiceMode[];
}): LatestClosing | null {
  if (!store.timezone) return null;
  const found: LatestClosing[] = [];
  for (const serviceMode of MODES[serviceModes]) {
    if (excludeServiceModes.includes(serviceMode)) continue;
    // What is taken out is handed over in the dining room.
    const hours = findServiceModeHours(
      store,
      serviceMode === ServiceMode.TAKEOUT ? ServiceMode.EAT_IN : serviceMode,
    );
    if (!hours?.open || !hours.close || !hours.nextOpen) continue;
    // Ends the whole search, not just this mode. Excluded modes never get here, so leaving out an
    // all-day drive-thru lets a dining room's 22:00 be found.
    if (!include24HourServiceModes && neverCloses(hours)) return null;
    found.push({
      serviceMode,
      closingTime: new Date(toInstant(hours.close)),
      openingTime: new Date(toInstant(hours.open)),
    });
  }
  // A time that the caller passes goes before the store's own. If neither yields a valid instant,
  // no entry counts as opened and the fallback below compares all that were found.
  const now = toInstant(storeLocalTime) || toInstant(store.localTime);
  // Openings still to come are set aside: at 12:00, a dining room open from 10:00 to 15:00 wins
  // over a drive-thru open from 16:00 to 23:00. Only the opening must be past; the mode may have
  // closed again.
  const opened = found.filter(
    ({ openingTime, closingTime }) => openingTime.getTime() < now && openingTime < closingTime,
  );
  // With nothing opened yet, the latest closing among all is taken. On a tie the mode listed first
  // stays.
  return (opened.length > 0 ? opened : found).reduce<LatestClosing | null>(
    (latest, one) => (latest && latest.closingTime >= one.closingTime ? latest : one),
    null,
  );
}

const getLatestPickupClosing = (store: Store) =>
  getRestaurantLatestClosingTime({
    store,
    serviceModes: 'pickup',
    storeLocalTime: store.localTime,
  });

export function isStoreClosingWithinMinutes(store: Store, minutes = 60): boolean {
  const closing = getLatestPickupClosing(store);
  if (!closing || !store.localTime) return false;
  // With closing at 23:00 and the default of 60, 22:00 gives exactly 60 and counts, while 21:59
  // gives 61 and doesn't.
  return minutesBetween(toInstant(store.localTime), closing.closingTime.getTime()) <= minutes;
}

/** Words the time at which the restaurant closes today. */
export function readableCloseHourToday(
  store: Store,
  timeFormat?: string,
  onlyPickup = true,
): string {
  const closing = onlyPickup
    ? getLatestPickupClosing(store)
    : getRestaurantLatestClosingTime({ store, storeLocalTime: store.localTime });
  return readableHour({
    timeISOString: closing?.closingTime.toISOString(),
    timeFormat,
    storeTimeZone: store.timezone || DEFAULT_STORE_TIMEZONE,
  });
}

/** Whether one of the service modes is open at a moment, today or in the opening after. */
export const isStoreOpen = ({
  store,
  serviceModes = SERVICE_MODES,
  currentStoreDate,
}: {
  store: Store;
  serviceModes?: readonly ServiceMode[];
  currentStoreDate: Date;
}): boolean => {
  const now = currentStoreDate.getTime();
  return serviceModes.some((mode) => {
    const hours = findServiceModeHours(store, mode);
    if (!hours?.open || !hours.close || !hours.nextOpen) return false;
    const [open, close] = [toInstant(hours.open), toInstant(hours.close)];
    const [nextOpen, nextClose] = [toInstant(hours.nextOpen), toInstant(hours.nextClose)];
    // Covers the minute between a close at 23:59 and the next opening at 00:00, which neither
    // window below contains.
    if (open < now && now < nextClose && neverCloses(hours)) return true;
    // Both ends are inclusive. The second window lets a moment after midnight match hours that
    // were fetched the day before.
    return (open <= now && now <= close) || (nextOpen <= now && now <= nextClose);
  });
};

/** The entry whose next opening or closing comes first (or last); null if one never closes. */
function findNextHours(
  { store, onlyPickupServiceModes }: NextHoursQuery,
  field: 'nextOpen' | 'nextClose',
  isBetter: (one: number, best: number) => boolean,
): ServiceModeHours | null {
  const entries = (onlyPickupServiceModes ? PICKUP_SERVICE_MODES : SERVICE_MODES)
    .map((mode) => findServiceModeHours(store, mode))
    .filter((hours) => hours !== undefined);
  // Only the flag counts here; hours that close at 23:59 and reopen at 00:00 don't make the answer
  // null.
  if (entries.some(({ isOpen24Hours }) => isOpen24Hours)) return null;
  // If no entry has the field, one of them is returned all the same, so callers must check the
  // field before using it.
  const known = entries.filter((hours) => hours[field]);
  return (known.length > 0 ? known : entries).reduce<ServiceModeHours | null>(
    (best, hours) =>
      !best || isBetter(toInstant(hours[field]), toInstant(best[field])) ? hours : best,
    null,
  );
}

interface NextHoursQuery {
  store: Store;
  onlyPickupServiceModes?: boolean;
}

export const getNextEarliestOpeningHours = (query: NextHoursQuery): ServiceModeHours | null =>
  findNextHours(query, 'nextOpen', (one, best) => one < best);

export const getNextLatestClosingHours = (query: NextHoursQuery): ServiceModeHours | null =>
  findNextHours(query, 'nextClose', (one, best) => one > best);

export function getStoreOperatingHoursForServiceMode(
  store: Store,
  mode: ServiceMode | null | undefined,
): OperatingHours | null | undefined {
  if (isDelivery(mode)) return store.deliveryHours;
  if (mode === ServiceMode.DRIVE_THRU) return store.driveThruHours;
  if (mode === ServiceMode.MOBILE_ORDER_DRIVE_THRU) return store.mobileOrderDriveThruHours;
  // Anything else gets the dining room's hours, a missing mode included.
  return store.diningRoomHours;
}

export interface AvailableDayPart {
  key: string;
  /** As the restaurant's clock shows them. */
  startTime: Date;
  endTime: Date;
}

/** The parts of the day, such as breakfast, that the chosen restaurant serves now. */
export function getAvailableDayParts(store: Store): AvailableDayPart[] | undefined {
  // This clock belongs to the chosen restaurant, so the answer holds only when `store` is that
  // one.
  const now = getStoreLocalTime();
  // Undefined means unknown; an empty array means that nothing is served at this time.
  if (!now || !store.dayPartHours) return undefined;
  const zone = store.timezone || DEFAULT_STORE_TIMEZONE;
  return store.dayPartHours.flatMap((hours) =>
    hours?.open && hours.close && isWithinWindow(hours, toInstant(now))
      ? {
          key: hours.dayPart,
          startTime: toWallClock(hours.open, zone),
          endTime: toWallClock(hours.close, zone),
        }
      : [],
  );
}
