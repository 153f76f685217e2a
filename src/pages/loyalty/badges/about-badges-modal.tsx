import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Center, HStack, VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { AboutBadgesLogo } from './badge-drawings';

const { $dodBrown } = primitive.zu;

const Step = ({ number, text }: { number: number; text: string }) => (
  <HStack gap="$3">
    <Center width="24px" height="24px" borderRadius="full" bg={$dodBrown}>
      <Text fontSize={13} lineHeight={18} color="white">
        {String(number)}
      </Text>
    </Center>
    <Text flex={1}>{text}</Text>
  </HStack>
);

/** Tells what badges are. */
export function AboutBadgesModal({ onClose }: { onClose: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <ActionsheetWrapper isOpen onClose={onClose} onOpenEventMessage="Open about badges modal">
      <ActionsheetContent>
        <VStack width="full" p="$4" gap="$4" alignItems="center">
          <OverlayTitle accessibilityLevel={2} mb="$0">
            {formatMessage({ id: 'zuBadges' })}
          </OverlayTitle>
          <Text textAlign="center">{formatMessage({ id: 'vorrantToShowOff' })}</Text>
          <AboutBadgesLogo />
          <Header variant="headerThree" accessibilityLevel={3} mb="$0">
            {`${formatMessage({ id: 'howItWorksLower' })}:`}
          </Header>
          <Step number={1} text={formatMessage({ id: 'whenYouHitCertainMilestones' })} />
          <Step number={2} text={formatMessage({ id: 'moreYouDoTheMoreYouUnlock' })} />
          <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={onClose}>
            {formatMessage({ id: 'letsGo' })}
          </ActionButton>
        </VStack>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
