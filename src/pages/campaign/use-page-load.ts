import { useEffect, useRef, useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { settledWithin } from '@/utils/network/settled-within';

/** The page has had its time by then: an answer that still lacks is no reason to hide it. */
const LONGEST_WAIT_AFTER_LOAD_MS = 3000;

type State = 'loading' | 'loaded' | 'unreachable';

/**
 * Whether a campaign's page is there. A frame that failed looks like one that has loaded, so its
 * address is asked for as well: whatever it answers, there is somebody.
 */
export function usePageLoad(address: string) {
  const [state, setState] = useState<State>('loading');
  const [attempt, setAttempt] = useState(1);
  const question = useRef<{ isUnanswered: boolean; outcome: Promise<unknown> }>(undefined);

  useEffect(() => {
    if (!address) return;
    const asked = { isUnanswered: false, outcome: Promise.resolve() as Promise<unknown> };
    asked.outcome = fetch(address, { method: 'HEAD', mode: 'no-cors' }).catch(() => {
      asked.isUnanswered = true;
    });
    question.current = asked;
  }, [address, attempt]);

  const onLoadEnd = useStableCallback(async () => {
    const asked = question.current;
    if (!asked) return;
    await settledWithin(LONGEST_WAIT_AFTER_LOAD_MS, asked.outcome);
    if (asked === question.current) setState(asked.isUnanswered ? 'unreachable' : 'loaded');
  });

  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  return { state, onLoadEnd, retry };
}
