import { enableFreeze, enableScreens } from 'react-native-screens';

/** Screens live in the platform's own containers; those out of sight don't render. */
export function enableScreenContainers(): void {
  enableScreens(true);
  enableFreeze(true);
}
