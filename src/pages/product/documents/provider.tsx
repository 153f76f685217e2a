import { useState, type ReactNode } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { MIN_CART_QUANTITY } from '@/state/cart/limits';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import type { MenuObject } from '@/state/menu/documents/menu-data';

import { UnavailableProduct } from '../frame/in-place-of-product';
import { useProductPage } from '../frame/use-product-page';

import {
  chooseAspect,
  chooseModifiers,
  chooseSlotItem,
  startConfiguration,
  type Configuration,
} from './configuration';
import { ProductWizardContext, type ProductWizard } from './context';
import { buildFlow } from './flow/build-flow';

interface Opened {
  menuObject: MenuObject;
  editedEntry?: CartEntry;
}

function useWizard({ menuObject, editedEntry }: Opened, initial: Configuration): ProductWizard {
  const { configuration, change, page, setShowCloseDialog } = useProductPage({
    initial,
    initialQuantity: editedEntry?.quantity ?? MIN_CART_QUANTITY,
    getSlots: ({ userSelections }) => userSelections,
  });
  return {
    ...configuration,
    ...page,
    menuObject,
    editedEntry,
    flow: buildFlow(menuObject, configuration),
    handleCloseDialog: setShowCloseDialog,
    updatePickerAspectSelections: (aspectId, identifier) =>
      change((held) => chooseAspect(menuObject, held, aspectId, identifier)),
    selectComboSlotItem: (slotKey, item) =>
      change((held) => chooseSlotItem(menuObject, held, slotKey, item)),
    selectModifiers: (slotKey, optionKey, quantities) =>
      change((held) => chooseModifiers(held, slotKey, optionKey, quantities)),
  };
}

function Wizard({
  opened,
  initial,
  children,
}: {
  opened: Opened;
  initial: Configuration;
  children: ReactNode;
}) {
  const wizard = useWizard(opened, initial);
  return <ProductWizardContext.Provider value={wizard}>{children}</ProductWizardContext.Provider>;
}

/** Holds one open product for as long as its page is there, through all of its steps. */
export function ProductWizardProvider({ children, ...received }: Opened & { children: ReactNode }) {
  const { isOffer } = useMainMenuContext();
  const open = () => ({
    opened: received,
    initial: startConfiguration(received.menuObject, received.editedEntry),
  });
  // What comes later, such as new prices, doesn't touch what the guest is putting together.
  const [{ opened, initial }, hold] = useState(open);
  if (!initial) {
    // What the restaurant sells may be known later than the product.
    const later = open();
    if (later.initial) hold(later);
    return <UnavailableProduct isOffer={isOffer} />;
  }
  return (
    <Wizard opened={opened} initial={initial}>
      {children}
    </Wizard>
  );
}
