import { NetworkConnectionError } from './errors';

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

/** The answer, if it is there by then. After that it counts as lost on its way. */
export async function answerWithin<T>(milliseconds: number, answer: Promise<T>): Promise<T> {
  await settledWithin(milliseconds, answer);
  return Promise.race([answer, Promise.reject(new NetworkConnectionError())]);
}
