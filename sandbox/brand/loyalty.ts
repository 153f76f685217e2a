import { BREAKFAST } from './day-parts';
import type { Picture } from './kinds';
import { t, type Text } from './text';

export interface Reward {
  /** The loyalty engine's id; the content service's documents carry it too. */
  id: string;
  contentId: string;
  name: Text;
  points: number;
  product: string;
  limitPerOrder: number;
}

const reward = (product: string, points: number, name: Text, limitPerOrder = 1): Reward => ({
  id: `engine-reward-${product}`,
  contentId: `reward-${product}`,
  name,
  points,
  product,
  limitPerOrder,
});

export const rewards: readonly Reward[] = [
  reward('item-coffee', 250, t('A coffee', 'Un café'), 3),
  reward('item-fries', 250, t('Fries', 'Des frites'), 2),
  reward('item-sundae', 400, t('A caramel sundae', 'Une coupe glacée au caramel')),
  reward('item-nuggets-6', 500, t('Chicken Bites, 6', 'Bouchées de poulet, 6')),
  reward('item-flame-classic', 700, t('A Flame Classic', 'Un Classique Flamme')),
  reward('item-flame-double', 900, t('A Flame Double', 'Un Double Flamme')),
];

/** What must hold for an offer. What isn't said doesn't matter. */
export interface OfferRules {
  /** Cents. */
  minimumSpend?: number;
  only?: 'pickup' | 'delivery';
  restaurants?: readonly string[];
  /** One of these must be in the cart. */
  products?: readonly string[];
  paymentMethod?: string;
  /** Keys of the parts of the day. */
  dayParts?: readonly string[];
  /** How often one guest may use it. */
  maximumRedemptions?: number;
}

export interface Offer {
  id: string;
  contentId: string;
  name: Text;
  description: Text;
  picture: Picture;
  /** Cents off the whole order, or a product at its price. */
  discountCents?: number;
  discountPercent?: number;
  product?: string;
  price?: number;
  rules?: OfferRules;
  /** Goes together with others. */
  isStackable?: boolean;
  endsInDays?: number;
  isPersonalized?: boolean;
  /** The engine's id of the texts that a personal offer fills in. */
  template?: string;
  shortCode: string;
}

const offer = (
  id: string,
  shortCode: string,
  row: Omit<Offer, 'id' | 'contentId' | 'shortCode'>,
) => ({
  id: `engine-offer-${id}`,
  contentId: `offer-${id}`,
  shortCode,
  ...row,
});

const DUO = t(
  'A Flame Classic for you, fries to share.',
  'Un Classique Flamme pour vous, des frites à partager.',
);

