import type { AppOffer, SanityOfferGroup } from '../types';

/** A group shows while something in it can still be had. */
export function isOfferGroupVisible({
  group,
  offers,
  hasOfferInCart,
}: {
  group: Pick<SanityOfferGroup, 'canOnlyChooseOne'>;
  offers: readonly Pick<AppOffer, 'inlineAlertMessage'>[];
  hasOfferInCart: boolean;
}): boolean {
  const hasUsableOffer = offers.some(({ inlineAlertMessage }) => !inlineAlertMessage);
  return hasUsableOffer && !(group.canOnlyChooseOne && hasOfferInCart);
}
