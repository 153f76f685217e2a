import type { PayloadAction } from '@reduxjs/toolkit';

import { setBadgeCount } from '@/platform/app-badge';
import { createAppSlice } from '@/state/global-state/create-app-slice';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';

import { CONTENT_CARD_FEED, type ContentCard } from './content-card';

const MOST_HOME_PAGE_CARDS = 6;

interface ContentCardsState {
  contentCards: ContentCard[];
  newsFeedContentCards: ContentCard[];
  homePageFeedContentCards: ContentCard[];
  webContentCards: ContentCard[];
  unreadContentCards: number;
}

const initialState: ContentCardsState = {
  contentCards: [],
  newsFeedContentCards: [],
  homePageFeedContentCards: [],
  webContentCards: [],
  unreadContentCards: 0,
};

const readIds = () => WebLocalStorage.getItem<string[]>(StorageKeys.READ_CONTENT_CARDS) ?? [];

/** The newest card of each title and description; a card that lacks one of them always stays. */
function withoutRepeated(cards: ContentCard[]): ContentCard[] {
  const newest = new Map<string, ContentCard>();
  const textOf = ({ title, cardDescription }: ContentCard) =>
    title && cardDescription ? JSON.stringify([title, cardDescription]) : undefined;
  for (const card of cards) {
    const text = textOf(card);
    const known = text && newest.get(text);
    if (text && (!known || known.created < card.created)) newest.set(text, card);
  }
  return cards.filter((card) => {
    const text = textOf(card);
    return !text || newest.get(text) === card;
  });
}

function inHomePageOrder(cards: ContentCard[]): ContentCard[] {
  const orderOf = (card: ContentCard) =>
    card.extras.order?.trim() ? Number(card.extras.order) : Number.NaN;
  const ordered = cards.filter((card) => !Number.isNaN(orderOf(card)));
  const rest = cards.filter((card) => Number.isNaN(orderOf(card)));
  ordered.sort((a, b) => orderOf(a) - orderOf(b));
  return [...ordered, ...rest].slice(0, MOST_HOME_PAGE_CARDS);
}

function countUnread(newsCards: ContentCard[]): number {
  const read = new Set(readIds());
  const unread = newsCards.filter(
    ({ id, viewed, isControl }) => !viewed && !isControl && !read.has(id),
  );
  void setBadgeCount(unread.length);
  return unread.length;
}

export const contentCardsSlice = createAppSlice({
  name: 'content-cards',
  initialState,
  reducers: {
    setContentCards: (state, { payload }: PayloadAction<ContentCard[]>) => {
      const cards = withoutRepeated(payload).sort((a, b) => b.created - a.created);
      const unviewed = new Set(cards.filter(({ viewed }) => !viewed).map(({ id }) => id));
      WebLocalStorage.setItem(
        StorageKeys.READ_CONTENT_CARDS,
        readIds().filter((id) => unviewed.has(id)),
      );
      const ofFeed = (feed: CONTENT_CARD_FEED) =>
        cards.filter(({ extras }) => extras.feed === feed);
      state.contentCards = cards;
      state.newsFeedContentCards = ofFeed(CONTENT_CARD_FEED.NEWS);
      state.homePageFeedContentCards = inHomePageOrder(ofFeed(CONTENT_CARD_FEED.HOME_PAGE));
      state.unreadContentCards = countUnread(state.newsFeedContentCards);
    },
    setWebContentCards: (state, { payload }: PayloadAction<ContentCard[]>) => {
      state.webContentCards = payload;
    },
    refreshUnreadContentCards: (state) => {
      state.unreadContentCards = countUnread(state.newsFeedContentCards);
    },
  },
});
