import type { ComboSlotSelection } from '../selections';

type SlotOption = ComboSlotSelection['option'];

/** What is in a combo's slot unless the guest says otherwise. */
export function getDefaultSelectionsForComboSlot(
  options: readonly (SlotOption | null)[] | null | undefined,
): ComboSlotSelection[] {
  const offered = (options ?? []).filter((option) => option !== null);
  const defaults = offered.filter(
    ({ defaultAmount, minAmount }) => defaultAmount || (minAmount ?? 0) > 0,
  );
  if (defaults.length === 0) {
    // Several that may be left out: the first stands for the slot. A single one is a true extra.
    const optional = offered.filter(({ defaultAmount }) => defaultAmount === 0);
    if (optional.length > 1) defaults.push(optional[0]!);
  }
  return defaults.map((option) => {
    const quantity = option.defaultAmount || option.minAmount || 0;
    return { option, quantity: quantity > 0 ? quantity : 1 };
  });
}

interface Slot {
  _id?: string;
  options?: readonly (SlotOption | null)[] | null;
  /** Lines of the cart have it, but not the options. */
  defaultComboSlotOption?: SlotOption | null;
}

/** The option that the prices of the slot's other options are measured against. */
export function getDefaultComboSlotOption(slot: Slot | null | undefined): SlotOption | undefined {
  if (!slot) return undefined;
  if ('defaultComboSlotOption' in slot) return slot.defaultComboSlotOption ?? undefined;
  return getDefaultSelectionsForComboSlot(slot.options)[0]?.option;
}
