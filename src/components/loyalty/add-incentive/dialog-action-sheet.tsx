import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  isOpen?: boolean;
  onDismiss: () => void;
  onConfirm?: () => void;
  confirmButtonLabel?: string;
  dismissButtonLabel?: string;
  title: string;
  body: string;
}

/** A question from the foot of the screen. */
export function DialogActionSheet({
  isOpen = true,
  onDismiss,
  onConfirm,
  confirmButtonLabel,
  dismissButtonLabel,
  title,
  body,
}: Props) {
  const formatMessage = useFormatMessage();
  return (
    <ActionsheetWrapper isOpen={isOpen} onClose={onDismiss} onOpenEventMessage={title}>
      <ActionsheetContent>
        <VStack width="full" alignItems="center" gap="$3" p="$4">
          <OverlayTitle variant="headerTwo" textAlign="center" mb="$0">
            {title}
          </OverlayTitle>
          <Text textAlign="center">{body}</Text>
          {onConfirm && confirmButtonLabel ? (
            <ActionButton fullWidth onPress={() => onConfirm()}>
              {confirmButtonLabel}
            </ActionButton>
          ) : null}
          <ActionButton
            fullWidth
            variant={ActionButtonVariants.TEXT_ONLY}
            onPress={() => onDismiss()}
          >
            {dismissButtonLabel ?? formatMessage({ id: 'cancel' })}
          </ActionButton>
        </VStack>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
