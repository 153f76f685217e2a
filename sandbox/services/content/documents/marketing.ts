import { BREAKFAST } from '../../../brand/day-parts';

import { productRef } from './menu';
import {
  action,
  color,
  file,
  image,
  localeImage,
  localeImages,
  pageOf,
  ref,
  rich,
  same,
  t,
  type Stored,
} from './write';

/** In the text style that tiles are written in. */
const headline = (en: string, fr: string, style = 'headline4') => {
  const text = rich(t(en, fr));
  const styled = (blocks: typeof text.en) => blocks.map((block) => ({ ...block, style }));
  return { ...text, en: styled(text.en), fr: styled(text.fr) };
};

const campaign = (slug: string, further: object): Stored => ({
  _id: `campaign-${slug}`,
  _type: 'featureExternalCampaign',
  slug,
  externalUrl: pageOf(`/campaigns/${slug}`),
  startDate: '2026-01-01',
  endDate: '2030-12-31',
  timezone: 'America/New_York',
  displayInitialDismissButton: true,
  title: 'Match day',
  description: 'Guess the score, win lunch.',
  seoHtml: { code: '<p>Guess the score, win lunch.</p>' },
  loadingMessage: t('Warming up', 'Échauffement'),
  backgroundColor: color('#D62300'),
  ...further,
});

const tile = (
  id: string,
  text: [string, string],
  picture: string,
  path: string,
  further: object = {},
): Stored => ({
  _id: id,
  _type: 'marketingTile',
  textAlignment: 'left',
  buttonAlignment: 'left',
  backgroundImage: localeImages(picture, t(...text)),
  buttonAction: action(t('Have a look', 'Voir'), path),
  textColor: 'white',
  textBlock: headline(...text),
  lockedAspectRatio: false,
  ...further,
});

const basicTile = (
  id: string,
  title: [string, string],
  description: [string, string],
  picture: string,
  path: string,
): Stored => ({
  _id: id,
  _type: 'marketingTileBasic',
  marketingBasicTileTitle: t(...title),
  marketingBasicTileDescription: rich(t(...description)),
  marketingBasicTileImage: localeImages(picture, t(...title)),
  link: same(path),
  linkLabel: t('More', 'Plus'),
});

/** What the home page opens with in one part of the day, or in `All` others. */
const hero = (
  _id: string,
  header: [string, string],
  description: [string, string],
  picture: { wide: string; tall: string; color: string; animation?: string },
  daypart: string,
): Stored => ({
  _id,
  _type: 'simpleHomePage',
  header: t(...header),
  desktopImage: localeImage(picture.wide),
  mobileImage: localeImage(picture.tall),
  mobileImageLottie: picture.animation && {
    en: file(picture.animation),
    fr: file(picture.animation),
  },
  mobileImageBackgroundColor: picture.color,
  imageDisclaimerText: t('Serving suggestion', 'Suggestion de présentation'),
  altImageText: t(...description),
  imageLink: '/menu',
  daypart,
});

const MORNING: [type: string, id: string] = ['simpleHomePage', 'simple-home-morning'];
const FOR_EVERYONE = [MORNING, ['simpleHomePage', 'simple-home-default']] as const;
const FOR_MEMBERS = [MORNING, ['simpleHomePage', 'simple-home-members']] as const;

const home = (...components: (readonly [type: string, id: string])[]) => ({
  components: components.map(([type, id]) => ref(type, id)),
});

