import { androidApiLevel, pixelRatio } from '@/platform/device-display';
import { buildImageUrl, type ImageReference, type ImageUrlOptions } from '@/remote/build-image-url';
import { logger } from '@/utils/logger';

import { parseAssetID, type Dimensions } from './dimensions';

export type ImageFormat = 'avif' | 'webp' | 'auto';

const AVIF_API_LEVEL = 31;
const WEBP_API_LEVEL = 18;

/** The smallest format that the device can show. */
export function getImageFormat(image?: ImageReference | null): ImageFormat {
  try {
    const id = image?.asset?._id;
    if (!id || parseAssetID(id).format === 'gif') return 'auto';
    const level = androidApiLevel();
    if (level >= AVIF_API_LEVEL) return 'avif';
    return level >= WEBP_API_LEVEL ? 'webp' : 'auto';
  } catch (error) {
    logger.error({
      message: 'Error detecting webp support, defaulting to sanity auto format',
      error,
    });
    return 'auto';
  }
}

export const getDefaultQuality = (format: ImageFormat): number => (format === 'avif' ? 75 : 80);

export function getSanityFormatArgs(format: string): ImageUrlOptions {
  if (format === 'avif' || format === 'auto') return { auto: 'format' };
  return format === 'webp' ? { format } : { fm: format };
}

/** Few widths, so that the service and the device keep few variants of a picture. */
const WIDTH_STEPS: readonly (readonly [from: number, to: number, step: number])[] = [
  [1, 50, 50],
  [51, 150, 150],
  [151, 250, 250],
  [251, 350, 350],
  [351, 450, 450],
  [451, 500, 550],
  [501, 600, 650],
  [600, Infinity, 900],
];
const DEFAULT_STEP = 350;

export const getWidthStep = (width: number): number =>
  WIDTH_STEPS.find(([from, to]) => width >= from && width <= to)?.[2] ?? DEFAULT_STEP;

function getLayoutWidth(
  width: Dimensions['width'],
  measuredWidth: number,
  screenWidth: number,
): number {
  if (!width) return measuredWidth;
  const text = String(width);
  const leading = Number.parseInt(text, 10);
  return text.includes('%') ? (leading / 100) * screenWidth : leading;
}

interface SourceOptions {
  image: ImageReference;
  boundaryDimensions: Dimensions;
  measuredDimensions: { width: number };
  screenWidth: number;
  quality: number;
  imageFormat: ImageFormat;
  resolutionMultiplier: number;
  sanityProjectId: string;
}

/** Where the picture is, as wide as its frame on this screen needs it. */
export function generateSrcUri({
  image,
  boundaryDimensions,
  measuredDimensions,
  screenWidth,
  quality,
  imageFormat,
  resolutionMultiplier,
  sanityProjectId,
}: SourceOptions): string {
  const layoutWidth = getLayoutWidth(
    boundaryDimensions.width,
    measuredDimensions.width,
    screenWidth,
  );
  const density = Math.max(1, pixelRatio()) * resolutionMultiplier;
  return buildImageUrl(image, sanityProjectId, {
    fit: 'max',
    quality,
    width: Math.trunc(getWidthStep(layoutWidth) * density),
    ...getSanityFormatArgs(imageFormat),
  });
}
