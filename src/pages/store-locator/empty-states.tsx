import { useState, type ComponentType } from 'react';
import { ScrollView } from 'react-native';

import { FriesSvg, SadSvg, SpillSvg, ViziraInHandSvg } from '@/components/drawings';
import { GeolocationDeniedModal } from '@/components/geolocation-denied-modal';
import { StoreLocatorLoader } from '@/components/store/locator-loader';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, Center, VStack, type BoxProps } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useIsLowHeightDevice } from '@/ruv/hooks/use-breakpoints';
import { logNavigationClick } from '@/state/amplitude/clicks';
import { ModalAuthTrigger, useAuthContext } from '@/state/auth';
import { useGeolocation } from '@/state/geolocation';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { OrderLocatorTab } from '@/state/launchdarkly/flag-variations';
import { WEB_APP_CTA_MAX_WIDTH } from '@/utils/constants';

export enum EmptyStateCategories {
  NO_AUTH = 'noAuth',
  NO_LOCATION = 'noLocation',
  NO_STORES = 'noStores',
  ERROR = 'error',
}

export enum EmptyStateActions {
  LOGIN = 'login',
  SHARE_LOCATION = 'shareLocation',
}

interface EmptyStateContent {
  icon: ComponentType;
  titleId: MessageId;
  bodyId: MessageId;
  action?: EmptyStateActions;
}

export const DEFAULT_CONTENT: EmptyStateContent = {
  icon: FriesSvg,
  titleId: 'storeLocatorEmptyStateDefaultTitle',
  bodyId: 'storeLocatorEmptyStateDefaultBody',
};

const { NO_AUTH, NO_LOCATION, NO_STORES, ERROR } = EmptyStateCategories;

export const EMPTY_STATES_CONTENT: Partial<
  Record<OrderLocatorTab, Partial<Record<EmptyStateCategories, EmptyStateContent>>>
> = {
  [OrderLocatorTab.NEARBY]: {
    [NO_STORES]: {
      icon: SadSvg,
      titleId: 'storeLocatorEmptyStateNearbyNoStoresTitle',
      bodyId: 'storeLocatorEmptyStateNearbyNoStoresBody',
    },
    [NO_LOCATION]: {
      icon: StoreLocatorLoader,
      titleId: 'storeLocatorEmptyStateNearbyNoLocationTitle',
      bodyId: 'storeLocatorEmptyStateNearbyNoLocationBody',
      action: EmptyStateActions.SHARE_LOCATION,
    },
    [ERROR]: {
      icon: SpillSvg,
      titleId: 'storeLocatorEmptyStateNearbyErrorTitle',
      bodyId: 'storeLocatorEmptyStateNearbyErrorBody',
    },
  },
  [OrderLocatorTab.FAVORITE]: {
    [NO_AUTH]: {
      icon: ViziraInHandSvg,
      titleId: 'storeLocatorEmptyStateFavoritesNoAuthTitle',
      bodyId: 'storeLocatorEmptyStateFavoritesNoAuthBody',
      action: EmptyStateActions.LOGIN,
    },
    [NO_STORES]: {
      icon: ViziraInHandSvg,
      titleId: 'storeLocatorEmptyStateFavoritesNoStoresTitle',
      bodyId: 'storeLocatorEmptyStateFavoritesNoStoresBody',
    },
    [ERROR]: {
      icon: SpillSvg,
      titleId: 'storeLocatorEmptyStateFavoritesErrorTitle',
      bodyId: 'storeLocatorEmptyStateFavoritesErrorBody',
    },
  },
  [OrderLocatorTab.RECENT]: {
    [NO_AUTH]: {
      icon: FriesSvg,
      titleId: 'storeLocatorEmptyStateRecentNoAuthTitle',
      bodyId: 'storeLocatorEmptyStateRecentNoAuthBody',
      action: EmptyStateActions.LOGIN,
    },
    [NO_STORES]: {
      icon: FriesSvg,
      titleId: 'storeLocatorEmptyStateRecentNoStoresTitle',
      bodyId: 'storeLocatorEmptyStateRecentNoStoresBody',
    },
    [ERROR]: {
      icon: SpillSvg,
      titleId: 'storeLocatorEmptyStateRecentErrorTitle',
      bodyId: 'storeLocatorEmptyStateRecentErrorBody',
    },
  },
};

