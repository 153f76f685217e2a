import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

/** A sign-in that waits for the code from the guest's mailbox, also across a restart. */
export interface OtpCredentials {
  email?: string;
  sessionId?: string;
  phoneNumber?: string;
}

export const getStoredOtpCredentials = (): OtpCredentials | null =>
  WebLocalStorage.getItem<OtpCredentials>(StorageKeys.OTP);

export const storeOtpCredentials = (credentials: OtpCredentials): void =>
  void WebLocalStorage.setItem(StorageKeys.OTP, credentials);
