import { isSameDay } from 'date-fns/isSameDay';

import { useFormatMessage } from '@/state/intl/format-message';
import { getLocalizedServiceMode, ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import {
  DAY_HOUR_TIME_PARSE_FORMAT,
  readableHour,
  SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT,
  toInstant,
  toWallClock,
} from '@/utils/restaurant/time';

import {
  getNextEarliestOpeningHours,
  isStoreClosingWithinMinutes,
  readableCloseHourToday,
} from './hours';
import type { Store } from './record';

const SOON_MINUTES = 60;

/** The next opening: only the time when it is today, else with its date, unless a format is given. */
export function getNextOpening(
  store: Store,
  unknownText: string,
  timeFormat?: string,
): string | undefined {
  const hours = getNextEarliestOpeningHours({ store, onlyPickupServiceModes: true });
  if (!hours) return undefined;
  const hasOpenedToday = toInstant(store.localTime) > toInstant(hours.open);
  const time = hasOpenedToday ? hours.nextOpen : hours.open || hours.nextOpen;
  if (!time) return undefined;
  if (Number.isNaN(toInstant(time))) return unknownText;
  const storeTimeZone = store.timezone ?? '';
  // A restaurant that is closed all day has no opening today, only the next one.
  const isToday =
    !hasOpenedToday &&
    isSameDay(
      toWallClock(time, storeTimeZone),
      toWallClock(store.localTime ?? time, storeTimeZone),
    );
  return readableHour({
    timeISOString: time,
    timeFormat:
      timeFormat ??
      (isToday ? SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT : DAY_HOUR_TIME_PARSE_FORMAT),
    storeTimeZone,
  });
}

export interface OpenClosedText {
  isOpen: boolean;
  isWithinOneHourOfClose: boolean;
  text: string;
}

/** Says whether guests can pick up orders now, and until or from when. */
export function useOpenClosedText(store: Store): OpenClosedText {
  const formatMessage = useFormatMessage();
  const { getPickupOpenServiceModes } = useStoreAvailabilityFns();

  if (getPickupOpenServiceModes(store).length > 0) {
    const isWithinOneHourOfClose = isStoreClosingWithinMinutes(store, SOON_MINUTES);
    const text = isWithinOneHourOfClose
      ? formatMessage(
          { id: 'closesAt' },
          { time: readableCloseHourToday(store, SIMPLIFIED_TWELVE_HOUR_TIME_PARSE_FORMAT) },
        )
      : formatMessage({ id: 'open' });
    return { isOpen: true, isWithinOneHourOfClose, text };
  }

  const closed = formatMessage({ id: 'closed' });
  const time = getNextOpening(store, formatMessage({ id: 'notApplicable' }));
  const text = time ? `${closed} - ${formatMessage({ id: 'opensAt' }, { time })}` : closed;
  return { isOpen: false, isWithinOneHourOfClose: false, text };
}

const NAMED_MODES = [
  ServiceMode.DRIVE_THRU,
  ServiceMode.TAKEOUT,
  ServiceMode.EAT_IN,
  ServiceMode.MOBILE_ORDER_DRIVE_THRU,
] as const;

/** Names the ways in which the restaurant hands over orders. */
export function useServiceModeText({ restaurant }: { restaurant: Store }): string | undefined {
  const formatMessage = useFormatMessage();
  const { isServiceModeCapable } = useStoreAvailabilityFns();
  const names = NAMED_MODES.filter((mode) => isServiceModeCapable(restaurant, mode)).map((mode) =>
    getLocalizedServiceMode(mode, formatMessage),
  );
  return names.length > 0 ? names.join(', ') : undefined;
}

/** Says that the restaurant takes no orders from the app. */
export function useErrorMessage({ restaurant }: { restaurant: Store }): string | undefined {
  const formatMessage = useFormatMessage();
  const { isMobileOrderingAvailable, isPOSAvailable } = useStoreAvailabilityFns();
  const takesOrders = isMobileOrderingAvailable(restaurant) && isPOSAvailable(restaurant);
  return takesOrders ? undefined : formatMessage({ id: 'mobileOrderingUnavailable' });
}
