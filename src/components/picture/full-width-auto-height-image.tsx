import { Image, type ImageProps } from 'react-native';

import { resolveAssetSource } from '@/platform/image/resolve-asset-source';

export function getImageWidthHeight(source: ImageProps['source']) {
  const { width, height } = (source && resolveAssetSource(source)) || {};
  return { width, height };
}

export function getImageAspectRatio(source: ImageProps['source']): number | undefined {
  const { width, height } = getImageWidthHeight(source);
  return width && height ? width / height : undefined;
}

/** An image of the app itself, as wide as its place and as high as it must be. */
export function FullWidthAutoHeightImage({ source, style, ...image }: ImageProps) {
  const aspectRatio = getImageAspectRatio(source);
  // An image of the app has its own size, unless told otherwise.
  const size = { width: '100%', height: 'auto', aspectRatio } as const;
  return <Image {...image} source={source} style={[size, style]} />;
}
