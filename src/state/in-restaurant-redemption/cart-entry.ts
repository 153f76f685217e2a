import { LoyaltyInRestaurantIncentiveType as ICartEntryType } from '@/generated/graphql-gateway/enums';
import type { LoyaltyOffer, RewardContent } from '@/state/loyalty/offers/types';
import type { EngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';

export { ICartEntryType };

interface Entry {
  /** Made for this entry: the same offer put on My Code again gets another. */
  referenceId: string;
  quantity: number;
}

/** An offer or a reward that the guest has put on My Code. */
export type InRestaurantCartEntry =
  | (Entry & {
      type: typeof ICartEntryType.OFFER | typeof ICartEntryType.LEGACY_OFFER;
      details: { offer: LoyaltyOffer };
    })
  | (Entry & {
      type: typeof ICartEntryType.REWARD;
      details: { reward: RewardContent; engineReward: EngineReward };
    });

/** What an entry is made of. */
export type InRestaurantEntrySource =
  | { offer: LoyaltyOffer }
  | { reward: RewardContent; engineReward: EngineReward };

/** 0 allows for any number. */
export const MAX_REWARDS_PER_CART: number = 0;

export const canStackReward = (cart: readonly InRestaurantCartEntry[]): boolean =>
  MAX_REWARDS_PER_CART === 0 ||
  cart.filter(({ type }) => type === ICartEntryType.REWARD).length < MAX_REWARDS_PER_CART;

export const getOfferOfEntry = (entry: InRestaurantCartEntry): LoyaltyOffer | undefined =>
  'offer' in entry.details ? entry.details.offer : undefined;
