import { onAppStateChange } from '@/platform/app-state';

/** A longer timer would run out at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

/**
 * Runs a task once the clock shows that time, and gives what cancels it. A phone's timers stand still
 * while it sleeps, so the clock is looked at again when the guest comes back.
 */
export function runAt(time: number, task: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(run, Math.min(Math.max(time - Date.now(), 0), LONGEST_TIMER_MS));
  };
  const stopWatching = onAppStateChange((state) => {
    if (state === 'active') wait();
  });
  const cancel = () => {
    clearTimeout(timer);
    stopWatching();
  };
  function run() {
    cancel();
    task();
  }
  wait();
  return cancel;
}
