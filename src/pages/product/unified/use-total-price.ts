import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { countRewardsLeft } from '@/state/loyalty/rewards/validate-applied-reward';
import { getPriceWithin } from '@/state/menu/unified/combo-slots';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import type { IndexedMenu } from '@/state/menu/unified/indexed-menu';
import { isItem, type MenuEntryDto, type PosServiceMode } from '@/state/menu/unified/menu-entry';
import { getEntryPriceOrZero } from '@/state/menu/unified/products';
import { DEFAULT_SLOT_KEY, type SlotsSelections } from '@/state/menu/unified/slot-selections';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { useFormatMoney } from '@/state/ui/money';

import { useIsForFavorite } from '../frame/use-is-for-favorite';
import { computeMenuItemPrice } from './item-price';
import { fillEmptySlots } from './slot-defaults';

/** Cents for one unit as it is put together. What a slot's usual item costs is in the meal's price. */
export function computeTotalPrice(
  menu: IndexedMenu,
  posServiceMode: PosServiceMode,
  product: MenuEntryDto,
  slotsSelections: SlotsSelections,
): number {
  if (isItem(product)) {
    const modifiers = slotsSelections[DEFAULT_SLOT_KEY]?.modifiers;
    return computeMenuItemPrice(menu, product, posServiceMode, undefined, modifiers);
  }
  const slots = fillEmptySlots(product, menu, slotsSelections, posServiceMode);
  let total = getEntryPriceOrZero(product, posServiceMode);
  for (const { entryId: slotId } of product.options?.entries ?? []) {
    const slot = slots[slotId];
    if (!slot) continue;
    const usual = getPriceWithin(product, menu, slotId)?.[posServiceMode] ?? 0;
    const price = computeMenuItemPrice(
      menu,
      menu.get(slot.itemId),
      posServiceMode,
      getPriceWithin(product, menu, slotId, slot.itemId),
      slot.modifiers,
    );
    if (price !== usual) total += price;
  }
  return total;
}

/** How many units the guest's points pay for. */
export function countRewardedUnits({
  points,
  pointCost,
  quantity,
  rewardsLeft,
}: {
  points: number;
  pointCost: number | null | undefined;
  quantity: number;
  /** How many more the order takes. */
  rewardsLeft: number;
}): number {
  const most = Math.min(rewardsLeft, quantity);
  // A reward may be a gift.
  return pointCost ? Math.min(Math.floor(points / pointCost), most) : most;
}

/** What the guest pays for all units, with the reward that is redeemed on the page. */
export function useProductTotalPrice(
  selectedProduct: MenuEntryDto,
  slotsSelections: SlotsSelections,
  quantity: number,
  cartIdEditing?: string,
  rewardBenefitId?: string,
): { totalPrice: number; formattedTotalPrice: string } {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  const { formatCurrencyForLocale } = useFormatMoney();
  const isOneEnough = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const availableRewards = useAppSelector(selectors.loyalty.selectAvailableLoyaltyRewardsMap);
  const timesRewardApplied = useAppSelector(selectors.loyalty.selectTotalTimesRewardApplied);
  const points = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  const isForFavorite = useIsForFavorite();

  const getRewardedUnits = () => {
    // A favourite that was made from a line of the cart has the same id, but no reward.
    if (isForFavorite) return 0;
    if (cartIdEditing && appliedRewards[cartIdEditing]) return 1;
    // The reward of a picker pays for each product that it leads to.
    const reward = availableRewards[rewardBenefitId ?? ''];
    if (!reward) return 0;
    // Where one is enough, it takes the place of the reward that is there.
    const rewardsLeft = isOneEnough ? 1 : countRewardsLeft(reward, timesRewardApplied);
    return countRewardedUnits({ points, pointCost: reward.pointCost, quantity, rewardsLeft });
  };
  const unitPrice = computeTotalPrice(
    indexedMenu,
    posServiceMode,
    selectedProduct,
    slotsSelections,
  );
  // A reward pays for the product as it comes, not for what is added to it.
  const discount = getEntryPriceOrZero(selectedProduct, posServiceMode) * getRewardedUnits();
  const totalPrice = unitPrice * quantity - discount;
  return { totalPrice, formattedTotalPrice: formatCurrencyForLocale(totalPrice) };
}
