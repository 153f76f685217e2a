/** Waits until something has its outcome, whatever that is, but no longer than this. */
export function settledWithin(milliseconds: number, outcome: Promise<unknown>): Promise<void> {
  return new Promise((resolve) => {
    const limit = setTimeout(resolve, milliseconds);
    const settle = () => {
      clearTimeout(limit);
      resolve();
    };
    outcome.then(settle, settle);
  });
}
