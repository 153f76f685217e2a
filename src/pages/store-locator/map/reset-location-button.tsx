import { useState } from 'react';
import Svg, { Path } from 'react-native-svg';

import { GeolocationDeniedModal } from '@/components/geolocation-denied-modal';
import { CoveringLottie } from '@/platform/lottie/covering';
import { Box } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { primitive } from '@/ruv/themes/zu/primitives';
import { StaticImages, useStaticLottieUri } from '@/state/content/static-images';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';

const ARROW_SIZE = 23;

/** Nothing until the content service has told where the animation is. */
export function ResetLocationAnimation({ onComplete }: { onComplete?: () => void }) {
  const url = useStaticLottieUri(StaticImages.DotLoader);
  if (!url) return null;
  return (
    <Box width="50px" height="50px" testID="reset-location-loading-animation">
      <CoveringLottie url={url} onFinish={onComplete} />
    </Box>
  );
}

export function ResetLocationIcon() {
  return (
    <Svg width={ARROW_SIZE} height={ARROW_SIZE} viewBox="0 0 24 24" aria-hidden>
      <Path d="M21.5 2.5 2.5 10.4v1.2l7.6 2.3 2.3 7.6h1.2Z" fill={primitive.zu.$dodBrown} />
    </Svg>
  );
}

export const Button = IconButton.withConfig({
  variant: 'unstyled',
  size: 'md',
  width: '$12',
  height: '$12',
  borderRadius: 'full',
  bg: 'white',
  shadow: 3,
});

interface Props {
  onButtonPress: () => void;
  /** A search around the guest is running. */
  loading: boolean;
}

/** Leads the map back to the guest, and asks where the guest is when that isn't known. */
export function ResetLocationButton({ onButtonPress, loading }: Props) {
  const formatMessage = useFormatMessage();
  const { isPermissionDenied, isPermissionPrompt, loadingUserCoordinates, setPermissionChecking } =
    useGeolocation();
  const [wasRefused, setWasRefused] = useState(false);

  const press = () => {
    if (isPermissionDenied) setWasRefused(true);
    else if (isPermissionPrompt) setPermissionChecking();
    onButtonPress();
  };

  return (
    <>
      <Button
        testID="reset-location-button"
        aria-label={formatMessage({ id: 'resetLocationButtonAria' })}
        isDisabled={loading}
        icon={
          loading || loadingUserCoordinates ? <ResetLocationAnimation /> : <ResetLocationIcon />
        }
        onPress={press}
      />
      <GeolocationDeniedModal
        isOpen={wasRefused && isPermissionDenied}
        dismissModal={() => setWasRefused(false)}
      />
    </>
  );
}
