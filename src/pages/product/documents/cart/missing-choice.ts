import type { MenuItem, MenuItemOption } from '@/state/menu/documents/menu-data';

import { getRequiredOption } from '../item-options';
import type { SlotModifiers } from '../selections';

/** What the guest has still to choose from the item's list; nothing once that is full. */
export function getMissingChoice(
  item: MenuItem | undefined,
  modifiers: SlotModifiers | undefined,
  exclusions: ReadonlySet<string>,
): { option: MenuItemOption; max: number; remaining: number } | undefined {
  const option = getRequiredOption(item);
  const key = option?._key;
  if (!key || exclusions.has(key)) return undefined;
  const max = option.maxAmount ?? 0;
  const chosen = Object.values(modifiers?.[key] ?? {}).reduce((sum, quantity) => sum + quantity, 0);
  return chosen < max ? { option, max, remaining: max - chosen } : undefined;
}
