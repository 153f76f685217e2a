import { useRunPendingReorder } from '@/state/order/reorder/use-run-pending-reorder';

/** An earlier order on its way into the cart; the guest may be choosing a restaurant for it. */
export function PendingReorder() {
  useRunPendingReorder();
  return null;
}
