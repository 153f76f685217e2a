import type {
  OfferGroupFragment as EngineOfferGroup,
  OffersFragment as EngineOffer,
} from '@/generated/graphql-gateway';
import { LoyaltyOfferType } from '@/generated/graphql-gateway/enums';
import type {
  CmsConfigRewardFragment,
  ConfigOfferFragment,
  OfferGroupFragment as SanityOfferGroup,
  RewardFragment as SanityReward,
  SystemwideOffersFragment,
  SystemwideTierGroupFragment,
} from '@/generated/sanity-graphql';

import type { OffersServiceMode } from './service-mode';

/**
 * Every offer exists twice: its texts, pictures and products at the content service (`_id`, with the
 * engine's id in `loyaltyEngineId`), and its rules for this guest at the loyalty engine (`id`). What
 * the app works with holds both.
 */

export type { EngineOffer, EngineOfferGroup, SanityOfferGroup };
export type EngineOfferListItem = EngineOffer | EngineOfferGroup;

export const SanityOfferTypename = {
  SYSTEMWIDE_OFFER: 'SystemwideOffer',
  CONFIG_OFFER: 'ConfigOffer',
  OFFER_GROUP: 'OfferGroup',
  SYSTEMWIDE_TIER_GROUP: 'SystemwideTierGroup',
} as const;

export const EngineOfferTypename = {
  LOYALTY_OFFER: 'LoyaltyOffer',
  LOYALTY_OFFER_GROUP: 'LoyaltyOfferGroup',
} as const;

export enum AppOfferType {
  SYSTEMWIDE_OFFER = 'AppSystemwideOffer',
  PERSONALIZED_OFFER = 'AppPersonalizedOffer',
  OFFER_GROUP = 'AppOfferGroup',
}

/** What the engine says of an offer. Its id and its names are kept under other names. */
type EngineDetails = Omit<EngineOffer, 'id' | '__typename'>;

interface MergedDetails extends EngineDetails {
  /** `id` at the engine. */
  loyaltyEngineId: string;
  /** `_id` of the content. */
  cmsId: string;
  /** Only pickup or only delivery allows the offer. */
  offerServiceMode?: OffersServiceMode;
  /** Why it can't be used now. */
  inlineAlertMessage?: string;
}

type SanityDetails<Offer> = Omit<
  Offer,
  'redemptionType' | 'loyaltyEngineId' | '__typename' | keyof EngineDetails
>;

/** An offer for every guest. */
export type AppSystemwideOffer = SanityDetails<SystemwideOffersFragment> &
  MergedDetails & {
    __typename: typeof SanityOfferTypename.SYSTEMWIDE_OFFER;
    __apptype: AppOfferType.SYSTEMWIDE_OFFER;
  };

/** An offer made out to this guest. */
export type AppPersonalizedOffer = SanityDetails<ConfigOfferFragment> &
  MergedDetails & {
    __typename: typeof SanityOfferTypename.CONFIG_OFFER;
    __apptype: AppOfferType.PERSONALIZED_OFFER;
  };

export type AppOffer = AppSystemwideOffer | AppPersonalizedOffer;

export type AppOfferGroup = Omit<SanityOfferGroup, 'offers' | 'canOnlyChooseOne' | '__typename'> & {
  canOnlyChooseOne: boolean;
  cmsId: string;
  offers: AppOffer[];
  __typename: typeof SanityOfferTypename.OFFER_GROUP;
  __apptype: AppOfferType.OFFER_GROUP;
};

export type AppOfferListItem = AppOffer | AppOfferGroup;

/** An offer's content, with what the engine says of it where that is known. */
export type LoyaltyOffer = (
  Omit<SystemwideOffersFragment, 'redemptionType'> | Omit<ConfigOfferFragment, 'redemptionType'>
) &
  Partial<Omit<MergedDetails, 'loyaltyEngineId' | 'redemptionType'>> & {
    redemptionType?: string | null;
    isTieredOffer?: boolean;
  };

/** What the app keeps of the content service's offers. */
export type OfferDocument = LoyaltyOffer | SanityOfferGroup | SystemwideTierGroupFragment;

