import { useEffect, useEffectEvent, useRef } from 'react';

import { useDialogModal } from '@/components/dialog/use-dialog-modal';
import { onAppStateChange } from '@/platform/app-state';
import { notificationPermission, type NotificationPermission } from '@/platform/notifications';
import { useFormatMessage } from '@/state/intl/format-message';
import { openPushSetting } from '@/state/os-prompts/prompts';
import { usePushPermission } from '@/state/push-permission';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

/** No device shows its question more often to somebody who says no. */
const MOST_REQUESTS = 2;

const report = (error: unknown) =>
  logger.error({ error, message: 'No answer about the permission for notifications' });

interface PushSwitch {
  isOn: boolean;
  show: (isOn: boolean) => void;
  save: (isOn: boolean) => void;
}

/** Push marketing needs the guest's choice here and the device's permission. */
export function usePushSwitch({ isOn, show, save }: PushSwitch) {
  const formatMessage = useFormatMessage();
  const { requestPermission } = usePushPermission();
  const permission = useRef<NotificationPermission>(undefined);
  const isAsking = useRef(false);
  const [SettingsDialog, openSettingsDialog] = useDialogModal({
    showCancel: true,
    onConfirm: openPushSetting,
    modalAppearanceEventMessage: 'Confirm Open device Push Notification settings',
  });

  /** Asks for as long as the device lets the app ask; then only its settings can help. */
  const checkPushPermissions = useStableCallback(async () => {
    isAsking.current = true;
    try {
      for (let at = 0; at < MOST_REQUESTS && permission.current?.canAskAgain; at += 1) {
        permission.current = await requestPermission();
        if (permission.current.granted) break;
      }
    } catch (error) {
      report(error);
    }
    isAsking.current = false;
    if (permission.current?.granted) save(true);
    else openSettingsDialog();
  });

  const readPermission = async () => {
    permission.current = await notificationPermission.get();
    return permission.current.granted;
  };
  const start = useEffectEvent(async () => {
    if (!(await readPermission()) && isOn) await checkPushPermissions();
  });
  const comeBack = useEffectEvent(async () => {
    // The device's own question takes the app to the back, too.
    if (isAsking.current) return;
    const isGranted = await readPermission();
    if (!isOn) return;
    if (isGranted) save(true);
    else await checkPushPermissions();
  });
  useEffect(() => {
    start().catch(report);
    return onAppStateChange((state) => {
      if (state === 'active') comeBack().catch(report);
    });
  }, []);

  const toggle = (newStatus: boolean) => {
    show(newStatus);
    if (!newStatus || permission.current?.granted) save(newStatus);
    else void checkPushPermissions();
  };

  const dialog = (
    <SettingsDialog
      heading={formatMessage({ id: 'push' })}
      body={formatMessage({ id: 'enablePushNotificationsOnDevice' })}
      buttonLabel={formatMessage({ id: 'openDeviceSettings' })}
      cancelLabel={formatMessage({ id: 'cancel' })}
    />
  );
  return { toggle, dialog };
}
