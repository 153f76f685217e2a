import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';

interface Props {
  messageId: MessageId;
  onRetry: () => void;
}

/** In place of a part of a screen that couldn't be loaded; `BlankScreen` is for all of it. */
export function MissingPart({ messageId, onRetry }: Props) {
  const formatMessage = useFormatMessage();
  return (
    <VStack p="$4" gap="$4" alignItems="center">
      <Text textAlign="center">{formatMessage({ id: messageId })}</Text>
      <ActionButton variant={ActionButtonVariants.OUTLINE} onPress={onRetry}>
        {formatMessage({ id: 'tryAgain' })}
      </ActionButton>
    </VStack>
  );
}