export type RewardContent = SanityReward | CmsConfigRewardFragment;
export type IncentiveContent = LoyaltyOffer | RewardContent;

interface Typed {
  __typename?: string;
}

type Maybe<T> = T | null | undefined;

/** The members of a union with that `__typename`; of a wider type, the type with it. */
type OfTypename<T extends Typed, Name extends string> = [
  Extract<T, { __typename?: Name }>,
] extends [never]
  ? T & { __typename: Name }
  : Extract<T, { __typename?: Name }>;

const hasTypename =
  <Name extends string>(...names: Name[]) =>
  <T extends Typed>(value: Maybe<T>): value is OfTypename<T, Name> =>
    names.includes(value?.__typename as Name);

export const isReward = hasTypename('Reward', 'ConfigReward');
export const isSanitySystemwideOffer = hasTypename(SanityOfferTypename.SYSTEMWIDE_OFFER);
export const isSanityConfigOffer = hasTypename(SanityOfferTypename.CONFIG_OFFER);
export const isSanityOffer = hasTypename(
  SanityOfferTypename.SYSTEMWIDE_OFFER,
  SanityOfferTypename.CONFIG_OFFER,
);
/** The same question, asked of an incentive that may as well be a reward. */
export const isLoyaltyOffer = isSanityOffer;
export const isSanityOfferGroup = hasTypename(SanityOfferTypename.OFFER_GROUP);
export const isSanitySystemwideTierGroup = hasTypename(SanityOfferTypename.SYSTEMWIDE_TIER_GROUP);
/** What the list of offers shows. */
export const isSanityOfferListItem = hasTypename(
  SanityOfferTypename.SYSTEMWIDE_OFFER,
  SanityOfferTypename.OFFER_GROUP,
);
export const isSanityOfferListItemWithExtras = hasTypename(
  SanityOfferTypename.SYSTEMWIDE_OFFER,
  SanityOfferTypename.OFFER_GROUP,
  SanityOfferTypename.SYSTEMWIDE_TIER_GROUP,
);

/** Asked of what an offer gives: some of it is no product. */
export const isValidOfferIncentive = <T extends object>(
  incentive: Maybe<T>,
): incentive is T & { _id: string } =>
  Boolean(incentive && '_id' in incentive && typeof incentive._id === 'string' && incentive._id);

const isEngineOffer = hasTypename(EngineOfferTypename.LOYALTY_OFFER);
export const isEngineOfferGroup = hasTypename(EngineOfferTypename.LOYALTY_OFFER_GROUP);

export const isEngineSystemwideOffer = (item: Maybe<EngineOfferListItem>): item is EngineOffer =>
  isEngineOffer(item) && item.type === LoyaltyOfferType.GLOBAL;

export const isEnginePersonalizedOffer = (item: Maybe<EngineOfferListItem>): item is EngineOffer =>
  isEngineOffer(item) && item.type === LoyaltyOfferType.PERSONALIZED;

export const isEngineNonPersonalizedOfferListItem = (item: Maybe<EngineOfferListItem>): boolean =>
  isEngineSystemwideOffer(item) || isEngineOfferGroup(item);

const isOfAppType = (value: Maybe<object>, type: AppOfferType): boolean =>
  Boolean(value && '__apptype' in value && value.__apptype === type);

export const isAppSystemwideOffer = (value: Maybe<object>): value is AppSystemwideOffer =>
  isOfAppType(value, AppOfferType.SYSTEMWIDE_OFFER);

export const isAppPersonalizedOffer = (value: Maybe<object>): value is AppPersonalizedOffer =>
  isOfAppType(value, AppOfferType.PERSONALIZED_OFFER);

export const isAppOffer = (value: Maybe<object>): value is AppOffer =>
  isAppSystemwideOffer(value) || isAppPersonalizedOffer(value);

export const isAppOfferGroup = (value: Maybe<object>): value is AppOfferGroup =>
  isOfAppType(value, AppOfferType.OFFER_GROUP);

export type { SystemwideOffersFragment, ConfigOfferFragment, SystemwideTierGroupFragment };
