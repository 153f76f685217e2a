import type { RichTextBlock } from '@/utils/intl/content-locale';

import {
  hasRules,
  parseDayParts,
  parseDaysOfWeek,
  parseTimeRanges,
  tileShouldBeDisplayed,
} from './card-schedule';
import { CONTENT_CARD_FEED, CONTENT_CARD_SETTING, type ContentCard } from './content-card';

/** The cards that may show now, by their days, times and parts of the day. */
export function filterContentCardsByRules(
  cards: readonly ContentCard[],
  activeDayParts: readonly { key: string }[],
  now = new Date(),
): ContentCard[] {
  const active = new Set(activeDayParts.map(({ key }) => key.toLowerCase()));
  const isActive = (dayPart: string) => active.has(dayPart);
  return cards.filter(({ extras }) => {
    const schedule = {
      daysOfWeek: parseDaysOfWeek(extras[CONTENT_CARD_SETTING.daysOfWeek]),
      timeRanges: parseTimeRanges(extras[CONTENT_CARD_SETTING.timeRanges]),
    };
    const dayParts = parseDayParts(extras[CONTENT_CARD_SETTING.dayParts]);
    const excluded = parseDayParts(extras[CONTENT_CARD_SETTING.excludedDayParts]);
    return (
      (!hasRules(schedule) || tileShouldBeDisplayed(schedule, now)) &&
      (!dayParts || dayParts.some(isActive)) &&
      !excluded?.some(isActive)
    );
  });
}

/** The cards of the feed that is on; a card without a feed belongs to it. */
export function filterContentCardsByFeed({
  cards,
  isNewsFeedEnabled,
  isHomePageFeedEnabled = false,
}: {
  cards: readonly ContentCard[];
  isNewsFeedEnabled: boolean;
  isHomePageFeedEnabled?: boolean;
}): ContentCard[] {
  const homePage = isHomePageFeedEnabled ? CONTENT_CARD_FEED.HOME_PAGE : undefined;
  const feed = isNewsFeedEnabled ? CONTENT_CARD_FEED.NEWS : homePage;
  return cards
    .filter(({ extras }) => !extras.feed || extras.feed === feed)
    .map((card) =>
      card.extras.feed || !feed ? card : { ...card, extras: { ...card.extras, feed } },
    );
}

/** A colour that marketing typed: "#" and 3 or 6 digits, else the card's own colour stays. */
export const validateHexColor = (value: string | null | undefined): `#${string}` | undefined =>
  /^#([\da-f]{3}|[\da-f]{6})$/i.test(value ?? '') ? (value as `#${string}`) : undefined;

/** Plain terms as rich text, for what shows terms of the content service too. */
export const termsToSanityBlockContent = (text = ''): RichTextBlock[] => [
  {
    _type: 'block',
    _key: 'terms',
    style: 'normal',
    markDefs: [],
    children: [{ _type: 'span', _key: 'terms-content', text, marks: [] }],
  },
];
