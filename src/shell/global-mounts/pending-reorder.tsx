import { useRunPendingReorder } from '@/state/order/reorder/use-run-pending-reorder';

/** An earlier order or an item of one, for which the guest may still be choosing a restaurant. */
export function PendingReorder() {
  useRunPendingReorder();
  return null;
}
