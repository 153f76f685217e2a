import { memo, useState, type ReactNode } from 'react';
import {
  useWindowDimensions,
  type ImageStyle,
  type LayoutChangeEvent,
  type ViewProps,
} from 'react-native';

import fallbackPicture from '@/assets/images/fallback-image.png';
import { PlatformImage, PlatformImageBackground, type PlatformImageProps } from '@/platform/image';
import { ACCEPT_AVIF } from '@/platform/image/accepted-formats';
import { LoopingLottie } from '@/platform/lottie/looping';
import { buildImageUrl, type ImageReference } from '@/remote/build-image-url';
import { Box, type BoxProps } from '@/ruv/components/box';
import { addWithConfig } from '@/ruv/kit/component';
import { useStyledSystemPropsResolver } from '@/ruv/kit/hooks';
import { useLocale } from '@/state/intl';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { getBoundaryDimensions, isSVG, parseAssetID, type Dimensions } from './dimensions';
import { generateSrcUri, getDefaultQuality, getImageFormat } from './source';

export {
  FullWidthAutoHeightImage,
  getImageAspectRatio,
  getImageWidthHeight,
} from './full-width-auto-height-image';

export interface PictureProps extends BoxProps {
  image?: ImageReference | null;
  /** An animation, which plays instead of the image. */
  lottie?: { asset?: { url?: string | null } | null } | null;
  alt?: string;
  /** Drawn over the image. */
  children?: ReactNode;
  /** Shows the whole picture instead of filling the frame with it. */
  objectFitContain?: boolean;
  quality?: number;
  resolutionMultiplier?: number;
  /** The frame is as large as what it holds. */
  sizedByChildren?: boolean;
  onImageLoaded?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  priority?: PlatformImageProps['priority'];
  fallbackImage?: PlatformImageProps['source'];
  importantForAccessibility?: ViewProps['importantForAccessibility'];
}

const NO_DIMENSIONS: Dimensions = { width: undefined, height: undefined };
const UNMEASURED = { width: 0, height: 0 };

type UrlRequest = Parameters<typeof generateSrcUri>[0] & { isVector: boolean };

const isDefinite = ({ width, height }: Dimensions): boolean =>
  Boolean(width && height) && !(width === '100%' && height === '100%');

/**
 * The picture's address. One that was asked for at a definite size stays, since asking for another
 * size later would load the picture twice.
 */
function usePictureUrl(request: Omit<UrlRequest, 'image'> & { image?: ImageReference | null }) {
  const { locale } = useLocale();
  const { image, boundaryDimensions, isVector, sanityProjectId } = request;
  const shown = `${locale}${JSON.stringify(image)}`;
  const getUrl = () => {
    if (!image?.asset?._id) return '';
    return isVector ? buildImageUrl(image, sanityProjectId) : generateSrcUri({ ...request, image });
  };
  const canHold = isDefinite(boundaryDimensions);
  // Held from the first render on: to set it while rendering would draw each picture twice.
  const [held, setHeld] = useState(() => (canHold ? { url: getUrl(), shown } : undefined));
  if (canHold && held?.shown === shown) return held.url;
  const url = getUrl();
  if (canHold) setHeld({ url, shown });
  return url;
}

const toStyleLength = (length: unknown): unknown =>
  typeof length === 'string' && length.endsWith('px') ? Number.parseInt(length, 10) : length;

