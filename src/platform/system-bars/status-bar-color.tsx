import { StatusBar } from 'react-native';

/** Colours the system's status bar for as long as it is mounted. */
export function StatusBarColor({ color }: { color: string }) {
  return <StatusBar backgroundColor={color} />;
}
