import { FlipType, ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export type PhotoStep =
  /** One side alone keeps the picture's shape. */
  { resize: { width?: number; height?: number } } | { rotate: 180 } | { flip: 'vertical' };

export interface SaveOption {
  format?: 'png' | 'jpeg' | 'webp';
  /** The quality, from 0 to 1. */
  compress?: number;
  base64?: boolean;
}

const FORMATS = { png: SaveFormat.PNG, jpeg: SaveFormat.JPEG, webp: SaveFormat.WEBP };

/** Takes the steps in their order, and gives the new picture's Base64 text if that is asked for. */
export async function editPhoto(
  uri: string,
  steps: readonly PhotoStep[],
  { format = 'jpeg', ...saveOption }: SaveOption,
): Promise<string | undefined> {
  const photo = ImageManipulator.manipulate(uri);
  for (const step of steps) {
    if ('resize' in step) photo.resize(step.resize);
    else if ('rotate' in step) photo.rotate(step.rotate);
    else photo.flip(FlipType.Vertical);
  }
  const image = await photo.renderAsync();
  const { base64 } = await image.saveAsync({ ...saveOption, format: FORMATS[format] });
  // A photo takes fifty megabytes until it is let go of.
  photo.release();
  image.release();
  return base64;
}
