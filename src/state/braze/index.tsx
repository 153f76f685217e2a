import { useCallback, useEffect, useRef, useState, type ReactNode } from 'react';

import { marketing, type MarketingCard } from '@/platform/braze';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useContentCardsNotificationsExperiment } from '@/state/experiments/use-content-cards-notifications-experiment';
import { actions, store } from '@/state/global-state';
import type { ContentCard } from '@/state/loyalty/content-card';
import {
  filterContentCardsByFeed,
  filterContentCardsByRules,
} from '@/state/loyalty/content-card-rules';
import { createStrictContext } from '@/utils/create-strict-context';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { noop } from '@/utils/noop';

marketing.configure(getServiceAddress('marketing'));

interface DayPart {
  key: string;
}

interface BrazeValue {
  initBraze: () => void;
  getCachedContentCards: () => MarketingCard[];
  setUserId: (id?: string | null) => void;
  toggleContentCards: () => void;
  isInAppMessageOpen: boolean;
  setIsInAppMessageOpen: (isOpen: boolean) => void;
  logContentCardImpression: (cardId: string) => void;
  logContentCardClicked: (card: ContentCard, shouldLogEvent?: boolean) => void;
  loadContentCards: () => void;
  setActiveDayParts: (dayParts: readonly DayPart[]) => void;
}

export const [BrazeContext, useBrazeContext] = createStrictContext<BrazeValue>('BrazeContext');

const refreshCards = () => void marketing.refreshContentCards();

function setUserId(id?: string | null) {
  if (id) marketing.changeUser(id);
  refreshCards();
}

function logContentCardClicked(card: ContentCard, shouldLogEvent = true) {
  if (shouldLogEvent) {
    logEvent(CustomEventNames.MARKETING_TILE_CLICK, EventTypes.Navigation, {
      marketingCardUrl: card.url,
      ...('title' in card ? { marketingTileName: card.title } : undefined),
      ...card.extras,
    });
  }
  marketing.logContentCardClicked(card.id);
}

export function BrazeProvider({ children }: { children: ReactNode }) {
  'use no memo';
  const [isInAppMessageOpen, setIsInAppMessageOpen] = useState(false);
  const [activeDayParts, setActiveDayParts] = useState<readonly DayPart[]>([]);
  const unsubscribeCards = useRef(noop);
  const { isNewsFeedEnabled, isHomePageFeedEnabled, isExperimentEnabled } =
    useContentCardsNotificationsExperiment();

  useEffect(() => {
    const unsubscribe = marketing.onInAppMessage(() => setIsInAppMessageOpen(true));
    refreshCards();
    return () => {
      unsubscribe();
      unsubscribeCards.current();
      void marketing.flush();
    };
  }, []);

  const loadContentCards = useCallback(() => {
    const show = (cards: readonly MarketingCard[]) => {
      const current = filterContentCardsByRules(cards as ContentCard[], activeDayParts);
      const feeds = { isNewsFeedEnabled, isHomePageFeedEnabled };
      const shown = filterContentCardsByFeed({ cards: current, ...feeds });
      store.dispatch(actions.loyalty.setContentCards(shown));
    };
    const cached = marketing.getCachedContentCards();
    if (cached.length > 0) show(cached);
    unsubscribeCards.current();
    unsubscribeCards.current = marketing.onContentCards(show);
    refreshCards();
  }, [activeDayParts, isNewsFeedEnabled, isHomePageFeedEnabled]);

  useEffect(() => {
    if (isExperimentEnabled) loadContentCards();
  }, [isExperimentEnabled, loadContentCards]);

  const value = useMemoAll<BrazeValue>({
    initBraze: noop,
    getCachedContentCards: marketing.getCachedContentCards,
    setUserId,
    // The vendor's own screen of cards comes with its native package only.
    toggleContentCards: noop,
    isInAppMessageOpen,
    setIsInAppMessageOpen,
    logContentCardImpression: logImpression,
    logContentCardClicked,
    loadContentCards,
    setActiveDayParts,
  });
  return <BrazeContext.Provider value={value}>{children}</BrazeContext.Provider>;
}

const logImpression = (cardId: string) => marketing.logContentCardImpression(cardId);
