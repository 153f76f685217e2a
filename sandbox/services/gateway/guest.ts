import { randomUUID } from 'node:crypto';

import type { PoolUser } from '../identity/user-pool';

import type { Line, OrderRecord, Time } from './records';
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

type Details = Record<string, unknown> & {
  deliveryAddresses: Record<string, unknown>[];
  communicationPreferences: { id: string; value: string }[];
  favoriteStores: { storeId: string; storeNumber: string }[];
};

const COOLDOWN_MS = 2 * 60 * 60_000;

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
  cooldownUntil: string | null = null;
  idPay = { enabled: false, storedPaymentMethodId: null as string | null };
  personalOffers: string[] = [];
  quests = new Map<string, string>();
  readNotifications = new Set<string>();
  partner: Record<string, unknown> | undefined;

  constructor(
    readonly user: PoolUser,
    readonly time: Time,
  ) {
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
    if (email.startsWith('cooldown')) this.cooldownUntil = time.iso(COOLDOWN_MS);
    if (isMember) this.seed(country);
  }

  private seed(country: string) {
    this.orders = seedOrders(this.time, String(this.details.name));
    this.transactions = this.orders.map((order) => ({
      channel: 'MOBILE',
      pointsEarned: Math.floor(order.subTotalCents / 10),
      bonusPointsEarned: 0,
      pointsUsed: 0,
      pointsDeducted: 0,
      hasRewards: false,
      transactionDetails: { payments: [{ amount: order.totalCents }] },
      createdAt: order.createdAt,
      additionalReferenceIds: [{ id: order.tovarOrderId, type: 'TOVAROrderId' }],
    }));
    this.favorites = this.orders.slice(0, 1).map((order) => ({
      favoriteId: randomUUID(),
      name: 'My lunch',
      ref: order.tovarOrderId,
      createdAt: order.createdAt,
      updatedAt: order.createdAt,
      entries: order.lines,
    }));
    this.accounts = [
      {
        accountIdentifier: 'account-visa',
        fdAccountId: 'account-visa',
        orbitalIdentifier: country === 'CAN' ? 'orbital-visa' : null,
        credit: {
          alias: '4242',
          cardType: 'VISA',
          expiryMonth: '12',
          expiryYear: '2030',
          panToken: 'token-visa',
        },
      },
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
          expiryYear: '2035',
          shuffledCardNumber: '0007123456600649',
        },
      },
    ];
  }
}
