import { ErrorNetwork } from '@/components/error-network';
import { useAppStateChange } from '@/state/amplitude/use-app-state-change';
import { useLogPageView } from '@/state/amplitude/use-log-page-view';
import { useWatchLatestOrder } from '@/state/order/latest-order';

import { StoreTimer } from './store-timer';
import { useResetStoreResetCartResetServiceModeTimeout } from './use-reset-timeout';

/** The headers of all tabs show the guest's latest order: it is asked for here, once for them all. */
function LatestOrder() {
  useWatchLatestOrder();
  return null;
}

export function GenericMiscellaneous() {
  useResetStoreResetCartResetServiceModeTimeout();
  useAppStateChange();
  useLogPageView();
  return (
    <>
      <LatestOrder />
      <ErrorNetwork />
      <StoreTimer />
    </>
  );
}
