// The order of these matters: the bundler's own runtime must see React load; every unit may read
// `Styles` while it loads; what the first screen waits for is under way while the router loads.
import '@expo/metro-runtime';
import '@/platform/engine/install';
import './install-styles';
import '@/platform/random/install';
import './start-up';
import './guard-router';
import './register-root';

import { enableScreenContainers } from '@/platform/screen-containers';
import defaultFlagValues from '@/state/launchdarkly/default-flag-values';
import { staticLDFlags, type FlagMap } from '@/state/launchdarkly/static-flags';
import { NativeAuthStorage } from '@/utils/cognito/native-auth-storage';
import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

// The first read prepares the store before any other module uses it.
NativeAuthStorage.getItem('FAKE');

WebLocalStorage.sync().then(() => {
  // What the flag service has already answered is newer than what the last run stored.
  if (staticLDFlags.isLoadedFromServer) return;
  staticLDFlags.current = readStored<FlagMap>(
    StorageKeys.LAUNCH_DARKLY_FLAGS,
    isRecord,
    defaultFlagValues,
  );
  // Start-up waits for the same load and tells the guest when it fails.
}, noop);

enableScreenContainers();
