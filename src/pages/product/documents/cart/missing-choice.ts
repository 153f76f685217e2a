import type { MenuItem, MenuItemOption } from '@/state/menu/documents/menu-data';

import { getRequiredOption, getWantedAmount } from '../item-options';
import type { SlotModifiers } from '../selections';

/** What the guest has still to choose from the item's list; nothing once that is enough. */
export function getMissingChoice(
  item: MenuItem | undefined,
  modifiers: SlotModifiers | undefined,
  {
    exclusions = new Set(),
    isInMeal = false,
  }: {
    exclusions?: ReadonlySet<string>;
    /** There it may be left as it comes, but not half full. */
    isInMeal?: boolean;
  } = {},
): { option: MenuItemOption; wanted: number; remaining: number } | undefined {
  const option = getRequiredOption(item);
  const key = option?._key;
  if (!key || exclusions.has(key)) return undefined;
  const wanted = getWantedAmount(option);
  const chosen = Object.values(modifiers?.[key] ?? {}).reduce((sum, quantity) => sum + quantity, 0);
  if (chosen >= wanted || (isInMeal && chosen === 0)) return undefined;
  return { option, wanted, remaining: wanted - chosen };
}
