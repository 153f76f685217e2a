import { createDeliveryQueue, post } from '@/platform/delivery';
import { randomUUID } from '@/platform/random';
import { createSyncStorage } from '@/platform/sync-storage';

const DEFAULT_ADDRESS = 'https://api2.amplitude.com';
const OPT_OUT_KEY = 'opt-out';
/** Beyond these, an app that is never started has nothing to tell. */
const MOST_EARLY_EVENTS = 100;

type Properties = Record<string, unknown>;

export interface AnalyticsOptions {
  appVersion: string;
  /** Another address than the service's own. */
  address?: string;
}

/** What is known when something happens, also before the service has been started. */
interface Happening {
  event_type: string;
  event_properties?: Properties;
  user_properties?: Properties;
  revenue?: number;
  time: number;
  insert_id: string;
}

interface EventRecord extends Happening {
  user_id?: string;
  session_id: number;
  app_version: string;
  platform: 'Android';
}

export interface AnalyticsPlugin {
  name: string;
  setup(client: Analytics): void;
}

/**
 * The analytics service over its documented event intake. Events that happen before `init` wait for
 * it; after an opt-out nothing is recorded at all, also in later runs.
 */
export class Analytics {
  private key = '';
  private options: AnalyticsOptions | undefined;
  private userId: string | undefined;
  private deviceId: string | undefined;
  private sessionId = 0;
  private lastEventAt = 0;
  private storage = createSyncStorage('analytics');
  private isOptedOut = this.storage.getItem(OPT_OUT_KEY) === 'true';
  private early: Happening[] = [];
  private identityListeners = new Set<() => void>();

  private queue = createDeliveryQueue<EventRecord>({
    waitMs: 500,
    deliver: async (events) => {
      // The first events happen before the device has told its id, which never changes.
      this.deviceId ??= randomUUID();
      const device_id = this.deviceId;
      await post(`${this.options?.address ?? DEFAULT_ADDRESS}/2/httpapi`, {
        api_key: this.key,
        events: events.map((event) => ({ ...event, device_id })),
      });
    },
  });

  init(key: string, userId: string | undefined, options: AnalyticsOptions) {
    this.key = key;
    this.userId = userId;
    this.options = options;
    this.startSession();
    for (const happening of this.early) this.send(happening);
    this.early = [];
    return { promise: key ? Promise.resolve() : Promise.reject(new Error('No analytics key')) };
  }

  /** Ends the session at its last event and starts another; returns the new one's id. */
  startSession(): number {
    if (this.sessionId) this.record({ event_type: 'session_end', time: this.lastEventAt });
    this.sessionId = Date.now();
    this.record({ event_type: 'session_start' });
    return this.sessionId;
  }

  getSessionId = (): number => this.sessionId;
  setSessionId(id: number) {
    this.sessionId = id;
  }
  setUserId(id: string | undefined) {
    if (id === this.userId) return;
    this.userId = id;
    for (const listener of this.identityListeners) listener();
  }
  /** Calls back when another guest, or none, uses the app. */
  onIdentityChange(listener: () => void) {
    this.identityListeners.add(listener);
  }
  getDeviceId = (): string | undefined => this.deviceId;
  setDeviceId(id: string) {
    this.deviceId = id;
  }
  add = (plugin: AnalyticsPlugin): void => plugin.setup(this);

  setOptOut(isOptedOut: boolean) {
    this.isOptedOut = isOptedOut;
    this.storage.setItem(OPT_OUT_KEY, String(isOptedOut));
    if (!isOptedOut) return;
    this.early = [];
    this.queue.clear();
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

  private record(event: Partial<Happening> & { event_type: string }) {
    if (this.isOptedOut) return;
    const happening = { time: Date.now(), insert_id: randomUUID(), ...event };
    if (this.options) this.send(happening);
    else this.early = [...this.early, happening].slice(-MOST_EARLY_EVENTS);
  }

  private send(happening: Happening) {
    if (!this.key) return;
    this.lastEventAt = happening.time;
    this.queue.add({
      ...happening,
      user_id: this.userId,
      session_id: this.sessionId,
      app_version: this.options?.appVersion ?? '',
      platform: 'Android',
    });
  }
}

export const analytics = new Analytics();
