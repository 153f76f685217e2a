import { onAppStateChange } from '@/platform/app-state';

import { toSafeRecord } from './redact';

export interface DeliveryQueue<T> {
  add(item: T): void;
  /** Sends what waits now; settles when this attempt has ended, well or badly. */
  flush(): Promise<void>;
  /** Forgets what waits, for a guest who won't have it sent. */
  clear(): void;
}

export interface DeliveryOptions<T> {
  /** Sends one batch; a rejection keeps it for the next attempt. */
  deliver: (batch: T[]) => Promise<void>;
  /** How long a first item waits for company. */
  waitMs?: number;
  maxBatch?: number;
  /** What a service that is away can pile up; beyond it the oldest items go. */
  maxWaiting?: number;
}

const LONGEST_PAUSE_MS = 60_000;

/**
 * Sends records to an outside service in batches, away from the press or render that caused them.
 * A service that is absent costs nothing but a bounded queue and fewer and fewer attempts.
 */
export function createDeliveryQueue<T>({
  deliver,
  waitMs = 1000,
  maxBatch = 50,
  maxWaiting = 500,
}: DeliveryOptions<T>): DeliveryQueue<T> {
  let waiting: T[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let sending: Promise<void> | undefined;
  let failures = 0;
  let timesCleared = 0;

  const schedule = () => {
    if (timer || sending || waiting.length === 0) return;
    const pause = failures === 0 ? waitMs : Math.min(waitMs * 2 ** failures, LONGEST_PAUSE_MS);
    timer = setTimeout(() => void flush(), pause);
  };

  const send = async () => {
    const batch = waiting.slice(0, maxBatch);
    const clearedBefore = timesCleared;
    waiting = waiting.slice(maxBatch);
    try {
      await deliver(batch);
      failures = 0;
    } catch (error) {
      if (error instanceof RefusedError) return;
      failures += 1;
      if (timesCleared === clearedBefore) waiting = [...batch, ...waiting].slice(-maxWaiting);
    }
  };

  const flush = (): Promise<void> => {
    if (timer) clearTimeout(timer);
    timer = undefined;
    if (waiting.length === 0) return Promise.resolve();
    sending ??= send().finally(() => {
      sending = undefined;
      schedule();
    });
    return sending;
  };

  // An app in the background may never wake again.
  onAppStateChange((state) => {
    if (state !== 'active') void flush();
  });

  return {
    add(item) {
      waiting.push(item);
      if (waiting.length > maxWaiting) waiting = waiting.slice(-maxWaiting);
      schedule();
    },
    flush,
    clear() {
      waiting = [];
      timesCleared += 1;
    },
  };
}

/** The service has understood and won't have it, so sending it again is of no use. */
export class RefusedError extends Error {}

/**
 * So that a page that closes or reloads loses none, the browser carries out 64 KB of requests, all
 * services and accents together; it fails whatever goes beyond.
 */
const LONGEST_KEPT_ALIVE = 20_000;
/** A service that never answers must not hold a connection that the guest's own requests need. */
const LONGEST_WAIT_MS = 15_000;
const TRY_AGAIN = new Set([408, 425, 429]);

/** Posts JSON (or the given text) and rejects unless the service took it. */
export async function post(
  url: string,
  body: unknown,
  headers: Record<string, string> = {},
): Promise<Response> {
  const text = typeof body === 'string' ? body : toJson(body);
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), LONGEST_WAIT_MS);
  const response = await fetch(url, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: text,
    keepalive: text.length < LONGEST_KEPT_ALIVE,
    signal: aborter.signal,
  }).finally(() => clearTimeout(timer));
  if (response.ok) return response;
  const { status } = response;
  const isRefused = status >= 400 && status < 500 && !TRY_AGAIN.has(status);
  throw new (isRefused ? RefusedError : Error)(`${url} answered ${status}`);
}

function toJson(body: unknown): string {
  try {
    return JSON.stringify(body);
  } catch {
    // One record with a loop in it must not cost the others of its batch.
    return JSON.stringify(toSafeRecord({ body }).body);
  }
}
