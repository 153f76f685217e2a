import { Dialog } from '@/components/dialog';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Text } from '@/ruv/components/text';

export interface ModalAction {
  dataTestId: string;
  actionLabel: string;
  actionHandler: () => void;
  textOnly?: boolean;
}

interface Props {
  actions: readonly ModalAction[];
  headerText: string;
  bodyText: string;
  headerImage?: ImageReference | null;
  image?: ImageReference | null;
  imageAlt?: string;
  testID: string;
  modalAppearanceEventMessage: string;
}

/** A dialog that only its buttons close. */
export const ActionsModal = ({
  actions,
  headerText,
  bodyText,
  headerImage,
  image,
  imageAlt = '',
  testID,
  modalAppearanceEventMessage,
}: Props) => (
  <Dialog
    showDialog
    testID={testID}
    modalAppearanceEventMessage={modalAppearanceEventMessage}
    headingComponent={
      <VStack alignItems="center" gap="$3" pt="$4">
        {image ? (
          <Picture image={image} alt={imageAlt} width="85%" height="120px" objectFitContain />
        ) : null}
        {headerImage ? (
          <Picture image={headerImage} alt="" width="120px" height="$10" objectFitContain />
        ) : null}
        {headerText ? (
          <OverlayTitle variant="headerOne" accessibilityLevel={1} textAlign="center" mb="$0">
            {headerText}
          </OverlayTitle>
        ) : null}
      </VStack>
    }
    bodyComponent={
      <Text textAlign="center" my="$3">
        {bodyText}
      </Text>
    }
    actions={
      <VStack width="full" gap="$2">
        {actions.map(({ dataTestId, actionLabel, actionHandler, textOnly }) => (
          <ActionButton
            key={dataTestId}
            testID={dataTestId}
            fullWidth
            variant={textOnly ? ActionButtonVariants.TEXT_ONLY : ActionButtonVariants.PRIMARY}
            _text={{ textTransform: 'capitalize' }}
            onPress={() => actionHandler()}
          >
            {actionLabel}
          </ActionButton>
        ))}
      </VStack>
    }
  />
);
