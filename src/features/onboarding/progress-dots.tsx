import { Box, HStack } from '@/ruv/components/box';

/** Shows how far along the guest is. */
export const ProgressDots = ({
  dotCount,
  activeDotIndex,
}: {
  dotCount: number;
  activeDotIndex: number;
}) => (
  <HStack gap="$3" aria-hidden>
    {Array.from({ length: dotCount }, (_, at) => (
      <Box
        key={at}
        height="$3"
        width={at === activeDotIndex ? '$6' : '$3'}
        borderRadius={50}
        bg={at === activeDotIndex ? Styles.color.primary : 'token.border-color-disabled'}
      />
    ))}
  </HStack>
);
