import { ErrorNetwork } from '@/components/error-network';
import { useAppStateChange } from '@/state/amplitude/use-app-state-change';
import { useLogPageView } from '@/state/amplitude/use-log-page-view';
import { useWatchLatestOrder } from '@/state/order/latest-order';

import { useStaticPath } from '../use-static-path';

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
  // The router shows a new path to whoever renders, before it tells those who listen for one.
  useStaticPath();
  useLogPageView();
  return (
    <>
      <LatestOrder />
      <ErrorNetwork />
      <StoreTimer />
    </>
  );
}
