import type { CartEntry } from '@/state/cart/cart-entry';
import type { MenuItem, MenuObject } from '@/state/menu/documents/menu-data';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';
import { createStrictContext } from '@/utils/create-strict-context';

import type { ProductPage } from '../frame/use-product-page';

import type { Configuration } from './configuration';
import type { FlowStep } from './flow/build-flow';

/** The open product page. Its commands work on the latest choices, also several in one go. */
export interface ProductWizard extends Configuration, ProductPage {
  /** What was opened, as far as it is sold: an item, a combo or a picker. */
  menuObject: MenuObject;
  /** The line of the cart, or of a favourite, that is being changed. */
  editedEntry?: CartEntry;
  /** The pages of a picker; empty for what has one page. */
  flow: FlowStep[];
  handleCloseDialog: (isShown: boolean) => void;

  updatePickerAspectSelections: (aspectId: string, identifier: string) => void;
  selectComboSlotItem: (slotKey: string, item: MenuItem) => void;
  selectModifiers: (slotKey: string, optionKey: string, quantities: ModifierQuantities) => void;
}

export const [ProductWizardContext, useProductWizardContext] = createStrictContext<ProductWizard>(
  'ProductWizardContext of the older menu',
);
