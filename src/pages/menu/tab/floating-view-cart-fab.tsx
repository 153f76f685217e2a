import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ActionButton } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { useIsDesktopBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { logButtonClick } from '@/state/amplitude/clicks';
import { ClickEventComponentNames } from '@/state/amplitude/event-names';
import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';
import { useOpenCart } from '@/state/cart/use-open-cart';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

/** For the content of pages beneath it: their end can be scrolled out from under the button. */
export const ROOM_FOR_VIEW_CART = { paddingBottom: 96 } as const;

interface FloatingViewCartFabProps {
  /** The page reaches down to the edge of the screen, without a tab bar. */
  safeAreaBottom?: boolean;
}

/** Floats over the menu as soon as there is something in the cart. */
export function FloatingViewCartFab({ safeAreaBottom = false }: FloatingViewCartFabProps) {
  const formatMessage = useFormatMessage();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_MAIN_FAB_BUTTON);
  const isDesktop = useIsDesktopBreakpoint();
  const numberOfItemsInCart = useNumberOfItemsInCart();
  const openCart = useOpenCart();
  const { bottom } = useSafeAreaInsets();
  if (numberOfItemsInCart === 0 || !isEnabled || isDesktop) return null;

  const handlePress = () => {
    logButtonClick(
      { attributes: { component: ClickEventComponentNames.BUTTON, name: 'View Cart' } },
      { logDuplicateClickEvent: true },
    );
    openCart();
  };
  return (
    <Place bottom={`${primitive.spacing.$7 + (safeAreaBottom ? bottom : 0)}px`}>
      <Badge>{String(numberOfItemsInCart)}</Badge>
      <ActionButton
        testID="floating-view-cart"
        leftIcon={<Icon variant="cart" color="white" aria-hidden />}
        onPress={handlePress}
      >
        {formatMessage({ id: 'viewCart' })}
      </ActionButton>
    </Place>
  );
}

const Place = Box.withConfig({ position: 'absolute', right: '$5' });

const Badge = Box.withConfig({
  position: 'absolute',
  top: '-6px',
  right: '-6px',
  zIndex: 1,
  minWidth: '$5',
  height: '$5',
  px: '$1',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 'full',
  bg: 'token.text-default',
  _text: { fontFamily: 'heading', fontSize: 'xs', color: 'white' },
});
