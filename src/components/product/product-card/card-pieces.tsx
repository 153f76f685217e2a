import { Badge } from '@/ruv/components/badge';
import { Box, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';

/** Three cards stand side by side. */
export const PRODUCT_CARD_WIDTH = '33.333%';
export const PRODUCT_CARD_PADDING = '$1';
export const DEFAULT_PRODUCT_CARD_HEIGHT_MOBILE = 170;
export const DEFAULT_PRODUCT_CARD_HEIGHT_DESKTOP = 190;

/** Cards are at least that high, in px; those with more to say are higher. */
export const useProductCardHeight = (): number =>
  useIsMobileBreakpoint()
    ? DEFAULT_PRODUCT_CARD_HEIGHT_MOBILE
    : DEFAULT_PRODUCT_CARD_HEIGHT_DESKTOP;

export const ProductCardContainer = VStack.withConfig<{ isSelected?: boolean }>(
  ({ isSelected }) => ({
    flexGrow: 1,
    bg: 'white',
    borderWidth: 2,
    borderRadius: 'xl',
    overflow: 'hidden',
    borderColor: isSelected ? primitive.zu.$dodBrown : primitive.$blackOpacity10,
  }),
);
export const ProductCardContent = Box.withConfig({ width: 'full', height: '80px', mt: '$2' });
export const ProductCardImageContainer = Box.withConfig({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
});
const CornerBadge = Badge.withConfig({
  variant: 'default-solid',
  position: 'absolute',
  top: '$0',
  zIndex: 1,
  borderRadius: 0,
});
export const ProductCardBadge = CornerBadge.withConfig({
  right: '$0',
  borderBottomLeftRadius: 'xl',
});
export const ProductCardBadgeLeft = CornerBadge.withConfig({
  left: '$0',
  borderBottomRightRadius: 'xl',
});
export const ProductNameContainer = Box.withConfig({ px: '$1', pt: '$1' });
export const ProductCardName = Text.withConfig({
  variant: 'copyTwo',
  bold: true,
  textAlign: 'center',
  numberOfLines: 2,
});
export const ProductCardFooter = Box.withConfig({ mt: 'auto', px: '$1', pb: '$2' });
