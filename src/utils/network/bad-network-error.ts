import { getMessage, networkErrorRegexes } from '@/utils/logger/middleware';

/** True when a request failed because the network didn't carry it, not because of its answer. */
export function isBadNetworkError(error: unknown): boolean {
  try {
    const { message } = getMessage(error);
    return networkErrorRegexes.some((pattern) => pattern.test(message));
  } catch {
    return false;
  }
}
