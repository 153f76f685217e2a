import { ActionButton } from '@/ruv/components/action-button';
import { Center } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

/** In place of a page that could not be loaded. */
export function LoadFailure({ onRetry }: { onRetry: () => void }) {
  const formatMessage = useFormatMessage();
  return (
    <Center flex={1} minHeight="200px" p="$4" gap="$4">
      <Text role="alert" textAlign="center">
        {formatMessage({ id: 'somethingWrong' })}
      </Text>
      <ActionButton onPress={onRetry}>{formatMessage({ id: 'tryAgain' })}</ActionButton>
    </Center>
  );
}
