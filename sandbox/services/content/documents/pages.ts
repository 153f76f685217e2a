/*
 * Builds the content documents that are not products or offers: static pages, the footer, settings
 * and texts of app features, support topics and restaurants. The small builders at the top and
 * between the lists turn pairs of English and French words into the shapes the helpers of write
 * produce, and the constants below them are put together from those shapes. Documents point at one
 * another by id through ref, so an id written in one place has to be spelled the same where it is
 * referred to. Everything is computed once, when the module loads, and leaves through the single
 * exported list at the end. Some objects are shared by several documents, so none of them should
 * be changed after they are built.
 */
import { restaurants, type Restaurant } from '../../../brand/restaurants';

import { storefrontOf } from '../pictures/storefronts';

import { productRef } from './menu';
import {
  action,
  button,
  file,
  image,
  keyed,
  localeImage,
  pageOf,
  ref,
  rich,
  same,
  t,
  type Stored,
} from './write';

/**
 * Gives both languages the same target, since same(path) copies one path into en and fr; only the
 * words differ. It sets no _key, because callers wrap the result in keyed. A caller that needs
 * another _type spreads the result first and writes its own _type after it.
 */
const link = (text: [string, string], path: string) => ({
  _type: 'linkWidget',
  text: t(...text),
  link: same(path),
});

/**
 * The first entry of each pair is English, the second French. The plain title and path fields
 * repeat the English ones, so 'about' and 'a-propos' give path 'about', localePath.en 'about' and
 * localePath.fr 'a-propos'. keyed copies each widget and adds key-1, key-2 and so on by position,
 * which is why one widget constant can sit on several pages without being altered. Lists nested
 * inside a widget get no keys here. Callers add pageHtml, pageCSS or redirectUrl by spreading the
 * result.
 */
const page = (
  id: string,
  title: [string, string],
  paths: [string, string],
  widgets: object[],
  displayIndex = 0,
): Stored => ({
  _id: id,
  _type: 'staticPage',
  title: title[0],
  path: { _type: 'slug', current: paths[0] },
  localeTitle: t(...title),
  localePath: {
    en: { _type: 'slug', current: paths[0] },
    fr: { _type: 'slug', current: paths[1] },
  },
  displayIndex,
  pageVariables: [],
  widgets: keyed(widgets),
});

/**
 * Each line of the two strings becomes one block of its own, so a line break inside a string
 * always starts a new paragraph, heading or list entry. An empty line would not vanish: it becomes
 * a block with one empty span. Inversion is off by default; a caller that wants it on overrides
 * the field after spreading.
 */
const paragraph = (en: string, fr: string) => ({
  _type: 'localeBlockTextWidget',
  blockTextInversion: false,
  localeBlockTextContent: rich(t(en, fr)),
});

/**
 * localeImage gets one picture name here, so English and French show the same picture. Heading and
 * tagline are plain texts, not rich ones, so marks such as ** would stay in them as typed.
 */
const header = (heading: [string, string], tagline: [string, string], picture: string) => ({
  _type: 'headerWidget',
  headingContent: t(...heading),
  taglineContent: t(...tagline),
  headerImage: localeImage(picture),
});

/**
 * The lines of these template strings must begin at the left margin, because the marks are matched
 * at the very start of a line: an indented "# " would stay in the text of a normal paragraph. The
 * digits before a numbered entry are cut off, so "1. Read what we keep in your account" becomes a
 * block with listItem 'number' and the text alone. The last line splits into three spans, with the
 * link in the middle marked link-1. The French text links to the English path too.
 */
const PRIVACY = paragraph(
  `# What we keep
Your name and address, your orders and how you like them. We need them to:
- hand the right bag to the right guest
- give you back what you paid for, **should anything go wrong**
- tell you when your favourites return
# What we don’t
Card numbers stay with the bank. We sell nothing about you.
# What you can do
1. Read what we keep in your account
2. Ask us to change it
3. Delete your account, and all of it goes
The rest is in our [terms of service](/terms-of-service).`,
  `# Ce que nous gardons
Votre nom et votre adresse, vos commandes et vos goûts. Il nous les faut pour :
- remettre le bon sac à la bonne personne
- vous rembourser **si quelque chose tourne mal**
- vous dire quand vos favoris reviennent
# Ce que nous ne gardons pas
Les numéros de carte restent à la banque. Nous ne vendons rien à votre sujet.
# Ce que vous pouvez faire
1. Lire dans votre compte ce que nous gardons
2. Nous demander de le changer
3. Supprimer votre compte, et tout disparaît
Le reste se trouve dans nos [conditions d’utilisation](/terms-of-service).`,
);
/**
 * Used by several static pages, which is possible because keyed copies the widget before giving it
 * a key. Addresses are stored exactly as written, so the text holds both a path within the app and
 * a full address. In the line that opens with bold words, the split yields an empty first part
 * that is filtered out; the bold part is then span-1, the words after it span-2 and the link
 * span-3 with the mark link-2.
 */