/** A picture or animation that the content service keeps, fetched as large as it is shown. */
function BasePicture({
  image,
  lottie,
  alt = '',
  children,
  objectFitContain = false,
  quality,
  resolutionMultiplier = 1,
  sizedByChildren = false,
  onImageLoaded,
  onLayout,
  priority,
  fallbackImage = fallbackPicture,
  importantForAccessibility,
  ...frame
}: PictureProps) {
  const { width: screenWidth } = useWindowDimensions();
  const sanityProjectId = String(useFlag(LaunchDarklyFlag.SANITY_PROJECT_ID));
  const [measured, setMeasured] = useState(UNMEASURED);
  const [failedUrl, setFailedUrl] = useState<string | undefined>(undefined);
  const { width, w, height, h, size } = frame;
  const [frameStyle] = useStyledSystemPropsResolver({ width, w, height, h, size });

  const animationUrl = lottie?.asset?.url;
  const { format, dimensions } = parseAssetID(image?.asset?._id ?? undefined);
  const boundaryDimensions = sizedByChildren
    ? NO_DIMENSIONS
    : getBoundaryDimensions({
        extrinsicDimensions: frameStyle as unknown as Dimensions,
        intrinsicDimensions: dimensions,
        measuredDimensions: measured,
      });
  const imageFormat = getImageFormat(image);
  const url = usePictureUrl({
    image,
    boundaryDimensions,
    measuredDimensions: measured,
    screenWidth,
    quality: quality || getDefaultQuality(imageFormat),
    imageFormat,
    resolutionMultiplier,
    sanityProjectId,
    isVector: isSVG(format),
  });

  if (!image?.asset && !animationUrl) return children;
  if (!image?.asset?._id && !animationUrl) return null;

  const handleLayout = (event: LayoutChangeEvent) => {
    const { width, height } = event.nativeEvent.layout;
    if (width === measured.width && height === measured.height) return;
    setMeasured({ width, height });
    onLayout?.(event);
  };
  // Before the frame is measured, the picture's shape gives it its height: nothing below may jump.
  const aspectRatio =
    measured.width || sizedByChildren || typeof frameStyle.width === 'number' || frameStyle.height
      ? undefined
      : dimensions.aspectRatio || undefined;
  // A frame of fixed size has nothing to tell.
  const isFixed = typeof frameStyle.width === 'number' && typeof frameStyle.height === 'number';
  const fill = sizedByChildren ? AUTO : FULL;
  const Picture = children ? PlatformImageBackground : PlatformImage;
  const blurHash = image?.asset?.metadata?.blurHash;
  // What lies over the picture stays: only the picture gives way to the fallback.
  const hasFailed = failedUrl === url;
  const isDecoration = importantForAccessibility === 'no';

  return (
    <Box
      overflow="hidden"
      width="full"
      onLayout={isFixed && !onLayout ? undefined : handleLayout}
      role={lottie && alt ? 'img' : undefined}
      aria-label={lottie ? alt : undefined}
      {...frame}
      style={
        isFixed
          ? frame.style
          : [
              {
                width: toStyleLength(boundaryDimensions.width),
                height: aspectRatio ? undefined : toStyleLength(boundaryDimensions.height),
                aspectRatio,
              } as ImageStyle,
              frame.style,
            ]
      }
    >
      {animationUrl ? (
        <LoopingLottie url={animationUrl} style={fill} />
      ) : (
        <Picture
          testID="picture-img"
          source={
            hasFailed
              ? fallbackImage
              : { uri: url, headers: imageFormat === 'avif' ? ACCEPT_AVIF : undefined }
          }
          placeholder={blurHash && !hasFailed ? { blurhash: blurHash } : undefined}
          placeholderContentFit="cover"
          contentFit={objectFitContain ? 'contain' : 'cover'}
          priority={priority}
          style={fill}
          onLoad={hasFailed ? undefined : onImageLoaded}
          onError={() => setFailedUrl(url)}
          accessible={!isDecoration && Boolean(alt)}
          accessibilityLabel={isDecoration ? '' : alt}
          alt={isDecoration ? '' : alt}
        >
          {children ? (
            <Box overflow="hidden" width="full">
              {children}
            </Box>
          ) : null}
        </Picture>
      )}
    </Box>
  );
}

const FULL: ImageStyle = { width: '100%', height: '100%' };
const AUTO: ImageStyle = { width: 'auto', height: 'auto' };

export const Picture = addWithConfig(memo(BasePicture) as unknown as typeof BasePicture);
export default Picture;
