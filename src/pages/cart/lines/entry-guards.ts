import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';
import { routes } from '@/utils/routing/routes';

type Typed = Pick<CartEntry, 'type'>;

export const isCartEntryItem = ({ type }: Typed): boolean => type === CartEntryType.item;
export const isCartEntryCombo = ({ type }: Typed): boolean => type === CartEntryType.combo;
export const isCartEntryItemOption = ({ type }: Typed): boolean =>
  type === CartEntryType.itemOption;
export const isCartEntryComboSlot = ({ type }: Typed): boolean => type === CartEntryType.comboSlot;

/** Takes a line's address: a picker's product is a line of its own kind. */
export const isCartEntryPicker = (url: string | undefined): boolean =>
  Boolean(url?.startsWith(`${routes.menu}/picker`));
