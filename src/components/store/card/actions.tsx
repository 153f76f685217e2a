import type { ReactElement } from 'react';

import { FavoriteIcon } from '@/components/store/favorite/favorite-icon';
import { HStack } from '@/ruv/components/box';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { ModalAuthScreen, useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

interface ButtonProps {
  accessibilityLabel: string;
  icon: IconVariant | ReactElement;
  onPress: () => void;
  isDisabled?: boolean;
}

/** An icon to press, as large as a finger. */
export const StoreCardButton = ({ accessibilityLabel, icon, onPress, isDisabled }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={accessibilityLabel}
    disabled={isDisabled}
    size="44px"
    alignItems="center"
    justifyContent="center"
    onPress={onPress}
  >
    {typeof icon === 'string' ? <Icon variant={icon} aria-hidden /> : icon}
  </Pressable>
);

interface Props {
  /** Only for those who test the app. */
  onDiagnosticsClick?: () => void;
  onFavoritesClick: () => void;
  onInfoPress: () => void;
  isUpdatingFavorites: boolean;
  isFavorite: boolean;
  canBeSelected: boolean;
}

export function StoreCardActions({
  onDiagnosticsClick,
  onFavoritesClick,
  onInfoPress,
  isUpdatingFavorites,
  isFavorite,
  canBeSelected,
}: Props) {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, modalAuthState } = useAuthContext();
  const hasFavorites = useFlag(LaunchDarklyFlag.ENABLE_FAVORITE_STORES);
  const isSigningUp = modalAuthState.screen === ModalAuthScreen.SIGN_UP;
  return (
    <HStack justifyContent="flex-end">
      {onDiagnosticsClick && !isSigningUp ? (
        <StoreCardButton
          icon="settings"
          accessibilityLabel="Open a diagnostic modal for this store"
          onPress={onDiagnosticsClick}
        />
      ) : null}
      {canBeSelected ? (
        <StoreCardButton
          icon="info"
          accessibilityLabel={formatMessage({ id: 'info' })}
          onPress={onInfoPress}
        />
      ) : null}
      {isAuthenticated && hasFavorites ? (
        <StoreCardButton
          icon={<FavoriteIcon isFavorite={isFavorite} loading={isUpdatingFavorites} />}
          accessibilityLabel={formatMessage({
            id: isFavorite ? 'removeFavorite' : 'setRestaurantAsFavorite',
          })}
          isDisabled={isUpdatingFavorites}
          onPress={onFavoritesClick}
        />
      ) : null}
    </HStack>
  );
}