const TERMS = paragraph(
  `# Orders
An order counts once the restaurant has it. Until then you can change it in the [cart](/cart).
# Points
**Points hold for a year** after your last order. How we treat what we know of you is in our [privacy policy](https://www.velkaro.example/privacy-policy).`,
  `# Commandes
Une commande compte dès que le restaurant la reçoit. D’ici là, vous pouvez la changer dans le [panier](/cart).
# Points
**Les points sont valables un an** après votre dernière commande. Ce que nous faisons de vos données est dans notre [politique de confidentialité](https://www.velkaro.example/privacy-policy).`,
);
/**
 * "## " gives an h3 and "# " an h2; the two cannot be confused, since the pattern for "# " wants a
 * space right after the first sign. Each language has six lines and so becomes block-1 to block-6.
 * A bullet with bold words at its end, such as the one about buns, has two spans: the plain words,
 * then the strong ones.
 */
const KITCHEN = paragraph(
  `# Our kitchen
Every patty meets a real flame. We light the grill before the sun is up, and it stays lit until the last guest has gone.
## What goes on it
- Beef from farms that we know by name
- Buns that were dough **this morning**
- Vegetables as they come from the field`,
  `# Notre cuisine
Chaque galette passe sur une vraie flamme. Nous allumons le gril avant le lever du soleil, et il brûle jusqu’au départ du dernier convive.
## Ce qui s’y trouve
- Du bœuf de fermes que nous connaissons par leur nom
- Des pains qui étaient encore de la pâte **ce matin**
- Des légumes comme ils viennent du champ`,
);
/**
 * blockTextInversion has to stand after the spread, or the false that paragraph sets would win.
 * The \n in the quoted strings separates a heading block from a normal one. The same object
 * appears on two pages and takes its key from its place there: key-1 on the accessibility page,
 * key-12 on the page about the restaurants.
 */
const PROMISE = {
  ...paragraph(
    '# Our promise\nIf it isn’t right, we make it again. **No questions.** [Tell us](/support) what happened.',
    '# Notre promesse\nSi ce n’est pas bon, nous recommençons. **Sans question.** [Dites-nous](/support) ce qui s’est passé.',
  ),
  blockTextInversion: true,
};

/** The page's own HTML: a text that opens further, and links into the app, within it and out of it. */
const ACCESSIBILITY_HTML = `<h1>For everybody</h1>
<p>Our restaurants and our app are for all guests. <a href="#help">Get help</a></p>
<details><summary>What the app can do</summary><p class="tall">It reads itself out, and its letters grow with yours.</p></details>
<h2 id="help">Help</h2>
<p>What you tell us stays with us: see the <a href="/privacy-policy">privacy policy</a> and the <a href="https://www.velkaro.example/terms-of-service">terms of service</a>.</p>
<p>We follow <a href="https://guidelines.example/start">these guidelines</a>.</p>`;
/**
 * The class tall belongs to the paragraph inside the details element, so opening its summary makes
 * the page at least 600px longer. The class static-page does not occur in the HTML above; its
 * padding and line height apply only when the element around that HTML carries the class. The h1,
 * a and summary rules name bare elements and reach each one in the document the styles are added
 * to.
 */
const ACCESSIBILITY_CSS = `.static-page { padding: 16px; line-height: 1.5; }
h1 { font-size: 24px; } a { color: rgb(214, 35, 0); } summary { padding: 12px 0; }
.tall { height: 600px; }`;

