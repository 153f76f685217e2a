import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';
import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { Icon } from '@/ruv/components/icon';
import { useFormatMessage } from '@/state/intl/format-message';
import { isListOf, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { routes } from '@/utils/routing/routes';

import { LinksRow } from './frame';

const isText = (value: unknown): value is string => typeof value === 'string';

/** Whether the account is new to this page on this device; from then on it isn't. */
function takeFirstVisit(loyaltyUserId: string): boolean {
  const seen = readStored(StorageKeys.LOYALTY_ONBOARDING_SEEN, isListOf(isText), []);
  if (seen.includes(loyaltyUserId)) return false;
  WebLocalStorage.setItem(StorageKeys.LOYALTY_ONBOARDING_SEEN, [...seen, loyaltyUserId]);
  return true;
}

function createPulse(scale: Animated.Value): Animated.CompositeAnimation {
  const to = (toValue: number, easing: (value: number) => number) =>
    Animated.timing(scale, { toValue, easing, duration: 400, useNativeDriver: hasNativeDriver });
  const beat = [to(1.3, Easing.out(Easing.ease)), to(1, Easing.in(Easing.ease))];
  return Animated.sequence([
    Animated.delay(500),
    Animated.loop(Animated.sequence(beat), { iterations: 2 }),
  ]);
}

/** Draws a new member's eye to the explanation. */
function useFirstVisitPulse(loyaltyUserId: string | undefined): Animated.Value {
  const isFocused = useIsFocused();
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isFocused || !loyaltyUserId || !takeFirstVisit(loyaltyUserId)) return undefined;
    const pulse = createPulse(scale);
    pulse.start();
    return () => {
      pulse.stop();
      scale.setValue(1);
    };
  }, [isFocused, loyaltyUserId, scale]);
  return scale;
}

const TextButton = ActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  size: ActionButtonSizes.SMALL,
  px: '$2',
});

export function BottomLinks({ loyaltyUserId }: { loyaltyUserId: string }) {
  const formatMessage = useFormatMessage();
  const scale = useFirstVisitPulse(loyaltyUserId);
  return (
    <LinksRow role="toolbar">
      <Animated.View style={{ transform: [{ scale }], transformOrigin: 'left' }}>
        <TextButton leftIcon={<Icon variant="info" aria-hidden />} to={routes.rewardsHowItWorks}>
          {formatMessage({ id: 'howItWorks' })}
        </TextButton>
      </Animated.View>
      <TextButton to={routes.history}>{formatMessage({ id: 'viewHistory' })}</TextButton>
    </LinksRow>
  );
}
