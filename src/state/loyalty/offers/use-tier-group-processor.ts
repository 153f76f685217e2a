import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

import { selectTierOffer } from './tier-groups';
import type { LoyaltyOffer, SystemwideTierGroupFragment } from './types';

type ProcessTierGroup = (group: SystemwideTierGroupFragment) => LoyaltyOffer | undefined;

/** Gives what finds a tier group's offer at the chosen restaurant; nothing until it has prices. */
export function useTierGroupProcessor(): ProcessTierGroup | undefined {
  const { tierPrices } = useRestaurantMenu();
  return tierPrices && ((group) => selectTierOffer(group, tierPrices));
}
