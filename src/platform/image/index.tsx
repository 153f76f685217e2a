import { Image as ExpoImage, ImageBackground, type ImageProps } from 'expo-image';

/** An image that keeps its place with a blur while it loads, and draws vector files too. */
export const PlatformImage = ExpoImage;
export const PlatformImageBackground = ImageBackground;
export type PlatformImageProps = ImageProps;
