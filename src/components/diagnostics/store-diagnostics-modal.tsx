import { CardModalHeader } from '@/components/card-modal';
import { Modal } from '@/components/modal';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { Store } from '@/state/store/record';
import { useStoreDiagnostics } from '@/state/store/use-store-diagnostics';

import { EnvItem } from './env-item';

const yesOrNo = (value: boolean | null | undefined) => (value ? 'YES' : 'NO');

const Group = Text.withConfig({ bold: true, size: 'md', mb: '$2' });

export function DiagnosticModalContents({ store }: { store: Store }) {
  const isInternal = useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS);
  const info = useStoreDiagnostics()(store);
  if (!isInternal) {
    return (
      <>
        <Header>No Diagnostic Data Available</Header>
        <Text>Sorry, diagnostic data is not available at this time!</Text>
      </>
    );
  }
  const time = <EnvItem envKey="Time at the store" value={info.storeLocalTime} />;
  return (
    <VStack gap="$3">
      <Box>
        <Group>General</Group>
        <HStack gap="$2">
          <Box flex={1}>
            <EnvItem envKey="Store Id" value={info.storeId} />
          </Box>
          <Box flex={1}>
            <EnvItem envKey="POS Vendor" value={info.storePosVendor} />
          </Box>
        </HStack>
        <EnvItem envKey="Store Name" value={info.storeName} />
        <EnvItem envKey="Store Street Address" value={info.storeStreetAddress} />
        <EnvItem envKey="isOneMenu" value={yesOrNo(info.isOneMenu)} />
      </Box>
      <Box>
        <Group>Availability</Group>
        <EnvItem
          envKey="isStoreAvailableForPickup"
          value={yesOrNo(info.isStoreAvailableForPickup)}
          infoMessage="Store will show as Open in the store locator"
        />
        <EnvItem
          envKey="isStoreAvailableForDelivery"
          value={yesOrNo(info.isStoreAvailableForDelivery)}
          infoMessage="Store will be used to deliver food if its close enough to the user"
        />
        <EnvItem
          envKey="Available DayParts"
          value={info.storeAvailableDayParts}
          infoMessage="Shows what dayParts are available"
        />
      </Box>
      <Box>
        <Group>Availability Details</Group>
        <HStack gap="$2">
          <Box flex={1}>
            <EnvItem
              envKey="hasMobileOrdering"
              value={yesOrNo(info.storeHasMobileOrdering)}
              infoMessage="This means this store can accept mobile orders"
            />
          </Box>
          <Box flex={1}>
            <EnvItem
              envKey="mobileOrderingStatus"
              value={info.storeMobileOrderingStatus}
              infoMessage="If it is any of alpha, beta, live or dev the store store can accept mobile orders"
            />
          </Box>
        </HStack>
        <EnvItem
          envKey="isMobileOrderingAvailable"
          value={yesOrNo(info.isMobileOrderingAvailable)}
          infoMessage="Combines the above flags to determine if the store store can accept mobile orders"
        />
        <EnvItem
          envKey="isPosAvailable"
          value={yesOrNo(info.isPOSAvailable)}
          infoMessage="This may be override by restaurantAvailabilityOverride flag"
        />
        <EnvItem
          envKey="serviceModeStatuses"
          value={JSON.stringify(info.storeServiceModeStatuses)}
        />
        {time}
        <EnvItem
          envKey="serviceModeHours"
          value={JSON.stringify(info.storeServiceModeHours)}
          infoMessage="This store should be serving breakfast"
        />
        {time}
        <EnvItem
          envKey="dayPartHours"
          value={JSON.stringify(info.storeDayPartHours)}
          infoMessage="This store should be serving breakfast"
        />
      </Box>
    </VStack>
  );
}

interface Props {
  store: Store;
  onDismiss: () => void;
}

/** For those who run the restaurants: why one of them can or can't take an order. */
export const StoreDiagnosticsModal = ({ store, onDismiss }: Props) => (
  <Modal
    amplitudeEventData={{ modalAppearanceEventMessage: 'Store Diagnostics' }}
    allowsDismiss={false}
    onDismiss={onDismiss}
    header={<CardModalHeader isFullScreen headerText="Store Diagnostics" onDismiss={onDismiss} />}
  >
    <Box p="$4">
      <DiagnosticModalContents store={store} />
    </Box>
  </Modal>
);
