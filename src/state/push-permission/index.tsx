import type { ReactNode } from 'react';

import { notificationPermission, type NotificationPermission } from '@/platform/notifications';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { usePermission } from '@/utils/hooks/use-permission';

interface PushPermissionValue {
  isPushPermissionKnown: boolean;
  requestPermission: () => Promise<NotificationPermission>;
  settings: NotificationPermission | undefined;
  isLoadingPushPermission: boolean;
}

export const [PushPermissionContext, usePushPermission] =
  createStrictContext<PushPermissionValue>('PushPermissionContext');

export function PushPermissionProvider({ children }: { children: ReactNode }) {
  const [settings, requestPermission] = usePermission(notificationPermission);
  const value = useMemoAll({
    isPushPermissionKnown: settings !== undefined && settings.status !== 'undetermined',
    requestPermission,
    settings,
    isLoadingPushPermission: settings === undefined,
  });
  return <PushPermissionContext.Provider value={value}>{children}</PushPermissionContext.Provider>;
}
