import { View } from 'react-native';

import { ModalAuth } from '@/components/modal-auth';
import { RemoveUnavailableItemsModal } from '@/components/remove-unavailable-items-modal';
import { StoreDiagnosticsModal } from '@/components/store-diagnostics-modal';
import { ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { useOrderContext } from '@/state/order';
import { useStoreContext } from '@/state/store';
import { useUIContext } from '@/state/ui';

import { StoreOrderUnavailableDialog } from './store-order-unavailable-dialog';

function UnavailableItemsModals() {
  const { recent } = useOrderContext();
  const { onConfirmStoreChangeParams, onConfirmStoreChange, clearOnConfirmStoreChangeParams } =
    useStoreContext();
  const pendingItem = recent.unavailablePendingRecentItem;
  const unavailable = onConfirmStoreChangeParams?.unavailableCartEntries ?? [];
  if (!pendingItem && unavailable.length === 0) return null;
  return (
    <View testID="app-modals-layout">
      {pendingItem ? (
        <RemoveUnavailableItemsModal
          unavailableCartEntries={[pendingItem]}
          onConfirmCb={() => recent.setUnavailablePendingRecentItem(null)}
        />
      ) : null}
      {onConfirmStoreChangeParams && unavailable.length > 0 ? (
        <RemoveUnavailableItemsModal
          unavailableCartEntries={unavailable}
          onConfirmCb={() => {
            onConfirmStoreChange(onConfirmStoreChangeParams);
            clearOnConfirmStoreChangeParams();
          }}
        />
      ) : null}
    </View>
  );
}

/** A campaign page shows the sign-in sheet by itself. */
const SHOWN_HERE: readonly (ModalAuthTrigger | undefined)[] = [
  ModalAuthTrigger.Global,
  ModalAuthTrigger.Modal,
];

/** Overlays that any screen may cause to appear. */
export function GlobalAppModals() {
  const { modalAuthIsOpen, modalAuthState } = useAuthContext();
  const { isStoreOrderUnavailableDialogOpen } = useUIContext();
  return (
    <>
      <UnavailableItemsModals />
      {modalAuthIsOpen && SHOWN_HERE.includes(modalAuthState.trigger) ? <ModalAuth /> : null}
      {isStoreOrderUnavailableDialogOpen ? <StoreOrderUnavailableDialog /> : null}
      <StoreDiagnosticsModal />
    </>
  );
}
