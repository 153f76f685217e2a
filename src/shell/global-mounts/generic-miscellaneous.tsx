import { View } from 'react-native';

import { ErrorNetwork } from '@/components/error-network';
import { useAppStateChange } from '@/state/amplitude/use-app-state-change';
import { useLogPageView } from '@/state/amplitude/use-log-page-view';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { TopServiceModeNotification } from './pending';
import { StoreTimer } from './store-timer';
import { useResetStoreResetCartResetServiceModeTimeout } from './use-reset-timeout';

export function GenericMiscellaneous() {
  useResetStoreResetCartResetServiceModeTimeout();
  useAppStateChange();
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
