import { getGraphQLErrors } from '@/remote/graphql/errors';
import { NetworkConnectionError } from '@/utils/network/errors';

/** After that an answer counts as lost. */
const ANSWER_LIMIT_MS = 20_000;
/** A change whose answer was lost may still be under way at the first look. */
const LOOKS_AFTER_MS = [0, 1500, 3000];

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => void setTimeout(resolve, milliseconds));

function within<T>(answer: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => reject(new NetworkConnectionError()), ANSWER_LIMIT_MS);
    answer.then(resolve, reject).finally(() => clearTimeout(limit));
  });
}

/**
 * Makes a change that must not be made twice. The gateway's own refusal stands; when the answer is
 * lost, nobody knows what became of it, so `look` finds out before the guest is told anything.
 */
export async function changeOrLook<T>(
  change: () => Promise<T>,
  look: () => Promise<T | undefined>,
): Promise<T> {
  try {
    return await within(change());
  } catch (error) {
    if (getGraphQLErrors(error).length > 0) throw error;
    for (const delay of LOOKS_AFTER_MS) {
      if (delay) await wait(delay);
      // A look that fails tells nothing; the next one may.
      const found = await look().catch(() => undefined);
      if (found !== undefined) return found;
    }
    throw error;
  }
}
