import { useGetVariantContentOptions } from '@/state/menu/documents/variant-content';

import type { MenuListing } from './menu-listing';
import { MenuTile } from './menu-tile';
import { TileList, type TileListParts, type TileGroup } from './tile-list';
import type { MenuBadges } from './use-menu-badges';
import { useTilePrices } from './use-tile-prices';

interface MenuTileGridProps extends TileListParts {
  groups: readonly TileGroup<MenuListing>[];
  badges: MenuBadges | undefined;
}

/** The older menu, or one section of it with the smaller ones that it holds. */
export function MenuTileGrid({ groups, badges, ...list }: MenuTileGridProps) {
  const getVariantContentOptions = useGetVariantContentOptions();
  const getCaloriesAndPrice = useTilePrices();
  const renderTile = (item: MenuListing) => {
    const { name, image } = getVariantContentOptions(item);
    return (
      <MenuTile
        item={item}
        name={name?.locale ?? ''}
        image={image}
        bonus={badges?.ids.has(item._id) ? badges.bonus : undefined}
        isDressable={!badges}
        {...getCaloriesAndPrice(item)}
      />
    );
  };
  return <TileList {...list} groups={groups} renderItem={renderTile} keyExtractor={getId} />;
}

const getId = ({ _id }: MenuListing) => _id;