/** Between them they hold every kind of widget. */
const staticPages: readonly Stored[] = [
  {
    ...page(
      'page-accessibility',
      ['Accessibility', 'Accessibilité'],
      ['accessibility', 'accessibilite'],
      [PROMISE],
    ),
    pageHtml: { _type: 'code', code: ACCESSIBILITY_HTML },
    pageCSS: { _type: 'code', code: ACCESSIBILITY_CSS },
  },
  {
    ...page(
      'page-join',
      ['Our programme', 'Notre programme'],
      ['join', 'adherer'],
      [
        {
          _type: 'fixedCallToActionWidget',
          fixedCallToActionContent: [
            {
              buttonTextAuthenticated: t('See your rewards', 'Voir vos récompenses'),
              buttonTextUnauthenticated: t('Join', 'Adhérer'),
              linkAuthenticated: same('/rewards'),
              linkUnauthenticated: same('/account'),
            },
          ],
        },
      ],
    ),
    pageHtml: {
      _type: 'code',
      code: '<h1>Points for every bite</h1><p>They turn into lunch faster than you think.</p>',
    },
    pageCSS: { _type: 'code', code: '.static-page { padding: 16px; }' },
  },
  {
    ...page('page-old-terms', ['Terms', 'Conditions'], ['old-terms', 'anciennes-conditions'], []),
    redirectUrl: same('https://www.velkaro.example/terms-of-service'),
  },
  {
    ...page('page-circle', ['Help', 'Aide'], ['help', 'aide'], [TERMS]),
    redirectUrl: same('/help'),
  },
  page(
    'page-privacy',
    ['Privacy', 'Confidentialité'],
    ['privacy-policy', 'politique-de-confidentialite'],
    [PRIVACY],
  ),
  page(
    'page-terms',
    ['Terms of service', 'Conditions d’utilisation'],
    ['terms-of-service', 'conditions-utilisation'],
    [TERMS],
  ),
  page(
    'page-rewards-terms',
    ['Rewards terms', 'Conditions des récompenses'],
    ['terms-conditions-rewards', 'conditions-des-recompenses'],
    [TERMS],
  ),
  page(
    'page-about',
    ['About us', 'À propos'],
    ['about', 'a-propos'],
    [
      header(
        ['Over real fire', 'Sur un vrai feu'],
        ['Since the first grill', 'Depuis le premier gril'],
        'hero',
      ),
      { _type: 'anchorLinksWidget', title: t('On this page', 'Sur cette page') },
      { _type: 'anchorWidget', anchorName: t('Our kitchen', 'Notre cuisine') },
      KITCHEN,
      {
        _type: 'imageWidget',
        image: localeImage('burger'),
        imageDescription: t('A Flame Classic', 'Un Classique Flamme'),
        caption: t('Our first one, and still the favourite', 'Notre premier, toujours le préféré'),
        attributionLink: 'https://velkaro.example',
      },
      {
        _type: 'videoWidget',
        video: { en: file('fire'), fr: file('fire') },
        caption: t('The grill at work', 'Le gril à l’œuvre'),
        attributionLink: 'https://velkaro.example',
      },
      { _type: 'youtubeWidget', videoId: 'velkaro-kitchen', videoAutoplay: false },
      {
        _type: 'accordionWidget',
        accordionTitle: t('Questions', 'Questions'),
        accordionContent: [
          {
            collapsedContent: t('Is the beef fresh?', 'Le bœuf est-il frais?'),
            expandedContent: t('It comes in every morning.', 'Il arrive chaque matin.'),
          },
          {
            collapsedContent: t(
              'Can I have my burger without onions?',
              'Puis-je avoir mon burger sans oignons?',
            ),
            expandedContent: t(
              'Yes. Open it on the menu and take away whatever you like.',
              'Oui. Ouvrez-le dans le menu et retirez ce que vous voulez.',
            ),
          },
        ],
      },
      {
        _type: 'previewWidget',
        previewContent: [
          {
            previewImage: localeImage('veggie'),
            titleText: t('Without meat', 'Sans viande'),
            bodyText: t('Beans, beets and oats.', 'Haricots, betteraves et avoine.'),
            linkText: t('See the menu', 'Voir le menu'),
            linkURL: '/menu',
            localizedLinkURL: same('/menu'),
          },
        ],
      },
      {
        _type: 'callToActionWidget',
        callToActionContent: [
          {
            heading: t('Hungry now?', 'Faim?'),
            subheading: t('', ''),
            body: t('Order ahead and skip the line.', 'Commandez d’avance et évitez la file.'),
            buttonText: t('Order', 'Commander'),
            buttonLink: '/menu',
            link: same('/menu'),
            image: localeImage('combo'),
          },
        ],
      },
      { _type: 'anchorWidget', anchorName: t('Our promise', 'Notre promesse') },
      PROMISE,
      {
        _type: 'rewardsCarouselWidget',
        rewardsCarouselTitle: t('What points bring', 'Ce qu’offrent les points'),
        rewardsCarouselDescription: t('A taste of it', 'Un aperçu'),
        rewardCarouselCategories: [ref('rewardCategory', 'rewards-250')],
      },
      { _type: 'webViewWidget', name: 'jobs', url: same('https://velkaro.example/jobs') },
      { _type: 'multiWidget', widget: 'allergens' },
    ],
    1,
  ),
];

/**
 * Nested as a single object in two widgets of the footer, which both hold this same object. It
 * needs no _key, because it is the value of a field and not an entry of a list.
 */
const SOCIAL = {
  _type: 'socialIconsWidget',
  instagramUrl: same('https://velkaro.example/pictures'),
};

/**
 * Rows hold columns, columns hold options, and some options hold links; each of these lists goes
 * through keyed on its own. Counting starts again in every list, so key-1 occurs many times and
 * identifies an entry only within its own list. Inserting an entry shifts the keys of those after
 * it. In the Android link, _type must follow the spread, or it would stay 'linkWidget'. The paths
 * '/about', '/privacy-policy' and '/terms-of-service' match the English slugs of static pages, so
 * a changed slug has to be changed here as well.
 */
