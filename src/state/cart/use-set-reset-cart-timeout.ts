import { useEffect, useRef } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { deepEqual } from '@/utils/equality';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { isText, WebLocalStorage, type StorageKeys } from '@/utils/local-storage';
import { useLocalStorageState } from '@/utils/local-storage/use-local-storage-state';
import { logger } from '@/utils/logger';
import { runAt } from '@/utils/run-at';

const HOUR_MS = 3_600_000;

export const formatCartLastUpdateDatetime = (date: Date): string => date.toISOString();
export const parseCartLastUpdateDatetime = (text: string): Date => new Date(text);

const isDatetime = (value: unknown): value is string =>
  isText(value) && !Number.isNaN(parseCartLastUpdateDatetime(value).getTime());

/** Empties a cart that nobody has touched for hours, also while the app was closed. */
export function useSetResetCartTimeout({
  storageKey,
  cart,
  resetCartCallback,
}: {
  /** Where the time of the last change is kept. */
  storageKey: StorageKeys;
  cart: readonly unknown[] | null | undefined;
  resetCartCallback: () => void;
}): void {
  const hours = useFlag(LaunchDarklyFlag.RESET_CART_TIMEOUT_HRS);
  const [stamp, setStamp, removeStamp] = useLocalStorageState({
    key: storageKey,
    defaultReturnValue: '',
    isValid: isDatetime,
  });
  const isEmpty = !cart?.length;
  const reset = useStableCallback(resetCartCallback);

  const clearUndated = useStableCallback(() => {
    if (stamp || !hours || isEmpty) return;
    // A time that can't be read tells nothing against the cart: its hours begin anew.
    if (WebLocalStorage.getItem(storageKey) !== null) {
      setStamp(formatCartLastUpdateDatetime(new Date()));
      return;
    }
    reset();
    logger.info({ message: 'User cart was cleared because no timestamp was available' });
  });
  useEffect(clearUndated, [clearUndated]);

  const known = useRef(cart);
  useEffect(() => {
    const isChanged = !deepEqual(known.current, cart);
    known.current = cart;
    if (isEmpty) removeStamp();
    else if (isChanged) setStamp(formatCartLastUpdateDatetime(new Date()));
  }, [cart, isEmpty, removeStamp, setStamp]);

  useEffect(() => {
    const timeout = Number(hours) * HOUR_MS;
    if (!stamp || !timeout) return undefined;
    const end = parseCartLastUpdateDatetime(stamp).getTime() + timeout;
    if (!(end > Date.now())) {
      reset();
      return undefined;
    }
    return runAt(end, reset);
  }, [stamp, hours, reset]);
}
