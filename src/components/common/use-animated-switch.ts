import { useState } from 'react';
import { Animated, Easing } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';

/** Runs from 0 to 1 when it is switched on, and back; it starts where it stands. */
export function useAnimatedSwitch(isOn: boolean, duration?: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(isOn ? 1 : 0));
  useEffectOnUpdates(() => {
    value.setValue(isOn ? 0 : 1);
    Animated.timing(value, {
      toValue: isOn ? 1 : 0,
      duration,
      easing: Easing.linear,
      useNativeDriver: hasNativeDriver,
    }).start();
  }, [isOn]);
  return value;
}
