import {
  ActionButton,
  ActionButtonSizes,
  ActionButtonVariants,
} from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { useFormatMessage } from '@/state/intl/format-message';

const CARD = {
  p: '$4',
  bg: 'white',
  borderRadius: 'xl',
  borderWidth: 1,
  borderColor: 'token.border-color-default',
} as const;

export const Card = VStack.withConfig({ ...CARD, gap: '$4' });
/** The card that shows one of the guest's choices, with the button that changes it. */
export const Widget = HStack.withConfig({
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$3',
  ...CARD,
});
/** What is chosen; it leaves the button its room. */
export const WidgetText = VStack.withConfig({ flex: 1, gap: '$1' });

/** Stands where such a card will be. */
export const LoadingCard = () => (
  <Widget>
    <Skeleton width="40px" height="27px" />
    <VStack flex={1}>
      <Skeleton.Text lines={2} />
    </VStack>
    <Skeleton width="72px" height="40px" borderRadius="full" />
  </Widget>
);

/** The button looks lower than what a thumb needs. */
const HIT_SLOP = { top: 4, bottom: 4 };

interface ChangeButtonProps {
  /** What it changes, for those who can't see where it stands. */
  subject: string;
  disabled?: boolean;
  onPress: () => void;
}

export function ChangeButton({ subject, disabled, onPress }: ChangeButtonProps) {
  const change = useFormatMessage()({ id: 'change' });
  return (
    <ActionButton
      variant={ActionButtonVariants.OUTLINE}
      size={ActionButtonSizes.SMALL}
      testID="change-btn"
      aria-label={`${change}: ${subject}`}
      hitSlop={HIT_SLOP}
      disabled={disabled}
      onPress={onPress}
    >
      {change}
    </ActionButton>
  );
}
