/*
 * Holds the state of one account in memory and the rules by which it changes. The constructor
 * seeds it from the email and attributes of the pool user, so particular addresses get points,
 * orders, cards or a running pause. Points move through book, which keeps balance and history in
 * step, while gift cards, partner links and used offers have methods of their own. What depends on
 * time, such as pauses, expiry and placed orders, is worked out on reading from the shared clock,
 * so moving the clock is enough to change the answers.
 */
import { offers, partnerOffer, promotions } from '../../brand/loyalty';
import type { Restaurant } from '../../brand/restaurants';
import type { PoolUser } from '../identity/user-pool';

import { offerIdOf } from './loyalty-rules';
import { isPlaced, totalOf, type Line, type OrderRecord, type Time } from './records';
import { seedOrders } from './seed-orders';
import { seedAccounts } from './stored-cards';

export interface Favorite {
  favoriteId: string;
  name: string;
  /**
   * The seeded favourite has the id of the order it was made from here.
   */
  ref: string | null;
  createdAt: string;
  updatedAt: string;
  entries: Line[];
}

/**
 * The kinds of account share this shape, and an account with prepaid is a gift card. findAccount
 * goes by accountIdentifier, not by fdAccountId.
 */
export interface PaymentAccount {
  accountIdentifier: string;
  fdAccountId: string;
  orbitalIdentifier: string | null;
  credit?: Record<string, unknown>;
  prepaid?: Record<string, unknown> & { cardNumber: string; currentBalance: number };
  paypal?: boolean;
}

/**
 * The balance changes by earned plus bonus, less used and deducted. The four amounts are entered
 * as positive numbers.
 */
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
  type: 'PAYMENT' | 'REFUND';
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

/** After a redemption the next one has to wait. */
const PAUSE_MS = 45_000;
/**
 * Two hours, for guests whose email starts with cooldown. They begin with both pauses running.
 */
const LONG_PAUSE_MS = 2 * 60 * 60_000;

const DAY_MS = 86_400_000;
const YEAR_MS = 365 * DAY_MS;

/**
 * Defaults that are spread before the real values. The two empty lists are shared by the entries
 * that do not bring their own, so replace them and never push to them.
 */
const NO_POINTS = {
  pointsEarned: 0,
  bonusPointsEarned: 0,
  pointsUsed: 0,
  pointsDeducted: 0,
  hasRewards: false,
  transactionDetails: { payments: [] },
  additionalReferenceIds: [],
};

