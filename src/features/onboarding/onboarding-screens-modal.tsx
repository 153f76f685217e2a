import { useEffect, useState } from 'react';

import { Modal } from '@/components/modal';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Box, HStack } from '@/ruv/components/box';
import { logButtonClick } from '@/state/amplitude/clicks';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';

import { ImageWithHeaderAndText } from './image-with-header-and-text';
import { ProgressDots } from './progress-dots';
import { CONTINUE, useOnboarding } from './use-onboarding';

const SmallButton = ActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  size: ActionButtonSizes.SMALL,
});

/** What the app has to say before its first use, step by step. */
export function OnboardingScreensModal() {
  const formatMessage = useFormatMessage();
  const { screen, index, count, follow, goBack } = useOnboarding();
  const [isWaiting, setIsWaiting] = useState(false);
  const isShown = screen !== undefined;
  useEffect(() => {
    if (!isShown) return;
    logEvent(CustomEventNames.MODAL_APPEARANCE, EventTypes.Other, { name: 'Onboarding modal' });
  }, [isShown]);
  if (!isShown) return null;

  const logClick = (name: string) =>
    logButtonClick({ attributes: { component: 'button', name, identification: screen._id } });
  const press = async (link: string) => {
    logClick(screen.buttonAction?.actionText?.locale || link);
    setIsWaiting(true);
    await follow(link);
    setIsWaiting(false);
  };
  const isFirst = index === 0;
  return (
    <Modal
      aria-label={formatMessage({ id: 'welcome' })}
      amplitudeEventData={{ modalAppearanceEventMessage: 'Onboarding Triggered' }}
      allowsDismiss={false}
      withScroll={false}
      headerStyle={{ minHeight: '0px' }}
      backgroundColor="white"
      footer={
        <HStack width="full" alignItems="center" justifyContent="space-between" px="$4" py="$2">
          {/* Keeps its place where there is nothing to go back to. */}
          <Box opacity={isFirst ? 0 : 1} aria-hidden={isFirst}>
            <SmallButton disabled={isFirst} onPress={goBack}>
              {formatMessage({ id: 'previous' })}
            </SmallButton>
          </Box>
          {count > 1 ? <ProgressDots dotCount={count} activeDotIndex={index} /> : null}
          <SmallButton
            onPress={() => {
              // Beside the step's own button, which counts as pressed, too.
              logClick('Onboarding Skip Button');
              void press(CONTINUE);
            }}
          >
            {formatMessage({ id: 'skip' })}
          </SmallButton>
        </HStack>
      }
    >
      <Box flex={1} testID="onboarding-modal">
        <ImageWithHeaderAndText
          screen={screen}
          loading={isWaiting}
          onButtonPress={(link) => void press(link)}
        />
      </Box>
    </Modal>
  );
}
