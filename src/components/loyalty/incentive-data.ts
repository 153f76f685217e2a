import type { ImageReference } from '@/remote/build-image-url';
import {
  isReward,
  type IncentiveContent,
  type LoyaltyOffer,
  type RewardContent,
} from '@/state/loyalty/offers/types';
import { blockContentToPlainText, type RichTextBlock } from '@/utils/intl/content-locale';

type RichText = readonly RichTextBlock[] | null | undefined;

interface Incentive {
  id: string;
  loyaltyEngineId: string;
  name: string;
  description: RichText;
  image: ImageReference | null;
  imageDescription: string;
  backgroundImage: IncentiveContent['backgroundImage'];
  moreInfo: RichText;
}

interface RewardUIData extends Incentive {
  isOffer: false;
  metadata: null;
}

interface OfferUIData
  extends Incentive, Pick<LoyaltyOffer, 'metadata' | 'inlineAlertMessage' | 'endDate'> {
  isOffer: true;
  /** Empty when the offer holds for pickup and delivery. */
  offerServiceMode: string;
}

/** An offer or a reward as screens show it. */
export type IncentiveUIData = RewardUIData | OfferUIData;

/** Writers leave empty lines, which would show as holes. */
const withoutEmptyBlocks = (blocks: RichText): RichText =>
  blocks?.filter(({ children }) => children?.[0]?.text?.trim());

const parseReward = (reward: RewardContent): RewardUIData => ({
  id: reward._id,
  loyaltyEngineId: reward.loyaltyEngineId ?? '',
  name: reward.name?.locale ?? '',
  description: withoutEmptyBlocks(reward.description?.locale),
  image: reward.image?.locale ?? null,
  imageDescription: reward.imageDescription?.locale ?? '',
  backgroundImage: reward.backgroundImage,
  moreInfo: reward.moreInfo?.enRaw,
  isOffer: false,
  metadata: null,
});

const parseOffer = (offer: LoyaltyOffer): OfferUIData => ({
  id: offer._id,
  loyaltyEngineId: offer.loyaltyEngineId ?? '',
  name: blockContentToPlainText(offer.name?.localeRaw),
  description: withoutEmptyBlocks(offer.description?.localeRaw),
  image: offer.localizedImage?.locale?.app ?? null,
  imageDescription: '',
  backgroundImage: offer.backgroundImage,
  moreInfo: offer.moreInfo?.localeRaw,
  isOffer: true,
  metadata: offer.metadata,
  offerServiceMode: offer.offerServiceMode ?? '',
  inlineAlertMessage: offer.inlineAlertMessage,
  endDate: offer.endDate,
});

export const parseIncentiveData = (incentive: IncentiveContent): IncentiveUIData =>
  isReward(incentive) ? parseReward(incentive) : parseOffer(incentive as LoyaltyOffer);
