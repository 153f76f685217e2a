import { createDeliveryQueue, post, RefusedError } from '@/platform/delivery';
import { getInitialLink, subscribeToLinks } from '@/platform/links';
import { createSyncStorage } from '@/platform/sync-storage';

const DEFAULT_ADDRESS = 'https://api2.branch.io';
const TRACKING_DENIED_KEY = 'tracking-denied';
const STANDARD_EVENTS = new Set(['ADD_TO_CART', 'COMPLETE_REGISTRATION', 'LOGIN', 'PURCHASE']);

export type LinkData = Record<string, unknown>;

export interface LinkEvent {
  error?: unknown;
  params?: LinkData;
}

interface WaitingEvent {
  kind: 'standard' | 'custom';
  body: Record<string, unknown>;
  onSent: () => void;
  onRefused: (error: unknown) => void;
}

/**
 * The deep-link service over its documented web interface. A refusal to be tracked holds for later
 * runs too.
 */
class DeepLinkService {
  private key = '';
  private address = DEFAULT_ADDRESS;
  private identity: string | undefined;
  private deviceId: string | undefined;
  private storage = createSyncStorage('deep-links');
  private isTrackingDenied = this.storage.getItem(TRACKING_DENIED_KEY) === 'true';
  private isServiceLink: (url: string) => boolean = () => false;

  configure(options: { key: string; address?: string; isServiceLink: (url: string) => boolean }) {
    this.key = options.key;
    this.address = options.address ?? DEFAULT_ADDRESS;
    this.isServiceLink = options.isServiceLink;
  }

  /** The service takes one event at a time. */
  private queue = createDeliveryQueue<WaitingEvent>({
    waitMs: 100,
    maxBatch: 1,
    maxWaiting: 100,
    deliver: async (events) => {
      for (const { kind, body, onSent, onRefused } of events) {
        try {
          await post(`${this.address}/v2/event/${kind}`, { ...body, branch_key: this.key });
          onSent();
        } catch (error) {
          if (error instanceof RefusedError) onRefused(error);
          throw error;
        }
      }
    },
  });

  /** Settles when the service has taken the event, or won't; while it is away, the event waits. */
  logEvent(name: string, data: Record<string, unknown> = {}): Promise<void> {
    if (this.isTrackingDenied) return Promise.resolve();
    const { customData, ...eventData } = data;
    const body = {
      name,
      user_data: {
        os: 'Android',
        android_id: this.deviceId,
        developer_identity: this.identity,
      },
      event_data: eventData,
      custom_data: customData,
    };
    const kind = STANDARD_EVENTS.has(name) ? 'standard' : 'custom';
    return new Promise((onSent, onRefused) => this.queue.add({ kind, body, onSent, onRefused }));
  }

  /** The service takes no event that belongs to nobody, and most guests aren't signed in. */
  setDeviceId(id: string) {
    this.deviceId = id;
  }
  isTrackingDisabled = (): boolean => this.isTrackingDenied;
  setIdentity(id: string) {
    this.identity = id;
  }
  logout() {
    this.identity = undefined;
  }
  handleTrackingStatus(status: 'authorized' | 'denied' | 'undetermined') {
    this.isTrackingDenied = status === 'denied';
    this.storage.setItem(TRACKING_DENIED_KEY, String(this.isTrackingDenied));
    if (this.isTrackingDenied) this.queue.clear();
  }

  /** What the service knows of one of its links. */
  private async resolve(url: string): Promise<LinkData> {
    const query = `url=${encodeURIComponent(url)}&branch_key=${encodeURIComponent(this.key)}`;
    const response = await fetch(`${this.address}/v1/url?${query}`);
    // Not one of the service's links after all: it leads where it says.
    if (response.status === 404) return { '+non_branch_link': url };
    if (!response.ok) throw new Error(`The deep-link service answered ${response.status}`);
    const { data } = (await response.json()) as { data?: LinkData };
    return { ...data, '+clicked_branch_link': true };
  }

  /** Reports links of the service that are opened while the app runs. */
  subscribe(listener: (event: LinkEvent) => void): () => void {
    return subscribeToLinks((url) => {
      if (!this.isServiceLink(url)) return;
      this.resolve(url).then(
        (params) => listener({ params }),
        (error: unknown) => listener({ error }),
      );
    });
  }

  /** The service's link that opened the app, if it was one. */
  async getLatestReferringParams(): Promise<LinkData> {
    const url = await getInitialLink();
    return url && this.isServiceLink(url) ? this.resolve(url) : {};
  }
}

export const deepLinkService = new DeepLinkService();
