import { createDeliveryQueue, post } from '@/platform/delivery';
import { randomUUID } from '@/platform/random';
import { createSyncStorage } from '@/platform/sync-storage';

type Properties = Record<string, unknown>;

export interface MarketingCard {
  id: string;
  type: 'Classic' | 'ImageOnly' | 'Captioned';
  url?: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  /** Milliseconds since the epoch. */
  created: number;
  viewed: boolean;
  isControl: boolean;
  extras: Record<string, string>;
}

/** Whose record it is: a signed-in guest's, else this device's. */
type Owner =
  { external_id: string } | { user_alias: { alias_label: 'device'; alias_name: string } };

type Entry =
  | { list: 'attributes'; record: Properties }
  | { list: 'events'; record: { name: string; properties?: Properties; time: string } }
  | { list: 'purchases'; record: Properties & { product_id: string; time: string } };

const DEVICE_KEY = 'device';

/**
 * The marketing service. Its web intake takes records only with a key that no app may hold, so they
 * go, in that intake's own form, to an address of the brand's that passes them on; a build without
 * such an address keeps to itself: no cards come and nothing leaves. It shows no in-app messages of
 * its own.
 */
class Marketing {
  private address: string | undefined;
  private userId: string | undefined;
  private storage = createSyncStorage('marketing');
  private cards: MarketingCard[] = [];
  private cardListeners = new Set<(cards: MarketingCard[]) => void>();
  private messageListeners = new Set<() => void>();

  private queue = createDeliveryQueue<Entry>({
    deliver: async (entries) => {
      const batch: Partial<Record<Entry['list'], Properties[]>> = {};
      for (const { list, record } of entries) (batch[list] ??= []).push(record);
      await post(`${this.address}/users/track`, batch);
    },
  });

  configure(address: string | undefined) {
    this.address = address;
  }

  private get owner(): Owner {
    if (this.userId) return { external_id: this.userId };
    let device = this.storage.getItem(DEVICE_KEY);
    if (!device) {
      device = randomUUID();
      this.storage.setItem(DEVICE_KEY, device);
    }
    return { user_alias: { alias_label: 'device', alias_name: device } };
  }

  private add(entry: Entry) {
    if (!this.address) return;
    this.queue.add({ ...entry, record: { ...this.owner, ...entry.record } } as Entry);
  }

  logCustomEvent(name: string, properties?: Properties) {
    this.add({ list: 'events', record: { name, properties, time: now() } });
  }
  logPurchase(
    productId: string,
    price: string,
    currency: string,
    quantity: number,
    properties: Properties,
  ) {
    const record = { product_id: productId, price: Number(price), currency, quantity, properties };
    this.add({ list: 'purchases', record: { ...record, time: now() } });
  }
  setFirstName = (value: string) => this.setAttribute('first_name', value);
  setLastName = (value: string) => this.setAttribute('last_name', value);
  setHomeCity = (value: string) => this.setAttribute('home_city', value);
  setPhoneNumber = (value: string) => this.setAttribute('phone', value);
  setEmail = (value: string) => this.setAttribute('email', value);
  setCustomUserAttribute = (name: string, value: string | number) => this.setAttribute(name, value);
  private setAttribute(name: string, value: string | number) {
    this.add({ list: 'attributes', record: { [name]: value } });
  }

  changeUser(id: string) {
    // Those of another guest may speak to them by name.
    if (this.userId && this.userId !== id) this.takeCards([]);
    this.userId = id;
  }

  private takeCards(cards: MarketingCard[]) {
    this.cards = cards;
    for (const listener of this.cardListeners) listener(cards);
  }

  async refreshContentCards(): Promise<void> {
    if (!this.address) return;
    const { userId } = this;
    try {
      const query = userId ? `?user=${encodeURIComponent(userId)}` : '';
      const response = await fetch(`${this.address}/content-cards${query}`);
      if (!response.ok) return;
      const { cards, hasInAppMessage } = (await response.json()) as {
        cards?: MarketingCard[];
        hasInAppMessage?: boolean;
      };
      // Those of an unknown guest may come after those of the one who has signed in.
      if (!Array.isArray(cards) || userId !== this.userId) return;
      this.takeCards(cards);
      if (hasInAppMessage) for (const listener of this.messageListeners) listener();
    } catch {
      // The cards of the last refresh stay.
    }
  }

  getCachedContentCards = (): MarketingCard[] => this.cards;

  onContentCards(listener: (cards: MarketingCard[]) => void): () => void {
    this.cardListeners.add(listener);
    return () => this.cardListeners.delete(listener);
  }
  onInAppMessage(listener: () => void): () => void {
    this.messageListeners.add(listener);
    return () => this.messageListeners.delete(listener);
  }
  logContentCardImpression(cardId: string) {
    this.logCustomEvent('Content Card Impression', { card_id: cardId });
  }
  logContentCardClicked(cardId: string) {
    this.logCustomEvent('Content Card Click', { card_id: cardId });
  }
  flush = (): Promise<void> => this.queue.flush();
}

const now = () => new Date().toISOString();

export const marketing = new Marketing();
