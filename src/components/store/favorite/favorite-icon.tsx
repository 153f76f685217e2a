import { lazy, Suspense } from 'react';

import { Center } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';

interface Props {
  isFavorite: boolean;
  disabled?: boolean;
  loading?: boolean;
  iconName?: IconVariant;
}

const Loader = lazy(() => import('./favorite-loader'));

/** The heart of a favourite restaurant, item or order. */
export function FavoriteIcon({
  isFavorite,
  disabled = false,
  loading = false,
  iconName = 'favoriteFill',
}: Props) {
  const isActive = isFavorite && !disabled;
  const icon = (
    <Icon
      variant={iconName}
      color={isActive ? 'token.icon-active' : 'token.icon-disabled'}
      aria-hidden
    />
  );
  if (!loading) return icon;
  return (
    <Center size="$6">
      <Suspense fallback={icon}>
        <Loader />
      </Suspense>
    </Center>
  );
}
