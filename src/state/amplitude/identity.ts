import { analytics } from '@/platform/amplitude';
import { setBranchIdentity } from '@/state/branch';
import { setBrazeUserAttributes } from '@/state/braze/events';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { brand, env, region } from '@/utils/environment';
import { getNativeLocationPermissions } from '@/utils/geolocation/device';
import { getName } from '@/utils/get-name';
import { StorageKeys } from '@/utils/local-storage/constants';
import { parseQueryString } from '@/utils/query-string';

import { CustomEventNames, EventTypes } from './event-names';
import { logEvent, updateUniversalAttributes } from './log-event';
import {
  extractAmplitudeUserAttributes,
  getAge,
  setAmplitudeUserAttributes,
} from './user-attributes';
import {
  extraMapping,
  normalizeBooleans,
  sanitizeValues,
  type AttributeRecord,
} from './value-rules';

export const getSignedInUserName = (): string | null =>
  NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN);

/** Set by a completed sign-up, for the events that follow the first sign-in. */
export const signUp = { isCompleted: false };

export const updateAmplitudeUserId = (id?: string | null): void =>
  analytics.setUserId(id || undefined);

/** Keeps the signed-in guest's profile in step in both services; does nothing for an unknown guest. */
export function updateAmplitudeUserAttributes(fields: AttributeRecord = {}): void {
  if (!getSignedInUserName()) return;
  const record = extraMapping({ ...fields, brand: brand().toUpperCase(), region, env: env() });
  const attributes = extractAmplitudeUserAttributes(normalizeBooleans(sanitizeValues(record)));
  setAmplitudeUserAttributes(attributes);

  const dob = fields.dob as string | undefined;
  const age = getAge(dob);
  const name = getName(fields.name as string | undefined, { firstName: '', lastName: '' });
  setBrazeUserAttributes(
    sanitizeValues({
      ...attributes,
      'Date of Birth': dob,
      $Age: age || undefined,
      Age: age || undefined,
      ...name,
      email: fields.email,
      phoneNumber: fields.phoneNumber,
    }),
  );
}

export async function updateUserLocationPermissionStatus(): Promise<void> {
  const status = await getNativeLocationPermissions().catch(() => undefined);
  if (status) updateAmplitudeUserAttributes({ 'Android Location Permissions': status });
}

export function loginCRM({ customerId }: { customerId?: string; [field: string]: unknown }): void {
  const id = customerId || getSignedInUserName();
  if (id) {
    updateAmplitudeUserId(id);
    setBranchIdentity(id);
  }
  if (!signUp.isCompleted) return;
  for (const name of [
    CustomEventNames.SIGN_UP_COMPLETE,
    CustomEventNames.SIGN_UP_FLOW_SUCCESSFUL,
  ]) {
    logEvent(name, EventTypes.Other, { signUpType: 'Email' });
  }
}

export interface UTMParams {
  utm_source?: string;
  utm_campaign?: string;
  utm_medium?: string;
  utm_content?: string;
  utm_term?: string;
}

/** A new campaign replaces all five values; a link without any changes nothing. */
export function setUTMParams({
  utm_source = '',
  utm_campaign = '',
  utm_medium = '',
  utm_content = '',
  utm_term = '',
}: UTMParams): void {
  if (!(utm_source || utm_campaign || utm_medium || utm_content || utm_term)) return;
  const record = {
    'UTM Source': utm_source,
    'UTM Medium': utm_medium,
    'UTM Campaign': utm_campaign,
    'UTM Term': utm_term,
    'UTM Content': utm_content,
  };
  updateUniversalAttributes(record);
  updateAmplitudeUserAttributes(record);
}

export const setUTMParamsFromUrl = (url: string): void => setUTMParams(parseQueryString(url));
