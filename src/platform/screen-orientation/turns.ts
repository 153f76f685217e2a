import Constants from 'expo-constants';
import {
  addOrientationChangeListener,
  getOrientationAsync,
  lockAsync,
  Orientation,
  OrientationLock,
  unlockAsync,
} from 'expo-screen-orientation';

/** How the app's own record wants the screen held. */
export const isPortraitByDefault = Constants.expoConfig?.orientation === 'portrait';

/** Either landscape side; rejects when the device refuses. */
export const lockLandscape = (): Promise<void> => lockAsync(OrientationLock.LANDSCAPE);

/** The screen follows the device again. */
export const unlockOrientation = (): Promise<void> => unlockAsync();

const LANDSCAPE = [Orientation.LANDSCAPE_LEFT, Orientation.LANDSCAPE_RIGHT];

export const isLandscape = async (): Promise<boolean> =>
  LANDSCAPE.includes(await getOrientationAsync());

/** Tells of each turn of the screen; gives what ends it. */
export function watchTurns(onTurn: () => void): () => void {
  const subscription = addOrientationChangeListener(onTurn);
  return () => subscription.remove();
}