/** What moved a member's points before the seeded orders, by days ago. */
const OLDER_POINTS: readonly (Pick<PointsTransaction, 'channel'> &
  Partial<PointsTransaction> & { daysAgo: number })[] = [
  { daysAgo: 75, channel: 'SUPPORT', pointsEarned: 100 },
  { daysAgo: 90, channel: 'CAMPAIGN', pointsEarned: 50, pointsDeducted: 20 },
  {
    daysAgo: 98,
    channel: 'RESTAURANT',
    pointsEarned: 80,
    bonusPointsEarned: 20,
    pointsUsed: 300,
    hasRewards: true,
    transactionDetails: { payments: [{ amount: 799 }] },
  },
  { daysAgo: 125, channel: 'POINTS_EXPIRATION', pointsDeducted: 120 },
];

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
  /** The engine's ids of the offers that are this guest's alone. */
  personalOffers: string[] = [];
  readonly offerUses = new Map<string, number>();
  readonly promotion: (typeof promotions)[keyof typeof promotions];
  /**
   * Milliseconds since the epoch. Zero lies in the past and means no pause.
   */
  private pauseEnds = { offers: 0, rewards: 0 };
  quests = new Map<string, QuestProgress>();
  notifications: Notification[] = [];
  partner: Record<string, unknown> | undefined;
  /** From then on the sandbox knows the guest. */
  readonly since: number;

  constructor(
    readonly user: PoolUser,
    readonly time: Time,
  ) {
    // Set first, because the cooldown pause and the dates of the older history below are counted
    // from it.
    this.since = time.now().getTime();
    const { attributes, email } = user;
    const isMember = email === 'guest@velkaro.example';
    // Any locale other than CAN, a missing one included, counts as USA.
    const country = attributes.locale === 'CAN' ? 'CAN' : 'USA';
    this.loyaltyId = `loyalty-${user.id}`;
    // Set directly and not summed from the seeded history, which explains a balance but does not
    // produce it.
    this.points = isMember ? 1240 : email.startsWith('regular') ? 320 : 0;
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
    this.accounts = seedAccounts[email]?.() ?? [];
    this.promotion = country === 'CAN' ? promotions.giftCards : promotions.meals;
    if (email.startsWith('cooldown')) {
      const end = this.since + LONG_PAUSE_MS;
      this.pauseEnds = { offers: end, rewards: end };
    }
    // Must come after details, since the guest's name is read from there.
    this.seedOrders();
    if (isMember) this.personalOffers = ['engine-offer-birthday'];
  }

  private availableAfter(kind: 'offers' | 'rewards'): string | null {
    const end = this.pauseEnds[kind];
    // A pause that ends exactly now is over, as the end has to lie after the present.
    return end > this.time.now().getTime() ? new Date(end).toISOString() : null;
  }
  /** Until then no offer may be used; null when any may. */
  get offersAvailableAfter(): string | null {
    return this.availableAfter('offers');
  }
  get rewardsAvailableAfter(): string | null {
    return this.availableAfter('rewards');
  }

  /** The points that run out next. The regular guest's older ones do so within weeks. */
  get expiringPoints(): { expirationDate: string; pointsToExpire: number } | null {
    if (!this.points) return null;
    if (this.user.email.startsWith('regular')) {
      const expirationDate = new Date(this.since + 40 * DAY_MS).toISOString();
      // With the 320 points of a new regular guest this gives 120. With fewer than 120 left it
      // gives what is there.
      return { expirationDate, pointsToExpire: Math.min(120, this.points) };
    }
    // The newest entry comes first, so index 0 is the last change. Without any history the year
    // runs from now.
    const lastChange = Date.parse(this.transactions[0]?.createdAt ?? this.time.iso());
    const expirationDate = new Date(lastChange + YEAR_MS).toISOString();
    return { expirationDate, pointsToExpire: this.points };
  }

  /**
   * Judged at the present time on each call, so an order can join the list just because the clock
   * has moved.
   */
  placedOrders = (): OrderRecord[] =>
    this.orders.filter((order) => isPlaced(order, this.time.now().getTime()));

  /** Changes the points, with an entry in their history. */
  book(entry: Pick<PointsTransaction, 'channel'> & Partial<PointsTransaction>): void {
    // The entry comes last and may override anything, createdAt included.
    const transaction = { ...NO_POINTS, createdAt: this.time.iso(), ...entry };
    const { pointsEarned, bonusPointsEarned, pointsUsed, pointsDeducted } = transaction;
    // With 80 earned, 20 bonus and 300 used, the balance falls by 200. The sum is not held at
    // zero, so the caller has to check that the points suffice.
    this.points += pointsEarned + bonusPointsEarned - pointsUsed - pointsDeducted;
    // Goes to the front, because expiringPoints reads the first entry as the latest.
    this.transactions.unshift(transaction);
    // Spending a reward starts a pause of 45 seconds for rewards. Offers have their own, set in
    // useOffers.
    if (transaction.hasRewards) this.pauseEnds.rewards = this.time.now().getTime() + PAUSE_MS;
  }

  findAccount = (id: string | null | undefined): PaymentAccount | undefined =>
    this.accounts.find(({ accountIdentifier }) => accountIdentifier === id);

  /** Takes cents off a gift card; a negative sum puts them on. */
  chargeGiftCard(id: string, cents: number): PaymentAccount | undefined {
    const account = this.findAccount(id);
    // An account that is no gift card comes back unchanged, and an unknown id gives undefined.
    if (account?.prepaid) {
      // Taking 1068 from 1750 leaves 682, and passing -1068 restores it. Whether the balance
      // covers the sum is for the caller to check.
      account.prepaid.currentBalance -= cents;
      // A second copy of the balance that has to change together with the first.
      account.prepaid.feFormattedCurrentBalance = account.prepaid.currentBalance;
    }
    return account;
  }

  /** Links the retail partner's account, or none. Its members have an offer more. */
  linkPartner(partner?: Record<string, unknown>): void {
    this.partner = partner;
    // Removes the offer before adding it, so linking twice does not list it twice, and unlinking
    // is the same step without the push.
    this.personalOffers = this.personalOffers.filter((id) => id !== partnerOffer);
    if (partner) this.personalOffers.push(partnerOffer);
  }

  /** An offer of the guest's own is there once. Other incentives than offers don't matter here. */
  useOffers(ids: readonly string[]): void {
    // Callers may pass either of an offer's two ids. Because the search runs over the offers, an
    // offer named twice still counts as one use.
    const used = offers.filter((one) => ids.includes(one.id) || ids.includes(offerIdOf(one)));
    // Without a match no pause starts, so an order with nothing but rewards leaves the offers
    // available.
    if (!used.length) return;
    for (const { id } of used) this.offerUses.set(id, (this.offerUses.get(id) ?? 0) + 1);
    this.personalOffers = this.personalOffers.filter((id) => !used.some((one) => one.id === id));
    this.pauseEnds.offers = this.time.now().getTime() + PAUSE_MS;
  }

  private seedOrders() {
    this.orders = seedOrders(this.time, this.user.email, String(this.details.name));
    // Gives each seeded order its entry in the history without going through book, since the
    // starting balance already stands.
    this.transactions = this.orders.map((order) => ({
      ...NO_POINTS,
      channel: 'MOBILE',
      pointsEarned: order.pointsEarned,
      transactionDetails: { payments: [{ amount: totalOf(order) }] },
      createdAt: order.createdAt,
      additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
    }));
    // A guest without seeded orders gets no older history either. The older entries go to the end
    // to keep the newest first.
    if (this.orders.length) {
      this.transactions.push(
        ...OLDER_POINTS.map(({ daysAgo, ...entry }) => ({
          ...NO_POINTS,
          ...entry,
          createdAt: new Date(this.since - daysAgo * DAY_MS).toISOString(),
        })),
      );
    }
    // Gives one favourite, or none when there are no orders. Its entries are the same array as the
    // order's lines, so a change made in place would show in both.
    this.favorites = this.orders.slice(0, 1).map((order) => ({
      favoriteId: 'favorite-lunch',
      name: 'My lunch',
      ref: order.tovarOrderId,
      createdAt: order.createdAt,
      updatedAt: order.createdAt,
      entries: order.lines,
    }));
  }
}
