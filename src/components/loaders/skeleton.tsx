import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pulse } from '@/ruv/components/pulse';
import { primitive } from '@/ruv/themes/zu/primitives';

type Shape = 'line' | 'rectangle' | 'square' | 'circle';

/** A grey shape that breathes where content will be. */
export function Skeleton({
  shape = 'rectangle',
  style,
}: {
  shape?: Shape;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <Pulse style={[styles.common, styles[shape], style]}>
      <View />
    </Pulse>
  );
}

const styles = StyleSheet.create({
  common: { backgroundColor: primitive.$blackOpacity10, width: '100%', marginVertical: 8 },
  line: { height: 10, marginVertical: 4, borderRadius: 12 },
  rectangle: { height: 20, borderRadius: 12 },
  square: { width: 72, height: 72, borderRadius: 4 },
  circle: { width: 44, height: 44, borderRadius: 50 },
});
