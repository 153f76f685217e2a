import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

/** What the cards of the cart are made of. */

export const Item = VStack.withConfig({
  width: 'full',
  bg: 'token.background-pattern',
  borderRadius: 8,
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  overflow: 'hidden',
});

interface OfferState {
  isLoading?: boolean;
  /** The offer doesn't hold yet, and the line says why. */
  hasFeedback?: boolean;
}

function getOfferColor({ isLoading, hasFeedback }: OfferState) {
  if (isLoading) return primitive.$blackOpacity10;
  return hasFeedback ? primitive.zu.$errorLight : primitive.zu.$successLight;
}

/** Says on top of the card how its offer stands. */
export const ItemOffer = VStack.withConfig<OfferState>((state) => ({
  width: 'full',
  px: '$4',
  py: '$3',
  gap: '$1',
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  bg: getOfferColor(state),
}));
export const IncentiveName = Header.withConfig({ variant: 'headerFour', mb: '$0' });
export const ItemOfferFeedback = HStack.withConfig({
  accessible: true,
  alignItems: 'center',
  gap: '$2',
});
export const OfferFeedbackMessage = Text.withConfig({
  variant: 'copyTwo',
  flex: 1,
  color: primitive.zu.$dodBrown,
});
export const CartItemNameHeaderContainer = HStack.withConfig({
  alignItems: 'center',
  gap: '$2',
  px: '$4',
  pt: '$4',
  // The heart lies over the corner.
  pr: '$14',
});
export const CartItemHeaderText = Header.withConfig({ variant: 'headerThree', mb: '$0' });
export const CartItemDescription = HStack.withConfig({
  alignItems: 'center',
  gap: '$3',
  px: '$4',
  py: '$2',
});
export const CartItemInfoContainer = VStack.withConfig({ flex: 1, gap: '$1' });
export const CartItemName = Text.withConfig({ variant: 'copyOne', bold: true, numberOfLines: 2 });
export const CartItemEditContainer = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  flexWrap: 'wrap',
  // The buttons' icons stand in the middle of what a thumb can hit.
  pl: '$1',
  pr: '$4',
  pb: '$2',
});
export const CartItemEditButtonContainer = HStack.withConfig({ alignItems: 'center' });
export const CartItemButton = ActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  m: '$0',
  p: '$0',
  // Nothing but its words can be seen, and yet a thumb has to hit it.
  minWidth: '48px',
  minHeight: '48px',
});
export const CartItemButtonText = Text.withConfig({
  variant: 'copyTwo',
  bold: true,
  textDecorationLine: 'underline',
});
