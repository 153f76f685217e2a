import { CommunicationPreferenceType } from '@/generated/graphql-gateway/enums';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** In days. */
export const EMAIL_SUBSCRIPTION_EXP_TIME = 3;
export const PUSH_SUBSCRIPTION_EXP_TIME = 3;
export const SMS_SUBSCRIPTION_EXP_TIME = 3;

/** Where this device keeps what the guest last asked for, and for how long that counts. */
export const REQUESTED_STATUS: Record<
  CommunicationPreferenceType,
  { key: StorageKeys; days: number }
> = {
  [CommunicationPreferenceType.MARKETINGEMAIL]: {
    key: StorageKeys.MARKETING_EMAIL_SUBSCRIPTION_REQUESTED,
    days: EMAIL_SUBSCRIPTION_EXP_TIME,
  },
  [CommunicationPreferenceType.MARKETINGPUSH]: {
    key: StorageKeys.MARKETING_PUSH_SUBSCRIPTION_REQUESTED,
    days: PUSH_SUBSCRIPTION_EXP_TIME,
  },
  [CommunicationPreferenceType.MARKETINGSMS]: {
    key: StorageKeys.MARKETING_SMS_SUBSCRIPTION_REQUESTED,
    days: SMS_SUBSCRIPTION_EXP_TIME,
  },
};

export function storeRequestedStatus(channel: CommunicationPreferenceType, status: boolean): void {
  const { key, days } = REQUESTED_STATUS[channel];
  WebLocalStorage.setItemWithExpiration(key, status, days);
}

/** What the marketing service tells counts again. */
export function forgetRequestedStatus(channel: CommunicationPreferenceType): void {
  WebLocalStorage.removeItem(REQUESTED_STATUS[channel].key);
}
