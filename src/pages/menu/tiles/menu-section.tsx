import { memo } from 'react';

import { useFormatCalories } from '@/state/menu/calories/format-calories';
import type { MainMenuNode } from '@/state/menu/unified/main-menu';
import { useFormatMoney } from '@/state/ui/money';
import { routes } from '@/utils/routing/routes';

import { Tile } from './tile';
import { TileList, type TileListParts } from './tile-list';

export const buildMenuLink = ({ type, id }: Pick<MainMenuNode, 'type' | 'id'>): string =>
  `${routes.menu}/${type.toLowerCase()}/${id}`;

/** A section or a product of the unified menu. */
export const MenuSectionListItem = memo(function MenuSectionListItem({
  item,
}: {
  item: MainMenuNode;
}) {
  const { id, name, image, product } = item;
  const { formatCurrencyForLocale } = useFormatMoney();
  const formatCalories = useFormatCalories();
  return (
    <Tile
      id={id}
      name={name}
      isProduct={product !== undefined}
      linkPath={buildMenuLink(item)}
      image={image.resource}
      alt={image.description}
      price={product && formatCurrencyForLocale(product.price)}
      calories={product && formatCalories(product.calories)}
    />
  );
});

interface MenuSectionProps extends TileListParts {
  data: readonly MainMenuNode[];
}

/** The unified menu, or one section of it. */
export const MenuSection = ({ data, ...list }: MenuSectionProps) => (
  <TileList
    {...list}
    groups={[{ key: 'menu', data }]}
    renderItem={renderTile}
    keyExtractor={getId}
  />
);

const renderTile = (item: MainMenuNode) => <MenuSectionListItem item={item} />;
const getId = ({ id }: MainMenuNode) => id;
