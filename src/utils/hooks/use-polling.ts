import { useEffect, useLayoutEffect, useRef } from 'react';

import { noop } from '@/utils/noop';

import { useStableCallback } from './use-stable-callback';

/**
 * Asks at once and then at every interval, one question at a time; another `subject` starts anew.
 * Without an interval nothing is asked. A failed question is asked again at the next interval.
 * A phone's screen out of sight asks nothing: it couldn't take in the answer that ends the questions.
 */
export function usePolling(ask: () => Promise<void>, interval: number, subject?: string): void {
  const run = useStableCallback(ask);
  const isInSight = useRef(false);
  // The other kind of effect goes on in a screen out of sight.
  useLayoutEffect(() => {
    isInSight.current = true;
    return () => {
      isInSight.current = false;
    };
  }, []);
  // Not in the kind above: the client sends a question twice that comes before its own effects.
  useEffect(() => {
    if (!interval) return undefined;
    let isAsking = false;
    const tick = () => {
      if (isAsking || !isInSight.current) return;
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
