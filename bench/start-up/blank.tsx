import { registerRootComponent } from 'expo';
import { Slot } from 'expo-router';
import { ExpoRoot } from 'expo-router/build/ExpoRoot';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

/** What the framework and its router need for one empty page: no app can start faster. */
const routes: Record<string, { default: () => ReactNode }> = {
  './_layout.tsx': { default: () => <Slot /> },
  './index.tsx': {
    default: () => (
      <View style={styles.page}>
        <Text testID="first-screen">Blank</Text>
      </View>
    ),
  },
};

const context = Object.assign((id: string) => routes[id], {
  keys: () => Object.keys(routes),
  resolve: (id: string) => id,
  id: 'blank',
}) as unknown as ComponentProps<typeof ExpoRoot>['context'];

registerRootComponent(() => <ExpoRoot context={context} />);
