import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { ServiceMode } from '@/state/service-mode/modes';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useStoreContext } from '@/state/store';
import { isStoreClosingWithinMinutes, readableCloseHourToday } from '@/state/store/hours';
import { getStoreLocalTime } from '@/state/store/local-time';
import { getConfigValue } from '@/utils/environment';
import { TWELVE_HOUR_TIME_PARSE_FORMAT } from '@/utils/restaurant/time';

const REMINDED: readonly unknown[] = [ServiceMode.TAKEOUT, ServiceMode.DRIVE_THRU];

/** Reminds a guest once, as the order is placed, that the restaurant is in its last hour. */
export function ClosingHourDialog({
  serviceMode,
}: {
  serviceMode: ServiceMode | null | undefined;
}) {
  const formatMessage = useFormatMessage();
  const { store: selected } = useStoreContext();
  const { isOpenByServiceMode } = useStoreAvailabilityFns();
  const isOn = useFlag(LaunchDarklyFlag.ENABLE_CLOSING_TIME_DIALOG);
  const localTime = getStoreLocalTime() ?? selected.localTime;
  const store = { ...selected, localTime };
  const isOpen =
    isOpenByServiceMode(store, ServiceMode.DRIVE_THRU, localTime) ||
    isOpenByServiceMode(store, ServiceMode.EAT_IN, localTime);
  const [ReminderDialog] = useDialogModal({
    init: isOn && REMINDED.includes(serviceMode) && isOpen && isStoreClosingWithinMinutes(store),
    modalAppearanceEventMessage: 'Store closing hour dialog',
  });
  const timeFormat = getConfigValue({
    key: 'timeFormat',
    defaultValue: TWELVE_HOUR_TIME_PARSE_FORMAT,
  });
  return (
    <ReminderDialog
      testID="store-closing-hour-dialog"
      heading={formatMessage({ id: 'orderPickup' })}
      body={formatMessage(
        { id: 'dontForgetToPickYourOrder' },
        { time: readableCloseHourToday(store, timeFormat) },
      )}
    />
  );
}
