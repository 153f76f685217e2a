/*
 * Shares the tracking permission with the components beneath the provider, as three booleans
 * derived from one permission value, along with the function that asks for it.
 */
import type { ReactNode } from 'react';

import { trackingPermission, type TrackingPermission } from '@/platform/tracking';
import { createStrictContext } from '@/utils/create-strict-context';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { usePermission } from '@/utils/hooks/use-permission';

interface AttPermissionValue {
  isAttPermissionKnown: boolean;
  isLoadingAttPermission: boolean;
  trackingPermissionGranted: boolean;
  requestAttPermission: () => Promise<TrackingPermission>;
}

export const [AttPermissionContext, useAttPermission] =
  createStrictContext<AttPermissionValue>('AttPermissionContext');

export function AttPermissionProvider({ children }: { children: ReactNode }) {
  const [permission, requestAttPermission] = usePermission(trackingPermission);
  // No permission value yet means loading. An undetermined status is neither loading nor known, so
  // the guest can still be asked; a denied one is known but not granted.
  const value = useMemoAll({
    isAttPermissionKnown: permission !== undefined && permission.status !== 'undetermined',
    isLoadingAttPermission: permission === undefined,
    trackingPermissionGranted: permission?.status === 'granted',
    requestAttPermission,
  });
  return <AttPermissionContext.Provider value={value}>{children}</AttPermissionContext.Provider>;
}
