import { ServiceMode } from '@/state/service-mode/modes';
import { getStoreOperatingHoursForServiceMode, isStoreOpen } from '@/state/store/hours';
import { DEFAULT_STORE_TIMEZONE, type Store } from '@/state/store/record';
import { toWallClock } from '@/utils/restaurant/time';

const MINUTE_MS = 60_000;
const STEP_MS = 5 * MINUTE_MS;
const AHEAD_MS = [15, 30, 45, 60, 75].map((minutes) => minutes * MINUTE_MS);
/** What is cooked for breakfast's last minutes keeps the kitchen from turning to lunch. */
const DAY_PART_MARGIN_MS = 10 * MINUTE_MS;

/**
 * Later times at which the guest may get the order, as the clock on the restaurant's wall shows
 * them. Its hours are kept by the instant: the phone may be in another time zone.
 */
export function getLaterTimes({
  store,
  serviceMode,
  now,
  chosen,
  dayParts,
}: {
  store: Store;
  serviceMode: ServiceMode | null;
  /** The instant, in milliseconds. */
  now: number;
  /** Stays on offer while it is ahead, also when the others have moved on. */
  chosen?: Date | null;
  /** For each line of the cart, the parts of the day at which it is sold; one of them will do. */
  dayParts: readonly (readonly { endTime: Date }[])[];
}): Date[] {
  if (!serviceMode || !now || !getStoreOperatingHoursForServiceMode(store, serviceMode)) return [];
  const zone = store.timezone || DEFAULT_STORE_TIMEZONE;
  const start = Math.floor(now / STEP_MS) * STEP_MS;
  const toChosen = chosen ? chosen.getTime() - toWallClock(start, zone).getTime() : 0;
  const ahead = toChosen > 0 ? [...new Set([toChosen, ...AHEAD_MS])] : AHEAD_MS;
  // What is taken out is handed over in the dining room.
  const place = serviceMode === ServiceMode.TAKEOUT ? ServiceMode.EAT_IN : serviceMode;
  return ahead
    .toSorted((a, b) => a - b)
    .map((milliseconds) => new Date(start + milliseconds))
    .filter((instant) => isStoreOpen({ store, serviceModes: [place], currentStoreDate: instant }))
    .map((instant) => toWallClock(instant, zone))
    .filter((time) =>
      dayParts.every((ofLine) =>
        ofLine.some(({ endTime }) => endTime.getTime() - time.getTime() >= DAY_PART_MARGIN_MS),
      ),
    );
}
