import { ActionsheetContent, ActionsheetWrapper } from '@/components/action-sheet';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

interface Props {
  isOpen: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  accessInstructions: string;
}

/** Tells how to reach a restaurant that isn't on the street before the guest orders there. */
export function NonTraditionalStoreDialogDrawer({
  isOpen,
  onConfirm,
  onCancel,
  accessInstructions,
}: Props) {
  const formatMessage = useFormatMessage();
  return (
    <ActionsheetWrapper
      isOpen={isOpen}
      onClose={onCancel}
      onOpenEventMessage="Open Non Traditional Store Drawer"
    >
      <ActionsheetContent>
        <VStack width="full" px="$4" pt="$6" pb="$4">
          <OverlayTitle variant="headerTwo" textAlign="center" mb="$2">
            {formatMessage({ id: 'nonTraditionalStoreDrawerHeader' })}
          </OverlayTitle>
          <Text textAlign="center" mb="$6">
            {accessInstructions}
          </Text>
          <ActionButton fullWidth mb="$2" onPress={() => onConfirm()}>
            {formatMessage({ id: 'selectAnyways' })}
          </ActionButton>
          <ActionButton fullWidth variant={ActionButtonVariants.OUTLINE} onPress={() => onCancel()}>
            {formatMessage({ id: 'chooseAnotherLocation' })}
          </ActionButton>
        </VStack>
      </ActionsheetContent>
    </ActionsheetWrapper>
  );
}
