import { Center } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Spinner } from '@/ruv/components/spinner';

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
  if (loading) {
    return (
      <Center size="$6">
        <Spinner size="sm" aria-label="favoriting loader" />
      </Center>
    );
  }
  const isActive = isFavorite && !disabled;
  return (
    <Icon
      variant={iconName}
      color={isActive ? 'token.icon-active' : 'token.icon-disabled'}
      aria-hidden
    />
  );
}
