import { View } from 'react-native';

import { RemoveUnavailableItemsModal } from '@/components/cart/remove-unavailable-items-modal';
import { PlacementOutcome } from '@/components/checkout/placement-outcome/placement-outcome';
import { ShortCodeOverrideModal } from '@/components/loyalty/short-code-override-modal';
import { ModalAuth } from '@/components/modal-auth';
import { PaymentFailureDialog } from '@/features/payment/failure-dialog';
import { StoreChangeDialog } from '@/components/store/change-dialog';
import { ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { useOrderContext } from '@/state/order';
import { usePlacementState } from '@/state/order/placement/placement';
import { usePaymentContext } from '@/state/payment';
import { useStoreContext } from '@/state/store';
import { useUIContext } from '@/state/ui';

import { PendingReorder } from './pending-reorder';
import { StoreOrderUnavailableDialog } from './store-order-unavailable-dialog';

/** What the guest must know before another restaurant, or an earlier item, comes into the cart. */
function CartQuestions() {
  const { recent } = useOrderContext();
  const { storeChangeQuestion } = useStoreContext();
  const pendingItem = recent.unavailablePendingRecentItem;
  return (
    <>
      {pendingItem || storeChangeQuestion?.unavailableCartEntries.length ? (
        <View testID="app-modals-layout">
          {pendingItem ? (
            <RemoveUnavailableItemsModal
              unavailableCartEntries={[pendingItem]}
              onConfirmCb={() => recent.setUnavailablePendingRecentItem(null)}
            />
          ) : null}
          {storeChangeQuestion?.unavailableCartEntries.length ? (
            <RemoveUnavailableItemsModal
              unavailableCartEntries={storeChangeQuestion.unavailableCartEntries}
              onConfirmCb={() => storeChangeQuestion.answer(true)}
            />
          ) : null}
        </View>
      ) : null}
      {storeChangeQuestion?.unavailableCartEntries.length === 0 ? (
        <StoreChangeDialog answer={storeChangeQuestion.answer} />
      ) : null}
    </>
  );
}

/** An order outlives the checkout, so what became of it is told here. */
function OrderNews() {
  const state = usePlacementState();
  const hasNews =
    ['committing', 'following', 'asking'].includes(state.at) ||
    ('outcome' in state && state.outcome);
  return hasNews ? <PlacementOutcome state={state} /> : null;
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
  const { reorder, recent } = useOrderContext();
  const { paymentFailure } = usePaymentContext();
  const { isOverrideAsked } = useInRestaurantRedemptionContext();
  return (
    <>
      <CartQuestions />
      <OrderNews />
      {reorder.pendingReorder || recent.pendingRecentItem ? <PendingReorder /> : null}
      {modalAuthIsOpen && SHOWN_HERE.includes(modalAuthState.trigger) ? <ModalAuth /> : null}
      {isStoreOrderUnavailableDialogOpen ? <StoreOrderUnavailableDialog /> : null}
      {paymentFailure ? <PaymentFailureDialog /> : null}
      {isOverrideAsked ? <ShortCodeOverrideModal /> : null}
    </>
  );
}