const footer: Stored = {
  _id: 'feature-footer-singleton',
  _type: 'featureFooter',
  rows: keyed([
    {
      columns: keyed([
        {
          options: keyed([
            {
              _type: 'verticalLinkListWithHeaderWidget',
              header: t('About', 'À propos'),
              linkWidgets: keyed([link(['Our story', 'Notre histoire'], '/about')]),
            },
            { _type: 'textWidget', text: t('Over real fire', 'Sur un vrai feu') },
            {
              _type: 'textWidgetWithUrl',
              text: t('Work with us', 'Travailler avec nous'),
              url: same('https://velkaro.example/jobs'),
            },
            {
              _type: 'verticalLinkListWidget',
              linkWidgets: keyed([link(['Privacy', 'Confidentialité'], '/privacy-policy')]),
            },
          ]),
        },
        {
          options: keyed([
            {
              _type: 'highlightedVerticalLinkListWidget',
              header: t('Get the app', 'Obtenir l’appli'),
              subheader: t('Order ahead', 'Commandez d’avance'),
              highlightedLinks: keyed([
                {
                  ...link(['For Android', 'Pour Android'], 'https://velkaro.example/android'),
                  _type: 'highlightedLinkWidget',
                },
              ]),
            },
            {
              _type: 'horizontalLinkListWidget',
              linkWidgets: keyed([link(['Terms', 'Conditions'], '/terms-of-service')]),
            },
            {
              _type: 'imageWidget',
              image: localeImage('logo'),
              imageDescription: same('Velkaro'),
              caption: t('', ''),
            },
            {
              _type: 'socialIconsWithHeaderWidget',
              header: t('Follow us', 'Suivez-nous'),
              socialIconsWidget: SOCIAL,
            },
            {
              _type: 'wordmarkAndSocialIcons',
              socialIconsWidget: SOCIAL,
            },
            { _type: 'copyrightAndLanguageSelector', copyrightText: same('© Velkaro') },
          ]),
        },
      ]),
    },
  ]),
};

/**
 * These texts go into two documents. The disclaimers document spreads the object, so the keys here
 * are its field names, and renaming one renames the field there. The app data document picks them
 * one by one under longer names, for example calorie as calorieDisclaimer. Only calorie is rich
 * text with blocks; the others are plain pairs of strings, and readers of either document get them
 * in that form.
 */
const legal = {
  price: t('Prices differ between restaurants.', 'Les prix varient selon les restaurants.'),
  images: t(
    'Pictures show a serving suggestion.',
    'Les images montrent une suggestion de présentation.',
  ),
  copyrightAndTrademark: same('© Velkaro'),
  reservedRights: t('All rights reserved.', 'Tous droits réservés.'),
  calorie: rich(
    t(
      '2,000 calories a day is used for general nutrition advice, but calorie needs vary.',
      'Les adultes et les jeunes ont besoin en moyenne de 2 000 calories par jour; les besoins varient.',
    ),
  ),
};

/**
 * One object serves both the app data and the mobile navigation, so an edit here changes both
 * menus. The entries are of two kinds: a section with a name and pages of its own, and direct
 * references to a page. ref only pairs a type with an id and looks nothing up, so 'page-about',
 * 'page-privacy' and 'page-terms' must stay equal to the ids given to page. The order of the list
 * is the order in which the entries are stored.
 */
const aboutMenu = {
  name: t('About', 'À propos'),
  pages: [
    {
      _type: 'navigationSection',
      name: t('Good to know', 'Bon à savoir'),
      pages: [ref('staticPage', 'page-nutrition'), ref('staticPage', 'page-rewards-terms')],
    },

    ref('staticPage', 'page-about'),
    ref('staticPage', 'page-privacy'),
    ref('staticPage', 'page-terms'),
  ],
};

/**
 * Supplies just the two texts that the settings have in common, to be spread into an entry. The
 * entry itself names its _type and the fields that hold its keys, and these differ by kind:
 * emailKey and pushKey for the combined one, one of the two for the single channels, and key for
 * the boolean, enum and privacy ones.
 */
const optIn = (name: [string, string], description: [string, string]) => ({
  name: t(...name),
  description: t(...description),
});

/** Its texts have the styles of full-screen pages: a headline and a line below. */
function onboardingScreen(
  _id: string,
  title: [string, string],
  text: [string, string],
  picture: string,
  path: string,
): Stored {
  // Joining title and text with a line break makes rich return exactly two blocks per language:
  // 'Order ahead' becomes block-1 and 'Pick a restaurant and skip the line.' block-2. Neither
  // string may contain a line break itself, as that would add a third block and push the text out
  // of second place.
  const lines = rich(t(`${title[0]}\n${text[0]}`, `${title[1]}\n${text[1]}`));
  // rich knows only the styles h2, h3 and normal, so the two styles for these screens are set
  // afterwards. Each style stands after the spread to replace the one rich chose, while key, spans
  // and link marks are kept. Only the first two blocks are taken; anything beyond them would be
  // dropped.
  const dress = ([headline, line]: typeof lines.en) => [
    { ...headline, style: 'headline5' },
    { ...line, style: 'body1' },
  ];
  // Spreading lines keeps the _type of the rich text, and the dressed blocks then replace en and
  // fr. The title is used twice, as the headline and as the description of the picture. The button
  // has the same label on each screen and one path for both languages.
  return {
    _id,
    _type: 'imageWithHeaderAndText',
    image: localeImage(picture),
    imageDescription: t(...title),
    textContent: { ...lines, en: dress(lines.en), fr: dress(lines.fr) },
    buttonAction: action(t('Go on', 'Continuer'), path),
  };
}

