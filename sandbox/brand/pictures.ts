const WIDE = { width: 800, height: 600 };
const TALL = { width: 800, height: 1200 };

const SIZES: Record<string, typeof WIDE> = {
  logo: { width: 820, height: 200 },
  'logo-inverted': { width: 820, height: 200 },
  'logo-fr': { width: 1040, height: 200 },
  'logo-inverted-fr': { width: 1040, height: 200 },
};

export const pictureSize = (picture: string) =>
  SIZES[picture] ?? (picture.endsWith('-tall') ? TALL : WIDE);

/** Ids hold no hyphens of their own: "gift-card" is "giftcard" there. */
export const pictureKey = (picture: string): string => picture.replaceAll('-', '');

/** The content service's id of that picture. */
export function pictureAsset(picture: string): string {
  const { width, height } = pictureSize(picture);
  return `image-${pictureKey(picture)}-${width}x${height}-png`;
}
