const LATEST_MS = 1000;

/** Runs a task that can wait until what the guest has just started, such as a tab switch, is done. */
export function runAfterInteractions(task: () => void): void {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: LATEST_MS });
  else setTimeout(task, 0);
}
