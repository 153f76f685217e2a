import { useRef, useState } from 'react';

import { deepEqual } from '@/utils/equality';

import type { FlowDirection } from './slide-in-view';

/** What the page of an open product knows beside the choices, whichever menu it is of. */
export interface ProductPage {
  productQuantity: number;
  setProductQuantity: (quantity: number) => void;
  /** The guest wants to leave, and has still to say what becomes of the choices. */
  showCloseDialog: boolean;
  flowDirection: FlowDirection;
  setFlowDirection: (direction: FlowDirection) => void;

  /** The snapshot is what a slot's own page goes back to when its changes are discarded. */
  saveSlotsSelectionSnapshot: () => void;
  restoreSlotsSelectionSnapshot: () => void;
  clearSlotsSelectionSnapshot: () => void;
  /** Whether anything differs from the snapshot. */
  hasUnsavedChanges: () => boolean;
}

/** Holds the choices as last changed, also for what reads them before the next render. */
export function useProductPage<Configuration>({
  initial,
  initialQuantity,
  getSlots,
}: {
  initial: Configuration;
  initialQuantity: number;
  /** What can be changed on a slot's own page. */
  getSlots: (configuration: Configuration) => unknown;
}) {
  const latest = useRef(initial);
  const [configuration, setConfiguration] = useState(initial);
  const change = (to: (held: Configuration) => Configuration) => {
    latest.current = to(latest.current);
    setConfiguration(latest.current);
  };
  const [productQuantity, setProductQuantity] = useState(initialQuantity);
  const [showCloseDialog, setShowCloseDialog] = useState(false);
  const [flowDirection, setFlowDirection] = useState<FlowDirection>('forward');
  const snapshot = useRef<Configuration | undefined>(undefined);
  const page: ProductPage = {
    productQuantity,
    setProductQuantity,
    showCloseDialog,
    flowDirection,
    setFlowDirection,
    saveSlotsSelectionSnapshot: () => {
      snapshot.current = latest.current;
    },
    restoreSlotsSelectionSnapshot: () => {
      const saved = snapshot.current;
      snapshot.current = undefined;
      if (saved) change(() => saved);
    },
    clearSlotsSelectionSnapshot: () => {
      snapshot.current = undefined;
    },
    hasUnsavedChanges: () =>
      snapshot.current !== undefined &&
      !deepEqual(getSlots(snapshot.current), getSlots(latest.current)),
  };
  return { configuration, latest, change, page, setShowCloseDialog };
}
