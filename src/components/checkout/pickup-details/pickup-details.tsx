import { useEffect, useEffectEvent, useState } from 'react';

import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import { logButtonClick } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useIsVehicleDescriptionEnabled } from '@/state/service-mode/use-is-vehicle-description-enabled';
import { useStoreContext } from '@/state/store';
import { hapticSelection } from '@/utils/haptics';

import { OfferedModes } from './offered-modes';
import { PickupSelector } from './pickup-selector';
import { VehicleDescriptionMobilePickup } from './vehicle-description';

const PickupDetailsBox = VStack.withConfig({
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});
const DetailsWrapper = HStack.withConfig({ alignItems: 'center', gap: '$3', p: '$4', bg: 'white' });

/** The button looks lower than what a thumb needs. */
const HIT_SLOP = { top: 4, bottom: 4 };

export interface PickupDetailsProps {
  vehicleDescription: { value: string; hasError: boolean };
  setVehicleDescription: (description: { value: string; hasError: boolean }) => void;
  isOrderPriceLoading: boolean;
}

/** How the guest fetches the order, and in which other ways the restaurant hands it over now. */
export function PickupDetails({
  vehicleDescription,
  setVehicleDescription,
  isOrderPriceLoading,
}: PickupDetailsProps) {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const { selectServiceMode, getServiceModeOptions } = useServiceModeContext();
  const isVehicleAskedFor = useIsVehicleDescriptionEnabled();
  const [isSelectorOpen, setIsSelectorOpen] = useState(false);

  const offered = getServiceModeOptions(store).filter(({ isAvailable }) => isAvailable);
  const selected = offered.find(({ isSelected }) => isSelected);

  const choose = (mode: ServiceMode) => {
    hapticSelection();
    selectServiceMode(mode);
    logEvent(CustomEventNames.BUTTON_CLICK_PICKUP, EventTypes.Other);
  };
  // The chosen way may have closed since.
  const replacement = selected ? undefined : offered[0]?.name;
  const replace = useEffectEvent(choose);
  useEffect(() => {
    if (replacement) replace(replacement);
  }, [replacement]);

  const handleSelectServiceMode = (mode: ServiceMode) => {
    choose(mode);
    setIsSelectorOpen(false);
  };
  const openSelector = () => {
    logButtonClick(
      { attributes: { component: 'button', name: 'Service Mode widget' } },
      { logDuplicateClickEvent: true },
    );
    setIsSelectorOpen(true);
  };
  return (
    <VStack gap="$4">
      <PickupDetailsBox testID="pickup-details">
        <DetailsWrapper>
          {selected ? <Icon variant={selected.icon as IconVariant} size="6" aria-hidden /> : null}
          <VStack flex={1} gap="$1">
            <Text
              bold
              aria-label={`${formatMessage({ id: 'currentServiceMode' })}: ${selected?.heading ?? ''}`}
            >
              {selected?.heading}
            </Text>
            <Text variant="copyTwo" minHeight="$8" numberOfLines={2}>
              {selected?.description}
            </Text>
          </VStack>
          <ActionButton
            variant={ActionButtonVariants.OUTLINE}
            size={ActionButtonSizes.SMALL}
            aria-label={formatMessage({ id: 'changeServiceMode' })}
            hitSlop={HIT_SLOP}
            disabled={isOrderPriceLoading}
            onPress={openSelector}
          >
            {formatMessage({ id: 'change' })}
          </ActionButton>
        </DetailsWrapper>
        <OfferedModes modes={offered} />
      </PickupDetailsBox>
      {isVehicleAskedFor ? (
        <VehicleDescriptionMobilePickup {...vehicleDescription} onChange={setVehicleDescription} />
      ) : null}
      <PickupSelector
        isOpen={isSelectorOpen}
        onClose={() => setIsSelectorOpen(false)}
        availableServiceModes={offered}
        handleSelectServiceMode={handleSelectServiceMode}
      />
    </VStack>
  );
}
