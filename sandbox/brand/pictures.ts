const SIZES: Record<string, { width: number; height: number }> = {
  logo: { width: 820, height: 200 },
  'logo-inverted': { width: 820, height: 200 },
  'logo-fr': { width: 1040, height: 200 },
  'logo-inverted-fr': { width: 1040, height: 200 },
  'fire-tall': { width: 800, height: 1200 },
  'hero-tall': { width: 800, height: 1200 },
  'morning-tall': { width: 800, height: 1200 },
};

export const pictureSize = (picture: string) => SIZES[picture] ?? { width: 800, height: 600 };

/** Ids hold no hyphens of their own: "gift-card" is "giftcard" there. */
export const pictureKey = (picture: string): string => picture.replaceAll('-', '');

/** The content service's id of that picture. */
export function pictureAsset(picture: string): string {
  const { width, height } = pictureSize(picture);
  return `image-${pictureKey(picture)}-${width}x${height}-png`;
}
