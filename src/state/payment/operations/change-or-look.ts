import { getGraphQLErrors } from '@/remote/graphql/errors';
import { NetworkConnectionError } from '@/utils/network/errors';
import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';
import { answerWithin } from '@/utils/network/settled-within';
import { noop } from '@/utils/noop';

/**
 * Gives something once the account holds what the change is to bring about. It gets the answer that
 * came when nobody waited any more: of some changes the account itself can't tell later on.
 */
type Look<T> = (lateAnswer?: T) => Promise<T | undefined>;

/** A change whose answer was lost may still be under way at the first look. */
const LOOKS_AFTER_MS = [0, 1500, 3000];
/** With all looks: a guest is waiting. */
const LOOKING_LIMIT_MS = 10_000;

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => void setTimeout(resolve, milliseconds));

async function lookAround<T>(look: Look<T>): Promise<T | undefined> {
  for (const delay of LOOKS_AFTER_MS) {
    if (delay) await wait(delay);
    // A look that fails tells nothing; the next one may.
    const found = await look().catch(() => undefined);
    if (found !== undefined) return found;
  }
  return undefined;
}

/** What an earlier press has brought about. Fails for as long as nobody can tell. */
async function waitForEarlier<T>(
  outcome: Promise<T | undefined>,
  look: Look<T>,
): Promise<T | undefined> {
  try {
    const late = answerWithin(PRESS_LIMIT_MS, outcome);
    const found = await look(await late.catch(() => undefined));
    if (found === undefined) await late;
    return found;
  } catch (error) {
    throw new NetworkConnectionError(error);
  }
}

/**
 * The outcomes that no guest has been told yet, by what they change: the answer, or nothing when the
 * request has failed.
 */
let openChanges = new Map<string, Promise<unknown>>();

/** The next guest has nothing to do with them. */
export function forgetOpenChanges(): void {
  openChanges = new Map();
}

/**
 * Makes a change that must not be made twice. The gateway's own refusal stands; when no answer comes,
 * nobody knows what became of the change, so `look` finds out before the guest is told anything.
 *
 * A request may be open for longer than a guest waits. The next press then waits for its end and
 * looks, before it sends anything.
 */
export async function changeOrLook<T>(
  what: string,
  change: () => Promise<T>,
  look: Look<T>,
): Promise<T> {
  const ofGuest = openChanges;
  const getEarlier = () => ofGuest.get(what) as Promise<T | undefined> | undefined;
  const close = (outcome: Promise<unknown>) => {
    if (ofGuest.get(what) === outcome) ofGuest.delete(what);
  };

  for (let earlier = getEarlier(); earlier; earlier = getEarlier()) {
    const found = await waitForEarlier(earlier, look);
    close(earlier);
    if (found !== undefined) return found;
  }

  const request = change();
  const outcome = request.catch(() => undefined);
  ofGuest.set(what, outcome);
  try {
    const answer = await answerWithin(PRESS_LIMIT_MS, request);
    close(outcome);
    return answer;
  } catch (error) {
    if (getGraphQLErrors(error).length > 0) {
      close(outcome);
      throw error;
    }
    const found = await answerWithin(LOOKING_LIMIT_MS, lookAround(look)).catch(noop);
    // After a sign-out, what was found is the next guest's.
    if (found !== undefined && ofGuest === openChanges) {
      close(outcome);
      return found;
    }
    // If it is carried out after all, this look brings it onto the screens.
    request.then(look).catch(noop);
    throw error;
  }
}
