/** Animations that the platform runs by itself don't stutter when the app is busy. */
export const hasNativeDriver = true;
