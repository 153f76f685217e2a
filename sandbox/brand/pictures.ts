import type { Picture } from './menu';

const WIDTH = 800;
const HEIGHT = 600;

/** The content service's id of that picture. */
export const pictureAsset = (picture: Picture | string): string =>
  `image-${picture.replace(/-/g, '')}-${WIDTH}x${HEIGHT}-png`;
