import type { FeatureMarquellUiQuery } from '@/generated/sanity-graphql';
import type { FormatMessage } from '@/state/intl/format-message';
import { getConfigValue } from '@/utils/environment/get-config-value';

import { getNextQuarterDate, getTomorrowDate } from '../evaluation/feedback/available-again';
import type { IncentiveFormatters } from '../day-parts';
import type { LoyaltyUser } from '../user-slice';

/** The retail partner's offers: some are always the same, others come with a season. */
export type MarquellContent = NonNullable<FeatureMarquellUiQuery['Marquell']>;

type Maybe<T> = T | null | undefined;

interface OfferIds {
  id?: string | null;
  _id?: string | null;
  loyaltyEngineId?: string | null;
}

const datasets = getConfigValue({ key: 'marquellOfferIds', defaultValue: [] });
type OfferName = keyof (typeof datasets)[number];

/** Whichever data set the content comes from. */
const idsOf = (name: OfferName): ReadonlySet<Maybe<string>> =>
  new Set(datasets.map((ids) => ids[name]));

const ALL = new Set<Maybe<string>>(datasets.flatMap((ids) => Object.values(ids)));
const QUARTERLY = idsOf('QUARTERLY_FREE_GRANDEL');
const HALLOWEEN = idsOf('MARQUELL_NEW_HALLOWEEN25_OFFER');

const idOf = ({ id, _id, loyaltyEngineId }: OfferIds) => id || _id || loyaltyEngineId;

export const isMarquellOffer = (offer: OfferIds): boolean => ALL.has(idOf(offer));

export const isActiveMarquellUser = (user: Maybe<LoyaltyUser>): boolean =>
  Boolean(
    user?.partnerUserData?.some((link) => link?.partner === 'MARQUELL' && link.status === 'ACTIVE'),
  );

export const isMarquellPaidMember = (user: Maybe<LoyaltyUser>): boolean =>
  Boolean(
    user?.partnerUserData?.some((link) => link?.partnerData?.userState?.toLowerCase() === 'paid'),
  );

export const getMarquellSeasonalConfigOfferIds = (content: Maybe<MarquellContent>): string[] =>
  (content?.seasonalPromoConfig?.configOffers ?? []).flatMap((offer) => offer?._id || []);

/** When an offer that is used up can be had again. */
export function getMarquellOfferUnavailableMessage(
  cmsId: string,
  {
    formatMessage,
    formatDate,
  }: { formatMessage: FormatMessage; formatDate: IncentiveFormatters['formatDate'] },
): string {
  const date = QUARTERLY.has(cmsId) ? getNextQuarterDate() : getTomorrowDate();
  return formatMessage({ id: 'availableAgainOn' }, { date: formatDate(date) });
}

/** Each sorts what it names before or behind the rest, which keeps its order. */
type Compare = (a: OfferIds, b: OfferIds) => number;

const first =
  (isFirst: (offer: OfferIds) => boolean): Compare =>
  (a, b) =>
    Number(isFirst(b)) - Number(isFirst(a));

/** The season's offers, then the others of the partner. */
export const pushMarquellOffersToTop = (seasonalIds: readonly string[]): Compare => {
  const compareSeasonal = first(({ _id }) => seasonalIds.includes(_id ?? ''));
  const compareFixed = first(isMarquellOffer);
  return (a, b) => compareSeasonal(a, b) || compareFixed(a, b);
};

export const pushMarquellNewHalloween25OfferToTop: Compare = first(({ _id }) => HALLOWEEN.has(_id));

export const pushMarquellQuarterlyGrandolToBottom: Compare = (a, b) =>
  first((offer) => QUARTERLY.has(idOf(offer)))(b, a);
