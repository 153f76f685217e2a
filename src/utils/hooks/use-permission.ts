import { useCallback, useEffect, useState } from 'react';

import { noop } from '@/utils/noop';

/** A permission of the system: read once, then replaced by the answer to each request. */
export function usePermission<T>(permission: {
  get: () => Promise<T>;
  request: () => Promise<T>;
}): [settings: T | undefined, request: () => Promise<T>] {
  const [settings, setSettings] = useState<T | undefined>(undefined);
  useEffect(() => {
    permission.get().then(setSettings, noop);
  }, [permission]);
  const request = useCallback(async () => {
    const answer = await permission.request();
    setSettings(answer);
    return answer;
  }, [permission]);
  return [settings, request];
}
