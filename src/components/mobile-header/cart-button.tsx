import { ActionButton, ActionButtonSizes } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useNumberOfItemsInCart } from '@/state/cart/use-number-of-items-in-cart';
import { useOpenCart } from '@/state/cart/use-open-cart';
import { useFormatMessage } from '@/state/intl/format-message';

const CountBadge = Box.withConfig({
  width: '$5',
  height: '$5',
  bg: Styles.color.contrastBackground,
  borderRadius: 10,
  position: 'absolute',
  right: '-16px',
  bottom: '$3',
  zIndex: Styles.zIndex.top,
  alignItems: 'center',
  justifyContent: 'center',
  _text: { fontSize: 13, textAlign: 'center', color: primitive.zu.$mayoEggWhite },
});

/** The way to the cart on wide windows; phones have a floating button instead. */
export function CartButton() {
  const formatMessage = useFormatMessage();
  const isMobile = useIsMobileBreakpoint();
  const numberOfItemsInCart = useNumberOfItemsInCart();
  const openCart = useOpenCart();
  if (isMobile) return null;

  const label = formatMessage({ id: 'viewCart' });
  const isEmpty = numberOfItemsInCart === 0;
  const textColor = isEmpty ? primitive.$disabledText : primitive.zu.$mayoEggWhite;
  return (
    <ActionButton
      size={ActionButtonSizes.SMALL}
      keepIconSize
      testID="cart-button-desktop"
      aria-label={label}
      disabled={isEmpty}
      startIcon={
        <Icon variant="cart" size={4} color={textColor} {...hiddenAccessibilityPlatformProps} />
      }
      _text={{ color: textColor }}
      onPress={openCart}
    >
      {label}
      {isEmpty ? null : <CountBadge>{String(numberOfItemsInCart)}</CountBadge>}
    </ActionButton>
  );
}
