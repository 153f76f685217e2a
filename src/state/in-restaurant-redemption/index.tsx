import { createContext, useContext } from 'react';

interface InRestaurantRedemptionEntry {
  quantity: number;
}

interface InRestaurantRedemptionValue {
  inRestaurantRedemptionCart: readonly InRestaurantRedemptionEntry[];
}

/** What a guest has put on My Code to redeem at the counter. */
export const InRestaurantRedemptionContext = createContext<InRestaurantRedemptionValue>({
  inRestaurantRedemptionCart: [],
});
export const useInRestaurantRedemptionContext = (): InRestaurantRedemptionValue =>
  useContext(InRestaurantRedemptionContext);
