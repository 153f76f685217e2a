import { PixelRatio, Platform } from 'react-native';

export const pixelRatio = (): number => PixelRatio.get();
/** The device's API level; a browser counts as a current device. */
export const androidApiLevel = (): number =>
  Platform.OS === 'android' ? Number(Platform.Version) : 34;
