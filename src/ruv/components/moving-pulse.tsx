import type { ViewProps } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

const FADE: CSSAnimationKeyframes = { from: { opacity: 1 }, to: { opacity: 0.3 } };

export default function MovingPulse({ style, children, ...rest }: ViewProps) {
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
