import { HStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

/** What the feet of the cart's pages are made of. The lines of a bill stand with the totals. */

export const CartPriceTooLow = Text.withConfig({
  variant: 'copyTwo',
  textAlign: 'center',
  color: primitive.zu.$alertRed,
});
export const SignUpToContinueDisclaimer = Text.withConfig({
  variant: 'copyTwo',
  textAlign: 'center',
  color: primitive.$blackOpacity70,
});
export const SkeletonStyled = Skeleton.withConfig({
  testID: 'currency-line-skeleton',
  width: 'full',
  height: '24px',
  borderRadius: 'md',
});
export const TotalContainer = HStack.withConfig({
  tabIndex: 0,
  width: 'full',
  minHeight: '24px',
  alignItems: 'center',
  justifyContent: 'space-between',
});
