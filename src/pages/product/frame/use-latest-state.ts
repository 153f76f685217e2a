import { useRef, useState } from 'react';

/** A state as last changed, also for what reads it before the next render. */
export function useLatestState<State>(initial: State) {
  const latest = useRef(initial);
  const [state, setState] = useState(initial);
  const change = (to: (held: State) => State) => {
    latest.current = to(latest.current);
    setState(latest.current);
  };
  return { state, latest, change };
}
