import { notificationPermission, type NotificationPermission } from '@/platform/notifications';
import { openSettingsPage } from '@/platform/settings-page';
import { storeReview } from '@/platform/store-review';
import { trackingPermission } from '@/platform/tracking';
import { updateAmplitudeATTStatus } from '@/state/amplitude/tracking-choice';
import { handleBranchATTAuthorizationStatus } from '@/state/branch';
import {
  checkIfLocationPermissionIsPreapproved,
  GeolocationPermissionStates,
  getUsersCurrentPosition,
  promptUserForLocationPermission,
  type Coordinates,
} from '@/utils/geolocation/device';
import { logger } from '@/utils/logger';

/** Asks for notifications where the guest may still be asked; null after a failure. */
export async function enablePush(): Promise<NotificationPermission | null> {
  try {
    const permission = await notificationPermission.get();
    const mayAsk = permission.status === 'undetermined' || permission.canAskAgain;
    return mayAsk ? await notificationPermission.request() : permission;
  } catch (error) {
    logger.error({ error, message: 'Prompt For Push Permissions error' });
    return null;
  }
}

export const openPushSetting = (): void => openSettingsPage();

export async function enableLocation(): Promise<Coordinates | undefined> {
  let state: GeolocationPermissionStates;
  try {
    state = await checkIfLocationPermissionIsPreapproved();
    if (state === GeolocationPermissionStates.DENIED) return undefined;
    if (state === GeolocationPermissionStates.PROMPT) {
      state = await promptUserForLocationPermission();
      if (state === GeolocationPermissionStates.DENIED) {
        logger.warn('User denied location permission');
        return undefined;
      }
    }
  } catch (error) {
    logger.error({ error, message: 'Error while enabling location' });
    return undefined;
  }
  return getUsersCurrentPosition();
}

export async function promptReview(): Promise<void> {
  try {
    const canReview = (await storeReview.isAvailable()) && (await storeReview.hasAction());
    if (canReview) await storeReview.request();
  } catch (error) {
    logger.error({ error, message: 'Prompt For Review error' });
  }
}

export async function appTrackingTransparency(): Promise<string | undefined> {
  try {
    const { status, granted, canAskAgain } = await trackingPermission.get();
    if (granted || !canAskAgain) return status;
    const answer = await trackingPermission.request();
    updateAmplitudeATTStatus(answer.status);
    handleBranchATTAuthorizationStatus(answer.status);
    return answer.status;
  } catch (error) {
    const message = 'Error in fetching user App Tracking Transparency status';
    logger.error({ error, message, requestPermission: true });
    return undefined;
  }
}
