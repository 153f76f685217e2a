import { format } from 'date-fns/format';

import type { FormatMessage } from '@/state/intl/format-message';
import type { MarquellContent } from '@/state/loyalty/marquell/partner-offers';

export type SeasonalOffer = NonNullable<
  NonNullable<NonNullable<MarquellContent['seasonalPromoConfig']>['configOffers']>[number]
>;

/** Between which days a seasonal offer holds; empty when its content doesn't say. */
export function getOfferDateRange(
  offer: Pick<SeasonalOffer, 'rules'> | undefined,
  formatMessage: FormatMessage,
): string {
  const rule = offer?.rules?.find((candidate) => candidate?.__typename === 'LoyaltyBetweenDates');
  if (!rule || !('startDate' in rule) || !rule.startDate || !rule.endDate) return '';
  return formatMessage(
    { id: 'fromStartDateToEndDate' },
    {
      startDate: format(new Date(`${rule.startDate}T00:00:00`), 'M/d'),
      endDate: format(new Date(`${rule.endDate}T23:59:59`), 'M/d'),
    },
  );
}
