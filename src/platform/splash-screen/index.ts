import * as SplashScreen from 'expo-splash-screen';

export const hideNativeSplash = (): Promise<void> => SplashScreen.hideAsync();

/**
 * The animated splash begins where the native one ends; a fade would lay both over each other.
 * Android fades all the same, but as long as it is told to.
 */
export const disableNativeSplashFade = (): void =>
  SplashScreen.setOptions({ fade: false, duration: 0 });
