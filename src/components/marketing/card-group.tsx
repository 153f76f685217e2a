import { useEffect, useEffectEvent } from 'react';

import type { MarketingCardGroupFragment } from '@/generated/sanity-graphql';
import { Stack } from '@/ruv/components/box';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { useExperiments } from '@/state/experiments';
import { useContentCardsNotificationsExperiment } from '@/state/experiments/use-content-cards-notifications-experiment';
import { selectors, useAppSelector } from '@/state/global-state';
import { hasRules, tileShouldBeDisplayed } from '@/state/loyalty/card-schedule';
import { ContentCardTypes } from '@/state/loyalty/content-card';

import { BrazeMarketingCard } from './braze-marketing-card';
import { MarketingCard } from './marketing-card';
import type { ShowTerms } from './use-terms';

export const Container = Stack.withConfig({
  width: 'full',
  justifyContent: 'space-between',
  gap: '$3',
});

interface Props {
  doc: MarketingCardGroupFragment;
  onShowTermsModal: ShowTerms;
}

/** Large cards: the editors' own, or in their place those that marketing sent to this guest. */
export function MarketingCardGroup({ doc, onShowTermsModal }: Props) {
  // The clock decides too: a remembered answer would outlast the cards' hours.
  'use no memo';
  const { logExposure } = useExperiments();
  const { isHomePageFeedEnabled, isNewsFeedEnabled, experimentToExpose } =
    useContentCardsNotificationsExperiment();
  const feedCards = useAppSelector(selectors.loyalty.selectHomePageFeedContentCards);
  const isMobile = useIsMobileBreakpoint();

  const expose = useEffectEvent(() => {
    if (experimentToExpose && !isNewsFeedEnabled) logExposure(experimentToExpose);
  });
  useEffect(() => expose(), []);

  if (!doc.Cards?.length) return null;
  const ownCards =
    isHomePageFeedEnabled || isNewsFeedEnabled
      ? []
      : doc.Cards.filter((card) => card !== null).filter(
          (card) => !hasRules(card) || tileShouldBeDisplayed(card),
        );
  return (
    <Container
      direction={isMobile ? 'column' : 'row'}
      flexWrap={isMobile ? 'nowrap' : 'wrap'}
      testID="marketing-tile-group-grid"
    >
      {isHomePageFeedEnabled
        ? feedCards.map((card, index) =>
            card.type === ContentCardTypes.CAPTIONED ? (
              <BrazeMarketingCard key={card.id} {...{ card, index, onShowTermsModal }} />
            ) : null,
          )
        : null}
      {ownCards.map((card, index) => (
        <MarketingCard key={card._id} {...{ card, index, onShowTermsModal }} />
      ))}
    </Container>
  );
}
