/*
 * Builds the documents for offers, rewards screens and promotions. Offers from the brand's loyalty
 * data each become a document with a companion: a market price if the offer brings a product, a
 * discount if it doesn't. Older offers, whose rules are written out by hand, an apology, a
 * birthday template and two promotions are added to these. Companions are found by ids made from
 * the offer's contentId, and the same helper makes the id for the document and for the reference
 * to it. Products are referred to through productRef, so they must exist in the brand's menu when
 * this module loads.
 */
import {
  offerGroups,
  offers,
  pluOfOffer,
  promotions,
  tierGroup,
  type Offer,
} from '../../../brand/loyalty';
import type { Text } from '../../../brand/text';
import { toVendorConfigs, vendorConfigsOf } from '../../../brand/vendor-configs';

import { productRef } from './menu';
import {
  action,
  button,
  image,
  keyed,
  localeImage,
  localeImages,
  ref,
  rich,
  same,
  t,
  type Stored,
} from './write';

/**
 * Shared, like RULES, by the offers from the loyalty data, the older ones and the apology, so new
 * wording shows in all of them.
 */
const HOW = t(
  'Add the offer to your order, or show its code at the counter.',
  'Ajoutez l’offre à votre commande, ou montrez son code au comptoir.',
);
/**
 * Also the terms on the cooldown screen, so the text has to make sense without an offer beside it.
 */
const RULES = t(
  'One for each order. Not with other offers. At participating restaurants, while it lasts.',
  'Une par commande. Non combinable à d’autres offres. Dans les restaurants participants, jusqu’à épuisement.',
);

/**
 * Used by incentiveOf to refer and by discountOf to create, which keeps the two in step. A
 * contentId of welcome would clash with discount-welcome among the older offers.
 */
const discountId = (offer: Offer) => `discount-${offer.contentId}`;

/** What the offer brings: a product at its price, or something off the order. */
const incentiveOf = (offer: Offer) =>
  offer.product ? productRef(offer.product) : ref('offerDiscount', discountId(offer));

/**
 * Empty for an offer with a product, since incentiveOf then points to the product instead. A
 * percentage goes before an amount and is stored as it is; cents are divided by 100, so 250
 * becomes 2.5. With neither, the discount is an amount of 0. The result is a list so that
 * offerDocuments can spread it, empty or not.
 */
const discountOf = (offer: Offer): Stored[] =>
  offer.product
    ? []
    : [
        {
          _id: discountId(offer),
          _type: 'offerDiscount',
          discountType: offer.discountPercent ? 'percentage' : 'amount',
          discountValue: offer.discountPercent ?? (offer.discountCents ?? 0) / 100,
        },
      ];

/**
 * describe() refers to this id under the same condition under which marketPriceOf creates the
 * document, namely that the offer has a product. Change one condition and the reference may lead
 * nowhere.
 */
const marketPriceId = (offer: Offer) => `market-price-${offer.contentId}`;

/** By its codes the app knows what the offer's product costs with the offer. */
const marketPriceOf = (offer: Offer): Stored[] =>
  offer.product
    ? [
        {
          _id: marketPriceId(offer),
          _type: 'item',
          name: offer.name,
          vendorConfigs: toVendorConfigs({
            pluType: 'constantPlu',
            constantPlu: pluOfOffer(offer),
          }),
        },
      ]
    : [];

/**
 * The fields that personalized and systemwide offers share. An offer has two ids: offer.id is for
 * the loyalty engine, contentId is for references between documents, and they must not be swapped.
 * Without a product, marketPrice and vendorConfigs are left without a value. With one,
 * vendorConfigs holds the product's usual codes, while the offer's own code is in the market price
 * document.
 */
const describe = (offer: Offer) => ({
  loyaltyEngineId: offer.id,
  name: rich(offer.name),
  description: rich(offer.description),
  moreInfo: rich(RULES),
  howToRedeem: rich(HOW),
  backgroundImage: image('pattern'),
  shortCode: offer.shortCode,
  mobileOrderOnly: false,
  daypart: offer.rules?.dayParts ?? [],
  redemptionType: 'STANDARD',
  offerPrice: offer.price,
  marketPrice: offer.product && ref('item', marketPriceId(offer)),
  localizedImage: localeImages(offer.picture, offer.name),
  uiPattern: 'default',
  lockedOffersPanel: {
    completedChallengeHeader: rich(t('Well done', 'Bravo')),
    completedChallengeDescription: rich(t('This one is yours.', 'Celle-ci est à vous.')),
  },
  promoCodePanel: {
    promoCodeDescription: rich(t('With a code from us', 'Avec un code de notre part')),
    promoCodeLabel: rich(t('Enter your code', 'Entrez votre code')),
    promoCodeLink: '/rewards/promo-codes',
  },
  incentives: [{ _key: 'incentive', ...incentiveOf(offer) }],
  vendorConfigs: offer.product && vendorConfigsOf(offer.product),
});

