import { createDeliveryQueue, post } from '@/platform/delivery';
import { randomUUID } from '@/platform/random';
import { createSyncStorage } from '@/platform/sync-storage';

const DEFAULT_ADDRESS = 'https://api2.amplitude.com';
const OPT_OUT_KEY = 'velkaro-analytics-opt-out';

type Properties = Record<string, unknown>;

export interface AnalyticsOptions {
  appVersion: string;
  /** Another address than the service's own. */
  address?: string;
}

interface EventRecord {
  event_type: string;
  event_properties?: Properties;
  user_properties?: Properties;
  revenue?: number;
  user_id?: string;
  device_id?: string;
  session_id: number;
  time: number;
  insert_id: string;
  app_version?: string;
  platform: 'Android';
}

/**
 * The analytics service over its documented event intake. Events that happen before `init` wait for
 * it; after an opt-out nothing is recorded at all, also in later runs.
 */
class Analytics {
  private key = '';
  private options: AnalyticsOptions | undefined;
  private userId: string | undefined;
  private deviceId: string | undefined;
  private sessionId = 0;
  private storage = createSyncStorage('analytics');
  private isOptedOut = this.storage.getItem(OPT_OUT_KEY) === 'true';
  private early: EventRecord[] = [];

  private queue = createDeliveryQueue<EventRecord>({
    waitMs: 500,
    deliver: async (events) => {
      const address = this.options?.address ?? DEFAULT_ADDRESS;
      await post(`${address}/2/httpapi`, { api_key: this.key, events });
    },
  });

  init(key: string, userId: string | undefined, options: AnalyticsOptions) {
    this.key = key;
    this.userId = userId;
    this.options = options;
    this.sessionId = Date.now();
    const waiting = this.early;
    this.early = [];
    this.track('session_start');
    for (const event of waiting) this.queue.add({ ...event, session_id: this.sessionId });
    return { promise: key ? Promise.resolve() : Promise.reject(new Error('No analytics key')) };
  }

  getSessionId = (): number => this.sessionId;
  setSessionId(id: number) {
    this.sessionId = id;
  }
  setUserId(id: string | undefined) {
    this.userId = id;
  }
  getDeviceId = (): string | undefined => this.deviceId;
  setDeviceId(id: string) {
    this.deviceId = id;
  }

  setOptOut(isOptedOut: boolean) {
    this.isOptedOut = isOptedOut;
    this.storage.setItem(OPT_OUT_KEY, String(isOptedOut));
    if (isOptedOut) this.early = [];
  }

  track(name: string, properties?: Properties) {
    this.record({ event_type: name, event_properties: properties });
  }

  /** One change of the guest's profile: properties to set, and names to take out. */
  identify({ set, unset }: { set: Properties; unset: readonly string[] }) {
    const removed = Object.fromEntries(unset.map((name) => [name, '-']));
    this.record({ event_type: '$identify', user_properties: { $set: set, $unset: removed } });
  }

  revenue(amount: number, properties: Properties) {
    this.record({ event_type: 'revenue_amount', revenue: amount, event_properties: properties });
  }

  private record(event: Partial<EventRecord> & { event_type: string }) {
    if (this.isOptedOut) return;
    const full: EventRecord = {
      ...event,
      user_id: this.userId,
      device_id: this.deviceId,
      session_id: this.sessionId,
      time: Date.now(),
      insert_id: randomUUID(),
      app_version: this.options?.appVersion,
      platform: 'Android',
    };
    if (this.options) this.queue.add(full);
    else this.early.push(full);
  }
}

export const analytics = new Analytics();
