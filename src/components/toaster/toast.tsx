import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

/** One toast, coming and going from above. */
export default function Toast({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) {
  return (
    <Animated.View entering={FadeInUp} exiting={FadeOutUp} style={style}>
      {children}
    </Animated.View>
  );
}
