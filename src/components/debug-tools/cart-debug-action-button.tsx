import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { primitive } from '@/ruv/themes/zu/primitives';

/** Small, since a dozen of them have to fit beside what they are about. */
export const CartDebugActionButton = ActionButton.withConfig({
  variant: ActionButtonVariants.OUTLINE,
  size: ActionButtonSizes.SMALL,
  px: '8px',
  py: '4px',
  borderRadius: 'md',
  _text: { lineHeight: 'sm' },
});

/** Beside a name: its ground is all that tells it from text. */
export const QuietCartDebugButton = CartDebugActionButton.withConfig({
  variant: ActionButtonVariants.TEXT_ONLY,
  style: { backgroundColor: primitive.$blackOpacity10 },
});