/**
 * isPersonalized decides both the type and what comes with it: a personalized offer carries its
 * rules, once a day between two dates, and a systemwide one carries the notification that
 * announces it. References elsewhere name the type systemwideOffer outright, so they only fit
 * offers that aren't personalized.
 */
const offer = (one: Offer): Stored => ({
  _id: one.contentId,
  _type: one.isPersonalized ? 'configOffer' : 'systemwideOffer',
  ...describe(one),
  ...(one.isPersonalized
    ? {
        rules: [
          { _type: 'limit', interval: 'day', maximumRedemptions: 1 },
          { _type: 'loyaltyBetweenDates', startDate: '2026-01-01', endDate: '2030-12-31' },
        ],
      }
    : {
        notificationDetails: {
          enabled: true,
          title: one.name,
          description: rich(one.description),
          image: localeImage(one.picture),
          path: t('/offers', '/offers'),
        },
      }),
});

/** An offer of the older kind, with its rules in the document. */
const olderOffer = (_id: string, name: [string, string], option: object, rules: object[]) => ({
  _id,
  _type: 'offer',
  name: rich(t(...name)),
  headerSuperText: t('For you', 'Pour vous'),
  description: rich(t('While it lasts.', 'Jusqu’à épuisement.')),
  moreInfo: rich(RULES),
  howToRedeem: rich(HOW),
  backgroundImage: image('pattern'),
  daypart: [],
  forSupport: false,
  redemptionMethod: 'MOBILE',
  localizedImage: localeImages('bag', t(...name)),
  option,
  uiPattern: 'default',
  ruleSet: keyed(rules),
});

/**
 * Saturday and Sunday are left out rather than set to false.
 */
const WEEKDAYS = { monday: true, tuesday: true, wednesday: true, thursday: true, friday: true };

/**
 * Three offers, followed by the discount, activation and action that they point to by id.
 * olderOffer() keys the outer list of rules, but lists inside a rule, as in and, or and
 * orderHistory, have to be keyed here. The weekday offer needs a weekday between 11:00 and 14:00,
 * and also either the card or the combo. Its cooldown of 7200 seconds is two hours, and the
 * 2,592,000 seconds of order history are 30 days.
 */
const olderOffers: readonly Stored[] = [
  olderOffer(
    'offer-welcome',
    ['Welcome', 'Bienvenue'],
    ref('offerItemDiscount', 'discount-welcome'),
    [
      { _type: 'firstOrderOnly' },
      { _type: 'allowRedemptionWithoutLogin' },
      { _type: 'betweenDates', startDate: '2026-01-01', endDate: '2030-12-31' },
      { _type: 'cartProperty', key: 'subtotal', operator: 'gte', value: '500', negated: false },
    ],
  ),
  olderOffer(
    'offer-weekday',
    ['Weekday lunch', 'Dîner de semaine'],
    ref('offerActivation', 'activation-weekday'),
    [
      {
        _type: 'and',
        ruleSet: keyed([
          { _type: 'dayOfWeekBand', ...WEEKDAYS },
          { _type: 'betweenTimes', startTime: '11:00', endTime: '14:00' },
        ]),
      },
      {
        _type: 'or',
        ruleSet: keyed([
          { _type: 'paymentCardType', cardType: 'VISA' },
          { _type: 'purchase', quantity: 1, option: productRef('combo-classic') },
        ]),
      },
      { _type: 'coolDown', minimumElapsedTimeSeconds: 7200 },
    ],
  ),
  olderOffer(
    'offer-regulars',
    ['For regulars', 'Pour les habitués'],
    ref('offerLoyaltyAction', 'action-points'),
    [
      { _type: 'requiresAssignment' },
      { _type: 'cartContainsPlu', plu: '10010' },
      {
        _type: 'restaurantGroupRestrictions',
        restaurantGroupRestrictionList: [{ restaurants: [ref('restaurant', 'restaurant_1101')] }],
      },
      {
        _type: 'orderHistory',
        rangeType: 'lastNSeconds',
        lastNSeconds: 2_592_000,
        isSequential: false,
        ruleSet: keyed([{ _type: 'cartContainsPlu', plu: '10010' }]),
      },
    ],
  ),
  {
    _id: 'discount-welcome',
    _type: 'offerItemDiscount',
    discountType: 'percentage',
    discountValue: 50,
  },
  { _id: 'activation-weekday', _type: 'offerActivation' },
  { _id: 'action-points', _type: 'offerLoyaltyAction' },
];

