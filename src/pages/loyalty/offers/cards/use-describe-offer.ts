import { parseIncentiveData } from '@/components/loyalty/incentive-data';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { IncentiveSource } from '@/state/loyalty/incentives';
import { isActiveMarquellUser, isMarquellOffer } from '@/state/loyalty/marquell/partner-offers';
import { useLoyaltyMarquell } from '@/state/loyalty/marquell/use-loyalty-marquell';
import type { AppOfferGroup, AppOfferListItem, LoyaltyOffer } from '@/state/loyalty/offers/types';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { blockContentToPlainText, maybeLocaleImages } from '@/utils/intl/content-locale';

import { useOfferExpiration } from '../../incentive/use-offer-expiration';
import { getOfferDateRange } from './date-range';
import type { OfferListItemContent } from './offer-list-item';

/** When all offers of a group end on one day, so does the group. */
function getEndOfGroup({ offers }: AppOfferGroup): string | undefined {
  const ends = new Set(offers.map(({ endDate }) => endDate).filter(Boolean));
  const [end] = ends;
  return ends.size === 1 && typeof end === 'string' ? end : undefined;
}

/** Gives what the cards say. Once for a list: the cards themselves ask nobody. */
export function useDescribeOffer() {
  const formatMessage = useFormatMessage();
  const formatExpiration = useOfferExpiration();
  const { data: partner } = useLoyaltyMarquell();
  const { loyaltyUser } = useLoyaltyUser();
  const isPartnershipOpen = useFlag(LaunchDarklyFlag.ENABLE_MARQUELL_PLUS_INTEGRATION);
  const isPartnersGuest = isPartnershipOpen && isActiveMarquellUser(loyaltyUser);

  const findSeasonal = (id: string) =>
    partner?.seasonalPromoConfig?.configOffers?.find((candidate) => candidate?._id === id);
  const isPartnerOffer = (id: string) => isMarquellOffer({ id }) || Boolean(findSeasonal(id));

  const describeOffer = (offer: LoyaltyOffer): OfferListItemContent => {
    const data = parseIncentiveData(offer);
    const isFromPartner = isPartnerOffer(data.id);
    return {
      name: data.name,
      description: blockContentToPlainText(data.description),
      image: data.image,
      isFromPartner,
      isFromCode: data.metadata?.some((entry) => entry?.value === IncentiveSource.PROMOTION_CODE),
      alert: offer.inlineAlertMessage || undefined,
      expiration: formatExpiration(offer.endDate, isFromPartner),
      dateRange: getOfferDateRange(findSeasonal(data.id) ?? undefined, formatMessage),
    };
  };

  const describeGroup = (group: AppOfferGroup): OfferListItemContent => ({
    name: blockContentToPlainText(group.name?.localeRaw),
    description: blockContentToPlainText(group.description?.localeRaw),
    image: maybeLocaleImages(group.localizedImage),
    expiration: formatExpiration(getEndOfGroup(group)),
    isGroup: true,
  });

  return {
    describeOffer,
    describeGroup,
    /** The partner's offers are for its own members. In a list, an empty card would be a gap. */
    isShownToGuest: ({ cmsId }: Pick<AppOfferListItem, 'cmsId'>) =>
      isPartnersGuest || !isPartnerOffer(cmsId),
  };
}
