import { ApolloLink } from '@apollo/client';

import { addContextHeaders } from './context-headers';

let isEnabled = false;
let deviceId: string | undefined;

/** Names the device to the fraud check of payments, once its SDK knows the device. */
const link = new ApolloLink((operation, forward) => {
  if (isEnabled && deviceId) addContextHeaders(operation, { 'x-forter-device-id': deviceId });
  return forward(operation);
});

export const withForterHeaders = Object.assign(link, {
  setEnabled(enabled: boolean) {
    isEnabled = enabled;
  },
  setDeviceId(id: string) {
    deviceId = id;
  },
  /** What the fraud check knows the device by; empty while it doesn't. */
  getToken: (): string => (isEnabled && deviceId) || '',
});
