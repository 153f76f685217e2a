import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { PageAnnouncer } from '@/components/common/page-announcer';
import { StoreLocationMap } from '@/components/map/store-location-map';
import { NonTraditionalStoreDialogDrawer } from '@/components/store/actions/non-traditional-store-dialog-drawer';
import { focusContent } from '@/platform/accessibility-focus';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { logButtonClick } from '@/state/amplitude/clicks';
import { CustomEventNames } from '@/state/amplitude/event-names';
import { RunningExperiments, useExperiments } from '@/state/experiments';
import { useFormatMessage } from '@/state/intl/format-message';
import { useNonTraditionalStoreUI } from '@/state/store-locator/use-non-traditional-store-ui';
import type { Store } from '@/state/store/record';
import type { Coordinates } from '@/utils/geolocation/device';

import { useAuoSelectClosestStorePrompt } from './use-prompt';

const { BUTTON_CLICK_KEEP_CURRENT_LOCATION, BUTTON_CLICK_ORDER_HERE } = CustomEventNames;

const PLAIN = {
  header: 'weFoundStoreCloserToYou',
  disclaimer: 'changeStoreMessagePromptDisclaimer',
  keepButton: ActionButtonVariants.OUTLINE,
} as const;
const WITH_MAP = {
  header: 'weFoundStoreCloserToYouV2',
  disclaimer: 'changeStoreMessagePromptDisclaimerV2',
  keepButton: ActionButtonVariants.TEXT_ONLY,
} as const;

const Container = VStack.withConfig({
  width: 'full',
  maxWidth: '564px',
  px: '$2',
  pt: '$4',
  pb: '$2',
});
const MapArea = Box.withConfig({
  width: 'full',
  height: '172px',
  mt: '12px',
  borderRadius: '10px',
  overflow: 'hidden',
});
const StoreDetailsContainer = HStack.withConfig({
  accessible: true,
  alignItems: 'center',
  gap: '$3',
  my: '$4',
  py: '$3',
  borderTopWidth: 1,
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
});

function useLocationModalWithMap(): boolean {
  const { variant } = useExperiments();
  return variant(RunningExperiments.LocationModalWithMap, 'treatment', {
    skipExposureLogging: true,
  });
}

/** The guest is in the experiment once there is a restaurant to show. */
function useExposure(restaurantId: string | null | undefined) {
  const { logExposure } = useExperiments();
  useEffect(() => {
    if (restaurantId) logExposure(RunningExperiments.LocationModalWithMap);
  }, [restaurantId, logExposure]);
}

/** Analytics know the button by one name, whatever the guest's language. */
const logAnswer = (name: string) =>
  logButtonClick({ attributes: { component: 'button', name, Name: name } });

function StoreMap({ latitude, longitude, physicalAddress }: Store) {
  if (!latitude || !longitude) return null;
  return (
    <MapArea>
      <StoreLocationMap
        storeLocation={{ lat: latitude, lng: longitude }}
        title={physicalAddress?.address1 ?? undefined}
        showUserMarker
      />
    </MapArea>
  );
}

function NearbyStoreDetails({ address, distance }: { address: string; distance: string }) {
  return (
    <StoreDetailsContainer>
      <Text bold flex={1} numberOfLines={1}>
        {address}
      </Text>
      <Text>{distance}</Text>
    </StoreDetailsContainer>
  );
}

/** Moves a screen reader into the sheet when that opens. */
function useFocusRef(isFocus: boolean) {
  const focusRef = useRef<View>(null);
  useEffect(() => {
    if (isFocus && focusRef.current) focusContent(focusRef.current);
  }, [isFocus]);
  return focusRef;
}

/** Offers a restaurant that is nearer to the guest than the chosen one. */
export function AutoSelectClosestStorePrompt({
  userCoordinates,
}: {
  userCoordinates: Coordinates;
}) {
  const formatMessage = useFormatMessage();
  const hasMap = useLocationModalWithMap();
  const prompt = useAuoSelectClosestStorePrompt({ userCoordinates });
  const { restaurant, isLoading, isOpen, confirmRestaurant, handleCloseAutoSelectPrompt } = prompt;
  const access = useNonTraditionalStoreUI({ restaurant });
  useExposure(restaurant?._id);
  const focusRef = useFocusRef(isOpen && Boolean(restaurant));
  if (!restaurant?._id) return null;

  if (access?.isDialogDrawerOpen) {
    const confirm = async () => {
      await confirmRestaurant();
      access.closeDrawer();
    };
    return (
      <NonTraditionalStoreDialogDrawer
        isOpen
        accessInstructions={access.accessInstructions}
        onConfirm={() => void confirm()}
        onCancel={access.closeDrawer}
      />
    );
  }

  const orderHere = () => {
    logAnswer(BUTTON_CLICK_ORDER_HERE);
    if (access?.isNonTraditionalStore) access.openDrawer();
    else void confirmRestaurant();
  };
  const keepCurrent = () => {
    logAnswer(BUTTON_CLICK_KEEP_CURRENT_LOCATION);
    handleCloseAutoSelectPrompt();
  };
  const look = hasMap ? WITH_MAP : PLAIN;
  const header = formatMessage({ id: look.header });
  return (
    <ActionsheetWrapper
      isOpen={isOpen}
      onClose={handleCloseAutoSelectPrompt}
      onOpenEventMessage="Open Auto Select Closest Store Prompt"
      testID="closest-store-prompt"
    >
      <ActionsheetContent alignItems="center">
        <Container ref={focusRef}>
          <PageAnnouncer pageTitle={header} accessibilityLiveRegion="assertive" />
          <OverlayTitle variant="headerTwo" textAlign="center" mb="$0">
            {header}
          </OverlayTitle>
          {hasMap ? <StoreMap {...restaurant} /> : null}
          <NearbyStoreDetails
            address={restaurant.physicalAddress?.address1 ?? ''}
            distance={prompt.distanceText}
          />
          <Text variant="copyTwo" textAlign="center" mb="$4">
            {formatMessage({ id: look.disclaimer })}
          </Text>
          <ActionButton
            fullWidth
            mb="$2"
            skipLogEvent
            isLoading={isLoading}
            disabled={isLoading}
            onPress={orderHere}
          >
            {formatMessage({ id: 'orderHere' })}
          </ActionButton>
          <ActionButton
            fullWidth
            skipLogEvent
            variant={look.keepButton}
            disabled={isLoading}
            onPress={keepCurrent}
          >
            {formatMessage({ id: 'keepCurrentLocation' })}
          </ActionButton>
        </Container>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
