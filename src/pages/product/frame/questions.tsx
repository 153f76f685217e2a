import { ConfirmDialog } from '@/components/dialog/confirm-dialog';
import { VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';

const Body = VStack.withConfig({ width: 'full', alignItems: 'center', gap: '$3', py: '$2' });

interface QuestionProps {
  showDialog: boolean;
  onConfirm: () => void;
  onCancel: () => void;
  /** The guest has closed it without an answer. */
  onDismiss: () => void;
  /** Hears the words of the answer before it is followed. */
  onAnswer?: (label: string) => void;
}

interface Texts {
  heading: MessageId;
  content: MessageId;
  confirm: MessageId;
  cancel: MessageId;
  /** Names the dialog for analytics. */
  event: string;
}

/** What the product page asks before choices are lost. */
const askWith = ({ heading, content, confirm, cancel, event }: Texts) =>
  function Question({ onAnswer, onConfirm, onCancel, ...props }: QuestionProps) {
    const formatMessage = useFormatMessage();
    const confirmLabel = formatMessage({ id: confirm });
    const cancelLabel = formatMessage({ id: cancel });
    return (
      <ConfirmDialog
        {...props}
        modalAppearanceEventMessage={event}
        bodyComponent={
          <Body>
            <Header variant="headerOne" textAlign="center" mb="$0">
              {formatMessage({ id: heading })}
            </Header>
            <Text textAlign="center">{formatMessage({ id: content })}</Text>
          </Body>
        }
        confirmLabel={confirmLabel}
        cancelLabel={cancelLabel}
        onConfirm={() => {
          onAnswer?.(confirmLabel);
          onConfirm();
        }}
        onCancel={() => {
          onAnswer?.(cancelLabel);
          onCancel();
        }}
      />
    );
  };

/** The guest leaves after several steps. */
export const CloseConfirmationDialog = askWith({
  heading: 'productDetailCloseHeading',
  content: 'productDetailCloseContent',
  confirm: 'leaveNow',
  cancel: 'continueCustomizing',
  event: 'Product Detail Close Dialog',
});

/** The guest goes back from one part of the product, which was changed. */
export const UnsavedChangesDialog = askWith({
  heading: 'unsavedChangesModalHeader',
  content: 'unsavedChangesModalDescription',
  confirm: 'saveChanges',
  cancel: 'leaveWithoutSaving',
  event: 'Confirmation: Product Wizard - Discard Unsaved Changes',
});

/** Another choice undoes what the guest has changed on the product. */
export const PickerAspectsUpdateDialog = askWith({
  heading: 'productDetailResetHeading',
  content: 'productDetailResetContent',
  confirm: 'reset',
  cancel: 'discard',
  event: 'Confirmation: Picker Aspect will Reset Customizations to Default',
});
