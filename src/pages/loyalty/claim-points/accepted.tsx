import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { CoveringLottie } from '@/platform/lottie/covering';
import { HStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { StaticImages, useStaticLottieUri } from '@/state/content/static-images';
import { useFormatMessage } from '@/state/intl/format-message';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';
import { useRoute } from '@/utils/routing/use-route';

import { openContentPath } from './open-content-path';
import { useLoyaltyClaimPointsContext } from './provider';
import { LoyaltyClaimPointsView } from './view';

function SuccessAnimation() {
  const url = useStaticLottieUri(StaticImages.LoyaltyOptInAnimation);
  useEffect(() => hapticNotification({ type: HapticsNotificationType.SUCCESS }), []);
  if (!url) return null;
  return (
    <View style={styles.over}>
      <CoveringLottie url={url} />
    </View>
  );
}

/** Celebrates what the receipt has brought. */
export function ClaimPointsAcceptedPage() {
  const formatMessage = useFormatMessage();
  const { data } = useLoyaltyClaimPointsContext();
  const { earnedPoints } = useRoute<{ earnedPoints: string }>().params;
  return (
    <>
      <LoyaltyClaimPointsView
        content={data.claimPointsSuccessfulSubmissionScreenContent}
        onPress={openContentPath}
        isSecondLink
      >
        {earnedPoints ? (
          <HStack testID="earned-points" alignItems="center" gap="$2">
            <Text>{formatMessage({ id: 'earned' })}</Text>
            <LoyaltyPointsIcon width="24px" height="24px" aria-hidden />
            <Text fontFamily="heading" fontSize={24} lineHeight={32}>
              {earnedPoints}
            </Text>
          </HStack>
        ) : null}
      </LoyaltyClaimPointsView>
      <SuccessAnimation />
    </>
  );
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
