import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { PulseProps } from './pulse';

/** The browser animates by itself; the library that does it on the phone would be a large load. */
export const Pulse = ({ style, ...rest }: PulseProps) => (
  <View {...rest} aria-hidden style={[style, styles.pulse]} />
);

const styles = StyleSheet.create({
  pulse: {
    animationKeyframes: [{ from: { opacity: 1 }, to: { opacity: 0.3 } }],
    animationDuration: '800ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  } as ViewStyle,
});
