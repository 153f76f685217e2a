import type { MenuItem, MenuItemOption } from '@/state/menu/documents/menu-data';

import { getMinAmount, getRequiredOption } from '../item-options';
import type { SlotModifiers } from '../selections';

/** What the guest has still to choose from the item's list; nothing once that is enough. */
export function getMissingChoice(
  item: MenuItem | undefined,
  modifiers: SlotModifiers | undefined,
  exclusions: ReadonlySet<string>,
): { option: MenuItemOption; min: number; remaining: number } | undefined {
  const option = getRequiredOption(item);
  const key = option?._key;
  if (!key || exclusions.has(key)) return undefined;
  const min = getMinAmount(option);
  const chosen = Object.values(modifiers?.[key] ?? {}).reduce((sum, quantity) => sum + quantity, 0);
  return chosen < min ? { option, min, remaining: min - chosen } : undefined;
}
