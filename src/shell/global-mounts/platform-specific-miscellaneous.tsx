import { useEffect, useRef, useState } from 'react';

import { GeolocationDeniedModal } from '@/components/geolocation-denied-modal';
import { deviceLocation } from '@/platform/location';
import { lockPortrait } from '@/platform/screen-orientation';
import { useAmplitudeOptOut } from '@/state/amplitude/tracking-choice';
import { usePreloadStaticImagePaths } from '@/state/content/static-images';
import { useGeolocation } from '@/state/geolocation';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useForter } from '@/state/payment/fraud';
import { StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { noop } from '@/utils/noop';

import { AutoSelectStore } from './closest-store/auto-select-store';
import { AutoSelectClosestStorePromptWrapper } from './closest-store/prompt-wrapper';
import { useIsGuestSettled } from './closest-store/use-is-guest-settled';
import { ForceUpdateModal } from './force-update-modal';

/** A screen that turned the phone may not have lived to turn it back. */
function useRestoredOrientation() {
  useEffect(() => {
    if (WebLocalStorage.getItem<boolean>(StorageKeys.IS_ORIENTATION_DEFAULT) !== false) return;
    lockPortrait().then(
      () => WebLocalStorage.setItem(StorageKeys.IS_ORIENTATION_DEFAULT, true),
      // The next start tries again.
      noop,
    );
  }, []);
}

/** Location is allowed, but the phone may have it switched off altogether. */
function useLocationServicesCheck() {
  const { isPermissionGranted } = useGeolocation();
  const [isOff, setIsOff] = useState(false);
  const isChecked = useRef(false);
  useEffect(() => {
    if (!isPermissionGranted || isChecked.current) return;
    deviceLocation.areServicesOn().then((isOn) => {
      isChecked.current = true;
      if (!isOn) setIsOff(true);
    }, noop);
  }, [isPermissionGranted]);
  return { isOff, dismiss: () => setIsOff(false) };
}

export function PlatformSpecificMiscellaneous() {
  useAmplitudeOptOut();
  useForter();
  useRestoredOrientation();
  usePreloadStaticImagePaths();
  const locationServices = useLocationServicesCheck();
  const isAutoSelectOn = useFlag(LaunchDarklyFlag.ENABLE_AUTO_SELECT_RESTAURANT);
  const isGuestSettled = useIsGuestSettled();
  return (
    <>
      <ForceUpdateModal />
      {isGuestSettled && isAutoSelectOn ? <AutoSelectStore /> : null}
      {isGuestSettled ? <AutoSelectClosestStorePromptWrapper /> : null}
      <GeolocationDeniedModal
        isOpen={locationServices.isOff}
        dismissModal={locationServices.dismiss}
      />
    </>
  );
}
