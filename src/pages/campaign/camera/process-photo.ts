import type { Photo } from '@/platform/camera';
import { editPhoto, type PhotoStep, type SaveOption } from '@/platform/camera/edit-photo';

import { FlipMode, PhotoFormat } from './options';

const MEGABYTE = 1_048_576;
const QUALITY_OF_LARGE_PHOTOS = 0.8;

const FORMAT_BY_NAME: Record<string, PhotoFormat> = {
  png: PhotoFormat.PNG,
  jpg: PhotoFormat.JPEG,
  jpeg: PhotoFormat.JPEG,
  webp: PhotoFormat.WEBP,
};

const findFormat = (name: string | undefined): PhotoFormat | undefined =>
  FORMAT_BY_NAME[name?.toLowerCase() ?? ''];

export const getFormatFromUri = (uri: string) => findFormat(/\.(\w+)(?:\?.*)?$/.exec(uri)?.[1]);

export const getFormatFromBase64 = (text: string) =>
  findFormat(/^data:image\/([^;,]+);base64,/.exec(text)?.[1]);

/** How many bytes a Base64 text or a data URL stands for. */
export function getBase64Bytes(text: string): number {
  const length = text.length - (text.indexOf(',') + 1);
  const padding = /=*$/.exec(text.slice(-2))?.[0].length ?? 0;
  return (length * 3) / 4 - padding;
}

export const getSizeInMb = (text: string): number => getBase64Bytes(text) / MEGABYTE;

export const isAboveMax = (max: number | undefined, value: number): boolean =>
  max !== undefined && value > max;

export const isValidSize = (text: string, maxSize: number): boolean =>
  !isAboveMax(maxSize, getSizeInMb(text));

/** What lies over the live picture: a text without a head is a PNG. */
export const getNormalizedImage = (text: string): string =>
  /^(data:image\/|https:\/\/)/.test(text) ? text : `data:image/png;base64,${text}`;

type Arguments = [
  photo: Photo,
  flip: FlipMode,
  format?: PhotoFormat,
  maxSize?: number,
  maxWidth?: number,
  maxHeight?: number,
  fixMirroring?: boolean,
];

/** What has to be done to a photo before a campaign's page gets it. */
export function getPhotoManipulationConfig(
  ...[photo, flip, format, maxSize, maxWidth, maxHeight, fixMirroring]: Arguments
): { configuration: PhotoStep[]; saveOption: SaveOption } {
  const { uri, base64, width, height } = photo;
  const configuration: PhotoStep[] = [];
  if (isAboveMax(maxWidth, width) || isAboveMax(maxHeight, height)) {
    configuration.push({ resize: { width: maxWidth, height: maxHeight } });
  }
  if (flip === FlipMode.Front && fixMirroring) {
    configuration.push({ rotate: 180 }, { flip: 'vertical' });
  }
  // A browser's photo has its data URL for an address.
  const saveFormat =
    format ?? getFormatFromUri(uri) ?? getFormatFromBase64(base64) ?? getFormatFromBase64(uri);
  const isTooLarge = maxSize !== undefined && !isValidSize(base64, maxSize);
  const saveOption: SaveOption = {
    ...(saveFormat ? { format: saveFormat } : undefined),
    ...(isTooLarge ? { compress: QUALITY_OF_LARGE_PHOTOS } : undefined),
  };
  if (saveFormat || isTooLarge) saveOption.base64 = true;
  return { configuration, saveOption };
}

/** The photo as Base64 text, as the campaign's page has asked for it. */
export async function processPhoto(...values: Arguments): Promise<string> {
  const [{ uri, base64 }] = values;
  const { configuration, saveOption } = getPhotoManipulationConfig(...values);
  if (!uri || (!configuration.length && !saveOption.base64)) return base64;
  return (await editPhoto(uri, configuration, saveOption)) || base64;
}
