import type { HydratedCartEntryFragment } from '@/generated/graphql-gateway';
import type { ItemOptionModifierPlusFragment, ItemPlusFragment } from '@/generated/sanity-graphql';
import type { ImageReference } from '@/remote/build-image-url';
import type { VendorConfigs, WithVendorConfigs } from '@/state/menu/pos-vendors';
import type { ComboSlotSelection } from '@/state/menu/selections';
import { OrderSuccessFailureStatuses, type OrderStatus } from '@/state/order/statuses';
import type { ServiceMode } from '@/state/service-mode/modes';

import type { MenuSelection } from './minimal/menu-selections';

/** What a line of the cart is. The gateway spells its kinds the same way, but knows no donation. */
export const CartEntryType = {
  combo: 'Combo',
  comboSlot: 'ComboSlot',
  item: 'Item',
  itemOption: 'ItemOption',
  itemOptionModifier: 'ItemOptionModifier',
  offerCombo: 'OfferCombo',
  offerItem: 'OfferItem',
  offerDiscount: 'OfferDiscount',
  donation: 'Donation',
} as const;
export type CartEntryType = (typeof CartEntryType)[keyof typeof CartEntryType];

/** How a combo's slot shows in the cart and on the product page. */
export enum ComboSlotUiPattern {
  SHOW = 'show',
  COLLAPSED = 'collapsed',
  HIDDEN = 'hidden',
  LOCKED = 'locked',
}

/** One line of the cart, a tree: a combo holds its slots, a slot its item. */
export interface CartEntry extends WithVendorConfigs {
  /** Identity within the cart. */
  cartId: string;
  /** The id that the gateway knows the line by: the `cartId` of all but the discount line. */
  lineId?: string;
  /** Content id of the product, or the `_key` of an option or a modifier. */
  _id: string;
  /** Empty on lines that were built on the device. */
  sanityId?: string | null;
  type: CartEntryType;
  name: string;
  quantity: number;
  /**
   * Integer cents: of a top line for all its units, of anything inside it for one unit of the top
   * line. Absent while nobody has priced it, which isn't the same as 0.
   */
  price?: number;
  children: CartEntry[];
  /** On the discount line: the offer's own codes. */
  offerVendorConfigs?: VendorConfigs | null;
  image?: ImageReference | null;
  /** Path of the product's page, empty if it has none. */
  url?: string;
  /** The chosen option by picker aspect. */
  pickerSelections?: Record<string, string>;
  isDonation?: boolean;
  /** An add-on or foodware. */
  isExtra?: boolean;
  isUpsell?: boolean;
  /** It comes from an earlier order. */
  reorder?: boolean;

  mainItem?: (WithVendorConfigs & { _id: string }) | null;
  menuObjectSettings?: { limitPerOrder?: number | null } | null;

  uiPattern?: `${ComboSlotUiPattern}` | null;
  defaultComboSlotOption?: ComboSlotSelection['option'] | null;

  /** A placeholder within a combo, nothing to eat. */
  isDummyItem?: boolean | null;
  productHierarchy?: Partial<Record<'L1' | 'L2' | 'L3' | 'L4' | 'L5', string | null>> | null;
  productNumber?: string | null;
  nutritionWithModifiers?: ItemPlusFragment['nutritionWithModifiers'];
  /** In a combo's slot: it costs more than the slot's usual item. */
  enableUpsellPricing?: boolean | null;

  modifierMultiplier?: ItemOptionModifierPlusFragment['modifierMultiplier'];

  /** Both only on lines that the gateway has built. */
  discountType?: string | null;
  posIdsConfiguration?: HydratedCartEntryFragment['posIdsConfiguration'];
}

export enum MinimalCartEntryType {
  item = 'item',
  combo = 'combo',
  modifier = 'modifier',
  incentive = 'incentive',
  discount = 'discount',
  reward = 'reward',
  donation = 'donation',
  extra = 'extra',
}

