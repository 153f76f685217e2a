import { useState, type ReactNode } from 'react';

import type { CartEntry, MinimalCartEntry } from '@/state/cart/cart-entry';
import { MIN_CART_QUANTITY } from '@/state/cart/limits';
import { useUnifiedMenuContext } from '@/state/menu/unified/context';
import { mapImageResourceToSanityImage } from '@/state/menu/unified/images';
import type { MenuEntryDto } from '@/state/menu/unified/menu-entry';
import { useMenuQueryOptions } from '@/state/menu/use-menu-query-options';
import { deepEqual } from '@/utils/equality';

import { UnavailableProduct } from '../frame/in-place-of-product';
import { useProductPage } from '../frame/use-product-page';

import {
  chooseAspectOption,
  chooseModifiers,
  chooseSlotItem,
  emptySlot,
  getInitialSlots,
  startConfiguration,
  type Configuration,
  type Opened,
} from './configuration';
import { ProductWizardContext, type ProductWizard } from './context';

function useWizard(opened: Opened, initial: Configuration, initialQuantity: number): ProductWizard {
  const { configuration, latest, change, page, setShowCloseDialog } = useProductPage({
    initial,
    initialQuantity,
    getSlots: ({ slotsSelections }) => slotsSelections,
  });
  const { image } = configuration.selectedProduct;

  return {
    ...configuration,
    ...page,
    menuObject: opened.menuObject,
    selectedProductImage: mapImageResourceToSanityImage(
      image?.resource ?? '',
      image?.altText?.locale,
    ),
    setShowCloseDialog,
    selectPickerAspectOption: (aspectId, optionId) =>
      change((held) => chooseAspectOption(opened, held, aspectId, optionId)),
    selectComboSlotItem: (slotKey, itemId) =>
      change((held) => chooseSlotItem(opened, held, slotKey, itemId)),
    selectModifierMultiplier: (slotKey, itemId, groupId, quantities) =>
      change((held) => chooseModifiers(held, slotKey, itemId, groupId, quantities)),
    removeSlotSelection: (slotKey) => change((held) => emptySlot(held, slotKey)),
    isAnySlotCustomized: () => {
      const { selectedProduct, slotsSelections } = latest.current;
      return !deepEqual(slotsSelections, getInitialSlots(opened, selectedProduct));
    },
  };
}

interface WizardProps {
  opened: Opened;
  initial: Configuration;
  initialQuantity: number;
  children: ReactNode;
}

function Wizard({ opened, initial, initialQuantity, children }: WizardProps) {
  const wizard = useWizard(opened, initial, initialQuantity);
  return <ProductWizardContext.Provider value={wizard}>{children}</ProductWizardContext.Provider>;
}

/** Holds one open product for as long as its page is there, through all of its steps. */
export function ProductWizardProvider({
  menuObject,
  editingCartEntry,
  waitingEdit,
  children,
}: {
  menuObject: MenuEntryDto;
  editingCartEntry?: CartEntry;
  /** A change of that line which the cart doesn't show yet. */
  waitingEdit?: MinimalCartEntry;
  children: ReactNode;
}) {
  const { indexedMenu } = useUnifiedMenuContext();
  const { posServiceMode } = useMenuQueryOptions();
  // What comes later, such as a new menu, doesn't touch what the guest is putting together.
  const [{ opened, initial, initialQuantity }] = useState(() => {
    const first: Opened = { menu: indexedMenu, menuObject, posServiceMode };
    return {
      opened: first,
      initial: startConfiguration(first, editingCartEntry, waitingEdit),
      initialQuantity: (waitingEdit ?? editingCartEntry)?.quantity ?? MIN_CART_QUANTITY,
    };
  });
  if (!initial) return <UnavailableProduct />;
  return (
    <Wizard opened={opened} initial={initial} initialQuantity={initialQuantity}>
      {children}
    </Wizard>
  );
}
