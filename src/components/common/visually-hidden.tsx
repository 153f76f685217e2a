import { useEffect, type ReactNode } from 'react';
import { AccessibilityInfo, StyleSheet, Text, View, type ViewProps } from 'react-native';

/** Said by a screen reader and seen by nobody. */
export function VisuallyHidden({
  accessibilityLabel,
  role,
  testID,
  children,
}: Pick<ViewProps, 'accessibilityLabel' | 'role' | 'testID'> & { children?: ReactNode }) {
  // A phone's screen reader doesn't speak up for an alert by itself, as a browser's does.
  useEffect(() => {
    if (role !== 'alert' || !accessibilityLabel) return;
    AccessibilityInfo.announceForAccessibility(accessibilityLabel);
  }, [role, accessibilityLabel]);
  // A label needs a role to be read; without one it is a text like any other.
  const isText = !role && !children;
  return (
    <View
      accessible
      accessibilityLabel={isText ? undefined : accessibilityLabel}
      role={role}
      testID={testID}
      style={visuallyHidden}
    >
      {isText ? <Text>{accessibilityLabel}</Text> : children}
    </View>
  );
}

/** What isn't displayed isn't read either: it has to stand somewhere, however small. */
export const { visuallyHidden } = StyleSheet.create({
  visuallyHidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});
