import { createContext, useContext } from 'react';

import { noop } from '@/utils/noop';

import type { InRestaurantCartEntry, InRestaurantEntrySource } from './cart-entry';

export interface InRestaurantRedemptionValue {
  /** On this device, with the chosen way of getting the order. */
  inRestaurantRedemptionEnabled: boolean;
  /** At the chosen restaurant. */
  inRestaurantLoyaltyEnabledAtRestaurant: boolean;
  enableOfferRedemption: boolean;
  enableRewardRedemption: boolean;
  /** Nothing is redeemed before the guest has chosen a restaurant. */
  shouldForceRestaurantSelection: boolean;
  inRestaurantRedemptionCart: readonly InRestaurantCartEntry[];
  addInRestaurantRedemptionEntry: (source: InRestaurantEntrySource) => void;
  removeInRestaurantRedemptionEntry: (entry: InRestaurantCartEntry) => void;
  clearInRestaurantRedemptionAllRewards: () => void;
  /** Forgets it all, when the guest signs out. */
  resetInRestaurantRedemption: () => void;
}

/** What a guest has put on My Code to redeem at the counter. */
export const InRestaurantRedemptionContext = createContext<InRestaurantRedemptionValue>({
  inRestaurantRedemptionEnabled: false,
  inRestaurantLoyaltyEnabledAtRestaurant: false,
  enableOfferRedemption: false,
  enableRewardRedemption: false,
  shouldForceRestaurantSelection: true,
  inRestaurantRedemptionCart: [],
  addInRestaurantRedemptionEntry: noop,
  removeInRestaurantRedemptionEntry: noop,
  clearInRestaurantRedemptionAllRewards: noop,
  resetInRestaurantRedemption: noop,
});
export const useInRestaurantRedemptionContext = (): InRestaurantRedemptionValue =>
  useContext(InRestaurantRedemptionContext);
