import { FriesSvg } from '@/components/drawings';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box, Center, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { CTAButtons } from './call-to-action';

interface Props {
  /** Of the page, which it fills. */
  height: number;
  onRetry: () => void;
}

/** Stands for the hero while the content service is away: ordering doesn't need it. */
export function HeroFallback({ height, onRetry }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <VStack height={`${height}px`} testID="hero-fallback">
      <Center flex={1} px="$6" gap="$3">
        <FriesSvg />
        <Header variant="headerOne" textAlign="center" mb="$0">
          {formatMessage({ id: 'homeUnavailableTitle' })}
        </Header>
        <Text textAlign="center">{formatMessage({ id: 'homeUnavailableMessage' })}</Text>
        <ActionButton variant={ActionButtonVariants.TEXT_ONLY} onPress={onRetry}>
          {formatMessage({ id: 'tryAgain' })}
        </ActionButton>
      </Center>
      <Box p="$4">
        <CTAButtons />
      </Box>
    </VStack>
  );
}
