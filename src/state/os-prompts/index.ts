import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';
import { emitEvent, EventName } from '@/utils/performance/event-bus';

import {
  appTrackingTransparency,
  enableLocation,
  enablePush,
  openPushSetting,
  promptReview,
} from './prompts';

/** Paths "/OS/" and one of these open a prompt of the system instead of a screen. */
export enum OsPrompts {
  push = 'push',
  location = 'location',
  review = 'review',
  att = 'att',
  pushSetting = 'pushSetting',
}

async function runPush(onDone: () => void) {
  const permission = await enablePush();
  onDone();
  if (!permission) return;
  logEvent(CustomEventNames.PUSH_NOTIFICATIONS_RESPONSE, EventTypes.Other, {
    response: permission.status,
  });
}

async function runLocation(onDone: () => void) {
  emitEvent(EventName.LOCATION_PERMISSION_REQUEST_START);
  try {
    await enableLocation();
  } catch (error) {
    const reason = error instanceof Error ? error.message : JSON.stringify(error);
    logger.warn(`location: enableLocation error: ${reason}`);
  }
  emitEvent(EventName.LOCATION_END);
  onDone();
}

async function runReview(onDone: () => void) {
  await promptReview();
  onDone();
  logEvent(CustomEventNames.APP_REVIEW_POP_UP, EventTypes.Other);
}

async function runTracking(onDone: () => void) {
  try {
    const status = await appTrackingTransparency();
    onDone();
    logEvent(CustomEventNames.APP_TRACKING_REQUEST_PERMISSION, EventTypes.Other, {
      'App Tracking Response': status,
    });
  } catch {
    logger.warn('Error in requesting user authorizaton for App Tracking Transparency');
  }
}

/** Starts the prompt that the path names, if it names one. */
export function checkForOSPrompts(path: string, onDone: () => void = noop): boolean {
  const segments = path.split('/');
  if (segments.length !== 3 || segments[1] !== 'OS') return false;
  switch (segments[2]) {
    case OsPrompts.push:
      void runPush(onDone);
      return true;
    case OsPrompts.location:
      void runLocation(onDone);
      return true;
    case OsPrompts.review:
      void runReview(onDone);
      return true;
    case OsPrompts.att:
      void runTracking(onDone);
      return true;
    case OsPrompts.pushSetting:
      openPushSetting();
      onDone();
      return true;
    default:
      logger.warn(`location: unknown OS/ link: ${path}`);
      return false;
  }
}
