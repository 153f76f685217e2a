import { currentAppState, onAppStateChange } from '@/platform/app-state';

/** How long the screens wait before they call the internet unreachable. */
export const UI_RESPONSE_TIME_TO_REACHABILITY_FAILED = 10_000;
const RECENTLY_BACKGROUNDED_MS = UI_RESPONSE_TIME_TO_REACHABILITY_FAILED - 1000;

const initialState = currentAppState() || 'active';

/**
 * A phone that was just woken takes a while to find its network again; that is no reason to alarm
 * the guest.
 */
export const appStateInfo = {
  previous: initialState,
  current: initialState,
  wasRecentlyBackgrounded: false,
};

const quietTimeListeners = new Set<() => void>();

/** Tells when the quiet time after a return to the foreground is over. */
export function onQuietTimeEnd(listener: () => void): () => void {
  quietTimeListeners.add(listener);
  return () => void quietTimeListeners.delete(listener);
}

let quietTime: ReturnType<typeof setTimeout> | undefined;

onAppStateChange((next) => {
  if (next === appStateInfo.current) return;
  if (next !== 'active') {
    appStateInfo.wasRecentlyBackgrounded = true;
    clearTimeout(quietTime);
  } else {
    quietTime = setTimeout(() => {
      appStateInfo.wasRecentlyBackgrounded = false;
      quietTimeListeners.forEach((listener) => listener());
    }, RECENTLY_BACKGROUNDED_MS);
  }
  appStateInfo.previous = appStateInfo.current;
  appStateInfo.current = next;
});
