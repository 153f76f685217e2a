import { Text, View } from 'react-native';

/** A screen that isn't built yet: its name, so that its route can be seen working. */
export function pendingScreen(name: string) {
  function PendingScreen() {
    return (
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Text>{name}</Text>
      </View>
    );
  }
  PendingScreen.displayName = name;
  return PendingScreen;
}