/**
 * Documents for single features, each with a fixed id, together with the onboarding screens. An
 * onboarding document holds only references, in the order the screens are listed: order, push,
 * points for a new user, and favorites alone for an existing one. The calls of onboardingScreen
 * further down create the documents with those ids, so both places must change together. In the
 * partner document, termsAndConditions takes only the English blocks through .en, while the
 * seasonal terms keep both languages. Several titles and descriptions there are plain strings
 * instead of pairs.
 */
const featurePages: readonly Stored[] = [
  {
    _id: 'feature-account-singleton',
    _type: 'featureAccount',
    emailAndPushOptInSettings: keyed([
      {
        _type: 'optInSettingEmailAndPush',
        emailKey: 'marketingEmail',
        pushKey: 'marketingPush',
        ...optIn(
          ['Offers and news', 'Offres et nouvelles'],
          ['What is new, now and then.', 'Les nouveautés, de temps en temps.'],
        ),
      },
      {
        _type: 'optInSettingPush',
        pushKey: 'orderPush',
        ...optIn(
          ['Your orders', 'Vos commandes'],
          ['When your food is ready.', 'Quand votre repas est prêt.'],
        ),
      },
      {
        _type: 'optInSettingBoolean',
        key: 'marketingSms',
        ...optIn(
          ['Text messages', 'Messages texte'],
          ['Two a week at the most.', 'Deux par semaine au plus.'],
        ),
      },
      {
        _type: 'optInSettingEnum',
        key: 'favoriteTime',
        enumStrings: ['breakfast', 'lunch', 'dinner'],
        ...optIn(
          ['When you like to eat', 'Quand vous aimez manger'],
          ['So that we write at the right time.', 'Pour vous écrire au bon moment.'],
        ),
      },
      {
        _type: 'optInPrivacyPreferences',
        key: 'privacy',
        ...optIn(
          ['Privacy', 'Confidentialité'],
          ['What we may remember.', 'Ce que nous pouvons retenir.'],
        ),
        view: t('Change', 'Modifier'),
      },
      {
        _type: 'optInSettingEmail',
        emailKey: 'receiptEmail',
        ...optIn(
          ['Receipts', 'Reçus'],
          ['By e-mail after each order.', 'Par courriel après chaque commande.'],
        ),
      },
    ]),
  },
  {
    _id: 'feature-account-form-singleton',
    _type: 'featureAccountForm',
    postalOrZipDisclaimer: t(
      'It tells us which offers there are near you.',
      'Il nous indique les offres près de chez vous.',
    ),
    activeCampaigns: [],
  },
  {
    _id: 'feature-account-delete-page-singleton',
    _type: 'featureAccountDeletePage',
    headerText: t('Delete your account', 'Supprimer votre compte'),
    content: rich(
      t(
        'Your points and orders go with it. This can’t be undone.',
        'Vos points et vos commandes disparaîtront. C’est irréversible.',
      ),
    ),
    confirmButtonText: t('Delete', 'Supprimer'),
    cancelButtonText: t('Keep my account', 'Garder mon compte'),
    errorText: t(
      'That didn’t work. Please try again.',
      'Ça n’a pas fonctionné. Veuillez réessayer.',
    ),
  },
  {
    _id: 'feature-donation-singleton',
    _type: 'featureDonation',
    donationItemList: [productRef('item-donation'), productRef('item-donation-large')],
    header: t('A meal for a neighbour?', 'Un repas pour un voisin?'),
    subtitle: t(
      'Every dollar goes to the food bank next door.',
      'Chaque dollar va à la banque alimentaire du quartier.',
    ),
  },
  {
    _id: 'feature-foodware-singleton',
    _type: 'featureFoodware',
    title: t('Do you need a bag?', 'Avez-vous besoin d’un sac?'),
    description: rich(t('We only pack one when you ask.', 'Nous n’en mettons un que sur demande.')),
    items: [productRef('item-bag')],
  },
  {
    _id: 'app-data',
    _type: 'appData',
    aboutMenuEntries: aboutMenu,
    calorieDisclaimer: legal.calorie,
    priceDisclaimer: legal.price,
    imagesDisclaimer: legal.images,
    copyrightAndTrademarkDisclaimer: legal.copyrightAndTrademark,
    reservedRightsDisclaimer: legal.reservedRights,
  },
  {
    _id: 'feature-disclaimers-singleton',
    _type: 'featureDisclaimers',
    ...legal,
    superUpsell: rich(t('While it lasts.', 'Jusqu’à épuisement.')),
    itemAvailability: t(
      'Not every restaurant makes everything.',
      'Certains produits ne sont pas offerts partout.',
    ),
    phoneNumber: t('For questions about your order.', 'Pour toute question sur votre commande.'),
    country: t('Your account belongs to one country.', 'Votre compte est rattaché à un pays.'),
    offers: t('At participating restaurants.', 'Dans les restaurants participants.'),
    communicationPreferencesBlock: rich(
      t('You can change this at any time.', 'Vous pouvez changer cela à tout moment.'),
    ),
    signUpDisclaimers: t(
      'By signing up you accept our terms of service and our privacy policy.',
      'En vous inscrivant, vous acceptez nos conditions d’utilisation et notre politique de confidentialité.',
    ),
    signUpMarketDisclaimers: t(
      'You must be at least 13 years old.',
      'Vous devez avoir au moins 13 ans.',
    ),
    deliveryDisclaimer: t('Delivered by our partners.', 'Livré par nos partenaires.'),
    deliveryLogo: localeImage('scooter'),
  },
  {
    _id: 'feature-layout-singleton',
    _type: 'featureLayout',
    defaultHeroImage: localeImage('hero'),
    loadingGraphics: {
      cartInitialLoader: {
        desktopGraphic: image('bag'),
        mobileGraphic: image('bag'),
        title: t('One moment', 'Un instant'),
        text: t('We are checking your order.', 'Nous vérifions votre commande.'),
      },
    },
    geolocationModalImage: localeImage('place'),
    appleWalletImage: localeImage('gift-card'),
    googlePayImage: localeImage('gift-card'),
    giftCardImage: localeImage('gift-card'),
    giftCardTextImage: localeImage('logo'),
  },
  {
    _id: 'feature-geolocation-map-markers-singleton',
    _type: 'featureGeolocationMapMarkers',
    driverIcon: localeImage('scooter'),
  },
  {
    _id: 'feature-navigation-singleton',
    _type: 'featureNavigation',
    navigationMobile: { _type: 'navigationMobile', _key: 'mobile', aboutMenuEntries: aboutMenu },
  },
  {
    _id: 'onboarding-android',
    _type: 'featureOnboarding',
    channel: 'android',
    triggerRule: 'firstAppLoadNewUser',
    screens: ['onboarding-order', 'onboarding-push', 'onboarding-points'].map((id) =>
      ref('imageWithHeaderAndText', id),
    ),
  },
  {
    _id: 'onboarding-android-existing',
    _type: 'featureOnboarding',
    channel: 'android',
    triggerRule: 'firstAppLoadExistingUser',
    screens: [ref('imageWithHeaderAndText', 'onboarding-favorites')],
  },
  onboardingScreen(
    'onboarding-order',
    ['Order ahead', 'Commandez d’avance'],
    ['Pick a restaurant and skip the line.', 'Choisissez un restaurant et évitez la file.'],
    'phone-tall',
    '/OS/continue',
  ),
  onboardingScreen(
    'onboarding-push',
    ['Hot when you come', 'Chaud à votre arrivée'],
    ['We tell you when your food is ready.', 'Nous vous disons quand votre repas est prêt.'],
    'bag-tall',
    '/OS/push',
  ),
  onboardingScreen(
    'onboarding-points',
    ['Collect points', 'Accumulez des points'],
    ['And turn them into lunch.', 'Et échangez-les contre un dîner.'],
    'crown-tall',
    '/OS/continue',
  ),
  onboardingScreen(
    'onboarding-favorites',
    ['Your favourites, kept', 'Vos favoris, gardés'],
    ['Press the heart of what you like.', 'Touchez le cœur de ce que vous aimez.'],
    'burger-tall',
    '/menu/favorites',
  ),
  {
    _id: 'marquell-singleton',
    _type: 'marquell',
    logo: localeImage('partner'),
    badge: localeImage('partner'),
    landingPage: {
      linkedHeaderImage: localeImage('partner'),
      onLinkingHeaderImage: localeImage('partner'),
      defaultHeaderImage: localeImage('partner'),
      termsAndConditions: rich(
        t('For members of both programmes.', 'Pour les membres des deux programmes.'),
      ).en,
    },
    marquellPlusUrl: pageOf('/partner/plus'),
    marquellPromotionUrl: pageOf('/partner/plus?promotion='),
    marquellUnlinkUrl: pageOf('/partner/unlink'),
    offersIds: {
      dailyOfferLoyaltyEngineId: 'engine-offer-duo',
      dailyOfferSanityId: 'offer-duo',
      quarterlyOfferEngineId: 'engine-offer-thanks',
      quarterlyOfferSanityId: 'offer-thanks',
    },
    location: {
      picture: localeImage('place'),
      title: 'Your accounts are linked',
      description: 'Share your location to see which restaurants near you take your offers.',
      shareLocationButton: button(t('Share location', 'Partager la position'), '/store-locator'),
      notShareLocationButton: button(t('Not now', 'Pas maintenant'), '/'),
    },
    welcomeBack: {
      title: 'Welcome back',
      description: 'Link your membership with {accountEmail}?',
      linkButton: button(t('Link accounts', 'Lier les comptes'), '/partnerships'),
      notLinkButton: button(t('Use another account', 'Utiliser un autre compte'), '/'),
    },
    partnershipPage: { distributionOfferDate: '2026-01-01' },
    seasonalPromoConfig: {
      badge: 'New',
      configOffers: [ref('configOffer', 'offer-thanks')],
      logo: localeImage('partner'),
      terms: rich(t('One for each member.', 'Une par membre.')),
    },
  },
];

