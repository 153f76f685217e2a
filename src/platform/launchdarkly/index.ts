import { encodeBase64Url } from '@/platform/base64';
import { createDeliveryQueue, post } from '@/platform/delivery';

import { openEventStream, type EventStream } from './event-stream';

export interface FlagClientOptions {
  mobileKey: string;
  /** Context attributes that the service must not keep. */
  privateAttributes: string[];
  /** Hears of changes as they happen, beside reading all flags on demand. */
  streaming: boolean;
  /** One address in place of the service's own. */
  address?: string;
  eventsAddress?: string;
}

type Context = Record<string, unknown>;
type Flags = Record<string, unknown>;

interface ServedFlag {
  key?: string;
  value?: unknown;
}

const POLL_ADDRESS = 'https://clientsdk.launchdarkly.com';
const STREAM_ADDRESS = 'https://clientstream.launchdarkly.com';
const EVENTS_ADDRESS = 'https://mobile.launchdarkly.com';
const EVENT_SCHEMA = '4';
const IDENTIFY_TIMEOUT_MS = 5000;

/** The flag service over its documented web protocol for mobile clients. */
export class FlagClient {
  private options: FlagClientOptions | undefined;
  private flags: Flags = {};
  private stream: EventStream | undefined;
  private listeners = new Map<string, () => void>();
  private lastLoad = 0;

  private events = createDeliveryQueue<Record<string, unknown>>({
    deliver: async (batch) => {
      if (!this.options) return;
      const { mobileKey, eventsAddress = EVENTS_ADDRESS } = this.options;
      await post(`${eventsAddress}/mobile`, batch, {
        authorization: mobileKey,
        'x-launchdarkly-event-schema': EVENT_SCHEMA,
      });
    },
  });

  close(): void {
    this.stream?.close();
    this.stream = undefined;
    this.options = undefined;
  }

  /** Resolves when the flags of this context are here; rejects after the wait time. */
  async configure(options: FlagClientOptions, context: Context, waitSeconds: number) {
    this.options = options;
    await this.load(context, waitSeconds * 1000);
  }

  async identify(context: Context): Promise<void> {
    await this.load(context, IDENTIFY_TIMEOUT_MS);
  }

  allFlags(): Promise<Flags> {
    return Promise.resolve({ ...this.flags });
  }

  registerAllFlagsListener(id: string, listener: () => void): void {
    this.listeners.set(id, listener);
  }

  unregisterAllFlagsListener(id: string): void {
    this.listeners.delete(id);
  }

  private async load(attributes: Context, timeoutMs: number) {
    const { options } = this;
    if (!options) throw new Error('The flag client is not configured');
    this.lastLoad += 1;
    const load = this.lastLoad;
    // The service knows a guest by their key, and an unknown one by the device.
    const context = { key: attributes.device_id || 'unknown-device', ...attributes };
    this.reportContext(context, options.privateAttributes);

    const path = encodeBase64Url(
      JSON.stringify({ ...context, _meta: { privateAttributes: options.privateAttributes } }),
    );
    const headers = { authorization: options.mobileKey };
    const served = await fetchFlags(
      `${options.address ?? POLL_ADDRESS}/msdk/evalx/contexts/${path}`,
      headers,
      timeoutMs,
    );
    // Contexts change in quick succession; an answer for an earlier one may come last.
    if (load !== this.lastLoad || this.options !== options) return;
    this.takeAll(served);

    this.stream?.close();
    if (!options.streaming) return;
    this.stream = openEventStream({
      url: `${options.address ?? STREAM_ADDRESS}/meval/${path}`,
      headers,
      onEvent: (name, data) => this.takeEvent(name, data),
    });
  }

  /** Tells the service who asks, so that flags can be aimed at contexts that it has seen. */
  private reportContext(context: Context, privateAttributes: string[]) {
    const redactedAttributes = privateAttributes.filter((name) => name in context);
    const shown = Object.fromEntries(
      Object.entries(context).filter(([name]) => !redactedAttributes.includes(name)),
    );
    this.events.add({
      kind: 'identify',
      creationDate: Date.now(),
      context: { ...shown, _meta: { redactedAttributes } },
    });
  }

  private takeAll(served: Record<string, ServedFlag>) {
    this.flags = Object.fromEntries(
      Object.entries(served).map(([key, { value }]) => [key, value ?? null]),
    );
  }

  private takeEvent(name: string, data: string) {
    const before = this.flags;
    try {
      if (name === 'put') this.takeAll(JSON.parse(data) as Record<string, ServedFlag>);
      else this.takeOne(name, JSON.parse(data) as ServedFlag);
    } catch {
      // An event that can't be read changes nothing; the next one may.
    }
    if (JSON.stringify(before) === JSON.stringify(this.flags)) return;
    for (const listener of this.listeners.values()) listener();
  }

  private takeOne(name: string, { key, value }: ServedFlag) {
    if (!key) return;
    const { [key]: _before, ...rest } = this.flags;
    if (name === 'patch') this.flags = { ...rest, [key]: value ?? null };
    if (name === 'delete') this.flags = rest;
  }
}

async function fetchFlags(url: string, headers: Record<string, string>, timeoutMs: number) {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), timeoutMs);
  try {
    const response = await fetch(url, { headers, signal: aborter.signal });
    if (!response.ok) throw new Error(`The flag service answered ${response.status}`);
    return (await response.json()) as Record<string, ServedFlag>;
  } catch (error) {
    if (aborter.signal.aborted) throw new Error('The flag service did not answer in time');
    throw error;
  } finally {
    clearTimeout(timer);
  }
}
