import type { CartEntry } from '@/state/cart/cart-entry';
import type { TierPrices } from '@/state/loyalty/offers/tier-groups';
import type { AppOffer, IncentiveContent } from '@/state/loyalty/offers/types';

import type { MenuData } from '../documents/menu-data';
import type { ItemAvailabilityStatus } from '../menu-object-types';

type Maybe<T> = T | null | undefined;

/**
 * What the chosen restaurant sells, when, and for how much. Two menus answer this, each by its own
 * rules. An answer is undefined while nobody knows it.
 */
export interface RestaurantMenu {
  /** There is an answer of this restaurant. */
  isLoaded: boolean;
  isLoading: boolean;
  /** Asks for it anew. */
  reload: () => unknown;
  /** The cart has to wait for it. */
  isDueInCart: boolean;

  /** Sells this product now. */
  isSold: (id: string) => boolean | undefined;
  /** How a product stands now. Combos of a reward are checked when they are put together. */
  getStatus: (product: Maybe<{ _id: string }>, as?: 'reward' | 'extra') => ItemAvailabilityStatus;
  /** In which parts of the day it is sold. The older menu says so of what has been fetched. */
  getDayParts: (id: Maybe<string>, fetched?: MenuData | null) => readonly string[] | undefined;

  /** Whether an offer is on it, at whatever time of day. */
  hasOffer: (offer: Pick<AppOffer, 'cmsId' | 'incentives'>) => boolean;
  /** Whether an offer or a reward is on it now. */
  isListed: (incentive: IncentiveContent) => boolean | undefined;
  /** By which id it is asked for what an incentive brings. */
  getBenefitId: (incentive: IncentiveContent, benefit: { _id?: string; _type?: string }) => string;
  /** Whether that can be had now. Fails when it can't be asked. */
  checkBenefit: (id: string) => Promise<boolean>;

  /** Prices are known, or won't come. */
  arePricesSettled: boolean;
  /** Puts its prices on lines as they are put together; absent until it has some. */
  reprice?: (lines: CartEntry[]) => CartEntry[];
  /** By which a group of offers finds its one; absent until there are some. */
  tierPrices?: TierPrices;
}