/** Support sends this one to guests whose order went wrong. */
const apology: Stored = {
  _id: 'offer-apology',
  _type: 'offer',
  name: rich(t('This one is on us', 'Celui-ci est pour nous')),
  headerSuperText: t('We are sorry', 'Nous sommes désolés'),
  description: rich(
    t('A Flame Classic, to make up for it.', 'Un Classique Flamme pour nous faire pardonner.'),
  ),
  moreInfo: rich(RULES),
  howToRedeem: rich(HOW),
  backgroundImage: image('pattern'),
  offerTags: [ref('offerTag', 'tag-care')],
  offerCTA: action(t('Order it', 'Commander'), '/menu'),
  daypart: [],
  forSupport: true,
  redemptionMethod: 'MOBILE',
  offerPrice: 0,
  marketPrice: productRef('item-flame-classic'),
  localizedImage: localeImages('burger', t('A Flame Classic', 'Un Classique Flamme')),
  option: productRef('item-flame-classic'),
  uiPattern: 'default',
  shortCode: '2099',
  ruleSet: keyed([
    { _type: 'betweenTimes', startTime: '10:30', endTime: '23:00' },
    { _type: 'limit', interval: 'month', maximumRedemptions: 1 },
  ]),
};

/** A text that goes on with a value of the offer. */
const withPlaceholder = (text: ReturnType<typeof rich>, field: string) => {
  // The key is fixed, so a text can take only one placeholder. field is the id of a
  // placeholderField document, which says where the value comes from.
  const placeholder = { _key: 'placeholder', ...ref('reference', field) };
  // Builds new lists and leaves the given text as it was. The value comes after the last block in
  // both languages, so the sentence must be worded to end with it, as "$3 off any order, until "
  // does.
  return { ...text, en: [...text.en, placeholder], fr: [...text.fr, placeholder] };
};

/**
 * The rule that is passed in says what earns the extra points, and the dates are added after it,
 * the same for both promotions. name takes the English message only, while promoMessage keeps both
 * languages. The multiplier comes from the loyalty data, and no bonus points are added to it.
 */
const promotion = (
  { id, contentId, pointsMultiplier }: (typeof promotions)[keyof typeof promotions],
  promoMessage: Text,
  rule: object,
): Stored => ({
  _id: contentId,
  _type: 'systemwidePromotion',
  loyaltyEngineId: id,
  name: promoMessage.en,
  pointsMultiplier,
  bonusPoints: 0,
  promoMessage,
  systemwidePromotion: keyed([
    rule,
    { _type: 'loyaltyBetweenDates', startDate: '2026-01-01', endDate: '2030-12-31' },
  ]),
  notificationDetails: { enabled: false },
});

/**
 * Called for two ids, which get the same content, so a change here reaches both.
 * sortedSystemwideOffers sets an order: groups first, then single offers, the tier group last.
 * Personalized offers are filtered out, because the references there have the type
 * systemwideOffer. An offer that belongs to a group still appears on its own as well.
 */
