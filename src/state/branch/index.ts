import { deepLinkService } from '@/platform/branch';
import { getDeviceIdAsync } from '@/utils/device-id';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

getDeviceIdAsync().then((id) => deepLinkService.setDeviceId(id), noop);

export enum BranchEventNames {
  ADD_TO_CART = 'ADD_TO_CART',
  COMPLETE_REGISTRATION = 'COMPLETE_REGISTRATION',
  LOGIN = 'LOGIN',
  PURCHASE = 'PURCHASE',
  PAGE_VIEW = 'PAGE_VIEW',
}

/** None of these fails to its caller: what the deep-link service misses is logged. */
export async function logBranchEvent(
  eventName: string,
  customData?: Record<string, unknown>,
): Promise<void> {
  try {
    const data = eventName === BranchEventNames.PAGE_VIEW ? { customData } : customData;
    await deepLinkService.logEvent(eventName, data);
  } catch (error) {
    logger.error({ error, eventName, message: 'Error logging event to Branch' });
  }
}

/** Takes effect at once: the sign-in that is logged next counts as this guest's. */
export function setBranchIdentity(id: string): void {
  try {
    if (!deepLinkService.isTrackingDisabled()) deepLinkService.setIdentity(id);
  } catch (error) {
    logger.error({ error, message: 'Error setting identity with Branch' });
  }
}

export function logoutBranch(): void {
  try {
    deepLinkService.logout();
  } catch (error) {
    logger.error({ error, message: 'Error logging out of Branch' });
  }
}

export function getBranchAuthStatus(status: string): 'authorized' | 'denied' | 'undetermined' {
  if (status === 'granted') return 'authorized';
  return status === 'denied' ? 'denied' : 'undetermined';
}

export const handleBranchATTAuthorizationStatus = (status: string): void =>
  deepLinkService.handleTrackingStatus(getBranchAuthStatus(status));
