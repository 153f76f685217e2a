import type { ContentCard } from './content-card';
import { CONTENT_CARD_FEED } from './content-card';

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

const listOf = (text: string | undefined, separator = ','): string[] =>
  (text ?? '')
    .split(separator)
    .map((entry) => entry.trim().toLowerCase())
    .filter(Boolean);

/** Minutes since midnight of a time such as "07:30". */
function toMinutes(time: string | undefined): number {
  const [, hours, minutes] = /^([01]?\d|2[0-3]):([0-5]\d)$/.exec(time?.trim() ?? '') ?? [];
  return hours === undefined ? Number.NaN : Number(hours) * 60 + Number(minutes);
}

function isInTime(extras: ContentCard['extras'], now: Date): boolean {
  const days = listOf(extras['days-of-week']).filter((day) => WEEKDAYS.includes(day));
  if (days.length > 0 && !days.includes(WEEKDAYS[now.getDay()]!)) return false;
  const ranges = listOf(extras['time-ranges'], ';')
    .map((range) => range.split(',').map(toMinutes))
    .filter(([start = Number.NaN, end = Number.NaN]) => start < end);
  const minutes = now.getHours() * 60 + now.getMinutes();
  return ranges.length === 0 || ranges.some(([start, end]) => minutes >= start! && minutes <= end!);
}

/** The cards that may show now, by their days, times and parts of the day. */
export function filterContentCardsByRules(
  cards: readonly ContentCard[],
  activeDayParts: readonly { key: string }[],
  now = new Date(),
): ContentCard[] {
  const active = new Set(activeDayParts.map(({ key }) => key.toLowerCase()));
  return cards.filter(({ extras }) => {
    const wanted = listOf(extras.daypart);
    const excluded = listOf(extras['exclude-daypart']);
    return (
      isInTime(extras, now) &&
      (wanted.length === 0 || wanted.some((part) => active.has(part))) &&
      !excluded.some((part) => active.has(part))
    );
  });
}

/** The cards of the feed that is on; a card without a feed belongs to it. */
export function filterContentCardsByFeed({
  cards,
  isNewsFeedEnabled,
  isHomePageFeedEnabled,
}: {
  cards: readonly ContentCard[];
  isNewsFeedEnabled: boolean;
  isHomePageFeedEnabled: boolean;
}): ContentCard[] {
  const homePage = isHomePageFeedEnabled ? CONTENT_CARD_FEED.HOME_PAGE : undefined;
  const feed = isNewsFeedEnabled ? CONTENT_CARD_FEED.NEWS : homePage;
  return cards
    .filter(({ extras }) => !extras.feed || extras.feed === feed)
    .map((card) =>
      card.extras.feed || !feed ? card : { ...card, extras: { ...card.extras, feed } },
    );
}
