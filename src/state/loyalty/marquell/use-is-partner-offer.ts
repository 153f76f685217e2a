import { getMarquellSeasonalConfigOfferIds, isMarquellOffer } from './partner-offers';
import { useLoyaltyMarquell } from './use-loyalty-marquell';

/** Whether the retail partner gives the offer, always or for a season. */
export function useIsPartnerOffer({ id }: { id: string }): boolean {
  const { data } = useLoyaltyMarquell();
  return isMarquellOffer({ id }) || getMarquellSeasonalConfigOfferIds(data).includes(id);
}
