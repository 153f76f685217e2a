/**
 * Hears every error that nothing caught. What React reports after a boundary has caught it is no
 * news: the boundary tells of it.
 */
export function setGlobalErrorHandler(handler: (error: Error, isFatal?: boolean) => void): void {
  window.addEventListener('error', ({ error }) => {
    if (error instanceof Error) handler(error, true);
  });
  window.addEventListener('unhandledrejection', ({ reason }) => {
    if (reason instanceof Error) handler(reason, false);
  });
}

/** A page can't end itself; it begins anew, as a guest would begin the app. */
export const endRun = (_error: Error): void => window.location.reload();
