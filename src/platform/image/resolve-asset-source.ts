import { Image, type ImageSourcePropType } from 'react-native';

/** The address and size of an image that is part of the app. */
export const resolveAssetSource = (source: ImageSourcePropType) => Image.resolveAssetSource(source);