/** Animations of the app's loaders, and the pictures that stand in for them. */
const STATIC_IMAGES: Record<string, { animation?: string; picture?: string }> = {
  'store-locator-loader': { animation: 'pin' },
  'pull-down-to-reload': { animation: 'flame' },
  'pull-down-reloading': { animation: 'flame' },
  'payment-success-loader': { animation: 'tick' },
  'payment-processing-loader': { animation: 'dots' },
  'loyalty-opt-in-animation': { animation: 'confetti' },
  'favorite-loader': { animation: 'heart' },
  'dot-loader': { animation: 'dots' },
  'confetti-fries': { animation: 'confetti' },
  'full-screen-cart-loader': { animation: 'flame' },
  'vizira-bounce-loader': { animation: 'flame' },
  'location-permissions': { picture: 'place' },
  'marquell-location': { picture: 'place' },
  'confetti-rewards-button': { animation: 'confetti' },
};

/**
 * Turns the table into a list, with each key as uniqueId, so an id cannot occur twice. A row names
 * an animation or a picture, and the && leaves the other field undefined, which JSON.stringify
 * omits. For example, 'dot-loader' gets a lottie that refers to file-dots and no image, while
 * 'location-permissions' gets the image of 'place' and no lottie. Several ids may share one
 * animation.
 */
