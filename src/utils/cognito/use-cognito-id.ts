import { useSyncExternalStore } from 'react';

import { StorageKeys } from '@/utils/local-storage/constants';

import { NativeAuthStorage } from './native-auth-storage';

function readCognitoId(): string | null {
  const id = NativeAuthStorage.getItem(StorageKeys.USER_AUTH_TOKEN);
  return id && id !== 'null' ? id : null;
}

/** The signed-in guest's user name at the identity service, or null. */
export const useCognitoId = (): string | null =>
  useSyncExternalStore(NativeAuthStorage.subscribe, readCognitoId, readCognitoId);
