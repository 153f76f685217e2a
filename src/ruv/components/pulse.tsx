import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

const FADE: CSSAnimationKeyframes = { from: { opacity: 1 }, to: { opacity: 0.3 } };

export interface PulseProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades its content there and back for as long as it waits; no work for the app meanwhile. */
export function Pulse({ style, children, ...rest }: PulseProps) {
  return (
    <Animated.View
      {...rest}
      aria-hidden
      style={[
        style,
        {
          animationName: FADE,
          animationDuration: 800,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
