import { useEffect, useState } from 'react';

import { HStack, ScrollView } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { selectors, useAppSelector } from '@/state/global-state';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { useOrderContext } from '@/state/order';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { getSelectedStoreCurrentDate, getStoreLocalTime } from '@/state/store/local-time';
import { format } from '@/utils/intl/format-date';
import { toInstant } from '@/utils/restaurant/time';

import { getLaterTimes } from './pickup-times';
import { useCartEntriesDayParts } from './use-cart-entries-day-parts';

const MINUTE_MS = 60_000;
const LOCAL_TIME = 'p';

const PressableTime = Pressable.withConfig({
  minWidth: '$32',
  minHeight: '$12',
  px: '$4',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 'full',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
});
const TimeText = Text.withConfig({ bold: true });

function lookOf(isSelected: boolean, isDisabled: boolean) {
  // Which one was chosen also shows while the order is being placed.
  if (isDisabled && isSelected) return { bg: 'token.text-disabled', color: 'white' } as const;
  if (isDisabled)
    return { bg: 'token.background-input-disabled', color: 'token.text-disabled' } as const;
  return isSelected
    ? ({ bg: 'token.text-default', color: 'white' } as const)
    : ({
        bg: '__legacyToken.pickup-timed-fire-selector-button-background',
        color: 'black',
      } as const);
}

/** Lets the guest get the order now or a little later, for as long as the restaurant is open. */
export function PickupTimeSelector({ isDisabled = false }: { isDisabled?: boolean }) {
  const formatMessage = useFormatMessage();
  const { language } = useLocale();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { pickupDate, setPickupDate } = useOrderContext();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { cartEntriesActiveDayParts } = useCartEntriesDayParts(cartEntries);
  // The restaurant's record may be older than this page.
  const [openedAt] = useState(() => toInstant(getStoreLocalTime()) || 0);

  const times = getLaterTimes({
    store,
    serviceMode,
    now: Math.max(openedAt, toInstant(store.localTime) || 0),
    chosen: pickupDate,
    dayParts: cartEntriesActiveDayParts,
  });
  const isChosen = (time: Date | null) => time?.getTime() === pickupDate?.getTime();

  // It has passed meanwhile, or another restaurant is closed then.
  const isGone = pickupDate !== null && !times.some(isChosen);
  useEffect(() => {
    if (isGone) setPickupDate(null);
  }, [isGone, setPickupDate]);
  // The choice goes with its buttons: an order never has a time that the guest doesn't see.
  useEffect(() => () => setPickupDate(null), [setPickupDate]);

  const choose = (time: Date | null) => {
    const now = getSelectedStoreCurrentDate(store.timezone).getTime();
    const minutes = time ? Math.round((time.getTime() - now) / MINUTE_MS) : 0;
    logEvent(CustomEventNames.SELECT_TIMED_FIRE_OPTION, EventTypes.Other, {
      'Timed Fire Minutes': minutes,
    });
    setPickupDate(time);
  };
  return (
    // On a phone, the first press would else only close an open keyboard.
    <ScrollView horizontal keyboardShouldPersistTaps="handled" testID="pickup-times">
      <HStack role="radiogroup" aria-label={formatMessage({ id: 'pickUpTime' })} gap="$2" pb="$3">
        {[null, ...times].map((time) => {
          const { bg, color } = lookOf(isChosen(time), isDisabled);
          const label = time ? format(time, LOCAL_TIME, language) : formatMessage({ id: 'now' });
          return (
            <PressableTime
              key={label}
              role="radio"
              aria-label={label}
              aria-checked={isChosen(time)}
              isDisabled={isDisabled}
              bg={bg}
              onPress={() => choose(time)}
            >
              <TimeText color={color}>{label}</TimeText>
            </PressableTime>
          );
        })}
      </HStack>
    </ScrollView>
  );
}