export const offers: readonly Offer[] = [
  offer('two-off', '2010', {
    name: t('$2 off $10', '2 $ de rabais sur 10 $'),
    description: t('On any order of $10 or more.', 'Sur toute commande de 10 $ ou plus.'),
    picture: 'bag',
    discountCents: 200,
    rules: { minimumSpend: 1000 },
  }),
  offer('duo', '2011', {
    name: t('Flame Duo for $4.99', 'Duo Flamme à 4,99 $'),
    description: DUO,
    picture: 'duo',
    product: 'combo-duo',
    price: 499,
  }),
  offer('treat', '2014', {
    name: t('A little treat for 99¢', 'Une petite gâterie à 99 ¢'),
    description: t(
      'A sundae or a brownie, you choose.',
      'Coupe glacée ou brownie, à vous de choisir.',
    ),
    picture: 'treats',
    product: 'picker-treat',
    price: 99,
  }),
  offer('delivery', '2012', {
    name: t('20% off delivery', '20 % sur la livraison'),
    description: t('When we bring it to you.', 'Quand nous vous livrons.'),
    picture: 'combo',
    discountPercent: 20,
    rules: { only: 'delivery' },
  }),
  offer('pickup', '2015', {
    name: t('$1 off when you pick up', '1 $ de rabais à emporter'),
    description: t(
      'This week only, and together with any other offer.',
      'Cette semaine seulement, et cumulable avec les autres offres.',
    ),
    picture: 'burger',
    discountCents: 100,
    rules: { only: 'pickup' },
    isStackable: true,
    endsInDays: 2,
  }),
  offer('breakfast', '2016', {
    name: t('$1 off breakfast', '1 $ de rabais au déjeuner'),
    description: t('For those who are up early.', 'Pour les lève-tôt.'),
    picture: 'muffin',
    discountCents: 100,
    rules: { dayParts: [BREAKFAST] },
  }),
  offer('gift-card', '2017', {
    name: t('10% off with your gift card', '10 % avec votre carte-cadeau'),
    description: t('When it pays the whole order.', 'Quand elle paie toute la commande.'),
    picture: 'heart',
    discountPercent: 10,
    rules: { paymentMethod: 'GIFT_CARD' },
  }),
  offer('neighbours', '2018', {
    name: t('15% off for neighbours', '15 % pour les voisins'),
    description: t('At Bayside and Front Street only.', 'À Bayside et Front Street seulement.'),
    picture: 'big-heart',
    discountPercent: 15,
    rules: { restaurants: ['1101', '5101'] },
  }),
  offer('fries', '2019', {
    name: t('$1 off with fries', '1 $ de rabais avec des frites'),
    description: t('Once for each guest.', 'Une fois par personne.'),
    picture: 'fries',
    discountCents: 100,
    rules: { products: ['item-fries', 'item-fries-large'], maximumRedemptions: 1 },
  }),
  offer('duo-549', '2020', {
    name: t('Flame Duo for $5.49', 'Duo Flamme à 5,49 $'),
    description: DUO,
    picture: 'duo',
    product: 'combo-duo',
    price: 549,
  }),
  offer('duo-629', '2021', {
    name: t('Flame Duo for $6.29', 'Duo Flamme à 6,29 $'),
    description: DUO,
    picture: 'duo',
    product: 'combo-duo',
    price: 629,
  }),
  offer('thanks', '2013', {
    name: t('Flame Duo on us', 'Un Duo Flamme gratuit'),
    description: t(
      'Just for you. Thank you for coming.',
      'Rien que pour vous. Merci de votre visite.',
    ),
    picture: 'duo',
    product: 'combo-duo',
    price: 0,
    isPersonalized: true,
  }),
  offer('shake', '2023', {
    name: t('A treat on us', 'Une gâterie gratuite'),
    description: t(
      'A little pie or a cookie, for typing your code.',
      'Petit chausson ou biscuit, pour votre code.',
    ),
    picture: 'little-treats',
    product: 'picker-free-treat',
    price: 0,
    isPersonalized: true,
    endsInDays: 7,
  }),
  offer('birthday', '2022', {
    name: t('$3 for your birthday', '3 $ pour votre anniversaire'),
    description: t('Off any order.', 'Sur toute commande.'),
    picture: 'sundae',
    discountCents: 300,
    isPersonalized: true,
    template: 'engine-offer-template-birthday',
    endsInDays: 14,
  }),
];

/** What the retail partner's members get. */
export const partnerOffer = 'engine-offer-thanks';

/** The till's code for what the offer brings: rung up with it, a product has the offer's price. */
export const pluOfOffer = ({ shortCode }: Offer): string => `9${shortCode}`;

/** Offers that are shown as one entry, of which a guest takes one. */
export const offerGroups = [
  {
    id: 'engine-offer-group-lunch',
    contentId: 'offer-group-lunch',
    name: t('Lunch for less', 'Dîner à petit prix'),
    offers: ['engine-offer-two-off', 'engine-offer-duo'],
  },
];

/** One offer at several prices. A restaurant shows the one that suits what it charges. */
export const tierGroup = {
  contentId: 'tier-group-duo',
  products: ['item-flame-classic', 'item-fries'],
  offers: ['engine-offer-duo-549', 'engine-offer-duo-629'],
};

/** More points for a meal, or for whatever a gift card pays. Each guest has one of them. */
export const promotions = {
  meals: {
    id: 'engine-promotion-double-points',
    contentId: 'promotion-double-points',
    product: 'combo-classic',
    pointsMultiplier: 2,
  },
  giftCards: {
    id: 'engine-promotion-gift-cards',
    contentId: 'promotion-gift-cards',
    paymentMethod: 'GIFT_CARD',
    pointsMultiplier: 2,
  },
} as const;

