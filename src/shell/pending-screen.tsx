import { StyleSheet, Text, View } from 'react-native';

import { primitive } from '@/ruv/themes/zu/primitives';

/** A screen that isn't built yet: its name, so that its route can be seen working. */
export function pendingScreen(name: string) {
  function PendingScreen() {
    return (
      <View style={styles.page}>
        <Text>{name}</Text>
      </View>
    );
  }
  PendingScreen.displayName = name;
  return PendingScreen;
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primitive.zu.$mayoEggWhite,
  },
});
