import { GLOBAL_UUID_REGEX } from '@/utils/constants';
import { getDeviceIdAsync } from '@/utils/device-id';

export type LogRecord = Record<string, unknown>;
export type Middleware = (record: LogRecord) => LogRecord;

export enum ErrorCategory {
  /** Expected and of no use to anyone: never announced nor shipped. */
  DoNotLog = 'do-not-log',
  Network = 'network',
}

/** How the platforms word a request that the network didn't carry. */
export const networkErrorRegexes: readonly RegExp[] = [
  /network request failed/i,
  /network error/i,
  /failed to fetch/i,
  /fetch failed/i,
  /load failed/i,
  /network connection (was lost|unavailable)/i,
  /the internet connection appears to be offline/i,
  /request timed out/i,
  /unable to resolve host/i,
  /socket (closed|hang up)/i,
  /unexpected end of stream|stream was reset/i,
  /connection (reset|abort)/i,
  /ECONN(REFUSED|RESET|ABORTED)/,
  // A developer let it fail on purpose.
  /\[ChaosMode\]/,
];

function textOf(error: unknown): string | undefined {
  if (typeof error === 'string') return error;
  if (typeof error === 'number' || typeof error === 'boolean') return String(error);
  const message = (error as { message?: unknown } | null | undefined)?.message;
  return typeof message === 'string' ? message : undefined;
}

/** A record's text, also when it carries only an error; and the text meant for developers. */
export function getMessage(record: unknown): {
  message: string;
  originalDeveloperMessage: string | undefined;
} {
  const { message, error, developerMessage } = (record ?? {}) as LogRecord;
  return {
    message: textOf(message) ?? textOf(error) ?? textOf(record) ?? '',
    originalDeveloperMessage: textOf(developerMessage) ?? textOf(error),
  };
}

export const errorCategoryMiddleware: Middleware = (record) => {
  const name = (record.error as { name?: unknown } | undefined)?.name;
  const { message } = getMessage(record);
  // A request that a screen gave up when it closed.
  if (name === 'AbortError') return { ...record, category: ErrorCategory.DoNotLog };
  if (record.error && networkErrorRegexes.some((pattern) => pattern.test(message))) {
    return { ...record, category: ErrorCategory.Network };
  }
  return record;
};

/** Records that differ only in ids get the same text, so that they count as one. */
export const uuidScrubberMiddleware: Middleware = (record) => {
  const { message, originalDeveloperMessage } = getMessage(record);
  return {
    ...record,
    message: message.replace(GLOBAL_UUID_REGEX, '%uuid%'),
    originalMessage: message,
    originalDeveloperMessage,
  };
};

let deviceId = 'NOT_SET';
void getDeviceIdAsync().then((id) => {
  deviceId = id || 'UNKNOWN';
});

export const deviceIdMiddleware: Middleware = (record) => ({ ...record, deviceId });
