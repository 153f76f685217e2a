import { LoyaltyInRestaurantIncentiveType as ICartEntryType } from '@/generated/graphql-gateway/enums';
import { randomUUID } from '@/platform/random';
import type { LoyaltyOffer, RewardContent } from '@/state/loyalty/offers/types';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';

export { ICartEntryType };

interface Entry {
  /** Made for this entry: the same offer put on My Code again gets another. */
  referenceId: string;
  quantity: number;
}

export type OfferEntry = Entry & {
  /** Earlier versions of the app stored offers as legacy ones. */
  type: typeof ICartEntryType.OFFER | typeof ICartEntryType.LEGACY_OFFER;
  details: { offer: LoyaltyOffer };
};

export type RewardEntry = Entry & {
  type: typeof ICartEntryType.REWARD;
  details: { reward: RewardContent; engineReward: EngineReward };
};

/** An offer or a reward that the guest has put on My Code. */
export type InRestaurantCartEntry = OfferEntry | RewardEntry;
export type InRestaurantCart = readonly InRestaurantCartEntry[];

/** What an entry is made of. */
export type InRestaurantEntrySource =
  { offer: LoyaltyOffer } | { reward: RewardContent; engineReward: EngineReward };

export const MIN_IN_RESTAURANT_CART_QUANTITY = 1;
export const MAX_IN_RESTAURANT_CART_QUANTITY = 9;

/** 0 allows for any number. */
export const MAX_REWARDS_PER_CART: number = 0;

export const isRewardEntry = (entry: InRestaurantCartEntry): entry is RewardEntry =>
  entry.type === ICartEntryType.REWARD;

export const canStackReward = (cart: InRestaurantCart): boolean =>
  MAX_REWARDS_PER_CART === 0 || cart.filter(isRewardEntry).length < MAX_REWARDS_PER_CART;

export const getOfferOfEntry = (entry: InRestaurantCartEntry): LoyaltyOffer | undefined =>
  'offer' in entry.details ? entry.details.offer : undefined;

export const createCartEntry = (source: InRestaurantEntrySource): InRestaurantCartEntry => {
  const entry = { referenceId: randomUUID(), quantity: MIN_IN_RESTAURANT_CART_QUANTITY };
  return 'offer' in source
    ? { ...entry, type: ICartEntryType.OFFER, details: { offer: source.offer } }
    : {
        ...entry,
        type: ICartEntryType.REWARD,
        details: { reward: source.reward, engineReward: source.engineReward },
      };
};

const getItemId = ({ details }: InRestaurantCartEntry): string =>
  'offer' in details ? details.offer._id : details.reward._id;

export const isCartEntryEqual = (a: InRestaurantCartEntry, b: InRestaurantCartEntry): boolean =>
  a.referenceId === b.referenceId || (a.type === b.type && getItemId(a) === getItemId(b));
