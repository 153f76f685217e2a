import { useEffect, useRef, useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { settledWithin } from '@/utils/network/settled-within';

/** The page has had its time by then: an answer that still lacks is no reason to hide it. */
const LONGEST_WAIT_AFTER_LOAD_MS = 3000;
/** A large page may take longer, but then its site has answered. */
const LONGEST_SILENCE_MS = 20_000;

type State = 'loading' | 'loaded' | 'unreachable';

interface Question {
  answer: 'awaited' | 'somebody' | 'nobody';
  outcome: Promise<void>;
}

/**
 * Whether a campaign's page is there. A frame that failed looks like one that has loaded, so its
 * address is asked for as well: whatever it answers, there is somebody.
 */
export function usePageLoad(address: string) {
  const [state, setState] = useState<State>('loading');
  const [attempt, setAttempt] = useState(1);
  const question = useRef<Question>(undefined);

  useEffect(() => {
    if (!address) return;
    const asked: Question = { answer: 'awaited', outcome: Promise.resolve() };
    const hear = (answer: Question['answer']) => () => {
      asked.answer = answer;
    };
    asked.outcome = fetch(address, { method: 'HEAD', mode: 'no-cors' }).then(
      hear('somebody'),
      hear('nobody'),
    );
    question.current = asked;
    const limit = setTimeout(() => {
      if (asked.answer === 'somebody') return;
      setState((before) => (before === 'loading' ? 'unreachable' : before));
    }, LONGEST_SILENCE_MS);
    return () => clearTimeout(limit);
  }, [address, attempt]);

  const onLoadEnd = useStableCallback(async () => {
    const asked = question.current;
    if (!asked) return;
    await settledWithin(LONGEST_WAIT_AFTER_LOAD_MS, asked.outcome);
    if (asked === question.current) setState(asked.answer === 'nobody' ? 'unreachable' : 'loaded');
  });

  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  return { state, onLoadEnd, retry };
}
