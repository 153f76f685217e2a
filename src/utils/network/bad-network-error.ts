import { getMessage, networkErrorRegexes } from '@/utils/logger/middleware';

/** A phone that loses the network in the middle of an answer takes what has come for all of it. */
const UNREADABLE = ['SyntaxError', 'ServerParseError'];

/** True when a request failed because the network didn't carry it, not because of its answer. */
export function isBadNetworkError(error: unknown): boolean {
  try {
    if (UNREADABLE.includes((error as Error).name)) return true;
    const { message } = getMessage(error);
    return networkErrorRegexes.some((pattern) => pattern.test(message));
  } catch {
    return false;
  }
}
