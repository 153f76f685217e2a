import { post } from '@/platform/delivery';
import { getInitialLink, subscribeToLinks } from '@/platform/links';

const DEFAULT_ADDRESS = 'https://api2.branch.io';
const STANDARD_EVENTS = new Set(['ADD_TO_CART', 'COMPLETE_REGISTRATION', 'LOGIN', 'PURCHASE']);

export type LinkData = Record<string, unknown>;

export interface LinkEvent {
  error?: unknown;
  params?: LinkData;
}

/** The deep-link service over its documented web interface. */
class DeepLinkService {
  private key = '';
  private address = DEFAULT_ADDRESS;
  private identity: string | undefined;
  private isTrackingDenied = false;
  private isServiceLink: (url: string) => boolean = () => false;

  configure(options: { key: string; address?: string; isServiceLink: (url: string) => boolean }) {
    this.key = options.key;
    this.address = options.address ?? DEFAULT_ADDRESS;
    this.isServiceLink = options.isServiceLink;
  }

  async logEvent(name: string, data: Record<string, unknown> = {}): Promise<void> {
    if (this.isTrackingDenied) return;
    const kind = STANDARD_EVENTS.has(name) ? 'standard' : 'custom';
    const { customData, ...eventData } = data;
    await post(`${this.address}/v2/event/${kind}`, {
      name,
      branch_key: this.key,
      user_data: { os: 'Android', developer_identity: this.identity },
      event_data: eventData,
      custom_data: customData,
    });
  }

  isTrackingDisabled = (): Promise<boolean> => Promise.resolve(this.isTrackingDenied);
  setIdentity(id: string) {
    this.identity = id;
  }
  logout() {
    this.identity = undefined;
  }
  handleTrackingStatus(status: 'authorized' | 'denied' | 'undetermined') {
    this.isTrackingDenied = status === 'denied';
  }

  /** What the service knows of one of its links. */
  private async resolve(url: string): Promise<LinkData> {
    const query = `url=${encodeURIComponent(url)}&branch_key=${encodeURIComponent(this.key)}`;
    const response = await fetch(`${this.address}/v1/url?${query}`);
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
