import { getOfferServiceMode } from './service-mode';
import {
  AppOfferType,
  isAppOffer,
  isAppSystemwideOffer,
  SanityOfferTypename,
  type AppOffer,
  type AppOfferGroup,
  type AppPersonalizedOffer,
  type AppSystemwideOffer,
  type ConfigOfferFragment,
  type EngineOffer,
  type LoyaltyOffer,
  type SanityOfferGroup,
  type SystemwideOffersFragment,
} from './types';

/** What both say, the engine says for this guest, so its word counts. */
function mergeDetails<Content extends SystemwideOffersFragment | ConfigOfferFragment>(
  { redemptionType: _ofContent, ...content }: Content,
  { id, __typename, ...engineOffer }: EngineOffer,
) {
  return {
    ...content,
    ...engineOffer,
    loyaltyEngineId: id,
    cmsId: content._id,
    offerServiceMode: getOfferServiceMode(engineOffer.serviceModes),
    inlineAlertMessage: undefined,
    vendorConfigs: content.vendorConfigs,
    name: content.name,
  };
}

export const buildAppSystemwideOffer = (
  content: SystemwideOffersFragment,
  engineOffer: EngineOffer,
): AppSystemwideOffer => ({
  ...mergeDetails(content, engineOffer),
  __typename: SanityOfferTypename.SYSTEMWIDE_OFFER,
  __apptype: AppOfferType.SYSTEMWIDE_OFFER,
});

export const buildAppPersonalizedOffer = (
  content: ConfigOfferFragment,
  engineOffer: EngineOffer,
): AppPersonalizedOffer => ({
  ...mergeDetails(content, engineOffer),
  __typename: SanityOfferTypename.CONFIG_OFFER,
  __apptype: AppOfferType.PERSONALIZED_OFFER,
});

/** Whether only one of the offers may be chosen, the content decides. */
export const buildAppOfferGroup = (
  content: SanityOfferGroup,
  offers: AppOffer[],
): AppOfferGroup => ({
  ...content,
  canOnlyChooseOne: Boolean(content.canOnlyChooseOne),
  cmsId: content._id,
  offers,
  __typename: SanityOfferTypename.OFFER_GROUP,
  __apptype: AppOfferType.OFFER_GROUP,
});

/** For what works with an offer's content: the checks, the list's tiles, the offer's page. */
export function appOfferToLoyaltyOffer(offer: AppOffer): LoyaltyOffer {
  const _type = isAppSystemwideOffer(offer) ? 'systemwideOffer' : 'configOffer';
  const { cmsId, __apptype, ...rest } = offer;
  return { ...rest, _id: cmsId, _type };
}

/** The offers of a list, without its groups. */
export const appOferListItemsCompat = (items: readonly object[]): LoyaltyOffer[] =>
  items.filter(isAppOffer).map(appOfferToLoyaltyOffer);

/** An offer that the engine doesn't list for this guest: its page says that it is unavailable. */
export const sanitySystemwideOfferToLoyaltyOffer = (
  offer: SystemwideOffersFragment & { isTieredOffer?: boolean },
): LoyaltyOffer => ({ ...offer, _type: SanityOfferTypename.SYSTEMWIDE_OFFER });
