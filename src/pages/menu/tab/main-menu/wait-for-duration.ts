/** A reload that is over at once looks as if nothing had happened. */
export const waitForDuration = (ms: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, ms));

export const PULL_TO_RELOAD_MS = 1000;
