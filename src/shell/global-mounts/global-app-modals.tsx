import { View } from 'react-native';

import { ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { useOrderContext } from '@/state/order';
import { useStoreContext } from '@/state/store';
import { useUIContext } from '@/state/ui';

import { onDemand } from '../on-demand';

const ModalAuth = onDemand(async () => (await import('@/components/modal-auth')).ModalAuth);
const RemoveUnavailableItemsModal = onDemand(
  async () =>
    (await import('@/components/remove-unavailable-items-modal')).RemoveUnavailableItemsModal,
);
const StoreChangeDialog = onDemand(
  async () => (await import('@/components/store/change-dialog')).StoreChangeDialog,
);
const StoreDiagnosticsModal = onDemand(
  async () => (await import('@/components/store/diagnostics-modal')).StoreDiagnosticsModal,
);
const StoreOrderUnavailableDialog = onDemand(
  async () => (await import('./store-order-unavailable-dialog')).StoreOrderUnavailableDialog,
);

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
            void onConfirmStoreChange(onConfirmStoreChangeParams);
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
  const { isStoreOrderUnavailableDialogOpen, storeDiagnostics } = useUIContext();
  const { storeChangeQuestion } = useStoreContext();
  return (
    <>
      <UnavailableItemsModals />
      {modalAuthIsOpen && SHOWN_HERE.includes(modalAuthState.trigger) ? <ModalAuth /> : null}
      {storeChangeQuestion ? <StoreChangeDialog /> : null}
      {isStoreOrderUnavailableDialogOpen ? <StoreOrderUnavailableDialog /> : null}
      {storeDiagnostics.store ? <StoreDiagnosticsModal /> : null}
    </>
  );
}
