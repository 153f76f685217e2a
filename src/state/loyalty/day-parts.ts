import type { FormatMessage } from '@/state/intl/format-message';
import {
  getMenuItemDayParts,
  getNextMatchingDayPart,
  timeToString,
  type DayPartDefinition,
  type MenuDataWithDayParts,
} from '@/state/menu/day-parts';

import { isLoyaltyOffer, isReward } from './offers/types';

interface IncentiveWithDayParts {
  __typename?: string;
  daypart?: readonly string[] | null;
  incentives?: readonly (object | null)[] | null;
}

/** The parts of the day in which an offer, or what a reward gives first, is sold. */
export function getIncentiveDayParts(incentive: IncentiveWithDayParts): string[] {
  if (isLoyaltyOffer(incentive) && incentive.daypart) return [...incentive.daypart];
  const benefit = isReward(incentive) ? incentive.incentives?.[0] : undefined;
  return getMenuItemDayParts(benefit as MenuDataWithDayParts | null | undefined);
}

export interface IncentiveFormatters {
  formatMessage: FormatMessage;
  formatDate: (date: Date) => string;
  formatTime: (time: Date) => string;
  /** The number alone, of an amount in cents: "10", "12.5". */
  formatDollars: (cents: number) => string;
}

/** Says from when on the incentive can be used. */
export function makeIncentiveOutOfDayPartMessage({
  incentive,
  dayParts,
  formatters: { formatMessage, formatTime },
}: {
  incentive: IncentiveWithDayParts;
  dayParts: readonly DayPartDefinition[];
  formatters: Pick<IncentiveFormatters, 'formatMessage' | 'formatTime'>;
}): string {
  const dayPart = getNextMatchingDayPart(
    getIncentiveDayParts(incentive).map((key) => key.toLowerCase()),
    dayParts.map(({ key, startTime }) => ({ key: key?.toLowerCase(), startTime })),
  );
  if (!dayPart) return formatMessage({ id: 'incentiveFeedbackOutOfDayPart' });
  return formatMessage(
    { id: 'incentiveFeedbackOutOfDayPartTime' },
    { time: timeToString(dayPart.startTime ?? '', formatTime) },
  );
}