/** A product or a part of one, as the unified menu names it. */
export interface MinimalCartPart {
  cartId?: string;
  lineId?: string;
  /** Of the product, the offer or the reward in the unified menu. */
  id: string;
  type: MinimalCartEntryType;
  quantity: number;
  name: string;
  image?: ImageReference | null;
  url: string;
  menuSelections?: MenuSelection[];
  /** What was chosen in it, to show. */
  children: MinimalCartPart[];
  /** `amount` in integer cents; only on lines that are shown before they are built. */
  price?: { amount: number; currency: string };
  isExtra?: boolean;
  isDonation?: boolean;
  isUpsell?: boolean;
  /** The product's id at the loyalty engine. */
  referenceId?: string | null;
  rewardIdReference?: string | null;
  /** Both set when the line redeems a reward. */
  rewardId?: string;
  rewardBenefitId?: string;
  /** It replaces the cart's line with the same `cartId`. */
  isEdit?: boolean;
}

/** A line of the cart from which the gateway builds the full one. */
export interface MinimalCartEntry extends MinimalCartPart {
  /** Identity within the cart, which the built line takes over. */
  cartId: string;
}

const MEALS: readonly unknown[] = [
  CartEntryType.combo,
  CartEntryType.offerCombo,
  CartEntryType.item,
  CartEntryType.offerItem,
];

interface OrderedLine {
  type?: string | null;
  isDonation?: boolean | null;
  isExtra?: boolean | null;
}

const isMeal = ({ type, isDonation }: OrderedLine): boolean => MEALS.includes(type) && !isDonation;

/** Something to eat that was ordered for itself. */
export const isItemOrCombo = (line: OrderedLine): boolean => isMeal(line) && !line.isExtra;

export const cartHasItemsOrCombos = (entries: readonly CartEntry[]): boolean =>
  entries.some(isItemOrCombo);

/** What an order is named and counted by: its discounts and donations are lines, too. */
export const getMeals = <Line extends OrderedLine>(
  lines: readonly (Line | null)[] | null | undefined,
): Line[] => (lines ?? []).filter((line) => line !== null).filter(isMeal);

/** A line that comes back from the gateway, not from this device. */
export const isBackendCartEntry = (entry: object): boolean => !('_id' in entry);

type WithSanityId<T> = { sanityId?: string | null; children?: readonly T[] | null };

/** Gateway lines name a product within its parent ("parent$product"): only the product stays. */
export function normalizeCartEntries<T extends WithSanityId<T>>(entries: readonly T[]): T[] {
  return entries.map((entry) => {
    const sanityId = entry.sanityId ?? '';
    const normalized = { ...entry, sanityId: sanityId.split('$')[1] ?? sanityId };
    return entry.children
      ? { ...normalized, children: normalizeCartEntries(entry.children) }
      : normalized;
  });
}

export interface HydrationStatus {
  /** It has been started, or there was nothing to do. */
  processed: boolean;
  executing: boolean;
  error: boolean;
}

/** Whether the guest has nothing to do in the cart, and the menu takes its place. */
export function shouldRedirectToMenu({
  isMounted,
  hydrationStatus: { processed, executing, error },
  cartEntries,
  orderStatus,
  serviceMode,
  orderServiceMode,
  hasItemsOrCombos,
}: {
  isMounted: boolean;
  hydrationStatus: HydrationStatus;
  cartEntries: readonly unknown[];
  orderStatus?: OrderStatus | null;
  serviceMode?: ServiceMode | null;
  /** Of the priced order. */
  orderServiceMode?: ServiceMode | null;
  hasItemsOrCombos: boolean;
}): boolean {
  if (!isMounted || executing) return false;
  const isOrderOnItsWay =
    !!orderStatus && OrderSuccessFailureStatuses.inProgress.pos.includes(orderStatus);
  const isEmpty = processed && !error && cartEntries.length === 0 && !isOrderOnItsWay;
  return isEmpty || !hasItemsOrCombos || (!serviceMode && !orderServiceMode);
}

interface Priced {
  price?: number | null;
  quantity?: number | null;
  children?: readonly Priced[] | null;
}

const sumOfDescendants = ({ children }: Priced): number =>
  (children ?? []).reduce((sum, child) => sum + (child.price ?? 0) + sumOfDescendants(child), 0);

/** What a top line costs in all, in cents: its own price covers all its units, theirs only one. */
export const priceForCartEntry = (entry: Priced): number =>
  sumOfDescendants(entry) * (entry.quantity || 1) + (entry.price ?? 0);
