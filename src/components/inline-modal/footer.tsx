import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { primitive } from '@/ruv/themes/zu/primitives';

export function Footer({
  children,
  style,
}: {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.ground}>
      <View style={[styles.footer, style]}>{children}</View>
      <View style={{ height: bottom }} />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: primitive.$white },
  footer: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: primitive.spacing.$3,
    paddingHorizontal: primitive.spacing.$4,
  },
});
