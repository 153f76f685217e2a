import { router, useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { CardModal } from '@/components/card-modal';
import { LoyaltyPointsMedal } from '@/components/common/loyalty-points-medal';
import { ZuLogoRevamp } from '@/components/logo';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Center, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

export function getCompletionMessage(monthlyPoints: number, profilePoints: number): MessageId {
  if (monthlyPoints <= 0) return 'youCompletedYourProfileChallenge';
  return profilePoints > 0
    ? 'youCompletedYourMonthlyAndProfileChallenges'
    : 'youCompletedYourMonthlyChallenge';
}

const close = () => (router.canDismiss() ? router.dismiss() : goBackOrHome());

const Logo = () => (
  <Center width="full">
    <ZuLogoRevamp width={104} height={40} aria-hidden />
  </Center>
);

/** Praises a guest for a challenge. */
export function ChallengeCompletedPage() {
  const formatMessage = useFormatMessage();
  const { challengeCompletedModalData } = useLoyaltyContext();
  const { monthlyChallengePoints = 0, profileChallengePoints = 0 } = challengeCompletedModalData;
  const points = monthlyChallengePoints + profileChallengePoints;
  useFocusEffect(
    useCallback(() => {
      if (!points) close();
    }, [points]),
  );
  if (!points) return null;
  return (
    <CardModal
      alwaysShowHeader
      customHeaderLeft={<Logo />}
      headerFlexStartStyleOverride={{ flex: 1 }}
      headerFlexEndStyleOverride={{ flex: 0 }}
      onDismiss={close}
      standardPadding
      scrollView
      footer={
        <ActionButton fullWidth role="link" variant={ActionButtonVariants.OUTLINE} onPress={close}>
          {formatMessage({ id: 'gotIt' })}
        </ActionButton>
      }
    >
      <VStack alignItems="center" gap="$4" py="$8">
        <LoyaltyPointsMedal points={points} size={200} />
        <Header variant="headerOne" accessibilityLevel={1} mb="$0" textAlign="center">
          {formatMessage({ id: 'youDidIt' })}
        </Header>
        <Text textAlign="center">
          {formatMessage({
            id: getCompletionMessage(monthlyChallengePoints, profileChallengePoints),
          })}
        </Text>
        <Text bold textAlign="center">
          {formatMessage({ id: 'mirelsAllYours' }, { points })}
        </Text>
      </VStack>
    </CardModal>
  );
}
