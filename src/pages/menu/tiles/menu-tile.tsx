import { memo } from 'react';

import type { Bonus } from '@/components/loyalty/menu-accelerator-badge';
import type { ImageReference } from '@/remote/build-image-url';
import { isSection, optionToUrl } from '@/state/menu/menu-utils';
import { isExternalLink } from '@/utils/routing/is-external-link';

import type { MenuListing } from './menu-listing';
import { Tile } from './tile';

interface MenuTileProps {
  item: MenuListing;
  name: string;
  image: ImageReference | null | undefined;
  price?: string;
  calories?: string;
  bonus?: Bonus;
  isDressable: boolean;
}

/** A section or a product of the older menu. */
export const MenuTile = memo(function MenuTile({ item, ...content }: MenuTileProps) {
  const redirect = (isSection(item) && item.redirectLink?.locale) || undefined;
  return (
    <Tile
      {...content}
      id={item._id}
      reportedName={item.name?.locale}
      isProduct={!isSection(item)}
      {...(isExternalLink(redirect)
        ? { href: redirect }
        : { linkPath: redirect ?? optionToUrl(item) })}
    />
  );
});
