import { Box, HStack } from '@/ruv/components/box';
import { Button } from '@/ruv/components/button';

/** What stands at the foot of a cart line, and in the order's totals. */
export const IconContainer = Button.withConfig({ variant: 'ghost' });
export const ActionButtonsContainer = HStack.withConfig({
  justifyContent: 'space-between',
  gap: '$2',
  mt: '$4',
});
export const ActionLinkContainer = Box.withConfig({ flex: 1 });
