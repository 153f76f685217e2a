import { getMaxHeight, isDarkColor } from './hero/hero-rules';
import { getIds, placeParts, FeatureHomePageComponentTypes as Kind } from './page-data/page-parts';
import { chooseHero } from './sections/choose-hero';

const part = (__typename: string, _id: string) => ({ __typename, _id });
const page = [
  part(Kind.SimpleHomePage, 'hero'),
  part(Kind.Alert, 'a1'),
  part(Kind.MarketingTileGroup, 't1'),
  part('OffersSection', 'offers'),
  null,
  part(Kind.QuestsSection, 'quests'),
  part(Kind.Alert, 'a2'),
  part(Kind.MarketingTileGroup, 't2'),
];
const arrived = (...parts: object[]) => ({ parts: parts as never, isPending: false });
const pending = { parts: undefined, isPending: true };
const ids = (parts: readonly { _id: string }[]) => parts.map(({ _id }) => _id).join(' ');

test('parts stand in the order of the page, each in its own place', () => {
  expect(getIds(page, Kind.Alert)).toEqual(['a1', 'a2']);
  const heroes = arrived(part(Kind.SimpleHomePage, 'hero'));
  const alerts = arrived(part(Kind.Alert, 'a1'), part(Kind.Alert, 'a2'));
  const tiles = arrived(part(Kind.MarketingTileGroup, 't2'), part(Kind.MarketingTileGroup, 't1'));
  const place = (loaded: object) =>
    ids(
      placeParts(page, {
        [Kind.SimpleHomePage]: heroes,
        [Kind.Alert]: alerts,
        [Kind.MarketingTileGroup]: tiles,
        ...loaded,
      }).placed,
    );
  expect(place({})).toBe('hero a1 t1 quests a2 t2');
  // Nothing is pushed down by what comes late, nor held up by what failed.
  expect(place({ [Kind.MarketingTileGroup]: pending })).toBe('hero a1');
  expect(place({ [Kind.MarketingTileGroup]: { parts: undefined, isPending: false } })).toBe(
    'hero a1 quests a2',
  );
});

test.each([
  [['Breakfast'], 'morning tiles'],
  [['Breakfast', 'Main Menu'], 'lunch tiles'],
  [[], 'always tiles'],
])('while %j is served, the page is %s', (keys, shown) => {
  const hero = (_id: string, daypart: string) => ({ ...part(Kind.SimpleHomePage, _id), daypart });
  const parts = [
    part(Kind.MarketingTileGroup, 'tiles'),
    hero('lunch', 'Main Menu'),
    hero('morning', 'Breakfast'),
    hero('nobody', ''),
    hero('always', 'All'),
  ];
  const active = keys.map((key) => ({ key }));
  expect(ids(chooseHero(parts, active))).toBe(shown);
});

test('a hero keeps its words readable and its picture in shape', () => {
  const dark = ['#0A0A0A', '#D62300', '#000', '#777777', '#FFF', 'teal', null].filter(isDarkColor);
  expect(dark).toEqual(['#0A0A0A', '#D62300', '#000']);
  expect(getMaxHeight(300, 600)).toBe(450);
  expect(getMaxHeight(600, 300)).toBeUndefined();
});
