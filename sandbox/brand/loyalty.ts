import type { Picture, Text } from './menu';

const t = (en: string, fr: string): Text => ({ en, fr });

export interface Reward {
  /** The loyalty engine's id; the content service's documents carry it too. */
  id: string;
  contentId: string;
  benefitId: string;
  name: Text;
  points: number;
  product: string;
}

const reward = (product: string, points: number, name: Text): Reward => ({
  id: `engine-reward-${product}`,
  contentId: `reward-${product}`,
  benefitId: `benefit-${product}`,
  name,
  points,
  product,
});

export const rewards: readonly Reward[] = [
  reward('item-coffee', 250, t('A coffee', 'Un café')),
  reward('item-fries', 250, t('Fries', 'Des frites')),
  reward('item-sundae', 400, t('A caramel sundae', 'Une coupe glacée au caramel')),
  reward('item-nuggets-6', 500, t('Chicken Bites, 6', 'Bouchées de poulet, 6')),
  reward('item-flame-classic', 700, t('A Flame Classic', 'Un Classique Flamme')),
  reward('item-flame-double', 900, t('A Flame Double', 'Un Double Flamme')),
];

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
  minimumSpend?: number;
  isDeliveryOnly?: boolean;
  isPersonalized?: boolean;
  shortCode: string;
}

export const offers: readonly Offer[] = [
  {
    id: 'engine-offer-two-off',
    contentId: 'offer-two-off',
    name: t('$2 off $10', '2 $ de rabais sur 10 $'),
    description: t('On any order of $10 or more.', 'Sur toute commande de 10 $ ou plus.'),
    picture: 'bag',
    discountCents: 200,
    minimumSpend: 1000,
    shortCode: '2010',
  },
  {
    id: 'engine-offer-classic',
    contentId: 'offer-classic',
    name: t('Flame Classic for $3.99', 'Classique Flamme à 3,99 $'),
    description: t('One for each order.', 'Un par commande.'),
    picture: 'burger',
    product: 'item-flame-classic',
    price: 399,
    shortCode: '2011',
  },
  {
    id: 'engine-offer-delivery',
    contentId: 'offer-delivery',
    name: t('20% off delivery', '20 % sur la livraison'),
    description: t('When we bring it to you.', 'Quand nous vous livrons.'),
    picture: 'combo',
    discountPercent: 20,
    isDeliveryOnly: true,
    shortCode: '2012',
  },
  {
    id: 'engine-offer-shake',
    contentId: 'offer-shake',
    name: t('A shake on us', 'Un lait frappé gratuit'),
    description: t('Just for you, with any meal.', 'Rien que pour vous, avec un trio.'),
    picture: 'shake',
    product: 'item-shake',
    price: 0,
    isPersonalized: true,
    shortCode: '2013',
  },
];

/** Offers that are shown as one entry, of which a guest takes one. */
export const offerGroups = [
  {
    id: 'engine-offer-group-lunch',
    contentId: 'offer-group-lunch',
    name: t('Lunch for less', 'Dîner à petit prix'),
    offers: ['engine-offer-two-off', 'engine-offer-classic'],
  },
];

/** What everybody is offered now: more points for a meal that a gift card pays. */
export const promotion = {
  id: 'engine-promotion-double-points',
  contentId: 'promotion-double-points',
  product: 'combo-classic',
  pointsMultiplier: 2,
};

export const quests = [
  {
    id: 'engine-quest-breakfast',
    contentId: 'quest-breakfast',
    type: 'systemwideQuest',
    cmsType: 'REGULAR',
    name: t('Early bird', 'Lève-tôt'),
    bonusPoints: 150,
    steps: [
      { id: 'step-1', products: ['item-egg-muffin'], points: 50 },
      { id: 'step-2', products: ['item-coffee'], points: 100 },
    ],
  },
  {
    id: 'engine-quest-profile',
    contentId: 'quest-profile',
    type: 'systemwideQuest',
    cmsType: 'USER_JOURNEY',
    name: t('Tell us about you', 'Parlez-nous de vous'),
    bonusPoints: 100,
    steps: [
      { id: 'step-dob', field: 'dob', points: 50 },
      { id: 'step-phone', field: 'phoneNumber', points: 50 },
    ],
  },
] as const;

export const badges = [
  {
    id: 'badge-first-order',
    name: t('First bite', 'Première bouchée'),
    description: t('Your first order with the app.', 'Votre première commande avec l’appli.'),
    link: '/menu',
    orders: 1,
  },
  {
    id: 'badge-regular',
    name: t('Regular', 'Habitué'),
    description: t('Ten orders in a year.', 'Dix commandes en un an.'),
    link: '/rewards',
    orders: 10,
  },
];

/** Codes that guests may type, each once. */
export const promotionCodes: Record<string, { offer: string } | { reason: string }> = {
  SHAKE: { offer: 'engine-offer-shake' },
  EXPIRED: { reason: 'EXPIRED_CODE' },
};
