import { useEffect, useEffectEvent, useState } from 'react';

import { CardModal } from '@/components/card-modal';
import { FriesSvg } from '@/components/drawings';
import { marketing } from '@/platform/braze';
import { Center, Divider, HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useBrazeContext } from '@/state/braze';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import type { ContentCard } from '@/state/loyalty/content-card';
import {
  getReadContentCardsFromLocalStorage,
  setReadContentCardsInLocalStorage,
} from '@/state/loyalty/read-content-cards';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

import { CustomContentCard } from './content-card';

export const EmptyInboxTitle = Header.withConfig({ variant: 'headerTwo', textAlign: 'center' });
export const EmptyInboxCaption = Text.withConfig({ textAlign: 'center', width: '270px' });
export const CenteredLine = Divider.withConfig({ flex: 1, bg: 'rgba(0, 0, 0, 0.5)' });
export const UnreadSeparatorText = Text.withConfig({
  variant: 'copyTwo',
  color: 'rgba(0, 0, 0, 0.5)',
});
export const UnreadSeparator = HStack.withConfig({ alignItems: 'center', gap: '$3', my: '$2' });

/**
 * Marks the news as read, on this device and at the marketing service. Those that were new when they
 * came stay among the new ones for the visit.
 */
function useUnreadCards() {
  const dispatch = useAppDispatch();
  const { logContentCardImpression } = useBrazeContext();
  const cards = useAppSelector(selectors.loyalty.selectNewsFeedContentCards);
  const [seen, setSeen] = useState<{ cards?: typeof cards; newIds: readonly string[] }>({
    newIds: [],
  });
  // While rendering, before they are marked: no card moves from one group to the other.
  if (seen.cards !== cards) {
    const readIds = getReadContentCardsFromLocalStorage();
    const isNew = ({ id, viewed }: ContentCard) => !viewed && !readIds.includes(id);
    setSeen({ cards, newIds: [...seen.newIds, ...cards.filter(isNew).map(({ id }) => id)] });
  }

  const markRead = useEffectEvent(() => {
    const unviewed = cards.filter(({ viewed }) => !viewed).map(({ id }) => id);
    if (unviewed.length === 0) return;
    setReadContentCardsInLocalStorage(unviewed);
    dispatch(actions.loyalty.refreshUnreadContentCards());
    unviewed.forEach(logContentCardImpression);
  });
  useEffect(() => markRead(), [cards]);

  return {
    unread: cards.filter(({ id }) => seen.newIds.includes(id)),
    read: cards.filter(({ id }) => !seen.newIds.includes(id)),
  };
}

function EmptyInbox() {
  const formatMessage = useFormatMessage();
  return (
    <Center py="$10">
      <Center height="186px">
        <FriesSvg />
      </Center>
      <EmptyInboxTitle>{formatMessage({ id: 'emptyInboxTitle' })}</EmptyInboxTitle>
      <EmptyInboxCaption>{formatMessage({ id: 'emptyInboxCaption' })}</EmptyInboxCaption>
    </Center>
  );
}

/** What marketing has to tell this guest: the new above, the known below. */
export function NotificationInbox() {
  const formatMessage = useFormatMessage();
  const { unread, read } = useUnreadCards();
  // The service may have more by now, and knows which have been seen.
  useEffect(() => () => void marketing.refreshContentCards(), []);

  return (
    <CardModal
      isFullScreen
      scrollView
      standardPadding
      headerText={formatMessage({ id: 'news' })}
      dismissType="back"
      onDismiss={goBackOrHome}
    >
      {unread.length + read.length === 0 ? (
        <EmptyInbox />
      ) : (
        <VStack gap="$4">
          {unread.map((card) => (
            <CustomContentCard key={card.id} card={card} />
          ))}
          <UnreadSeparator>
            <CenteredLine />
            <UnreadSeparatorText>
              {formatMessage({ id: 'contentCardsSeparatorLabel' })}
            </UnreadSeparatorText>
            <CenteredLine />
          </UnreadSeparator>
          {read.map((card) => (
            <CustomContentCard key={card.id} card={card} />
          ))}
        </VStack>
      )}
    </CardModal>
  );
}

export const NotificationInboxScreen = () => <NotificationInbox />;
