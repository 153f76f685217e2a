import { PlatformImage, type PlatformImageProps } from '@/platform/image';

interface Props extends Pick<PlatformImageProps, 'source' | 'style'> {
  /** Empty for decoration. */
  alt: string;
}

/** A picture that comes with the app. */
export const AppPicture = ({ alt, ...image }: Props) => (
  <PlatformImage
    {...image}
    contentFit="contain"
    accessible={Boolean(alt)}
    accessibilityLabel={alt}
    alt={alt}
  />
);
