import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

/** One toast, coming and going from above. Beside a narrow one the screen can still be pressed. */
export function Toast({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  return (
    <Animated.View
      entering={FadeInUp}
      exiting={FadeOutUp}
      // As a style of an animated view, a browser would take it for a word that it doesn't know.
      pointerEvents="box-none"
      style={[styles.toast, style]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ toast: { alignSelf: 'stretch' } });
