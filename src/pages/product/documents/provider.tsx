import { useRef, useState, type ReactNode } from 'react';

import type { CartEntry } from '@/state/cart/cart-entry';
import { MIN_CART_QUANTITY } from '@/state/cart/limits';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { deepEqual } from '@/utils/equality';

import type { FlowDirection } from '../frame/slide-in-view';
import { useLatestState } from '../frame/use-latest-state';

import {
  chooseAspect,
  chooseModifiers,
  chooseSlotItem,
  startConfiguration,
  type Configuration,
} from './configuration';
import { ProductWizardContext, type ProductWizard } from './context';
import { buildFlow } from './flow/build-flow';
import { UnavailableProduct } from './unavailable-product';

interface Opened {
  menuObject: MenuObject;
  editedEntry?: CartEntry;
}

function useWizard({ menuObject, editedEntry }: Opened, initial: Configuration): ProductWizard {
  const { state: configuration, latest, change } = useLatestState(initial);
  const [productQuantity, setProductQuantity] = useState(
    editedEntry?.quantity ?? MIN_CART_QUANTITY,
  );
  const [showCloseDialog, handleCloseDialog] = useState(false);
  const [flowDirection, setFlowDirection] = useState<FlowDirection>('forward');
  const snapshot = useRef<Configuration | undefined>(undefined);
  return {
    ...configuration,
    menuObject,
    editedEntry,
    flow: buildFlow(menuObject, configuration),
    productQuantity,
    setProductQuantity,
    showCloseDialog,
    handleCloseDialog,
    flowDirection,
    setFlowDirection,
    updatePickerAspect: (aspectId, identifier) =>
      change((held) => chooseAspect(menuObject, held, aspectId, identifier)),
    selectComboSlotItem: (slotKey, item) =>
      change((held) => chooseSlotItem(menuObject, held, slotKey, item)),
    selectModifiers: (slotKey, optionKey, quantities) =>
      change((held) => chooseModifiers(held, slotKey, optionKey, quantities)),
    saveSnapshot: () => {
      snapshot.current = latest.current;
    },
    restoreSnapshot: () => {
      const saved = snapshot.current;
      snapshot.current = undefined;
      if (saved) change(() => saved);
    },
    clearSnapshot: () => {
      snapshot.current = undefined;
    },
    hasUnsavedChanges: () =>
      snapshot.current !== undefined &&
      !deepEqual(snapshot.current.userSelections, latest.current.userSelections),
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
  // What comes later, such as new prices, doesn't touch what the guest is putting together.
  const [{ opened, initial }] = useState(() => ({
    opened: received,
    initial: startConfiguration(received.menuObject, received.editedEntry),
  }));
  if (!initial) return <UnavailableProduct />;
  return (
    <Wizard opened={opened} initial={initial}>
      {children}
    </Wizard>
  );
}
