import { pictureAsset } from '../../brand/pictures';

const HOUR = 3_600_000;

/**
 * What every guest finds from the start, in the language of their device: news for the inbox, and
 * cards for the home page.
 */
export function createCards(marketingUrl: string, language = 'en') {
  const t = (en: string, fr: string) => (language.startsWith('fr') ? fr : en);
  /** Longer than the window, as such terms are. */
  const terms = t(
    'At participating restaurants, one for each guest and visit. ',
    'Dans les restaurants participants, un par personne et par visite. ',
  ).repeat(30);
  const contentUrl = marketingUrl.replace(/[^/]+$/, 'content');
  const picture = (name: string) =>
    `${contentUrl}/images/cards/all/${pictureAsset(name).replace(/^image-(.+)-(\w+)$/, '$1.$2')}?w=800`;
  const card = (at: number, id: string, type: string, extras: object, texts: object) => ({
    id,
    type,
    created: Date.now() - at * HOUR,
    viewed: false,
    isControl: false,
    extras,
    ...texts,
  });
  return [
    card(
      1,
      'news-shakes',
      'Captioned',
      { feed: 'news', terms: `${t('While it lasts.', 'Jusqu’à épuisement.')} ${terms}` },
      {
        title: t('Shakes are back', 'Le retour des laits frappés'),
        cardDescription: t(
          'Strawberry or chocolate, thick as ever.',
          'Fraise ou chocolat, toujours onctueux.',
        ),
        image: picture('shakes'),
        imageAspectRatio: 4 / 3,
        domain: t('See the menu', 'Voir le menu'),
        url: '/menu',
      },
    ),
    card(
      5,
      'news-points',
      'Classic',
      { feed: 'news' },
      {
        title: t('Points for lunch', 'Des points au dîner'),
        cardDescription: t('Ten for every dollar, all week.', 'Dix par dollar, toute la semaine.'),
        image: picture('crown'),
        domain: t('See rewards', 'Voir les récompenses'),
        url: '/rewards',
      },
    ),
    card(
      9,
      'news-fire',
      'ImageOnly',
      { feed: 'news', 'image-alt': t('A burger over the flame', 'Un burger sur la flamme') },
      {
        image: picture('hero'),
        imageAspectRatio: 4 / 3,
        url: '/menu',
      },
    ),
    card(
      2,
      'home-meal',
      'Captioned',
      { feed: 'home-page', order: '1' },
      {
        title: t('Make it a meal', 'Faites-en un trio'),
        cardDescription: t(
          'With a side and a drink, for less.',
          'Avec un accompagnement et une boisson, pour moins cher.',
        ),
        image: picture('combo'),
        imageAspectRatio: 4 / 3,
        domain: t('Order', 'Commander'),
        url: '/menu',
      },
    ),
  ];
}
