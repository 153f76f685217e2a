import { concatenateSizePlu, getVendorConfig } from '@/state/menu/plu';
import { PluTypes, type VendorConfig } from '@/state/menu/pos-vendors';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import type { PosServiceMode } from '@/state/menu/unified/menu-entry';

import {
  isSanityOfferGroup,
  isSanityOfferListItemWithExtras,
  isSanitySystemwideOffer,
  isSanitySystemwideTierGroup,
  type LoyaltyOffer,
  type OfferDocument,
  type SanityOfferGroup,
  type SystemwideOffersFragment,
  type SystemwideTierGroupFragment,
} from './types';

/**
 * A tier group stands for offers of which a guest sees one: that which comes nearest to the wanted
 * discount on its products, at the prices of the guest's restaurant.
 */

type TierOffer = { __typename?: 'SystemwideOffer' } & SystemwideOffersFragment;

/** Prices in cents; nothing for what the restaurant doesn't price. */
export interface TierPrices {
  priceOfItem: (
    item: NonNullable<NonNullable<SystemwideTierGroupFragment['menu_items']>[number]>,
  ) => number | undefined;
  priceOfOffer: (offer: TierOffer) => number | undefined;
}

const isRate = (rate: number | null | undefined): rate is number =>
  typeof rate === 'number' && rate >= 0 && rate <= 100;

/** The offers and products of a group that its editors have filled in rightly. */
export function validateTierGroup(group: SystemwideTierGroupFragment) {
  const { discount_rate: wanted, min_discount_rate: least, max_discount_rate: most } = group;
  const offers = (group.offers ?? []).filter((offer) => isSanitySystemwideOffer(offer));
  const items = (group.menu_items ?? []).filter((item) => item !== null);
  const areRatesValid = isRate(wanted) && isRate(least) && isRate(most);
  if (!areRatesValid || least >= wanted || wanted >= most) return undefined;
  return offers.length >= 2 && items.length >= 1
    ? { wanted, least, most, offers, items }
    : undefined;
}

/** The group's offer at these prices, if there is one. */
export function selectTierOffer(
  group: SystemwideTierGroupFragment,
  { priceOfItem, priceOfOffer }: TierPrices,
): LoyaltyOffer | undefined {
  const valid = validateTierGroup(group);
  if (!valid) return undefined;
  const itemsPrice = valid.items.reduce((sum, item) => sum + (priceOfItem(item) ?? 0), 0);
  const withDiscount = (rate: number) => itemsPrice * (1 - rate / 100);
  const [ideal, highest, lowest] = [valid.wanted, valid.least, valid.most].map(withDiscount) as [
    number,
    number,
    number,
  ];

  const candidates = valid.offers.flatMap((offer) => {
    const price = priceOfOffer(offer);
    return price === undefined ? [] : [{ offer, price, distance: Math.abs(price - ideal) }];
  });
  const isInRange = candidates.some(({ price }) => price >= lowest && price <= highest);
  const isBelow = candidates.some(({ price }) => price < itemsPrice);
  if (!isInRange || !isBelow) return undefined;
  // The range is for the group as a whole: the nearest may lie outside it.
  const [best] = candidates.toSorted((a, b) => a.distance - b.distance || b.price - a.price);
  return best && { ...best.offer, isTieredOffer: true };
}

type PriceOfPlu = (plu: string | null | undefined) => number | undefined;

function priceByPlu(config: VendorConfig | null, priceOf: PriceOfPlu): number | undefined {
  switch (config?.pluType) {
    case PluTypes.CONSTANT:
      return priceOf(config.constantPlu);
    case PluTypes.SIZE_BASED:
      return priceOf(concatenateSizePlu(config.sizeBasedPlu));
    case PluTypes.PARENT_CHILD: {
      const { plu, childPlu } = config.parentChildPlu ?? {};
      const parts = [plu, childPlu, `${plu}-${childPlu}`].map(priceOf);
      // Only what is priced as a whole counts.
      return parts.reduce<number>((sum, part) => sum + (part ?? Number.NaN), 0) || undefined;
    }
    default:
      return undefined;
  }
}

/** Of the menu that the content service holds, priced by the codes of the restaurant's till. */
export function createPluTierPrices(
  vendor: string,
  prices: Readonly<Record<string, string | number | null>>,
): TierPrices {
  const priceOf: PriceOfPlu = (plu) => {
    const price = prices[plu ?? ''];
    return price === undefined || price === null ? undefined : Number(price);
  };
  return {
    priceOfItem: (item) => priceByPlu(getVendorConfig(item, vendor), priceOf),
    priceOfOffer: ({ offerPrice }) => offerPrice || undefined,
  };
}

export function createMenuTierPrices(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
): TierPrices {
  const priceOf = ({ _id }: { _id: string }) =>
    menu.find(_id)?.price?.[posServiceMode] ?? undefined;
  return { priceOfItem: priceOf, priceOfOffer: priceOf };
}

/** The group that each offer belongs to, by the offer's id at the loyalty engine. */
export function mapOffersToTierGroup(
  documents: readonly OfferDocument[],
): Record<string, SystemwideTierGroupFragment> {
  const groups: Record<string, SystemwideTierGroupFragment> = {};
  for (const group of documents.filter((document) => isSanitySystemwideTierGroup(document))) {
    for (const offer of group.offers ?? []) {
      const isOffer = isSanityOfferListItemWithExtras(offer) && 'loyaltyEngineId' in offer;
      if (isOffer && offer.loyaltyEngineId) groups[offer.loyaltyEngineId] = group;
    }
  }
  return groups;
}

/** The list with each tier group's offer in its place, and without the offers that it replaces. */
export function transformTierGroupsToOffers(
  documents: readonly OfferDocument[],
  processTierGroup: (group: SystemwideTierGroupFragment) => LoyaltyOffer | undefined,
): (LoyaltyOffer | SanityOfferGroup)[] {
  const groups = documents.filter((document) => isSanitySystemwideTierGroup(document));
  const inGroups = mapOffersToTierGroup(groups);
  const replaced = new Set(
    groups.flatMap(({ legacyOffers }) => (legacyOffers ?? []).map((offer) => offer?._id)),
  );
  return documents.flatMap((document): (LoyaltyOffer | SanityOfferGroup)[] => {
    if (isSanityOfferGroup(document)) return [document];
    const offer = isSanitySystemwideTierGroup(document) ? processTierGroup(document) : document;
    if (!offer || replaced.has(offer._id)) return [];
    const isShownByGroup = !offer.isTieredOffer && (offer.loyaltyEngineId ?? '') in inGroups;
    return isShownByGroup ? [] : [offer];
  });
}
