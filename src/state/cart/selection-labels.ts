import { CartEntryType, ComboSlotUiPattern, type CartEntry } from './cart-entry';

export interface SelectionLabel {
  id: string;
  isDummyItem?: boolean | null;
  element: string;
  type: CartEntryType;
}

const LABELLED: readonly CartEntryType[] = [CartEntryType.item, CartEntryType.itemOptionModifier];

/** What stands below a product's name: the items and modifiers that were chosen in it. */
export function getSelectionsListFromEntry(
  entry: CartEntry | null | undefined,
  isNested = false,
): SelectionLabel[] {
  if (!entry) return [];
  const { type, uiPattern, children = [] } = entry;
  if (!isNested && children.length === 0) return [];
  if (uiPattern === ComboSlotUiPattern.COLLAPSED) return [];
  if (type === CartEntryType.comboSlot && uiPattern === ComboSlotUiPattern.HIDDEN) return [];

  const own: SelectionLabel[] = LABELLED.includes(type)
    ? [
        {
          id: entry.lineId || entry.cartId || entry._id,
          isDummyItem: entry.isDummyItem,
          element: entry.name ?? '',
          type,
        },
      ]
    : [];
  const names = children.map(({ name }) => name);
  const shown = children.filter(({ name }, at) => names.indexOf(name) === at);
  return [...own, ...shown.flatMap((child) => getSelectionsListFromEntry(child, true))];
}

const DUMMY_NAMES = ['combo sides', 'combo item'];

/** A line that only holds a place in a past order, or what a reward once wrapped. */
export const isDummyCartEntry = ({
  name,
  lineId,
  children,
}: {
  name?: string | null;
  lineId?: string | null;
  children?: readonly unknown[] | null;
}): boolean =>
  children?.length === 0 &&
  (lineId === 'loyalty' || DUMMY_NAMES.includes((name ?? '').toLowerCase().trim()));

/** The menu object's id at the end of a line's address. */
export const getParentIdFromUrl = <T extends string | null | undefined>(url: T): string | T =>
  url ? (url.split('?')[0] ?? '').replace(/^.*\//, '') : url;

/** The same below the product's own name, which needn't stand there twice. */
export const getChoiceLabels = (entry: CartEntry): SelectionLabel[] =>
  getSelectionsListFromEntry(entry).filter(({ element }) => element !== entry.name);