const staticImages: Stored = {
  _id: 'feature-static-images-singleton',
  _type: 'featureStaticImages',
  staticImagesList: Object.entries(STATIC_IMAGES).map(([uniqueId, { animation, picture }]) => ({
    uniqueId,
    lottie: animation && file(animation),
    image: picture && image(picture),
  })),
};

/**
 * Two flags are derived from the id, so renaming a subject can change its behaviour.
 * 'support-order-app' begins with 'support-order' and has the forward to orders set to true;
 * 'support-visit' has both flags false; only 'support-points' turns on the service mode selector.
 * A new subject about orders needs that same beginning. The dates and the revision are constants,
 * so the document is the same on each run. Each subject carries the same single question and
 * answer.
 */
const supportSubject = (id: string, name: [string, string], issue: string): Stored => ({
  _id: id,
  _type: 'supportSubcategory',
  _createdAt: '2026-01-01T00:00:00Z',
  _updatedAt: '2026-01-01T00:00:00Z',
  _rev: '1',
  name: t(...name),
  knowledgeForceIssueId: issue,
  supportSubcategoryForwardToOrders: id.startsWith('support-order'),
  supportSubcategoryServiceModeSelector: id === 'support-points',
  supportSubcategoryFaqs: [
    {
      supportFaqTitle: t('How long does an answer take?', 'Quand aurai-je une réponse?'),
      supportFaqContent: rich(t('A day at the most.', 'Un jour au plus.')),
      supportFaqMParticleEvent: 'support-answer-time',
    },
  ],
});

/**
 * Takes the ids of subjects, not the documents, and turns them into references in the given order.
 * Each id must belong to a document made by supportSubject. The restaurant selector hangs on the
 * exact id 'support-restaurants', so renaming that group would switch it off.
 */
const supportGroup = (id: string, name: [string, string], subjects: string[]): Stored => ({
  _id: id,
  _type: 'supportCategoryGroup',
  name: t(...name),
  showRestaurantSelector: id === 'support-restaurants',
  supportSubcategories: subjects.map((subject) => ref('supportSubcategory', subject)),
});

/**
 * Three levels joined by id: the support data refers to groups, and groups refer to subjects.
 * 'support-order-never' and 'support-order-missing' are referred to twice, from their group and
 * directly from the support data as the subjects for deliveries, so renaming either means changing
 * its own entry and both references. 'support-orders' is likewise named both in the list of groups
 * and as the group for ordering issues.
 */
const supportDocuments: readonly Stored[] = [
  supportSubject(
    'support-order-missing',
    ['Something was missing', 'Il manquait quelque chose'],
    '101',
  ),
  supportSubject(
    'support-order-never',
    ['My delivery never came', 'Ma livraison n’est jamais arrivée'],
    '102',
  ),
  supportSubject(
    'support-order-app',
    ['The app didn’t take my order', 'L’appli n’a pas pris ma commande'],
    '103',
  ),
  supportSubject('support-visit', ['My visit to a restaurant', 'Ma visite au restaurant'], '201'),
  supportSubject('support-points', ['My points', 'Mes points'], '301'),
  supportGroup(
    'support-orders',
    ['Orders', 'Commandes'],
    ['support-order-missing', 'support-order-never', 'support-order-app'],
  ),
  supportGroup('support-restaurants', ['Restaurants', 'Restaurants'], ['support-visit']),
  supportGroup('support-rewards', ['Rewards', 'Récompenses'], ['support-points']),
  {
    _id: 'support-data-singleton',
    _type: 'supportData',
    supportCategoryGroups: ['support-orders', 'support-restaurants', 'support-rewards'].map((id) =>
      ref('supportCategoryGroup', id),
    ),
    deliveryNeverArriveSubcategory: ref('supportSubcategory', 'support-order-never'),
    deliveryMissingItemsSubcategory: ref('supportSubcategory', 'support-order-missing'),
    orderingIssuesCategoryGroup: ref('supportCategoryGroup', 'support-orders'),
    supportDataFaqs: [
      {
        supportFaqTitle: t('Can I change my order?', 'Puis-je modifier ma commande?'),
        supportFaqContent: rich(
          t(
            'Until the restaurant has it. After that, call them.',
            'Tant que le restaurant ne l’a pas. Ensuite, appelez-le.',
          ),
        ),
        supportFaqMParticleEvent: 'support-change-order',
      },
    ],
  },
];