export const marketingDocuments: readonly Stored[] = [
  tile('tile-double', ['Twice the flame', 'Double flamme'], 'fire-tile', '/menu'),
  tile('tile-sweet', ['Something sweet?', 'Un petit dessert?'], 'sweet-tile', '/menu', {
    buttonAlignment: 'right',
    termsText: rich(t('While it lasts.', 'Jusqu’à épuisement.')),
  }),
  tile('tile-breakfast', ['Good morning, muffin', 'Bon matin, muffin'], 'morning-tile', '/menu', {
    textColor: 'black',
    ruleSet: { betweenTimes: { startTime: '05:00:00', endTime: '10:59:59' } },
  }),
  basicTile(
    'tile-rewards',
    ['Points for lunch', 'Des points au dîner'],
    ['Ten for every dollar.', 'Dix par dollar.'],
    'crown',
    '/rewards',
  ),
  basicTile(
    'tile-delivery',
    ['We bring it to you', 'Nous vous livrons'],
    ['Hot, and in half an hour.', 'Chaud, en une demi-heure.'],
    'scooter',
    '/delivery-address',
  ),
  basicTile(
    'tile-gift',
    ['Give a burger', 'Offrez un burger'],
    ['A card for every hunger.', 'Une carte pour toutes les faims.'],
    'gift-card',
    '/account',
  ),
  basicTile(
    'tile-near',
    ['Right around the corner', 'Tout près de vous'],
    ['Find your restaurant.', 'Trouvez votre restaurant.'],
    'place',
    '/store-locator',
  ),
  basicTile(
    'tile-garden',
    ['All flame, no meat', 'Tout feu, sans viande'],
    ['Beans, beets and oats, fresh off the grill.', 'Haricots, betteraves et avoine, grillés.'],
    'veggie',
    '/menu',
  ),
  basicTile(
    'tile-fries',
    ['Fries while they’re hot', 'Des frites bien chaudes'],
    ['We drop them when you order.', 'Nous les plongeons à votre commande.'],
    'fries',
    '/menu',
  ),
  {
    _id: 'tiles-home',
    _type: 'marketingTileGroup',
    tiles: [
      ref('marketingTile', 'tile-double'),
      {
        _type: 'marketingTilePair',
        left: ref('marketingTile', 'tile-sweet'),
        right: ref('marketingTile', 'tile-breakfast'),
      },
      {
        _type: 'marketingTileQuad',
        topLeftTile: ref('marketingTileBasic', 'tile-rewards'),
        topRightTile: ref('marketingTileBasic', 'tile-delivery'),
        bottomLeftTile: ref('marketingTileBasic', 'tile-gift'),
        bottomRightTile: ref('marketingTileBasic', 'tile-near'),
      },
      {
        _type: 'marketingTileList',
        tiles: [ref('marketingTileBasic', 'tile-garden'), ref('marketingTileBasic', 'tile-fries')],
      },
    ],
  },
  {
    _id: 'card-meal',
    _type: 'marketingCard',
    header: t('Make it a meal', 'Faites-en un trio'),
    description: t(
      'With a side and a drink, for less.',
      'Avec un accompagnement et une boisson, pour moins cher.',
    ),
    image: localeImages('combo', t('A meal', 'Un trio')),
    callToAction: action(t('Order', 'Commander'), '/menu'),
    hasCustomColors: true,
    textColor: color('#502314'),
    backgroundColor: color('#F5EBDC'),
    buttonTextColor: color('#FFFFFF'),
    buttonBackgroundColor: color('#D62300'),
    hasTerms: true,
    termsText: rich(t('At participating restaurants.', 'Dans les restaurants participants.')),
    daysOfWeek: [],
    timeRanges: [],
  },
  {
    _id: 'card-weekend',
    _type: 'marketingCard',
    header: t('Shakes for the weekend', 'Des laits frappés pour la fin de semaine'),
    description: t('Cold, thick and pink.', 'Froids, onctueux et roses.'),
    image: localeImages('shakes', t('Two shakes', 'Deux laits frappés')),
    callToAction: action(t('See the menu', 'Voir le menu'), '/menu'),
    hasCustomColors: false,
    hasTerms: false,
    daysOfWeek: ['friday', 'saturday', 'sunday'],
    timeRanges: [{ startTime: '11:00', endTime: '23:00' }],
  },
  {
    _id: 'cards-home',
    _type: 'marketingCardGroup',
    Cards: [ref('marketingCard', 'card-meal'), ref('marketingCard', 'card-weekend')],
  },
  {
    _id: 'alert-holidays',
    _type: 'alert',
    heading: t('Open through the holidays', 'Ouvert pendant les Fêtes'),
    body: t(
      'Some restaurants close earlier on December 24.',
      'Certains restaurants ferment plus tôt le 24 décembre.',
    ),
    learnMoreText: t('Find a restaurant', 'Trouver un restaurant'),
    learnMoreUrl: same('/store-locator'),
  },
  { _id: 'ad-home', _type: 'googleAdSlot', adUnitId: 'home', adSlotSize: '320x50' },
  { _id: 'offers-section', _type: 'offersSection' },
  { _id: 'locked-offers', _type: 'lockedOffers' },
  { _id: 'quests-section', _type: 'questsSection' },
  {
    _id: 'trending',
    _type: 'trending',
    promotions: [
      productRef('item-flame-double'),
      productRef('combo-classic'),
      ref('section', 'section-sweets'),
      {
        _type: 'externalLink',
        _key: 'jobs',
        name: t('Come and work with us', 'Venez travailler avec nous'),
        image: localeImage('hero'),
        imageDescription: t('A burger over the flame', 'Un burger sur la flamme'),
        description: t('We are looking for cooks.', 'Nous cherchons des cuisiniers.'),
        link: same('https://velkaro.example/jobs'),
        url: 'https://velkaro.example/jobs',
      },
    ],
  },
  hero(
    'simple-home-morning',
    ['Good morning, muffin', 'Bon matin, muffin'],
    ['A muffin with egg and cheese', 'Un muffin œuf et fromage'],
    { wide: 'morning', tall: 'morning-tall', color: '#F7B54A' },
    BREAKFAST,
  ),
  hero(
    'simple-home-default',
    ['What are you hungry for?', 'De quoi avez-vous envie?'],
    ['A burger over the flame', 'Un burger sur la flamme'],
    { wide: 'hero', tall: 'hero-tall', color: '#D62300' },
    'All',
  ),
  hero(
    'simple-home-members',
    ['Your usual?', 'Comme d’habitude?'],
    ['A burger with fries and a drink', 'Un burger, des frites et une boisson'],
    { wide: 'hero', tall: 'hero-tall', color: '#D62300', animation: 'hero' },
    'All',
  ),
  {
    _id: 'app-download',
    _type: 'appDownload',
    details: {
      backgroundImage: image('pattern'),
      primaryImage: localeImage('phone'),
      primaryImageDesktop: localeImage('phone'),
      headerSuperText: t('Better in the app', 'Mieux dans l’appli'),
      header: t('Order ahead, skip the line', 'Commandez d’avance, évitez la file'),
      copy: t('And collect points on the way.', 'Et accumulez des points en chemin.'),
      textDecorationLeft: image('fries'),
      textDecorationRight: image('soda'),
      submitButtonText: t('Send me the link', 'Envoyez-moi le lien'),
      androidDownloadLink: 'https://velkaro.example/android',
      androidDownloadImage: localeImage('phone'),
    },
  },
  {
    _id: 'feature-home-page-singleton',
    _type: 'featureHomePage',
    appUnauthenticated: home(
      ...FOR_EVERYONE,
      ['alert', 'alert-holidays'],
      ['marketingTileGroup', 'tiles-home'],
      ['marketingCardGroup', 'cards-home'],
      ['offersSection', 'offers-section'],
    ),
    appAuthenticated: home(
      ...FOR_MEMBERS,
      ['marketingTileGroup', 'tiles-home'],
      ['rewardsSection', 'rewards-featured'],
      ['questsSection', 'quests-section'],
      ['offersSection', 'offers-section'],
      ['lockedOffers', 'locked-offers'],
      ['trending', 'trending'],
      ['googleAdSlot', 'ad-home'],
    ),
    webUnauthenticated: home(...FOR_EVERYONE, ['appDownload', 'app-download']),
    webAuthenticated: home(...FOR_MEMBERS),
  },
  campaign('match-day', { vendor: 'match-day' }),
  campaign('qelbo', { title: 'The team', displayInitialDismissButton: false }),
  campaign('last-summer', { endDate: '2026-01-02' }),
  campaign('no-page', { externalUrl: null }),
];
