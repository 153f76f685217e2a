import type { ImageReference } from '@/remote/build-image-url';
import { CartEntryType, type CartEntry } from '@/state/cart/cart-entry';

import type { IndexedMenu } from './indexed-menu';
import type { ImageDto } from './menu-entry';

/** An image of the unified menu in the form in which all pictures are drawn. */
export interface MenuImage extends ImageReference {
  asset: { _id: string };
  locale?: { imageDescription: string };
}

export const mapImageResourceToSanityImage = (
  resource: string,
  description?: string | null,
): MenuImage => ({
  asset: { _id: resource },
  locale: description ? { imageDescription: description } : undefined,
});

export const stringifySanityImage = (image: ImageDto | null | undefined): string | undefined =>
  image?.resource ? JSON.stringify(mapImageResourceToSanityImage(image.resource)) : undefined;

const isProductLine = ({ type }: CartEntry): boolean =>
  type === CartEntryType.item || type === CartEntryType.combo;

/** Lines from the gateway come without pictures: the menu has them. */
export function enrichLegacyCartEntryFromMenu(entry: CartEntry, menu: IndexedMenu): CartEntry {
  const { image, ...copy } = entry;
  const picture = isProductLine(entry) ? menu.find(entry.sanityId || entry._id)?.image : undefined;
  return {
    ...copy,
    image: picture?.resource
      ? mapImageResourceToSanityImage(picture.resource, picture.altText?.locale)
      : image,
    children: (entry.children ?? []).map((child) => enrichLegacyCartEntryFromMenu(child, menu)),
  };
}
