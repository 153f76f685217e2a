import { Box, HStack } from '@/ruv/components/box';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage } from '@/state/intl/format-message';

import { ResetLocationButton } from './reset-location-button';

/** The button looks lower than what a thumb needs. */
const HIT_SLOP = { top: 8, bottom: 8 };

export interface MapButtonsProps {
  /** The guest has moved the map since the last search. */
  hasPanned: boolean;
  isDesktop: boolean;
  searchingNearby: boolean;
  onPressSearchThisArea: () => void;
  onCenterToUserLocation: () => void;
}

/** Lie over the map's lower edge. */
export function MapButtons({
  hasPanned,
  isDesktop,
  searchingNearby,
  onPressSearchThisArea,
  onCenterToUserLocation,
}: MapButtonsProps) {
  const formatMessage = useFormatMessage();
  const { loadingUserCoordinates } = useGeolocation();
  return (
    <>
      {hasPanned ? (
        <HStack justifyContent="center" mb="$3" pointerEvents="box-none">
          <ActionButton
            testID="search-this-area-button"
            variant={ActionButtonVariants.BOX_SHADOW_INVERSE}
            size={isDesktop ? ActionButtonSizes.LARGE : ActionButtonSizes.SMALL}
            _pressed={{ bg: 'white', opacity: 0.9, _text: { color: primitive.zu.$dodBrown } }}
            hitSlop={HIT_SLOP}
            onPress={onPressSearchThisArea}
          >
            {formatMessage({ id: 'searchThisArea' })}
          </ActionButton>
        </HStack>
      ) : null}
      <Box position="absolute" right="$3" bottom={isDesktop ? '$8' : '$3'}>
        <ResetLocationButton
          loading={searchingNearby || loadingUserCoordinates}
          onButtonPress={onCenterToUserLocation}
        />
      </Box>
    </>
  );
}
