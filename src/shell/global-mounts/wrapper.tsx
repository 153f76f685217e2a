import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { primitive } from '@/ruv/themes/zu/primitives';

/** The app's column: on a phone it is the whole window. */
export function Wrapper({ children }: { children: ReactNode }) {
  return <View style={styles.column}>{children}</View>;
}

const styles = StyleSheet.create({
  column: { flex: 1, width: '100%', backgroundColor: primitive.zu.$mayoEggWhite },
});