type QuestStep = { id: string; points: number } & (
  | { products: readonly string[] }
  | { field: 'dob' | 'zipCode' | 'email' | 'pushNotification' | 'phoneNumber' }
);

export interface Quest {
  id: string;
  contentId: string;
  /** `configQuest` for one that is made for the guest. */
  type: 'systemwideQuest' | 'configQuest';
  cmsType: 'REGULAR' | 'USER_JOURNEY';
  name: Text;
  bonusPoints: number;
  /** The incentive it brings, by the engine's id. Without one it brings the points. */
  offer?: string;
  reward?: string;
  steps: readonly QuestStep[];
}

const BREAKFAST_STEPS: readonly QuestStep[] = [
  { id: 'step-1', products: ['item-egg-muffin'], points: 50 },
  { id: 'step-2', products: ['item-coffee'], points: 100 },
];
const withoutPoints = BREAKFAST_STEPS.map((step) => ({ ...step, points: 0 }));

/** A month has one of them: the first, unless the sandbox is told another. */
export const monthlyQuests = {
  points: {
    id: 'engine-quest-breakfast',
    contentId: 'quest-breakfast',
    type: 'systemwideQuest',
    cmsType: 'REGULAR',
    name: t('Early bird', 'Lève-tôt'),
    bonusPoints: 150,
    steps: BREAKFAST_STEPS,
  },
  offer: {
    id: 'engine-quest-offer',
    contentId: 'quest-offer',
    type: 'systemwideQuest',
    cmsType: 'REGULAR',
    name: t('Rise and dine', 'Debout et à table'),
    bonusPoints: 0,
    offer: 'engine-offer-birthday',
    steps: withoutPoints,
  },
  reward: {
    id: 'engine-quest-reward',
    contentId: 'quest-reward',
    type: 'systemwideQuest',
    cmsType: 'REGULAR',
    name: t('Coffee on us', 'Un café offert'),
    bonusPoints: 0,
    reward: 'engine-reward-item-coffee',
    steps: withoutPoints,
  },
  own: {
    id: 'engine-config-quest-breakfast',
    contentId: 'config-quest-breakfast',
    type: 'configQuest',
    cmsType: 'REGULAR',
    name: t('Breakfast club', 'Club du déjeuner'),
    bonusPoints: 150,
    steps: BREAKFAST_STEPS,
  },
} as const satisfies Record<string, Quest>;
export type MonthlyQuest = keyof typeof monthlyQuests;

export const profileQuest: Quest = {
  id: 'engine-quest-profile',
  contentId: 'quest-profile',
  type: 'systemwideQuest',
  cmsType: 'USER_JOURNEY',
  name: t('Tell us about you', 'Parlez-nous de vous'),
  bonusPoints: 100,
  steps: [
    { id: 'step-dob', field: 'dob', points: 50 },
    { id: 'step-zip', field: 'zipCode', points: 25 },
    { id: 'step-email', field: 'email', points: 25 },
    { id: 'step-push', field: 'pushNotification', points: 25 },
    { id: 'step-phone', field: 'phoneNumber', points: 50 },
  ],
};

export const quests: readonly Quest[] = [...Object.values(monthlyQuests), profileQuest];

export const badges = [
  {
    id: 'badge-first-order',
    name: t('First bite', 'Première bouchée'),
    description: t('Your first order with the app.', 'Votre première commande avec l’appli.'),
    link: '/menu',
    orders: 1,
    animation: 'file-heart-json',
  },
  {
    id: 'badge-regular',
    name: t('Regular', 'Habitué'),
    description: t('Ten orders in a year.', 'Dix commandes en un an.'),
    link: '/rewards',
    orders: 10,
    animation: null,
  },
];

/** Codes that guests may type, each once. */
export const promotionCodes: Record<string, { offer: string } | { reason: string }> = {
  SHAKE: { offer: 'engine-offer-shake' },
  EXPIRED: { reason: 'EXPIRED_CODE' },
};
