import type { Restaurant } from '../../brand/restaurants';
import type { PoolUser } from '../identity/user-pool';

import { isPlaced, totalOf, type Line, type OrderRecord, type Time } from './records';
import { seedOrders } from './seed-orders';

export interface Favorite {
  favoriteId: string;
  name: string;
  ref: string | null;
  createdAt: string;
  updatedAt: string;
  entries: Line[];
}

export interface PaymentAccount {
  accountIdentifier: string;
  fdAccountId: string;
  orbitalIdentifier: string | null;
  credit?: Record<string, unknown>;
  prepaid?: Record<string, unknown> & { cardNumber: string; currentBalance: number };
  paypal?: boolean;
}

export interface PointsTransaction {
  channel: string;
  pointsEarned: number;
  bonusPointsEarned: number;
  pointsUsed: number;
  pointsDeducted: number;
  hasRewards: boolean;
  transactionDetails: { payments: { amount: number }[] };
  createdAt: string;
  additionalReferenceIds: { id: string; type: string }[];
}

/** Money taken from a card, by the app or at the till. */
export interface Payment {
  amount: number;
  client: 'app' | 'restaurant';
  createdAt: string;
  orderId: string | null;
  restaurant: Restaurant | undefined;
  method: 'PREPAID' | 'SCHEME';
  hasFailed: boolean;
}

export interface QuestProgress {
  steps: Set<string>;
  completedAt: string | null;
}

export interface Notification {
  id: string;
  notificationType: string;
  entityId: string;
  incentiveType: string;
  metadata: Record<string, string>;
  readAt: string | null;
}

type Details = Record<string, unknown> & {
  deliveryAddresses: Record<string, unknown>[];
  communicationPreferences: { id: string; value: string }[];
  favoriteStores: { storeId: string; storeNumber: string }[];
};

const COOLDOWN_MS = 2 * 60 * 60_000;

const NO_POINTS = {
  pointsEarned: 0,
  bonusPointsEarned: 0,
  pointsUsed: 0,
  pointsDeducted: 0,
  hasRewards: false,
  transactionDetails: { payments: [] },
  additionalReferenceIds: [],
};

const storedCard = (id: string, orbitalIdentifier: string | null = null): PaymentAccount => ({
  accountIdentifier: id,
  fdAccountId: id,
  orbitalIdentifier,
  credit: {
    alias: '4242',
    cardType: 'VISA',
    expiryMonth: '12',
    expiryYear: '30',
    panToken: 'token-visa',
  },
});

/** One account: who the guest is, what was ordered, what is stored. */
export class Guest {
  readonly loyaltyId: string;
  details: Details;
  consents = { marketingEmail: true, marketingPush: false, marketingSms: false };
  orders: OrderRecord[] = [];
  favorites: Favorite[] = [];
  accounts: PaymentAccount[] = [];
  points: number;
  transactions: PointsTransaction[] = [];
  payments: Payment[] = [];
  idPay = { enabled: false, storedPaymentMethodId: null as string | null };
  personalOffers: string[] = [];
  quests = new Map<string, QuestProgress>();
  notifications: Notification[] = [];
  partner: Record<string, unknown> | undefined;
  /** From then on the sandbox knows the guest. */
  readonly since: number;

  constructor(
    readonly user: PoolUser,
    readonly time: Time,
  ) {
    this.since = time.now().getTime();
    const { attributes, email } = user;
    const isMember = email === 'guest@velkaro.example';
    const country = attributes.locale === 'CAN' ? 'CAN' : 'USA';
    this.loyaltyId = `loyalty-${user.id}`;
    this.points = isMember ? 1240 : 0;
    this.details = {
      name: attributes.name ?? '',
      dob: attributes.birthdate ?? '',
      phoneNumber: attributes.phone_number ?? '',
      phoneVerified: false,
      email,
      emailVerified: true,
      promotionalEmails: attributes.wantsPromotionalEmails === 'true',
      isoCountryCode: country,
      zipcode: attributes.zipcode ?? '',
      adsPersonalizationOptOut: false,
      deliveryAddresses: [],
      communicationPreferences: [],
      favoriteStores: isMember ? [{ storeId: 'restaurant_1101', storeNumber: '1101' }] : [],
    };
    if (email === 'invitee@velkaro.example') {
      this.accounts = [storedCard('account-visa-ca', 'orbital-visa')];
    }
    if (isMember) this.seed();
  }

  /** Until then no offer and no reward may be used. */
  get cooldownUntil(): string | null {
    const end = this.since + COOLDOWN_MS;
    const isCooling = this.user.email.startsWith('cooldown') && this.time.now().getTime() < end;
    return isCooling ? new Date(end).toISOString() : null;
  }

  placedOrders = (): OrderRecord[] =>
    this.orders.filter((order) => isPlaced(order, this.time.now().getTime()));

  /** Changes the points, with an entry in their history. */
  book(entry: Pick<PointsTransaction, 'channel'> & Partial<PointsTransaction>): void {
    const transaction = { ...NO_POINTS, createdAt: this.time.iso(), ...entry };
    const { pointsEarned, bonusPointsEarned, pointsUsed, pointsDeducted } = transaction;
    this.points += pointsEarned + bonusPointsEarned - pointsUsed - pointsDeducted;
    this.transactions.unshift(transaction);
  }

  findAccount = (id: string | null | undefined): PaymentAccount | undefined =>
    this.accounts.find(({ accountIdentifier }) => accountIdentifier === id);

  /** Takes cents off a gift card; a negative sum puts them on. */
  chargeGiftCard(id: string, cents: number): PaymentAccount | undefined {
    const account = this.findAccount(id);
    if (account?.prepaid) {
      account.prepaid.currentBalance -= cents;
      account.prepaid.feFormattedCurrentBalance = account.prepaid.currentBalance;
    }
    return account;
  }

  /** An offer that a code brought is there once. */
  useOffers(ids: readonly string[]): void {
    this.personalOffers = this.personalOffers.filter(
      (id) => !ids.some((one) => one === id || one === `personal-${id}`),
    );
  }

  private seed() {
    this.orders = seedOrders(this.time, String(this.details.name));
    this.transactions = this.orders.map((order) => ({
      ...NO_POINTS,
      channel: 'MOBILE',
      pointsEarned: order.pointsEarned,
      transactionDetails: { payments: [{ amount: totalOf(order) }] },
      createdAt: order.createdAt,
      additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
    }));
    this.favorites = this.orders.slice(0, 1).map((order) => ({
      favoriteId: 'favorite-lunch',
      name: 'My lunch',
      ref: order.tovarOrderId,
      createdAt: order.createdAt,
      updatedAt: order.createdAt,
      entries: order.lines,
    }));
    this.accounts = [
      storedCard('account-visa'),
      {
        accountIdentifier: 'account-gift',
        fdAccountId: 'account-gift',
        orbitalIdentifier: null,
        prepaid: {
          alias: '0007',
          cardNumber: '6006491234560007',
          currentBalance: 1750,
          feFormattedCurrentBalance: 1750,
          expiryMonth: '01',
          expiryYear: '35',
          shuffledCardNumber: '0007123456600649',
        },
      },
    ];
  }
}
