import { createDeliveryQueue, post } from '@/platform/delivery';

type Properties = Record<string, unknown>;

export interface MarketingCard {
  id: string;
  type: 'Classic' | 'ImageOnly' | 'Captioned';
  url?: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  created: number;
  viewed: boolean;
  isControl: boolean;
  extras: Record<string, string>;
}

type Action =
  | { kind: 'event'; name: string; properties?: Properties }
  | {
      kind: 'purchase';
      productId: string;
      price: string;
      currency: string;
      quantity: number;
      properties: Properties;
    }
  | { kind: 'attribute'; name: string; value: string | number }
  | { kind: 'card-impression' | 'card-click'; cardId: string };

/**
 * The marketing service. The vendor takes data only from its own packages, which don't run in both
 * the app and a browser; this layer speaks to an address that a build may set, and without one keeps
 * to itself: no cards come and nothing leaves. It shows no in-app messages of its own.
 */
class Marketing {
  private address: string | undefined;
  private userId: string | undefined;
  private cards: MarketingCard[] = [];
  private cardListeners = new Set<(cards: MarketingCard[]) => void>();
  private messageListeners = new Set<() => void>();

  private queue = createDeliveryQueue<Action & { userId?: string; time: number }>({
    deliver: async (actions) => {
      if (this.address) await post(`${this.address}/data`, { actions });
    },
  });

  configure(address: string | undefined) {
    this.address = address;
  }

  private send(action: Action) {
    if (this.address) this.queue.add({ ...action, userId: this.userId, time: Date.now() });
  }

  logCustomEvent(name: string, properties?: Properties) {
    this.send({ kind: 'event', name, properties });
  }
  logPurchase(
    productId: string,
    price: string,
    currency: string,
    quantity: number,
    properties: Properties,
  ) {
    this.send({ kind: 'purchase', productId, price, currency, quantity, properties });
  }
  setFirstName = (value: string) => this.setAttribute('first_name', value);
  setLastName = (value: string) => this.setAttribute('last_name', value);
  setHomeCity = (value: string) => this.setAttribute('home_city', value);
  setPhoneNumber = (value: string) => this.setAttribute('phone', value);
  setEmail = (value: string) => this.setAttribute('email', value);
  setCustomUserAttribute = (name: string, value: string | number) => this.setAttribute(name, value);
  private setAttribute(name: string, value: string | number) {
    this.send({ kind: 'attribute', name, value });
  }

  changeUser(id: string) {
    this.userId = id;
  }

  async refreshContentCards(): Promise<void> {
    if (!this.address) return;
    try {
      const query = this.userId ? `?user=${encodeURIComponent(this.userId)}` : '';
      const response = await fetch(`${this.address}/content-cards${query}`);
      if (!response.ok) return;
      const { cards = [], hasInAppMessage = false } = (await response.json()) as {
        cards?: MarketingCard[];
        hasInAppMessage?: boolean;
      };
      this.cards = cards;
      for (const listener of this.cardListeners) listener(cards);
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
    this.send({ kind: 'card-impression', cardId });
  }
  logContentCardClicked(cardId: string) {
    this.send({ kind: 'card-click', cardId });
  }
  flush = (): Promise<void> => this.queue.flush();
}

export const marketing = new Marketing();
