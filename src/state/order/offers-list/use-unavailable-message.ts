import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import type { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import {
  IncentiveEvaluationErrorCodes,
  incentiveHasEvaluationError,
} from '@/state/loyalty/incentives';
import {
  getMarquellOfferUnavailableMessage,
  isMarquellOffer,
} from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';
import { appOfferToLoyaltyOffer } from '@/state/loyalty/offers/merge';
import type { AppOffer } from '@/state/loyalty/offers/types';

type Availability = ReturnType<typeof useLoyaltyIncentivesAvailabilityUtils>;

/** Says why an offer can't be redeemed now. Those of the retail partner come back. */
export function useGetOfferUnavailableMessage({
  getIncentiveUnavailableMessage,
}: Pick<Availability, 'getIncentiveUnavailableMessage'>) {
  const formatMessage = useFormatMessage();
  const { locale } = useLocale();
  const { data } = useLoyaltyMarquell();

  return (offer: AppOffer): string | undefined => {
    if (!offer.loyaltyEngineId) return undefined;
    const { EXCEEDS_MAX_REDEMPTION } = IncentiveEvaluationErrorCodes;
    if (incentiveHasEvaluationError(offer, EXCEEDS_MAX_REDEMPTION)) {
      const seasonal = data?.seasonalPromoConfig?.configOffers?.find(
        (candidate) => candidate?._id === offer.cmsId,
      );
      if (seasonal) {
        const limit = seasonal.rules?.find((rule) => rule?.__typename === 'Limit');
        const isDaily = limit && 'interval' in limit && limit.interval === 'day';
        return formatMessage({ id: isDaily ? 'availableAgainTomorrow' : 'offerNotAvailable' });
      }
      if (isMarquellOffer(offer)) {
        return getMarquellOfferUnavailableMessage(offer.cmsId, {
          formatMessage,
          formatDate: (date) => new Intl.DateTimeFormat(locale).format(date),
        });
      }
    }
    return getIncentiveUnavailableMessage({ incentive: appOfferToLoyaltyOffer(offer) });
  };
}
