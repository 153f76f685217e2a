/*
 * Measures a wait and renders the component anew with each tick while it runs. Starting sets an
 * interval that compares the clock with the start time; stopping clears it and leaves the final
 * duration in the state. The interval and the start time live in refs, so the callbacks reach them
 * without depending on a render.
 */
import { useCallback, useEffect, useRef, useState } from 'react';

const TICK_MS = 250;
const DEFAULT_THRESHOLD_MS = 5000;

interface TimerState {
  elapsedMs: number;
  isSlow: boolean;
  isRunning: boolean;
}

/** Tells when an answer that the guest waits for takes long. */
export function usePassiveTimer({
  thresholdMs = DEFAULT_THRESHOLD_MS,
}: { thresholdMs?: number } = {}) {
  const [state, setState] = useState<TimerState>({ elapsedMs: 0, isSlow: false, isRunning: false });
  const startedAt = useRef<number | undefined>(undefined);
  const ticks = useRef<ReturnType<typeof setInterval> | undefined>(undefined);

  // Screens start and stop the timer from effects, so both keep their identity.
  const stopTicks = useCallback(() => {
    clearInterval(ticks.current);
    ticks.current = undefined;
  }, []);

  const startCheckSlowResponse = useCallback(() => {
    // A second start during a run keeps the first start time.
    if (ticks.current !== undefined) return;
    const start = Date.now();
    startedAt.current = start;
    setState({ elapsedMs: 0, isSlow: false, isRunning: true });
    ticks.current = setInterval(() => {
      // Taken from the clock, not by counting ticks, which may come late. `isSlow` changes on a
      // tick only: a threshold of 5100 would show at 5250.
      const elapsedMs = Date.now() - start;
      setState({ elapsedMs, isSlow: elapsedMs >= thresholdMs, isRunning: true });
    }, TICK_MS);
  }, [thresholdMs]);

  const stopCheckSlowResponse = useCallback(() => {
    stopTicks();
    const start = startedAt.current;
    setState((old) => ({
      elapsedMs: start === undefined ? old.elapsedMs : Date.now() - start,
      isSlow: false,
      isRunning: false,
    }));
  }, [stopTicks]);

  // Clears the interval on unmount, so no tick sets state afterwards.
  useEffect(() => stopTicks, [stopTicks]);

  return { startCheckSlowResponse, stopCheckSlowResponse, ...state };
}
