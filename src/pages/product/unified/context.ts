import type { MenuImage } from '@/state/menu/unified/images';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';
import { createStrictContext } from '@/utils/create-strict-context';

import type { FlowDirection } from '../frame/slide-in-view';

import type { Configuration } from './configuration';

/** The open product page. Its commands work on the latest choices, also several in one go. */
export interface ProductWizard extends Configuration {
  /** What was opened: an item, a combo or a picker. */
  menuObject: MenuEntryDto;
  selectedProductImage: MenuImage;
  productQuantity: number;
  setProductQuantity: (quantity: number) => void;
  /** The guest wants to leave, and has still to say what becomes of the choices. */
  showCloseDialog: boolean;
  setShowCloseDialog: (isShown: boolean) => void;
  flowDirection: FlowDirection;
  setFlowDirection: (direction: FlowDirection) => void;

  selectPickerAspectOption: (aspectId: string, optionId: string) => void;
  selectComboSlotItem: (slotKey: string, itemId: string) => void;
  selectModifierMultiplier: (
    slotKey: string,
    itemId: string,
    groupId: string,
    quantities: ModifierQuantities,
  ) => void;
  removeSlotSelection: (slotKey: string) => void;

  /** The snapshot is what a slot's own page goes back to when its changes are discarded. */
  saveSlotsSelectionSnapshot: () => void;
  restoreSlotsSelectionSnapshot: () => void;
  clearSlotsSelectionSnapshot: () => void;
  /** Whether anything differs from the snapshot. */
  hasUnsavedChanges: () => boolean;
  /** Whether anything differs from how the product comes. */
  isAnySlotCustomized: () => boolean;
}

export const [ProductWizardContext, useProductWizardContext] =
  createStrictContext<ProductWizard>('ProductWizardContext');
