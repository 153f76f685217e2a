/*
 * Turns the brand's rewards and quests into one flat list of content documents with English and
 * French text. Small builders shape the parts that recur, larger constants hold whole screens, and
 * the exported array gathers them with the documents written in place. Documents point at one
 * another by type and id, given as plain strings and sometimes naming entries of the marketing
 * list, so a renamed id must be renamed wherever it is referred to. Everything is built once,
 * while the module loads: constants must stand above the code that runs with them, and an empty
 * reward list throws at import.
 */
import { quests, rewards } from '../../../brand/loyalty';
import { findProduct } from '../../../brand/menu';
import { vendorConfigsOf } from '../../../brand/vendor-configs';

import { productRef } from './menu';
import {
  action,
  button,
  ground,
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
 * Falls back to the burger both for a product that isn't found and for one without a picture, so
 * callers get a picture name either way. Only null and undefined trigger the fallback; an empty
 * string would pass through.
 */
const pictureOf = (product: string) => findProduct(product)?.picture ?? 'burger';

/**
 * Kept as a plain pair of texts, one for each language. `describe` wraps it with `rich` for each
 * reward, so a change of wording here reaches all of them.
 */
const HOW = t(
  'Choose it here, then order in the app or show your code at the counter.',
  'Choisissez-la ici, puis commandez dans l’appli ou montrez votre code au comptoir.',
);

/**
 * Holds the fields that a `reward` and a `configReward` have in common. It sets neither `_id` nor
 * `_type`, so the caller must add both. `reward.id` goes into `loyaltyEngineId`, while the
 * documents are named and referred to by `contentId`; swapping the two would break the references.
 * The picture, the incentive and the vendor configs all come from the same `reward.product`, which
 * keeps them in step. `productRef` is spread after `_key`, so a `_key` in its result would replace
 * the one given here.
 */
const describe = (reward: (typeof rewards)[number]) => ({
  loyaltyEngineId: reward.id,
  name: reward.name,
  incentiveNotInMenu: false,
  description: rich(t('Yours for your points.', 'À vous, pour vos points.')),
  mobileOrderOnly: false,
  moreInfo: rich(
    t(
      'One for each order. Points can’t be paid out.',
      'Une par commande. Les points ne sont pas monnayables.',
    ),
  ),
  howToRedeem: rich(HOW),
  backgroundImage: image('pattern'),
  image: localeImage(pictureOf(reward.product)),
  imageDescription: reward.name,
  incentives: [{ _key: 'incentive', ...productRef(reward.product) }],
  vendorConfigs: vendorConfigsOf(reward.product),
});

/** Each is named by the points that its rewards cost. */
const categories = [...new Set(rewards.map(({ points }) => points))].map((cost) => ({
  id: `rewards-${cost}`,
  label: same(String(cost)),
  rewards: rewards.filter(({ points }) => points === cost),
}));

/**
 * Refers to rewards by `contentId`, the value that `loyaltyDocuments` uses as their `_id`. The
 * order of the list is kept, so callers choose and sort before they call: the carousel passes the
 * first three, a category passes the rewards of one cost.
 */
const rewardRefs = (list: typeof rewards) => list.map(({ contentId }) => ref('reward', contentId));

/**
 * The path does two jobs: it is where the button leads, and without its first character it ends
 * the id. `/menu` gives `empty-state-menu` and `/account` gives `empty-state-account`, the ids
 * that `loyaltyScreens` refers to. Changing a path therefore changes the id too, and those
 * references must follow. The path has to start with a slash, or its first letter is lost, and two
 * states with the same path would get the same id.
 */
const emptyState = (title: [string, string], description: [string, string], path: string) => ({
  _id: `empty-state-${path.slice(1)}`,
  _type: 'emptyState',
  headerText: t(...title),
  logo: localeImages('logo'),
  backgroundImage: ground('pattern'),
  image: localeImages('crown'),
  description: rich(t(...description)),
  buttonAction: action(t('Start now', 'Commencer'), path),
});

/**
 * Only the reason differs between callers; the title is a default and both ways out are fixed. The
 * delivery case replaces the title by setting its own after spreading this result. Set before the
 * spread, it would be overwritten by the default.
 */
const notAvailable = (why: [string, string]) => ({
  image: localeImages('empty'),
  title: t('No points here', 'Pas de points ici'),
  description: t(...why),
  firstButtonText: t('Other restaurants', 'Autres restaurants'),
  firstRedirectPath: same('/store-locator'),
  secondButtonText: t('See the menu', 'Voir le menu'),
  secondRedirectPath: same('/menu'),
});

/**
 * Serves the three outcomes of a short code: used, payment failed and paid. The action button
 * leads to `/rewards` in each of them, so an outcome that should lead elsewhere needs a further
 * parameter. The question about replacing a code isn't built here, as it has a confirm and a
 * discard button and no pictures.
 */
const dialog = (header: [string, string], body: [string, string]) => ({
  image: localeImages('crown'),
  headerImage: localeImages('logo'),
  header: t(...header),
  body: t(...body),
  actionButton: button(t('Continue', 'Continuer'), '/rewards'),
  dismissButtonText: t('Not now', 'Pas maintenant'),
});

/**
 * Shared by the invitation to join and by its error state, so the error also offers the join
 * button and the note about leaving. That makes a second try possible from the same layout. The
 * loading state is written out separately because it has just a title and a description, with
 * nothing to press.
 */
const optIn = (title: [string, string], description: [string, string]) => ({
  image: localeImages('crown'),
  title: t(...title),
  description: t(...description),
  buttonText: t('Join', 'Adhérer'),
  blockText: rich(t('You can leave at any time.', 'Vous pouvez vous retirer à tout moment.')),
});

/**
 * Carries its own `_type`, so it can be set directly as the `link` of a button widget. The QR code
 * part of `claimPoints` writes the same three fields by hand; a change to the shape has to be made
 * there as well.
 */
const linkWidget = (text: [string, string], path: string) => ({
  _type: 'linkWidget',
  text: t(...text),
  link: same(path),
});

/**
 * Fills the how-to, success and error contents of the QR and short code widget in `OLDER_WIDGETS`.
 * They differ by title alone: details, picture and button are shared, so editing the details
 * changes all three.
 */
const codeNotice = (title: [string, string]) => ({
  title: t(...title),
  details: rich(t('Show the code before you pay.', 'Montrez le code avant de payer.')),
  image: image('receipt'),
  buttonCtaLabel: t('All right', 'D’accord'),
});

/** Widgets of earlier designs, which some restaurants' screens still use. */
const OLDER_WIDGETS = [
  { _type: 'loyaltyLegacyShortCodeWidget', componentKey: 'legacyShortCodeWidget' },
  { _type: 'loyaltyQRScanHeaderWidget', componentKey: 'qrScanHeaderWidget' },
  { _type: 'loyaltyQRScanButtonWidget', componentKey: 'qrScanButtonWidget' },
  {
    _type: 'loyaltyQRCodeWidget',
    componentKey: 'qrCodeWidget',
    title: t('Scan this', 'Numérisez ceci'),
    subtitle: t('Before you pay.', 'Avant de payer.'),
    expirationMessage: t('This code has run out.', 'Ce code est expiré.'),
    phoneNumberTextMessage: t('Or tell your phone number.', 'Ou donnez votre numéro de téléphone.'),
  },
  {
    _type: 'loyaltyQRAndShortCodeWidget',
    componentKey: 'qrAndShortCodeWidget',
    title: t('Your code', 'Votre code'),
    shortCodeText: t('Tell this code', 'Donnez ce code'),
    shortCodeExpirationTitle: t('This code has run out', 'Ce code est expiré'),
    shortCodeExpirationButtonCtaLabel: t('New code', 'Nouveau code'),
    qrAndShortCodeHowToEarnModalContent: codeNotice(['How to collect', 'Comment accumuler']),
    qrAndShortCodeSuccessModalContent: codeNotice(['Points collected', 'Points accumulés']),
    qrAndShortCodeErrorModalContent: codeNotice(['That didn’t work', 'Ça n’a pas fonctionné']),
  },
];

/**
 * One document with a fixed id that holds the texts and widgets of the loyalty screens. Widgets
 * stand in arrays, so moving an entry changes the order in the content. References need the right
 * type as well as the right id: `tiles-home`, `tile-rewards` and `tile-delivery` live in the
 * marketing list, while the empty states and `rewards-featured` are made further down. The
 * carousel takes up to three rewards and copes with fewer, but the notifications read
 * `rewards[0]!.contentId`, which throws on an empty list. Both not-enrolled states, mobile and
 * otherwise, share `empty-state-account`.
 */
const loyaltyScreens: Stored = {
  _id: 'feature-loyalty-ui-singleton',
  _type: 'loyaltyUI',
  featuredRewards: ref('rewardsSection', 'rewards-featured'),
  rewardsLogo: localeImage('logo', 'logo-fr'),
  rewardsLogoInverted: localeImage('logo-inverted', 'logo-inverted-fr'),
  rewardsLearnMoreIcon: localeImage('crown'),
  imageBackground: ground('pattern'),
  noRewardPoints: ref('emptyState', 'empty-state-menu'),
  notEnrolledState: ref('emptyState', 'empty-state-account'),
  notEnrolledStateMobile: ref('emptyState', 'empty-state-account'),
  loyaltyNotAvailableAtDeliveryMode: {
    ...notAvailable([
      'A delivery brings its points by itself. Pick your order up to use the code.',
      'Une livraison donne ses points d’elle-même. Passez prendre votre commande pour utiliser le code.',
    ]),
    title: t('The code is for pickup', 'Le code sert à la cueillette'),
  },
  loyaltyNotAvailableAtThisRestaurant: notAvailable([
    'This restaurant doesn’t take part yet.',
    'Ce restaurant ne participe pas encore.',
  ]),
  loyaltyDashboard: {
    widgets: keyed([
      { _type: 'loyaltyGreetingWidget', componentKey: 'greetingWidget' },
      {
        _type: 'loyaltyPointsMeterWidget',
        componentKey: 'pointsMeterWidget',
        imageBackground: ground('pattern'),
        ctaButton: button(t('See rewards', 'Voir les récompenses'), '/rewards'),
      },
      {
        _type: 'featuredRewardsCarouselWidget',
        componentKey: 'featuredRewardsCarouselWidget',
        label: t('Picked for you', 'Choisi pour vous'),
        rewards: rewardRefs(rewards.slice(0, 3)),
      },
      {
        _type: 'loyaltyMarketingTileGroupWidget',
        componentKey: 'marketingTileGroupWidget',
        marketingTileWidgetTitle: t('New this week', 'Nouveau cette semaine'),
        marketingTileGroup: ref('marketingTileGroup', 'tiles-home'),
      },
      { _type: 'rewardsListWidget', componentKey: 'rewardsListWidget' },
      { _type: 'loyaltyLogoWidget', componentKey: 'logoWidget' },
      { _type: 'loyaltyPointsAndRewardsWidget', componentKey: 'pointsAndRewardsWidget' },
      { _type: 'loyaltyQuestsTileWidget', componentKey: 'questsTileWidget' },
      { _type: 'loyaltyQuestsWidget', componentKey: 'questsWidget' },
      {
        _type: 'loyaltyTiersWidget',
        componentKey: 'tiersWidget',
        sortByPointValue: true,
        title: t('What points bring', 'Ce qu’offrent les points'),
      },
      {
        _type: 'loyaltyNotificationsWidget',
        componentKey: 'notificationsWidget',
        title: t('News', 'Nouvelles'),
        notifications: [
          ref('reward', rewards[0]!.contentId),
          ref('systemwideOffer', 'offer-two-off'),
          ref('systemwidePromotion', 'promotion-double-points'),
        ],
      },
      { _type: 'loyaltyHistoryWidget', componentKey: 'historyWidget' },
      {
        _type: 'loyaltyDoubleButtonWidget',
        componentKey: 'doubleButtonWidget',
        leftButtonText: t('My code', 'Mon code'),
        leftButtonPath: same('/my-code'),
        rightButtonText: t('Offers', 'Offres'),
        rightButtonPath: same('/offers'),
      },
      {
        _type: 'loyaltyLinkWidget',
        componentKey: 'linkWidget',
        links: keyed([
          {
            text: t('How it works', 'Comment ça marche'),
            link: same('/rewards/profile/how-it-works'),
          },
          { text: t('History', 'Historique'), link: same('/rewards/history') },
        ]),
      },
    ]),
  },
  optInModal: optIn(
    ['Collect points', 'Accumulez des points'],
    ['Ten for every dollar.', 'Dix par dollar.'],
  ),
  optInModalError: optIn(
    ['That didn’t work', 'Ça n’a pas fonctionné'],
    ['Please try again.', 'Veuillez réessayer.'],
  ),
  optInModalLoading: {
    title: t('One moment', 'Un instant'),
    description: t('We are setting up your account.', 'Nous préparons votre compte.'),
  },
  shortCodeConfirmationModalContent: dialog(
    ['Enjoy your meal', 'Bon appétit'],
    ['Your code was used at the counter.', 'Votre code a été utilisé au comptoir.'],
  ),
  shortCodePaymentErrorModalContent: dialog(
    ['The payment didn’t go through', 'Le paiement a échoué'],
    ['Please pay at the counter.', 'Veuillez payer au comptoir.'],
  ),
  shortCodePaymentSuccessModalContent: dialog(
    ['Paid', 'Payé'],
    ['Your points are on their way.', 'Vos points arrivent.'],
  ),
  overrideShortCodeModalContent: {
    header: t('Start over?', 'Recommencer?'),
    body: t('Your present code stops working.', 'Votre code actuel ne fonctionnera plus.'),
    confirmButton: t('New code', 'Nouveau code'),
    discardButton: t('Keep it', 'Le garder'),
  },
  loyaltyInRestaurantRedemption: {
    topWidgets: keyed([
      { _type: 'loyaltyImageWidget', componentKey: 'imageWidget', image: localeImage('crown') },
      {
        _type: 'loyaltyTitleWidget',
        componentKey: 'titleWidget',
        title: t('At the counter', 'Au comptoir'),
      },
      {
        _type: 'loyaltyShortCodeWidget',
        componentKey: 'shortCodeWidget',
        defaultCode: same('••••••'),
        title: t('Your code', 'Votre code'),
        alternativeTitle: t('Your code', 'Votre code'),
        subtitle: t('Tell it before you pay.', 'Donnez-le avant de payer.'),
      },
    ]),
    bottomWidgets: keyed([
      {
        _type: 'loyaltyQRCodeLoyaltyIdWidget',
        componentKey: 'qrCodeLoyaltyIdWidget',
        title: t('Or let them scan it', 'Ou faites-le numériser'),
        subtitle: t('It is yours alone.', 'Il n’est qu’à vous.'),
      },
      {
        _type: 'loyaltyPaymentMethodWidget',
        componentKey: 'paymentMethodWidget',
        title: t('Pay with', 'Payer avec'),
      },
      {
        _type: 'loyaltyButtonWidget',
        componentKey: 'buttonWidget',
        link: linkWidget(['See offers', 'Voir les offres'], '/offers'),
      },
      {
        _type: 'loyaltyButtonArrayWidget',
        componentKey: 'loyaltyButtonArrayWidget',
        buttons: keyed([
          {
            _type: 'loyaltyButtonLinkTextWidget',
            componentKey: 'buttonLinkTextWidget',
            type: 'PRIMARY',
            link: linkWidget(['See rewards', 'Voir les récompenses'], '/rewards'),
          },
        ]),
      },
      {
        _type: 'loyaltyBasicCardWidget',
        componentKey: 'basicCardWidget',
        linkedCard: ref('marketingTileBasic', 'tile-rewards'),
        unlinkedCard: ref('marketingTileBasic', 'tile-delivery'),
      },
      ...OLDER_WIDGETS,
      {
        _type: 'loyaltyCartWidget',
        componentKey: 'cartWidget',
        loyaltyEmptyCartTileWidget: ref('marketingTileBasic', 'tile-rewards'),
      },
      {
        _type: 'loyaltyTextWidget',
        componentKey: 'textWidget',
        text: t('Rewards are taken off at the till.', 'Les récompenses sont déduites à la caisse.'),
      },
    ]),
  },
};

/**
 * The top button is the step forward and varies with the screen; the bottom one leads back to
 * `/rewards` from each. Passing the next path is what chains the screens: home leads to
 * `/claim-points/survey`, the survey to `/claim-points/claim`, and success to `/rewards/history`.
 * The survey spreads this result and adds its date fields beside it.
 */
const claimScreen = (
  title: [string, string],
  text: [string, string],
  next: [string, string],
  path: string,
) => ({
  rewardsIcon: localeImage('crown'),
  secondImage: localeImage('receipt'),
  screenTitle: t(...title),
  instructionsTextBlock: rich(t(...text)),
  topButtonTitle: t(...next),
  topButtonUrl: same(path),
  bottomButtonTitle: t('Back to rewards', 'Retour aux récompenses'),
  bottomButtonUrl: same('/rewards'),
});

/**
 * Builds each of the nine outcomes that aren't a success, including the pending one, whose text
 * therefore also sits in `failureTextBlock`. The button leads back to the survey, where another
 * code can be entered, so a new outcome needs just a title and a text.
 */
const claimFailure = (title: [string, string], text: [string, string]) => ({
  screenTitle: t(...title),
  failureTextBlock: rich(t(...text)),
  buttonTitle: t('Try another code', 'Essayer un autre code'),
  buttonUrl: same('/claim-points/survey'),
});

/**
 * Gives each outcome of a claim its own field, so two outcomes can share a title and still explain
 * themselves differently, as the already claimed and the duplicate transaction ones do. The
 * receipt limit is stated twice: as 72 hours in `expirationTimeReceipts` and as three days in the
 * text for expired receipts, 72 / 24 = 3. Neither is derived from the other, so change them
 * together.
 */
const claimPoints: Stored = {
  _id: 'claim-points-ui-singleton',
  _type: 'claimPointsUI',
  claimPointsHomeScreenContent: claimScreen(
    ['Points from a receipt', 'Des points avec un reçu'],
    [
      'Forgot your code at the counter? Your receipt has one too.',
      'Code oublié au comptoir? Votre reçu en a un aussi.',
    ],
    ['Enter the code', 'Saisir le code'],
    '/claim-points/survey',
  ),
  claimQrCode: {
    title: t('Scan the receipt', 'Numérisez le reçu'),
    body: rich(
      t(
        'Hold the camera over the square code.',
        'Placez l’appareil photo au-dessus du code carré.',
      ),
    ),
    link: {
      _type: 'linkWidget',
      text: t('Type it instead', 'Le saisir'),
      link: same('/claim-points/survey'),
    },
  },
  claimPointsSurveyContent: {
    ...claimScreen(
      ['Tell us how it was', 'Dites-nous comment c’était'],
      ['The code is at the end of the receipt.', 'Le code est au bas du reçu.'],
      ['Collect points', 'Accumuler les points'],
      '/claim-points/claim',
    ),
    expirationDateInstructionsTextBlock: rich(t('When were you here?', 'Quand êtes-vous venu?')),
    inputBoxExpirationDatePlaceholder: t('Date of your visit', 'Date de votre visite'),
    // Hours.
    expirationTimeReceipts: 72,
  },
  claimPointsSuccessfulSubmissionScreenContent: claimScreen(
    ['Got them', 'C’est fait'],
    ['Your points are in your account.', 'Vos points sont dans votre compte.'],
    ['See your points', 'Voir vos points'],
    '/rewards/history',
  ),
  claimOnHistory: { linkText: rich(t('Missing points?', 'Des points manquants?')) },
  claimPointsPendingContent: claimFailure(
    ['On its way', 'En route'],
    ['The receipt is being checked.', 'Le reçu est en cours de vérification.'],
  ),
  claimPointsExpiredContent: claimFailure(
    ['Too late for this one', 'Trop tard pour celui-ci'],
    ['Receipts count for three days.', 'Les reçus sont valables trois jours.'],
  ),
  claimPointsInvalidCodeContent: claimFailure(
    ['We don’t know that code', 'Code inconnu'],
    ['Please check each sign.', 'Veuillez vérifier chaque caractère.'],
  ),
  claimPointsAlreadyClaimedContent: claimFailure(
    ['Already counted', 'Déjà compté'],
    ['Each receipt brings points once.', 'Chaque reçu donne des points une seule fois.'],
  ),
  claimPointsTransactionNotFoundContent: claimFailure(
    ['No such order', 'Commande introuvable'],
    ['Please check the code.', 'Veuillez vérifier le code.'],
  ),
  claimPointsInvalidRestaurantContent: claimFailure(
    ['Not this restaurant', 'Pas ce restaurant'],
    ['It doesn’t take part yet.', 'Il ne participe pas encore.'],
  ),
  claimPointsDailyAmountExceededContent: claimFailure(
    ['Enough for today', 'Assez pour aujourd’hui'],
    ['Please come back tomorrow.', 'Revenez demain.'],
  ),
  claimPointsDuplicateTransactionId: claimFailure(
    ['Already counted', 'Déjà compté'],
    ['These points are in your account.', 'Ces points sont dans votre compte.'],
  ),
  claimPointsTooManyRequests: claimFailure(
    ['One moment, please', 'Un instant, s’il vous plaît'],
    ['Try again in a few minutes.', 'Réessayez dans quelques minutes.'],
  ),
};

/**
 * Spread into each quest document and into the quest screens' own document, so that both say the
 * same. The copies are shallow: the nested texts and the image are the same objects everywhere,
 * and changing one in place would change it in all of them. Field names must stay clear of those
 * set before the spread, which would be overwritten.
 */
const questTexts = {
  bonusPointsIncentiveDescription: t('Bonus points', 'Points en prime'),
  bonusPointsIncentiveImage: image('crown'),
  completedAndRedeemedDescription: t('Done, and yours', 'Réussi, et à vous'),
  completedAndRedeemedBonusPointsDescription: t(
    'The points are in your account',
    'Les points sont dans votre compte',
  ),
};

/**
 * Feeds both the quest documents and the `sortedSystemwideQuests` list, so each reference in that
 * list has its document. Quests of another type get neither. The order is that of the brand's
 * list, which makes it the order of the references too.
 */
const sharedQuests = quests.filter(({ type }) => type === 'systemwideQuest');

/**
 * Each step takes one of two forms. One with a `field` asks for profile data and links to
 * `/account/info`; any other is named and pictured after its first product and links to `/menu`.
 * That product must exist: `pictureOf` has a fallback, but reading `.name` throws while the module
 * loads. In the incentive, `offer` and `reward` of a quest act as switches. When one is set, the
 * reference goes to a fixed document, `offer-birthday` or `config-reward-coffee`, whatever the
 * value says; when it is falsy, that value stays in place of a reference.
 */
const questDocuments: readonly Stored[] = sharedQuests.map((quest) => ({
  _id: quest.contentId,
  _type: 'systemwideQuest',
  loyaltyEngineId: quest.id,
  name: quest.name,
  image: localeImage(quest.cmsType === 'REGULAR' ? 'muffin' : 'crown'),
  imageDescription: quest.name,
  moreInfo: rich(t('Each step counts once.', 'Chaque étape compte une fois.')),
  ...questTexts,
  completedAndRedeemedBonusPointChallengeDescription: t('Challenge done', 'Défi réussi'),
  howToRedeem: rich(t('Just order. We keep count.', 'Commandez, c’est tout. Nous comptons.')),
  incentive: {
    _type: 'questIncentive',
    offer: quest.offer && ref('configOffer', 'offer-birthday'),
    reward: quest.reward && ref('configReward', 'config-reward-coffee'),
  },
  questRules: {
    steps: quest.steps.map((step) => ({
      title:
        'field' in step
          ? t('Add it to your profile', 'Ajoutez-le à votre profil')
          : findProduct(step.products[0]!)!.name,
      image: localeImage('field' in step ? 'crown' : pictureOf(step.products[0]!)),
      link: same('field' in step ? '/account/info' : '/menu'),
    })),
  },
}));

/**
 * Rewards costing 200, 500 and 200 points would give two categories, `rewards-200` with two
 * entries and `rewards-500` with one, in order of first appearance. The featured section builds
 * the same ids from `points` by itself, so the pattern must match the one in `categories`. It
 * takes the first four rewards at most. `config-reward-coffee` describes whichever reward comes
 * first, under an id that doesn't change, so reordering the brand's list changes what quests with
 * a reward give. The two `emptyState` calls supply the ids that `loyaltyScreens` expects.
 */
export const loyaltyDocuments: readonly Stored[] = [
  ...rewards.map((reward): Stored => ({
    _id: reward.contentId,
    _type: 'reward',
    ...describe(reward),
    notificationDetails: {
      enabled: true,
      title: reward.name,
      description: rich(t('You have the points for it.', 'Vous avez assez de points.')),
      image: localeImage(pictureOf(reward.product)),
      path: same('/rewards'),
    },
  })),
  { _id: 'config-reward-coffee', _type: 'configReward', ...describe(rewards[0]!) },
  ...categories.map(({ id, label, rewards: list }) => ({
    _id: id,
    _type: 'rewardCategory',
    label,
    image: localeImage('crown'),
    imageDescription: label,
    rewards: rewardRefs(list),
  })),
  {
    _id: 'rewards-featured',
    _type: 'rewardsSection',
    sanityInternalName: 'FeatureRewards',
    rewardsList: rewards.slice(0, 4).map(({ contentId, points }) => ({
      reward: ref('reward', contentId),
      category: ref('rewardCategory', `rewards-${points}`),
    })),
  },
  {
    _id: 'reward-list-singleton',
    _type: 'rewardList',
    rewardCategories: categories.map(({ id }) => ref('rewardCategory', id)),
  },
  emptyState(
    ['Your first points', 'Vos premiers points'],
    ['They come with your next order.', 'Ils viennent avec votre prochaine commande.'],
    '/menu',
  ),
  emptyState(
    ['Eat, collect, eat again', 'Mangez, accumulez, recommencez'],
    [
      'Sign up and collect points with every order.',
      'Inscrivez-vous et accumulez des points à chaque commande.',
    ],
    '/account',
  ),
  loyaltyScreens,
  claimPoints,
  ...questDocuments,
  {
    _id: 'config-quest-breakfast',
    _type: 'configQuest',
    loyaltyEngineId: 'engine-config-quest-breakfast',
    name: t('Breakfast club', 'Club du déjeuner'),
    image: localeImage('muffin'),
    imageDescription: t('A muffin', 'Un muffin'),
    moreInfo: rich(t('Made for you.', 'Conçu pour vous.')),
  },
  {
    _id: 'feature-loyalty-quests-ui-singleton',
    _type: 'loyaltyQuestsUI',
    notEnrolledButton: t('Take it on', 'Relever le défi'),
    enrolledButton: t('Order now', 'Commander'),
    completedButton: t('See your points', 'Voir vos points'),
    completedDescription: t('Done', 'Réussi'),
    ...questTexts,
    sortedSystemwideQuests: sharedQuests.map(({ contentId }) => ref('systemwideQuest', contentId)),
    genericStepImage: localeImage('burger'),
    genericStepText: t('Order this', 'Commandez ceci'),
  },
  {
    _id: 'feature-loyalty-how-it-works-ui-singleton',
    _type: 'featureLoyaltyHowItWorks',
    pageTitle: t('How it works', 'Comment ça marche'),
    callToAction: t('Got it', 'Compris'),
    howItWorksSteps: keyed(
      (
        [
          [
            t('Order', 'Commandez'),
            t(
              'In the app, or at the counter with your code.',
              'Dans l’appli, ou au comptoir avec votre code.',
            ),
            'phone',
          ],
          [
            t('Collect', 'Accumulez'),
            t('Ten points for every dollar.', 'Dix points par dollar.'),
            'crown',
          ],
          [
            t('Enjoy', 'Savourez'),
            t(
              'Turn points into burgers, fries and more.',
              'Échangez vos points contre burgers, frites et plus.',
            ),
            'burger',
          ],
        ] as const
      ).map(([stepTitle, text, picture]) => ({
        stepTitle,
        stepDescription: rich(text),
        stepImage: localeImage(picture),
      })),
    ),
  },
  {
    _id: 'loyalty-content',
    _type: 'loyaltyContent',
    birthdayLegalText: t(
      'We use your birthday to send you a treat, and for nothing else.',
      'Votre date de naissance sert à vous offrir une surprise, et à rien d’autre.',
    ),
  },
  {
    _id: 'my-code-singleton',
    _type: 'myCode',
    myCodeTitle: rich(t('My code', 'Mon code')),
    myCodeOtpHeading: rich(t('Tell this code at the counter', 'Donnez ce code au comptoir')),
    myCodeOtpHeadingQrDisabled: rich(
      t('Tell this code at the counter', 'Donnez ce code au comptoir'),
    ),
    myCodeOtpSubheading: rich(
      t('Before you pay, to collect points.', 'Avant de payer, pour accumuler des points.'),
    ),
    myCodeOtpSubheadingQrDisabled: rich(
      t('Before you pay, to collect points.', 'Avant de payer, pour accumuler des points.'),
    ),
    myCodeQrHeading: rich(t('Or let them scan it', 'Ou faites-le numériser')),
    myCodeQrSubheading: rich(t('It holds for five minutes.', 'Il est valable cinq minutes.')),
    myCodeLegalTerms: rich(t('One code for each order.', 'Un code par commande.')),
  },
];
