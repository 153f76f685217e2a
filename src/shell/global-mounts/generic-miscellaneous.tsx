import { View } from 'react-native';

import { ErrorNetwork } from '@/components/error-network';
import { useAppStateChange } from '@/state/amplitude/use-app-state-change';
import { useLogPageView } from '@/state/amplitude/use-log-page-view';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useStaticPath } from '../use-static-path';

import { TopServiceModeNotification } from './pending';
import { StoreTimer } from './store-timer';
import { useResetStoreResetCartResetServiceModeTimeout } from './use-reset-timeout';

export function GenericMiscellaneous() {
  useResetStoreResetCartResetServiceModeTimeout();
  useAppStateChange();
  // The router shows a new path to whoever renders, before it tells those who listen for one.
  useStaticPath();
  useLogPageView();
  const hasOrderStatusBar = useFlag(LaunchDarklyFlag.ENABLE_TOP_ORDER_STATUS_BAR);
  return (
    <>
      {hasOrderStatusBar ? null : (
        <View>
          <TopServiceModeNotification />
        </View>
      )}
      <ErrorNetwork />
      <StoreTimer />
    </>
  );
}
