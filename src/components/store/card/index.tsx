import { memo, useState } from 'react';

import { StoreDiagnosticsModal } from '@/components/diagnostics/store-diagnostics-modal';
import { ErrorRemovingLastFavoriteStoreModal } from '@/components/store/favorite/error-removing-last-favorite-store-modal';
import { useFavoriteStore } from '@/components/store/favorite/use-favorite-store';
import { NonTraditionalStoreDialogDrawer } from '@/components/store/actions/non-traditional-store-dialog-drawer';
import { StoreOrderButton } from '@/components/store/actions/store-order-button';
import { useStoreActions } from '@/components/store/actions/use-store-actions';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useStoreAvailabilityFns } from '@/state/service-mode/use-store-availability-fns';
import { useNonTraditionalStoreUI } from '@/state/store-locator/use-non-traditional-store-ui';
import type { Store } from '@/state/store/record';
import { useErrorMessage, useOpenClosedText, useServiceModeText } from '@/state/store/store-texts';
import { useDistanceText } from '@/state/store/use-distance';
import { useStoreDiagnostics } from '@/state/store/use-store-diagnostics';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { StoreCardActions } from './actions';
import { StoreCardDetails, type StoreCardDetailsRecord } from './details';

export interface StoreCardProps {
  restaurant: Store;
  onCardPress: (press: { restaurant: Store }) => void;
  /** Shows what the guest can do with the restaurant. */
  isSelected: boolean;
  isInSupportForm?: boolean;
  /** Reports the restaurant instead of ordering there. */
  onSelectStore?: (storeId: string) => void;
  /** The guest's favourites have changed. */
  onFavoriteClick?: () => void;
}

function useStoreDetails(
  restaurant: Store,
  ui: ReturnType<typeof useNonTraditionalStoreUI>,
): StoreCardDetailsRecord {
  const { isStoreAvailableForPickup } = useStoreAvailabilityFns();
  const { distanceText } = useDistanceText({
    restaurant,
    shouldUseUserCoordinatesIfAvailable: true,
  });
  const { address1, city, stateProvince, stateProvinceShort } = restaurant.physicalAddress ?? {};
  return {
    serviceModesText: useServiceModeText({ restaurant }),
    distanceText,
    restaurantStatus: {
      ...useOpenClosedText(restaurant),
      canBeSelected: isStoreAvailableForPickup(restaurant),
    },
    address: address1 ?? '',
    city: `${city ?? ''}, ${stateProvinceShort || stateProvince || ''}`,
    isHalal: Boolean(restaurant.isHalal),
    restaurant,
    isNonTraditionalStore: ui?.isNonTraditionalStore,
    accessInstructions: ui?.accessInstructions,
  };
}

/** One restaurant in a list; once pressed it opens and offers what can be done. */
export const StoreCard = memo(function StoreCard({
  restaurant,
  onCardPress,
  isSelected,
  isInSupportForm,
  onSelectStore,
  onFavoriteClick,
}: StoreCardProps) {
  const formatMessage = useFormatMessage();
  const hasDiagnostics = useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS);
  const [isDiagnosed, setIsDiagnosed] = useState(false);
  const ui = useNonTraditionalStoreUI({ restaurant });
  const details = useStoreDetails(restaurant, ui);
  const errorMessage = useErrorMessage({ restaurant });
  const getStoreDiagnostics = useStoreDiagnostics();
  const favorite = useFavoriteStore(restaurant._id ?? '', restaurant.number ?? '');
  const { onInfoPress, onOrderPress } = useStoreActions({ restaurant });
  const { canBeSelected, isOpen, text } = details.restaurantStatus;
  // Guests also write about a restaurant that has closed since their visit.
  const canBePicked = canBeSelected || isInSupportForm;

  const isWronglyClosed = isOpen && !canBeSelected;
  useLogUserErrorMessage({
    message: "Store not available: Store can't be selected",
    logWhenTrue: isWronglyClosed,
    severity: LogUserErrorSeverity.Informational,
    context: isWronglyClosed
      ? { ...getStoreDiagnostics(restaurant), source: 'storeLocator' }
      : undefined,
  });

  const orderOrPick = () => {
    if (onSelectStore && restaurant._id) onSelectStore(restaurant._id);
    else onOrderPress();
  };
  const halal = details.isHalal ? formatMessage({ id: 'isHalalTitle' }) : '';

  return (
    <VStack
      bg={canBePicked ? 'white' : 'blackOpacity.5'}
      borderBottomWidth={1}
      borderColor="token.border-color-default"
      testID="store-card"
    >
      <Pressable
        role="button"
        dd-action-name={`${details.address} open accordion`}
        aria-expanded={isSelected}
        aria-label={`${details.address} ${details.city} ${text}, ${halal}, ${details.accessInstructions ?? ''}`}
        disabled={isSelected}
        px="$4"
        py="$4"
        onPress={() => onCardPress({ restaurant })}
      >
        <StoreCardDetails errorMessage={errorMessage} storeDetails={details} />
      </Pressable>
      {isSelected ? (
        <VStack px="$4" pb="$4" space="$2">
          <StoreCardActions
            // The restaurant's page would open beneath the form's list, where nobody sees it.
            canBeSelected={canBeSelected && !isInSupportForm}
            isFavorite={favorite.isFavorite}
            isUpdatingFavorites={favorite.favStoreLoading}
            onInfoPress={onInfoPress}
            onFavoritesClick={() => void favorite.toggleFavorite().then(onFavoriteClick)}
            onDiagnosticsClick={hasDiagnostics ? () => setIsDiagnosed(true) : undefined}
          />
          {canBePicked ? (
            <StoreOrderButton
              restaurant={restaurant}
              isInSupportForm={isInSupportForm}
              onOrderPress={() => (ui?.isNonTraditionalStore ? ui.openDrawer() : orderOrPick())}
            />
          ) : (
            <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={onInfoPress}>
              {formatMessage({ id: 'viewStoreHours' })}
            </ActionButton>
          )}
        </VStack>
      ) : null}
      {isDiagnosed ? (
        <StoreDiagnosticsModal store={restaurant} onDismiss={() => setIsDiagnosed(false)} />
      ) : null}
      {favorite.errorFavoriteStoreDialog}
      {favorite.hasErrorRemovingLastFavStore ? (
        <ErrorRemovingLastFavoriteStoreModal
          onDismiss={favorite.onDismissErrorRemovingLastFavStoreModal}
        />
      ) : null}
      {ui ? (
        <NonTraditionalStoreDialogDrawer
          isOpen={ui.isDialogDrawerOpen}
          accessInstructions={ui.accessInstructions}
          onCancel={ui.closeDrawer}
          onConfirm={() => {
            ui.closeDrawer();
            orderOrPick();
          }}
        />
      ) : null}
    </VStack>
  );
});
