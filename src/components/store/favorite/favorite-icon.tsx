import { Center } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';

import { FavoriteLoader } from './favorite-loader';

interface Props {
  isFavorite: boolean;
  disabled?: boolean;
  loading?: boolean;
  iconName?: IconVariant;
}

/** The heart of a favourite restaurant, item or order. */
export function FavoriteIcon({
  isFavorite,
  disabled = false,
  loading = false,
  iconName = 'favoriteFill',
}: Props) {
  const isActive = isFavorite && !disabled;
  if (loading) {
    return (
      <Center size="$6">
        <FavoriteLoader />
      </Center>
    );
  }
  return (
    <Icon
      variant={iconName}
      color={isActive ? 'token.icon-active' : 'token.icon-disabled'}
      aria-hidden
    />
  );
}
