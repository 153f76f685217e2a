import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { routes } from '@/utils/routing/routes';

import { MenuObjectTypes } from './menu-object-types';

/** From a line of the cart back to the menu, and from the menu to its pages. */

const MENU_OBJECT_TYPES: Partial<Record<CartEntryType, MenuObjectTypes>> = {
  [CartEntryType.combo]: MenuObjectTypes.COMBO,
  [CartEntryType.comboSlot]: MenuObjectTypes.COMBO_SLOT,
  [CartEntryType.item]: MenuObjectTypes.ITEM,
  [CartEntryType.itemOption]: MenuObjectTypes.ITEM_OPTION,
  [CartEntryType.itemOptionModifier]: MenuObjectTypes.ITEM_OPTION_MODIFIER,
};

type Line = Pick<CartEntry, '_id' | 'sanityId'>;
const getId = ({ sanityId, _id }: Line): string => sanityId || _id || '';

export const maybeMapCartEntryToEntryTypeAndId = (
  entry: Line & Pick<CartEntry, 'type'>,
): { menuObjectType: MenuObjectTypes | undefined; sanityId: string } => ({
  menuObjectType: MENU_OBJECT_TYPES[entry.type],
  sanityId: getId(entry),
});

/** The id by which the product is fetched: "item-" and its content id. */
export function maybeMapCartEntryToMenuObjectIdentifier(
  entry: Line & Pick<CartEntry, 'type'>,
): string | undefined {
  const { menuObjectType, sanityId } = maybeMapCartEntryToEntryTypeAndId(entry);
  return menuObjectType && sanityId ? `${menuObjectType}-${sanityId}` : undefined;
}

type Referred = Line & { quantity: number; children?: readonly Referred[] | null };

/** The same for lines that are made in the same way, in whichever order it was chosen. */
export const getCartEntryRef = (entry: Referred): string =>
  `${getId(entry)}(${entry.quantity})[${(entry.children ?? []).map(getCartEntryRef).toSorted().join()}]`;

/**
 * The same for a line as it was at another restaurant. The unified menu names a slot within its meal,
 * "meal$side", so it also stands in another place among the slots.
 */
export function getComparableRef(ref: string): string {
  const plain = ref.replaceAll(/[^[,]*\$/g, '');
  // From the inside out: commas are left between those that are still to be sorted.
  const sorted = plain.replaceAll(
    /\[([^[\]]*)\]/g,
    (_, children: string) => `<${children.split(',').toSorted().join(';')}>`,
  );
  return sorted === plain ? plain : getComparableRef(sorted);
}

export const maybeGetPickerIdFromCartEntry = ({ url }: Pick<CartEntry, 'url'>) =>
  url?.split('/picker/')[1]?.split('?')[0];

export const getType = (menuObject: { _type?: string; type?: string }): string | undefined =>
  menuObject._type || menuObject.type;

export const optionToUrl = ({ _type, _id }: { _type: string; _id: string }): string =>
  `${routes.menu}/${_type}/${_id}`;

export const isDesktopMediumViewPort = (width: number): boolean => width < 990;

/** An object of the menu as links and the cart name it: its kind, a dash, and its id. */
export function splitTypedId(typedId: string): { type: string; id: string } {
  const dash = typedId.indexOf('-');
  return dash < 0
    ? { type: typedId, id: '' }
    : { type: typedId.slice(0, dash), id: typedId.slice(dash + 1) };
}
