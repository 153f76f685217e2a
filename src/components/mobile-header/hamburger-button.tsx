import { router } from 'expo-router';
import { TouchableOpacity } from 'react-native';

import { Icon } from '@/ruv/components/icon';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { useFormatMessage } from '@/state/intl/format-message';
import { routes } from '@/utils/routing/routes';

const HIT_SLOP = { top: 15, right: 15, bottom: 15, left: 15 };

/** Opens the account drawer. */
export function HamburgerButton() {
  const formatMessage = useFormatMessage();
  return (
    <TouchableOpacity
      hitSlop={HIT_SLOP}
      testID="hamburger-menu-button"
      role="button"
      accessibilityLabel={formatMessage({ id: 'hamburgerMenuAriaLabel' })}
      onPress={() => router.navigate(routes.account)}
    >
      <Icon
        variant="menu"
        size="$6"
        color="__legacyToken.icon-header-contrast"
        {...hiddenAccessibilityPlatformProps}
      />
    </TouchableOpacity>
  );
}