interface Situation {
  tab: OrderLocatorTab;
  locationPermissionsGranted: boolean;
  coordinatesAvailable: boolean;
  currentTabError: boolean;
}

function getCategory(
  { tab, locationPermissionsGranted, coordinatesAvailable, currentTabError }: Situation,
  isAuthenticated: boolean,
): EmptyStateCategories {
  if (currentTabError) return ERROR;
  const isOwnList = tab === OrderLocatorTab.FAVORITE || tab === OrderLocatorTab.RECENT;
  if (isOwnList && !isAuthenticated) return NO_AUTH;
  const isLost = !coordinatesAvailable && !locationPermissionsGranted;
  return tab === OrderLocatorTab.NEARBY && isLost ? NO_LOCATION : NO_STORES;
}

function SignInAction() {
  const formatMessage = useFormatMessage();
  const { openSignInModal } = useAuthContext();
  return (
    <ActionButton
      testID="signin-button"
      onPress={() => {
        openSignInModal({ trigger: ModalAuthTrigger.Modal });
        logNavigationClick('Sign In');
      }}
    >
      {formatMessage({ id: 'signIn' })}
    </ActionButton>
  );
}

function ShareLocationAction() {
  const formatMessage = useFormatMessage();
  const { isPermissionDenied, isPermissionPrompt, setPermissionChecking } = useGeolocation();
  const [isExplaining, setIsExplaining] = useState(false);
  return (
    <>
      <ActionButton
        testID="share-location-button"
        onPress={() => {
          if (isPermissionDenied) setIsExplaining(true);
          else if (isPermissionPrompt) setPermissionChecking();
        }}
      >
        {formatMessage({ id: 'shareMyLocation' })}
      </ActionButton>
      <GeolocationDeniedModal isOpen={isExplaining} dismissModal={() => setIsExplaining(false)} />
    </>
  );
}

const ACTIONS: Record<EmptyStateActions, ComponentType> = {
  [EmptyStateActions.LOGIN]: SignInAction,
  [EmptyStateActions.SHARE_LOCATION]: ShareLocationAction,
};

/** What the guest can do about an empty list. */
export function EmptyStateAction({ action }: { action?: EmptyStateActions }) {
  const Action = action && ACTIONS[action];
  if (!Action) return null;
  return (
    <Box testID="empty-state-action-wrapper" alignItems="center" mb={{ base: '$3', md: '$4' }}>
      <Action />
    </Box>
  );
}

/** Says why a list is empty. */
export function StoreLocatorEmptyStates({
  wrapperStyle,
  ...situation
}: Situation & { wrapperStyle?: BoxProps }) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated } = useAuthContext();
  const isLow = useIsLowHeightDevice();
  const category = getCategory(situation, isAuthenticated);
  const content = EMPTY_STATES_CONTENT[situation.tab]?.[category] ?? DEFAULT_CONTENT;
  const Drawing = content.icon;
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
      <VStack
        flex={1}
        width="full"
        maxWidth={`${WEB_APP_CTA_MAX_WIDTH}px`}
        alignSelf="center"
        justifyContent="center"
        px={{ base: '$4', md: 0 }}
        {...wrapperStyle}
      >
        <Center height={isLow ? '$20' : '$24'} mt="$2" mb="$4">
          <Drawing />
        </Center>
        <Header
          variant="headerTwo"
          accessibilityLevel={1}
          textAlign="center"
          fontSize={isLow ? 'xl' : '2xl'}
          lineHeight={32}
          color="black"
          mb="$2"
        >
          {formatMessage({ id: content.titleId })}
        </Header>
        <Text textAlign="center" fontSize="md" mb={{ base: '$2', md: '$4' }}>
          {formatMessage({ id: content.bodyId })}
        </Text>
        <EmptyStateAction action={content.action} />
      </VStack>
    </ScrollView>
  );
}
