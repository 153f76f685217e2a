import type { MenuImage } from '@/state/menu/unified/images';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';
import { createStrictContext } from '@/utils/create-strict-context';

import type { ProductPage } from '../frame/use-product-page';

import type { Configuration } from './configuration';

/** The open product page. Its commands work on the latest choices, also several in one go. */
export interface ProductWizard extends Configuration, ProductPage {
  /** What was opened: an item, a combo or a picker. */
  menuObject: MenuEntryDto;
  selectedProductImage: MenuImage;
  setShowCloseDialog: (isShown: boolean) => void;

  selectPickerAspectOption: (aspectId: string, optionId: string) => void;
  selectComboSlotItem: (slotKey: string, itemId: string) => void;
  selectModifierMultiplier: (
    slotKey: string,
    itemId: string,
    groupId: string,
    quantities: ModifierQuantities,
  ) => void;
  removeSlotSelection: (slotKey: string) => void;

  /** Whether anything differs from how the product comes. */
  isAnySlotCustomized: () => boolean;
}

export const [ProductWizardContext, useProductWizardContext] =
  createStrictContext<ProductWizard>('ProductWizardContext');
