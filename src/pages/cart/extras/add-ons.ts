import type { AddOnSectionFragment, AddOnSectionOptionFragment } from '@/generated/sanity-graphql';
import type { CartEntry, MinimalCartEntry } from '@/state/cart/cart-entry';
import { MAX_ADD_ON_QUANTITY } from '@/state/cart/limits';
import { isAvailableForActiveDayParts } from '@/state/menu/day-parts';
import { itemIsAvailable } from '@/state/menu/documents/availability';
import { escapeQuantity } from '@/state/menu/documents/build-entries/selections';
import type { RawPluPrices } from '@/state/menu/plu';

/** Small things to go with an order, in groups: "Something sweet?", "Sauces". */
export type AddOnItem = NonNullable<AddOnSectionOptionFragment['option']>;
export type AddOnSectionOption = Omit<AddOnSectionOptionFragment, 'option'> & {
  _key: string;
  option: AddOnItem;
};
export type AddOnSection = Omit<AddOnSectionFragment, 'options'> & {
  options: AddOnSectionOption[];
};

/** An add-on and how many of it. */
export interface AddOnSelection {
  quantity: number;
  data: AddOnItem;
  sectionId: string;
}
/** By the choice's `_key`. */
export type AddOnSelections = Readonly<Record<string, AddOnSelection>>;

interface Restaurant {
  vendor: string | null;
  prices?: RawPluPrices | null;
  activeDayParts: readonly { key: string }[];
}

/** The groups with what the restaurant sells of them now. */
export function getSellableSections(
  sections: readonly (AddOnSectionFragment | null)[] | null | undefined,
  { vendor, prices, activeDayParts }: Restaurant,
): AddOnSection[] {
  const isSold = (choice: AddOnSectionOptionFragment | null): choice is AddOnSectionOption =>
    Boolean(choice?._key && choice.option) &&
    itemIsAvailable(choice?.option, vendor, prices) &&
    (activeDayParts.length === 0 ||
      isAvailableForActiveDayParts({ activeDayParts, menuData: choice?.option }));
  return (sections ?? []).flatMap((section) => {
    if (!section) return [];
    // The content tells a section's choices apart, not those of two sections.
    const options = (section.options ?? [])
      .filter(isSold)
      .map((choice) => ({ ...choice, _key: `${section._id}/${choice._key}` }));
    return options.length > 0 ? [{ ...section, options }] : [];
  });
}

/** How many of a choice the guest may have, with regard to the rest of its section. */
export function getAddOnLimit(
  { _key, maxAmount }: Pick<AddOnSectionOption, '_key' | 'maxAmount'>,
  section: Pick<AddOnSection, '_id' | 'maxAmount'>,
  selections: AddOnSelections,
): number {
  const own = escapeQuantity(maxAmount ?? MAX_ADD_ON_QUANTITY);
  if (!section.maxAmount) return own;
  const chosen = Object.values(selections)
    .filter(({ sectionId }) => sectionId === section._id)
    .reduce((sum, { quantity }) => sum + quantity, 0);
  return chosen < section.maxAmount ? own : (selections[_key]?.quantity ?? 0);
}

/** A line of the cart, also one that the gateway has yet to build. */
type Line = CartEntry | MinimalCartEntry;
const idOf = (line: Line): string => ('_id' in line ? line._id : line.id);

export const countUnits = (extras: readonly Line[], id: string): number =>
  extras.reduce((sum, line) => (idOf(line) === id ? sum + (line.quantity ?? 1) : sum), 0);

/** What the cart holds, with what the guest has changed and not yet confirmed. */
export function getSelections(
  sections: readonly AddOnSection[],
  extras: readonly Line[],
  changes: Readonly<Record<string, number>>,
): AddOnSelections {
  const selections: Record<string, AddOnSelection> = {};
  for (const section of sections) {
    for (const { _key, option } of section.options) {
      const quantity = changes[_key] ?? countUnits(extras, option._id);
      if (quantity > 0) selections[_key] = { quantity, data: option, sectionId: section._id };
    }
  }
  return selections;
}

/** The lines to take out so that `quantity` units are left. The oldest go first. */
export const findSurplus = (extras: readonly Line[], id: string, quantity: number): string[] => {
  const lines = extras.filter((line) => idOf(line) === id);
  return lines.slice(0, Math.max(0, lines.length - quantity)).map(({ cartId }) => cartId);
};
