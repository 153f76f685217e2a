import type { PayloadAction } from '@reduxjs/toolkit';

import { setBadgeCount } from '@/platform/app-badge';
import { createAppSlice } from '@/state/global-state/create-app-slice';

import { CONTENT_CARD_FEED, CONTENT_CARD_SETTING, type ContentCard } from './content-card';
import {
  getReadContentCardsFromLocalStorage,
  removeExpiredContentCardsFromLocalStorage,
} from './read-content-cards';
import { parseWebContentCards, type WebContentCard } from './web-content-cards';

const MOST_HOME_PAGE_CARDS = 6;

interface ContentCardsState {
  contentCards: ContentCard[];
  newsFeedContentCards: ContentCard[];
  homePageFeedContentCards: ContentCard[];
  webContentCards: WebContentCard[];
  unreadContentCards: number;
}

const initialState: ContentCardsState = {
  contentCards: [],
  newsFeedContentCards: [],
  homePageFeedContentCards: [],
  webContentCards: [],
  unreadContentCards: 0,
};

/**
 * The newest card of each title and description, newest first. A card that lacks one of them always
 * stays.
 */
export function dedupeByTitleAndDescription(cards: readonly ContentCard[]): ContentCard[] {
  const newest = new Map<string, ContentCard>();
  const textOf = ({ title, cardDescription }: ContentCard) =>
    title && cardDescription ? JSON.stringify([title, cardDescription]) : undefined;
  for (const card of cards) {
    const text = textOf(card);
    const known = text && newest.get(text);
    if (text && (!known || known.created < card.created)) newest.set(text, card);
  }
  const untitled = cards.filter((card) => !textOf(card));
  return [...newest.values(), ...untitled].sort((a, b) => b.created - a.created);
}

function inHomePageOrder(cards: ContentCard[]): ContentCard[] {
  const orderOf = ({ extras }: ContentCard) =>
    Number.parseFloat(extras[CONTENT_CARD_SETTING.order] ?? '');
  const ordered = cards.filter((card) => !Number.isNaN(orderOf(card)));
  const rest = cards.filter((card) => Number.isNaN(orderOf(card)));
  ordered.sort((a, b) => orderOf(a) - orderOf(b));
  return [...ordered, ...rest].slice(0, MOST_HOME_PAGE_CARDS);
}

function countUnread(newsCards: readonly ContentCard[]): number {
  const read = new Set(getReadContentCardsFromLocalStorage());
  return newsCards.filter(({ id, viewed, isControl }) => !viewed && !isControl && !read.has(id))
    .length;
}

function update(state: ContentCardsState, received: readonly ContentCard[]): void {
  const cards = dedupeByTitleAndDescription(received);
  const ofFeed = (feed: CONTENT_CARD_FEED) => cards.filter(({ extras }) => extras.feed === feed);
  removeExpiredContentCardsFromLocalStorage(
    cards.filter(({ viewed }) => !viewed).map(({ id }) => id),
  );
  state.contentCards = cards;
  state.newsFeedContentCards = ofFeed(CONTENT_CARD_FEED.NEWS);
  state.homePageFeedContentCards = inHomePageOrder(ofFeed(CONTENT_CARD_FEED.HOME_PAGE));
  state.unreadContentCards = countUnread(state.newsFeedContentCards);
  void setBadgeCount(state.unreadContentCards);
}

export const contentCardsSlice = createAppSlice({
  name: 'content-cards',
  initialState,
  reducers: {
    setContentCards: (state, { payload }: PayloadAction<ContentCard[]>) => update(state, payload),
    setWebContentCards: (state, { payload }: PayloadAction<WebContentCard[]>) => {
      state.webContentCards = payload;
      update(state, parseWebContentCards(payload));
    },
    refreshUnreadContentCards: (state) => {
      state.unreadContentCards = countUnread(state.newsFeedContentCards);
    },
  },
});
