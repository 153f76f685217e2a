import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar } from 'react-native';

/** Android draws the app beneath both bars; their signs must show on the app's cream. */
export function dressSystemBars(): void {
  StatusBar.setBarStyle('dark-content');
  NavigationBar.setStyle('dark');
}
