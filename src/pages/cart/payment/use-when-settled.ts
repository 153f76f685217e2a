import { useDeferredValue, useEffect, useRef, useState } from 'react';

import { useCheckoutContext } from '@/pages/checkout/state/context';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** Runs what it is given once everything that was set just now is there, and nothing loads. */
export function useWhenSettled(run: () => void): () => void {
  const { isCheckoutLoading } = useCheckoutContext();
  const [latest, setRequest] = useState<object>();
  // A late provider hands on the new way to pay a render later: an order that doesn't wait for it
  // is paid with the old one.
  const request = useDeferredValue(latest);
  const done = useRef<object | undefined>(undefined);
  const runNow = useStableCallback(run);
  useEffect(() => {
    if (!request || request === done.current || isCheckoutLoading) return;
    done.current = request;
    runNow();
  }, [request, isCheckoutLoading, runNow]);
  return () => setRequest({});
}
