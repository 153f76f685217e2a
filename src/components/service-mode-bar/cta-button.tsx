import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Pressable } from '@/ruv/components/pressable';
import { Skeleton } from '@/ruv/components/skeleton';
import { Text } from '@/ruv/components/text';

import { ZoomInView } from './zoom-in-view';

const StyledCtaButton = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'flex-end',
  minHeight: '48px',
  minWidth: '48px',
});

interface Props {
  text?: string;
  cta: () => void;
  /** What the button says to those who see no arrow. */
  label: string;
  hasArrow?: boolean;
  /** The text is a distance, which comes when the phone knows where it is. */
  showDistanceText?: boolean;
  bold?: boolean;
  isLoading?: boolean;
}

export function CtaButton({
  text,
  cta,
  label,
  hasArrow = true,
  showDistanceText = false,
  bold = false,
  isLoading = false,
}: Props) {
  const words = text ? (
    <Text variant="copyTwo" bold={bold}>
      {text}
    </Text>
  ) : null;
  return (
    <StyledCtaButton aria-label={label} onPress={cta} testID="service-mode-cta">
      {isLoading ? (
        <Skeleton width="90px" height="$4" borderRadius="full" />
      ) : (
        <HStack alignItems="center" gap="$1">
          {showDistanceText ? <ZoomInView>{words}</ZoomInView> : words}
          {hasArrow ? <Icon variant="forward" size="$4" aria-hidden /> : null}
        </HStack>
      )}
    </StyledCtaButton>
  );
}
