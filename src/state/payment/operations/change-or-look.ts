import { getGraphQLErrors } from '@/remote/graphql/errors';
import { NetworkConnectionError } from '@/utils/network/errors';

/** As long as its request is open, the gateway may still carry a change out. */
const REQUEST_LIMIT_MS = 60_000;
/** From then on the answer may be lost, and the account may tell sooner. */
const LOOK_AFTER_MS = 20_000;
/** A change whose answer was lost may still be under way at the first look. */
const LOOKS_AFTER_MS = [0, 1500, 3000];

const wait = (milliseconds: number) =>
  new Promise<undefined>((resolve) => void setTimeout(resolve, milliseconds));

function within<T>(answer: Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => reject(new NetworkConnectionError()), REQUEST_LIMIT_MS);
    answer.then(resolve, reject).finally(() => clearTimeout(limit));
  });
}

async function carryOut<T>(
  change: () => Promise<T>,
  look: () => Promise<T | undefined>,
): Promise<T> {
  const tryToLook = () => look().catch(() => undefined);
  const request = within(change());
  try {
    const early = (await Promise.race([request, wait(LOOK_AFTER_MS)])) ?? (await tryToLook());
    return early ?? (await request);
  } catch (error) {
    if (getGraphQLErrors(error).length > 0) throw error;
    for (const delay of LOOKS_AFTER_MS) {
      if (delay) await wait(delay);
      // A look that fails tells nothing; the next one may.
      const found = await tryToLook();
      if (found !== undefined) return found;
    }
    throw error;
  }
}

const underWay = new Map<string, Promise<unknown>>();

/**
 * Makes a change that must not be made twice: while one is under way, a further press of the same
 * waits for it and has its outcome. The gateway's own refusal stands; when the answer is lost, nobody
 * knows what became of it, so `look` finds out before the guest is told anything.
 */
export function changeOrLook<T>(
  what: string,
  change: () => Promise<T>,
  look: () => Promise<T | undefined>,
): Promise<T> {
  const earlier = underWay.get(what) as Promise<T> | undefined;
  if (earlier) return earlier;
  const outcome = carryOut(change, look).finally(() => underWay.delete(what));
  underWay.set(what, outcome);
  return outcome;
}
