import type { ComboSlotPlusFragment, GetComboQuery } from '@/generated/sanity-graphql';
import { getDefaultComboSlotOption } from '@/state/menu/pricing/default-combo-slot-option';

import { CartEntryType, type CartEntry } from '../cart-entry';
import { generateCartEntryUrl, withoutParent } from './sanitize';

export type FetchCombo = (options: {
  variables: { id: string };
}) => Promise<{ data?: GetComboQuery | null }>;

const isSlot = ({ type }: CartEntry): boolean => type === CartEntryType.comboSlot;
const idOf = ({ sanityId, _id }: CartEntry): string => withoutParent(sanityId || _id);

/** The slot with what its prices go by: its usual item, and whether the chosen one costs more. */
function fillSlot(entry: CartEntry, slots: readonly (ComboSlotPlusFragment | null)[]): CartEntry {
  const [chosen] = entry.children;
  const slot = isSlot(entry) ? slots.find((one) => one?._id === idOf(entry)) : undefined;
  if (!slot || !chosen) return entry;
  const id = idOf(chosen);
  const option = slot.options?.find((one) => one?.option?._id === id);
  if (!option) return entry;
  const { enableUpsellPricing } = option;
  return {
    ...entry,
    defaultComboSlotOption: getDefaultComboSlotOption(slot),
    children: entry.children.map((child) =>
      idOf(child) === id ? { ...child, enableUpsellPricing } : child,
    ),
  };
}

/** The gateway doesn't send all that the older menu prices a combo by: the content service has it. */
export const fillMissingSanityData = ({
  cartEntries,
  fetchCombo,
}: {
  cartEntries: readonly CartEntry[];
  fetchCombo: FetchCombo;
}): Promise<CartEntry[]> =>
  Promise.all(
    cartEntries.map(async (entry) => {
      const lacksData =
        entry.type === CartEntryType.combo &&
        entry.children.some((child) => isSlot(child) && !child.defaultComboSlotOption);
      if (!lacksData) return entry;
      const { data } = await fetchCombo({ variables: { id: idOf(entry) } });
      const combo = data?.Combo;
      if (!combo) return entry;
      return {
        ...entry,
        mainItem: combo.mainItem,
        url: generateCartEntryUrl(entry),
        children: entry.children.map((child) => fillSlot(child, combo.options ?? [])),
      };
    }),
  );
