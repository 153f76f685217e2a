/** Pixels, a text with a unit, or nothing when the content decides. */
export type Length = number | string | undefined;

export interface Dimensions {
  width: Length;
  height: Length;
}

interface AssetId {
  id: string;
  format: string;
  dimensions: { width: number; height: number; aspectRatio: number };
}

/** An asset's id tells its format and its size in pixels. */
export function parseAssetID(assetId = ''): AssetId {
  const [, id, size, format] = assetId.split('-');
  if (!id || !size || !format) {
    return { id: '', format: '', dimensions: { width: 0, height: 0, aspectRatio: 0 } };
  }
  const [width = 0, height = 0] = size.split('x').map((text) => Number.parseInt(text, 10) || 0);
  return { id, format, dimensions: { width, height, aspectRatio: height ? width / height : 0 } };
}

export const isSVG = (format: string): boolean => format === 'svg';

interface Measures {
  extrinsicDimensions: Dimensions;
  intrinsicDimensions: { aspectRatio: number };
  measuredDimensions: { width: number; height: number };
}

/** The frame's size, as far as it is known: what is missing follows from the picture's shape. */
export function getBoundaryDimensions({
  extrinsicDimensions: { width, height },
  intrinsicDimensions: { aspectRatio },
  measuredDimensions: measured,
}: Measures): Dimensions {
  if (width && height) return { width, height };
  if (height) {
    const known = typeof height === 'number' ? height : measured.height;
    return { width: `${Math.round(aspectRatio * known)}px`, height };
  }
  const known = typeof width === 'number' ? width : measured.width;
  return {
    width: width || measured.width || '100%',
    height: aspectRatio ? `${Math.round(known / aspectRatio)}px` : undefined,
  };
}
