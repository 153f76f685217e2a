import * as SplashScreen from 'expo-splash-screen';

export const hideNativeSplash = (): Promise<void> => SplashScreen.hideAsync();

/** The animated splash begins where the native one ends; a fade would show a gap. */
export const disableNativeSplashFade = (): void => SplashScreen.setOptions({ fade: false });