/**
 * Decides both the flags and the opening hours of a restaurant, which keeps the two in step:
 * without 'DELIVERY' among its modes, hasDelivery is false and deliveryHours is undefined. The
 * type of mode is taken from the entries of Restaurant's modes, so it follows any change made
 * there.
 */
const has = ({ modes }: Restaurant, mode: Restaurant['modes'][number]) => modes.includes(mode);

/**
 * These strings become the beginnings of field names, so their spelling is part of the stored
 * document: 'thr' leads to thrOpen and thrClose. Changing one renames two fields in each set of
 * hours.
 */
const DAYS = ['sun', 'mon', 'tue', 'wed', 'thr', 'fri', 'sat'];
/**
 * Every day runs from 06:00 to 23:00, not round the clock. flatMap is needed because each day
 * yields two pairs and Object.fromEntries wants one flat list: seven days give 14 pairs, from
 * sunOpen to satClose. Restaurants and their modes share this one object, so altering it for one
 * of them would alter it for all.
 */
const allDay = {
  _type: 'hoursOfOperation',
  ...Object.fromEntries(
    DAYS.flatMap((day) => [
      [`${day}Open`, '06:00'],
      [`${day}Close`, '23:00'],
    ]),
  ),
};

/** What the editors know of a restaurant; how it stands now is the gateway's to tell. */
const restaurantDocument = (one: Restaurant): Stored => ({
  _id: one.id,
  _type: 'restaurant',
  number: one.number,
  name: one.name,
  environment: 'PROD',
  status: 'Open',
  hasLoyalty: true,
  isNonTraditional: one.name === 'Airport',
  accessInstructions: one.name === 'Airport' ? 'Past security, by gate D30' : '',
  deliveryHours: has(one, 'DELIVERY') ? allDay : undefined,
  diningRoomHours: has(one, 'EAT_IN') ? allDay : undefined,
  driveThruHours: has(one, 'DRIVE_THRU') ? allDay : undefined,
  mobileOrderDriveThruHours: has(one, 'MOBILE_ORDER_DRIVE_THRU') ? allDay : undefined,
  email: [`${one.number}@restaurants.velkaro.example`],
  franchiseGroupId: '100',
  franchiseGroupName: `Velkaro ${one.region}`,
  frontCounterClosed: false,
  hasBreakfast: true,
  hasDineIn: has(one, 'EAT_IN'),
  hasDelivery: has(one, 'DELIVERY'),
  hasDriveThru: has(one, 'DRIVE_THRU'),
  hasMobileOrderDriveThru: has(one, 'MOBILE_ORDER_DRIVE_THRU'),
  hasMobileOrdering: one.hasMobileOrdering,
  hasParking: has(one, 'CURBSIDE'),
  hasPlayground: false,
  hasTakeOut: has(one, 'TAKEOUT'),
  hasWifi: true,
  isDarkKitchen: false,
  isHalal: false,
  isOrderEtaEnabled: true,
  latitude: one.latitude,
  longitude: one.longitude,
  mobileOrderingStatus: 'dev',
  phoneNumber: one.phoneNumber,
  pos: { _type: 'restaurantPos', vendor: one.vendor },
  physicalAddress: {
    _type: 'physicalAddress',
    ...one.address,
    address2: '',
    country: one.region === 'US' ? 'USA' : 'Canada',
  },
  posRestaurantId: `pos-${one.number}`,
  restaurantImage: { asset: image(storefrontOf(one)).asset },
  amenities: [{ name: t('Free Wi-Fi', 'Wi-Fi gratuit') }],
  timezone: one.timezone,
});

/**
 * Joins lists by spreading them and adds the footer and the static images as single documents.
 * Nothing here merges or rejects documents with equal ids, so each _id, including those of the
 * restaurants, has to be unique. Each restaurant becomes one document: region 'US' gives the
 * country 'USA' and any other region 'Canada', and the name 'Airport' alone sets isNonTraditional
 * and the access instructions. address2 is written after the spread address, so it is empty
 * whatever the address holds.
 */
export const pageDocuments: readonly Stored[] = [
  ...staticPages,
  footer,
  ...featurePages,
  staticImages,
  ...supportDocuments,
  ...restaurants.map(restaurantDocument),
];
