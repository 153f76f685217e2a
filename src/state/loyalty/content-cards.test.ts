import { parseDaysOfWeek, parseTimeRanges, tileShouldBeDisplayed } from './card-schedule';
import type { ContentCard } from './content-card';
import { filterContentCardsByRules, validateHexColor } from './content-card-rules';
import { contentCardsSlice } from './content-cards-slice';
import {
  getReadContentCardsFromLocalStorage,
  setReadContentCardsInLocalStorage,
} from './read-content-cards';

const { reducer, actions } = contentCardsSlice;
const card = (id: string, fields: Partial<ContentCard> = {}) =>
  ({ id, created: 0, viewed: false, isControl: false, extras: {}, ...fields }) as ContentCard;
const receive = (cards: ContentCard[]) => reducer(undefined, actions.setContentCards(cards));

test('a campaign writes its days and times in words', () => {
  expect(parseDaysOfWeek('Mon, tuesday')).toEqual(['tuesday']);
  expect(parseDaysOfWeek('Mon')).toHaveLength(7);
  expect(parseTimeRanges('09:00,11:00; 22:00,02:00; noon,13:00')).toEqual([
    { startTime: '09:00', endTime: '11:00' },
  ]);
});

// 2026-12-23 is a Wednesday.
const morning = { 'time-ranges': '09:00,11:00;14:00,16:30' };
test.each([
  [{}, '10:00', true],
  [morning, '08:59:59', false],
  [morning, '11:00:59', true],
  [morning, '16:31', false],
  [{ 'days-of-week': 'wednesday' }, '10:00', true],
  [{ 'days-of-week': 'Thursday' }, '10:00', false],
  [{ daypart: 'Breakfast' }, '10:00', true],
  [{ daypart: 'dinner' }, '10:00', false],
  [{ 'exclude-daypart': 'dinner, breakfast' }, '10:00', false],
])('a card with %j shows at %s: %s', (extras, time, isShown) => {
  const now = new Date(`2026-12-23T${time}`);
  const shown = filterContentCardsByRules([card('a', { extras })], [{ key: 'Breakfast' }], now);
  expect(shown).toHaveLength(isShown ? 1 : 0);
});

test('an editor’s card with times but no days never shows', () => {
  const timeRanges = [{ startTime: '00:00', endTime: '23:59' }];
  expect(tileShouldBeDisplayed({ timeRanges })).toBe(false);
});

test('of equal cards the newest stays, and the home page takes six in marketing’s order', () => {
  const texts = { title: 'Shakes', cardDescription: 'are back' };
  const { contentCards } = receive([
    card('old', { ...texts, created: 1 }),
    card('picture', { title: '', created: 3 }),
    card('new', { ...texts, created: 2 }),
  ]);
  expect(contentCards.map(({ id }) => id)).toEqual(['picture', 'new']);

  const orders = ['3', '1', 'x', '2', undefined, '1', undefined];
  const { homePageFeedContentCards } = receive(
    orders.map((order, at) =>
      card(`${at}`, { created: 10 - at, extras: { feed: 'home-page', ...(order && { order }) } }),
    ),
  );
  expect(homePageFeedContentCards.map(({ id }) => id).join('')).toBe('153024');
});

test('news count until they are read; what is gone or viewed is forgotten', () => {
  const news = { extras: { feed: 'news' } };
  const cards = [
    card('a', news),
    card('b', news),
    card('seen', { ...news, viewed: true }),
    card('control', { ...news, isControl: true }),
    card('home', { extras: { feed: 'home-page' } }),
  ];
  setReadContentCardsInLocalStorage(['a', 'seen', 'gone']);
  const state = receive(cards);
  expect(state.unreadContentCards).toBe(1);
  expect(getReadContentCardsFromLocalStorage()).toEqual(['a']);
  setReadContentCardsInLocalStorage(['b']);
  expect(reducer(state, actions.refreshUnreadContentCards()).unreadContentCards).toBe(0);
});

test.each([
  ['#D62300', true],
  ['#d62', true],
  ['red', false],
  ['#D6230', false],
])('%s is a colour: %s', (text, isColor) => {
  expect(validateHexColor(text)).toBe(isColor ? text : undefined);
});
