import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback, useState, type ReactNode } from 'react';

import { Logo } from '@/components/logo';
import { Modal } from '@/components/modal';
import { ActionButton } from '@/ruv/components/action-button';
import { Box, VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useUIContext } from '@/state/ui';
import { routes } from '@/utils/routing/routes';

import { OrderIssues } from './help-links';

export const HeadingContainer = ({ modalHeading }: { modalHeading: string }) => (
  <VStack alignItems="center" gap="$4">
    <Logo width={120} height={60} />
    <OverlayTitle variant="headerOne" textAlign="center">
      {modalHeading}
    </OverlayTitle>
  </VStack>
);

interface Props {
  /** These take the place of saying that the restaurant takes no orders now. */
  title?: string;
  body?: ReactNode;
  disclaimer?: string;
  /** Adds a button that agrees. */
  onAccept?: () => void;
  onDismiss?: () => void;
  additionalLoggingContext?: Record<string, unknown>;
}

/** The order can't go on at this restaurant: the guest may choose another one. */
export function CartError({
  title,
  body,
  disclaimer,
  onAccept,
  onDismiss,
  additionalLoggingContext,
}: Props) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const { shouldConfirmStoreOnCheckout } = useUIContext();
  const hasHelp = useFlag(LaunchDarklyFlag.SHOW_ORDERING_ISSUE);
  const text = body ?? formatMessage({ id: 'restaurantUnavailableErrorMessage' });
  // It lies over all screens, and would hide the support pages to which it leads.
  const [isLeft, setIsLeft] = useState(false);
  useFocusEffect(useCallback(() => setIsLeft(false), []));

  const startOver = () => {
    router.replace({ pathname: routes.storeLocator, params: { redirectUrl: routes.cart } });
    shouldConfirmStoreOnCheckout(true);
  };

  if (isLeft) return null;
  return (
    <Modal
      isErrorModal
      backgroundColor="token.background-default"
      amplitudeEventData={{
        modalAppearanceEventMessage: 'Cart Error: Order could not be completed',
        modalMessage: text,
      }}
      additionalLoggingContext={{
        ...additionalLoggingContext,
        guestMessageTitle: title,
        isOrderCouldNotBeCompletedError: true,
      }}
      onDismiss={onDismiss}
      footer={
        hasHelp ? (
          <Box flex={1} p="$4">
            <OrderIssues onLeave={() => setIsLeft(true)} />
          </Box>
        ) : null
      }
    >
      <VStack px="$8" gap="$4">
        <HeadingContainer
          modalHeading={title ?? formatMessage({ id: 'restaurantUnavailableErrorTitle' })}
        />
        {typeof text === 'string' ? <Text textAlign="center">{text}</Text> : text}
        {disclaimer ? (
          <Text variant="copyTwo" textAlign="center">
            {disclaimer}
          </Text>
        ) : null}
        {onAccept ? (
          <ActionButton fullWidth onPress={onAccept}>
            {formatMessage({ id: 'accept' })}
          </ActionButton>
        ) : null}
        <ActionButton fullWidth onPress={startOver}>
          {formatMessage({ id: 'restartPurchaseProcessButton' })}
        </ActionButton>
      </VStack>
    </Modal>
  );
}
