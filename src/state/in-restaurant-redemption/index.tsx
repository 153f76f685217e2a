import { createContext, useContext } from 'react';

import { noop } from '@/utils/noop';

interface InRestaurantRedemptionEntry {
  quantity: number;
  /** `_id` of the offer or the reward. */
  referenceId?: string;
}

interface InRestaurantRedemptionValue {
  inRestaurantRedemptionCart: readonly InRestaurantRedemptionEntry[];
  /** Forgets it all, when the guest signs out. */
  resetInRestaurantRedemption: () => void;
}

/** What a guest has put on My Code to redeem at the counter. */
export const InRestaurantRedemptionContext = createContext<InRestaurantRedemptionValue>({
  inRestaurantRedemptionCart: [],
  resetInRestaurantRedemption: noop,
});
export const useInRestaurantRedemptionContext = (): InRestaurantRedemptionValue =>
  useContext(InRestaurantRedemptionContext);
