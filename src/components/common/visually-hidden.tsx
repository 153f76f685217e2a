import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';

/** Said by a screen reader and seen by nobody. */
export function VisuallyHidden({
  accessibilityLabel,
  role,
  testID,
  children,
}: Pick<ViewProps, 'accessibilityLabel' | 'role' | 'testID'> & { children?: ReactNode }) {
  // A label needs a role to be read; without one it is a text like any other.
  const isText = !role && !children;
  return (
    <View
      accessible
      accessibilityLabel={isText ? undefined : accessibilityLabel}
      role={role}
      testID={testID}
      style={styles.hidden}
    >
      {isText ? <Text>{accessibilityLabel}</Text> : children}
    </View>
  );
}

const styles = StyleSheet.create({
  // What isn't displayed isn't read either: it has to stand somewhere, however small.
  hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});
