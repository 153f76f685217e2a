import { pictureAsset } from '../../brand/pictures';

const HOUR = 3_600_000;

/** What every guest finds from the start: news for the inbox, and cards for the home page. */
export function createCards(marketingUrl: string) {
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
      { feed: 'news', terms: 'While it lasts.' },
      {
        title: 'Shakes are back',
        cardDescription: 'Strawberry or chocolate, thick as ever.',
        image: picture('shakes'),
        imageAspectRatio: 4 / 3,
        domain: 'See the menu',
        url: '/menu',
      },
    ),
    card(
      5,
      'news-points',
      'Classic',
      { feed: 'news' },
      {
        title: 'Points for lunch',
        cardDescription: 'Ten for every dollar, all week.',
        image: picture('crown'),
        domain: 'See rewards',
        url: '/rewards',
      },
    ),
    card(
      9,
      'news-fire',
      'ImageOnly',
      { feed: 'news', 'image-alt': 'A burger over the flame' },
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
        title: 'Make it a meal',
        cardDescription: 'With a side and a drink, for less.',
        image: picture('combo'),
        imageAspectRatio: 4 / 3,
        domain: 'Order',
        url: '/menu',
      },
    ),
  ];
}
