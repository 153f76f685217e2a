import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { analytics } from '@/platform/amplitude';
import { marketing, type MarketingCard } from '@/platform/braze';
import { store } from '@/state/global-state';
import { logger } from '@/utils/logger';

import { BrazeProvider, useBrazeContext } from '.';
import { setBrazeUserAttributes } from './events';

const mockFeeds = {
  isNewsFeedEnabled: false,
  isHomePageFeedEnabled: true,
  isExperimentEnabled: true,
};
jest.mock('@/state/experiments/use-content-cards-notifications-experiment', () => ({
  useContentCardsNotificationsExperiment: () => mockFeeds,
}));

const card = (id: string, extras = {}): MarketingCard => ({
  id,
  type: 'Classic',
  title: `Card ${id}`,
  url: '/offers',
  created: 1,
  viewed: false,
  isControl: false,
  extras,
});
let inbox: object = {};

beforeAll(() => {
  marketing.configure('https://marketing.example');
  global.fetch = jest.fn(async () => ({ ok: true, json: async () => inbox })) as never;
});

const wrapper = ({ children }: { children: ReactNode }) => (
  <BrazeProvider>{children}</BrazeProvider>
);
const settle = () => act(async () => void (await new Promise(setImmediate)));
const shownCards = () => JSON.stringify(store.getState().loyalty);

test("marketing's cards reach the feeds by their rules, and a message holds up first steps", async () => {
  inbox = {
    cards: [card('now'), card('breakfast', { daypart: 'breakfast' })],
    hasInAppMessage: true,
  };
  const { result } = renderHook(useBrazeContext, { wrapper });
  await settle();
  expect(shownCards()).toContain('"now"');
  expect(shownCards()).not.toContain('"breakfast"');
  expect(result.current.isInAppMessageOpen).toBe(true);

  act(() => result.current.setActiveDayParts([{ key: 'breakfast' }]));
  await settle();
  expect(shownCards()).toContain('"breakfast"');

  inbox = { cards: 'nonsense' };
  act(() => result.current.setUserId('guest-1'));
  await settle();
  expect(shownCards()).toContain('"breakfast"');
});

test("cards that come late don't take the place of those of the guest who has signed in", async () => {
  const { result } = renderHook(useBrazeContext, { wrapper });
  await settle();
  let answerLate = () => {};
  jest.mocked(fetch).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        const late = { cards: [card('everybody')] };
        answerLate = () => resolve({ ok: true, json: async () => late } as Response);
      }),
  );
  result.current.setUserId(null);
  inbox = { cards: [card('personal')] };
  result.current.setUserId('guest-2');
  await settle();
  answerLate();
  await settle();
  expect(shownCards()).toContain('"personal"');

  // Nor do these stay for the next guest, should marketing be out of reach.
  jest.mocked(fetch).mockRejectedValueOnce(new TypeError('Network request failed'));
  act(() => result.current.setUserId('guest-3'));
  await settle();
  expect(shownCards()).not.toContain('"personal"');
});

test('a click on a card goes to both services, with what marketing wrote on it', async () => {
  const track = jest.spyOn(analytics, 'track').mockImplementation();
  const clicked = jest.spyOn(marketing, 'logContentCardClicked');
  const { result } = renderHook(useBrazeContext, { wrapper });
  const tile = card('tile', { marketingTileName: 'Spring' }) as never;
  result.current.logContentCardClicked(tile);
  result.current.logContentCardClicked(tile, false);
  expect(track).toHaveBeenCalledTimes(1);
  expect(track).toHaveBeenCalledWith(
    'Marketing Tile Click',
    expect.objectContaining({ marketingCardUrl: '/offers', marketingTileName: 'Spring' }),
  );
  expect(clicked).toHaveBeenCalledTimes(2);
});

test("a guest's attributes: texts and numbers only, each on its own", () => {
  const warn = jest.spyOn(logger, 'warn').mockImplementation();
  const set = jest.spyOn(marketing, 'setCustomUserAttribute').mockImplementation((name) => {
    if (name === 'Age') throw new Error('no');
  });
  const values = {
    firstName: 7,
    favoriteStores: 'x',
    Age: 30,
    isNew: true,
    'Email Opt In': 'True',
  };
  setBrazeUserAttributes(values);
  expect(set.mock.calls).toEqual([
    ['Age', 30],
    ['Email Opt In', 'True'],
  ]);
  expect(warn).toHaveBeenCalledTimes(1);
});
