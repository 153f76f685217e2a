import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

/** Android draws the app beneath both bars; their signs must show on the app's cream. */
export function dressSystemBars(): void {
  try {
    StatusBar.setBarStyle('dark-content');
    NavigationBar.setStyle('dark');
  } catch {
    // A device with bars of its own kind keeps them.
  }
}