const screen = (_id: string): Stored => ({
  _id,
  _type: 'loyaltyOffersUI',
  endOfOffersLoggedIn: {
    endOfOffersMessage: t('That’s all for today', 'C’est tout pour aujourd’hui'),
    endOfOffersImage: localeImage('empty'),
  },
  endOfOffersLoggedOut: {
    title: t('More offers for members', 'Plus d’offres pour les membres'),
    body: t(
      'Sign in, and see what we have for you alone.',
      'Connectez-vous pour voir ce que nous vous réservons.',
    ),
    ctaButtonText: t('Sign up or sign in', 'S’inscrire ou se connecter'),
    link: same('/account'),
  },
  globalOfferCooldownContent: {
    title: t('Enjoy your meal first', 'D’abord, bon appétit'),
    image: localeImage('clock'),
    description: t(
      'You have just used an offer. The next ones are back soon.',
      'Vous venez d’utiliser une offre. Les prochaines reviennent bientôt.',
    ),
    actionButton: button(t('See the menu', 'Voir le menu'), '/menu'),
    terms: rich(RULES),
  },
  offerNotAvailableModalContent: {
    image: localeImages('empty'),
    title: t('Not available right now', 'Non disponible en ce moment'),
    description: t(
      'This restaurant doesn’t take part in the offer.',
      'Ce restaurant ne participe pas à l’offre.',
    ),
    primaryButton: button(t('Other restaurants', 'Autres restaurants'), '/store-locator'),
    secondaryButton: button(t('Other offers', 'Autres offres'), '/offers'),
  },
  rewardNotAvailableModalContent: {
    image: localeImages('empty'),
    title: t('Not available right now', 'Non disponible en ce moment'),
    description: t(
      'This restaurant doesn’t make that reward today.',
      'Ce restaurant n’offre pas cette récompense aujourd’hui.',
    ),
    primaryButton: button(t('Other restaurants', 'Autres restaurants'), '/store-locator'),
    secondaryButton: button(t('Other rewards', 'Autres récompenses'), '/rewards'),
  },
  sortedSystemwideOfferGroups: offerGroups.map((group) => ref('offerGroup', group.contentId)),
  sortedSystemwideOffers: [
    ...offerGroups.map((group) => ref('offerGroup', group.contentId)),
    ...offers
      .filter(({ isPersonalized }) => !isPersonalized)
      .map(({ contentId }) => ref('systemwideOffer', contentId)),
    ref('systemwideTierGroup', tierGroup.contentId),
  ],
});

/**
 * An offer adds two documents: itself and either its discount or its market price. In offer groups
 * and the tier group, the filter runs over offers, so their members follow the order of that list
 * and not the order in the group, and an id that matches no offer is skipped silently. The members
 * must not be personalized, as they are referred to as systemwideOffer. The meals promotion asks
 * for one of its product in the cart, the gift card one for a way of paying.
 */
export const offerDocuments: readonly Stored[] = [
  ...offers.flatMap((one) => [offer(one), ...discountOf(one), ...marketPriceOf(one)]),
  ...offerGroups.map((group) => ({
    _id: group.contentId,
    _type: 'offerGroup',
    loyaltyEngineId: group.id,
    canOnlyChooseOne: true,
    name: rich(group.name),
    description: rich(t('Take the one that you like best.', 'Prenez celle que vous préférez.')),
    localizedImage: localeImages('combo', group.name),
    offers: offers
      .filter(({ id }) => group.offers.includes(id))
      .map(({ contentId }) => ref('systemwideOffer', contentId)),
  })),
  apology,
  ...olderOffers,
  { _id: 'tag-care', _type: 'offerTag', value: 'care' },
  {
    _id: tierGroup.contentId,
    _type: 'systemwideTierGroup',
    name: 'Flame Duo',
    discount_rate: 25,
    min_discount_rate: 10,
    max_discount_rate: 50,
    menu_items: tierGroup.products.map(productRef),
    offers: offers
      .filter(({ id }) => tierGroup.offers.includes(id))
      .map(({ contentId }) => ref('systemwideOffer', contentId)),
    legacyOffers: [],
  },
  {
    _id: 'offer-template-birthday',
    _type: 'offerTemplate',
    loyaltyEngineId: 'engine-offer-template-birthday',
    name: rich(t('Happy birthday!', 'Bon anniversaire!')),
    description: withPlaceholder(
      rich(t('$3 off any order, until ', '3 $ de rabais sur toute commande, jusqu’au ')),
      'placeholder-end-date',
    ),
    backgroundImage: image('pattern'),
    localizedImage: localeImages('sundae', t('A caramel sundae', 'Une coupe glacée au caramel')),
  },
  {
    _id: 'placeholder-end-date',
    _type: 'placeholderField',
    formatter: 'date',
    path: 'engineOffer.endDate',
    fieldId: 'endDate',
  },
  screen('feature-loyalty-offers-ui-singleton'),
  screen('feature-loyalty-offers-ui-singleton-experiment'),
  {
    _id: 'earningCalculation',
    _type: 'earningCalculation',
    offerRedemptionCooldownPeriod: 120,
  },
  promotion(
    promotions.meals,
    t('Double points on meals this week', 'Points doublés sur les trios cette semaine'),
    {
      _type: 'cartRequirement',
      cartRequirement: keyed([
        {
          _type: 'requiredCartItem',
          item: productRef(promotions.meals.product),
          quantity: 1,
        },
      ]),
    },
  ),
  promotion(
    promotions.giftCards,
    t('Double points with your gift card', 'Points doublés avec votre carte-cadeau'),
    { _type: 'paymentMethod', paymentMethod: promotions.giftCards.paymentMethod },
  ),
];
