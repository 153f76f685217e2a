import { useEffect } from 'react';

import { noop } from '@/utils/noop';

import { useStableCallback } from './use-stable-callback';

/**
 * Asks at once and then at every interval, one question at a time; another `subject` starts anew.
 * Without an interval nothing is asked. A failed question is asked again at the next interval.
 */
export function usePolling(ask: () => Promise<void>, interval: number, subject?: string): void {
  const run = useStableCallback(ask);
  useEffect(() => {
    if (!interval) return undefined;
    let isAsking = false;
    const tick = () => {
      if (isAsking) return;
      isAsking = true;
      void run()
        .catch(noop)
        .finally(() => {
          isAsking = false;
        });
    };
    tick();
    const timer = setInterval(tick, interval);
    return () => clearInterval(timer);
  }, [interval, subject, run]);
}
