import type { CartEntry } from '@/state/cart/cart-entry';
import type { MenuItem, MenuObject } from '@/state/menu/documents/menu-data';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';
import { createStrictContext } from '@/utils/create-strict-context';

import type { FlowDirection } from '../frame/slide-in-view';

import type { Configuration } from './configuration';
import type { FlowStep } from './flow/build-flow';

/** The open product page. Its commands work on the latest choices, also several in one go. */
export interface ProductWizard extends Configuration {
  /** What was opened, as far as it is sold: an item, a combo or a picker. */
  menuObject: MenuObject;
  /** The line of the cart, or of a favourite, that is being changed. */
  editedEntry?: CartEntry;
  /** The pages of a picker; empty for what has one page. */
  flow: FlowStep[];
  productQuantity: number;
  setProductQuantity: (quantity: number) => void;
  /** The guest wants to leave, and has still to say what becomes of the choices. */
  showCloseDialog: boolean;
  handleCloseDialog: (isShown: boolean) => void;
  flowDirection: FlowDirection;
  setFlowDirection: (direction: FlowDirection) => void;

  updatePickerAspect: (aspectId: string, identifier: string) => void;
  selectComboSlotItem: (slotKey: string, item: MenuItem) => void;
  selectModifiers: (slotKey: string, optionKey: string, quantities: ModifierQuantities) => void;

  /** What one part's own page goes back to when its changes are discarded. */
  saveSnapshot: () => void;
  restoreSnapshot: () => void;
  clearSnapshot: () => void;
  hasUnsavedChanges: () => boolean;
}

export const [ProductWizardContext, useProductWizardContext] = createStrictContext<ProductWizard>(
  'ProductWizardContext of the older menu',
);
