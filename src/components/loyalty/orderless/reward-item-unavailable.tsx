import { router } from 'expo-router';

import { Dialog } from '@/components/dialog';
import { Modal } from '@/components/modal';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { Box } from '@/ruv/components/box';
import { OverlayTitle } from '@/ruv/components/overlay-part';
import { Header, Text } from '@/ruv/components/text';
import { useFeatureStaticMenu } from '@/state/content/use-feature-static-menu';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';
import { routes } from '@/utils/routing/routes';

interface ModalItemUnavailableViewProps {
  header: string;
  body: string;
  image: ImageReference;
  imageAlt: string;
  unavailableItemName?: string;
  continueBtnText: string;
  handleContinue: () => void;
  selectNewBtnText: string;
  /** Without it the guest can only go on. */
  handleChangeStore?: () => void;
}

export const ModalItemUnavailableView = ({
  header,
  body,
  image,
  imageAlt,
  unavailableItemName,
  continueBtnText,
  handleContinue,
  selectNewBtnText,
  handleChangeStore,
}: ModalItemUnavailableViewProps) => (
  <Modal
    amplitudeEventData={{ modalAppearanceEventMessage: 'Static menu item unavailable' }}
    allowsDismiss={false}
  >
    <Box alignItems="center" px="$4" pb="$8">
      <OverlayTitle variant="headerOne" accessibilityLevel={1} textAlign="center">
        {header}
      </OverlayTitle>
      <Text textAlign="center" my="$4">
        {body}
      </Text>
      <Picture image={image} alt={imageAlt} width="160px" height="160px" objectFitContain />
      <Header variant="headerThree" textAlign="center" mt="$4" mb="$8">
        {unavailableItemName}
      </Header>
      <ActionButton fullWidth onPress={handleContinue}>
        {continueBtnText}
      </ActionButton>
      {handleChangeStore ? (
        <ActionButton
          fullWidth
          mt="$4"
          variant={ActionButtonVariants.OUTLINE}
          onPress={handleChangeStore}
        >
          {selectNewBtnText}
        </ActionButton>
      ) : null}
    </Box>
  </Modal>
);

/** The product of an offer or a reward can't be had here: another restaurant may have it. */
export function ModalRewardItemUnavailable({
  onDismiss,
  rewardName,
}: {
  onDismiss: () => void;
  rewardName?: string;
}) {
  const formatMessage = useFormatMessage();
  const { isDelivery } = useServiceModeContext();
  const { itemUnavailableModal: content, featureStaticMenuLoading } = useFeatureStaticMenu();
  const body = isDelivery ? content?.itemNotAvailableForDelivery : content?.body;
  useLogUserErrorMessage({ message: body, severity: LogUserErrorSeverity.Informational });
  if (!content || !body) {
    // The guest has pressed a button, and waits for an answer to it.
    return featureStaticMenuLoading ? null : (
      <Dialog
        showDialog
        modalAppearanceEventMessage="Static menu item unavailable"
        heading={formatMessage({ id: 'itemNotAvailable' })}
        body={formatMessage({ id: 'chooseDifferentItem' })}
        confirmButtonLabel={formatMessage({ id: 'okay' })}
        confirmDialog={onDismiss}
        onDismiss={onDismiss}
      />
    );
  }

  const changeStore = () => {
    onDismiss();
    router.navigate(routes.storeLocator);
  };
  return (
    <ModalItemUnavailableView
      header={content.header}
      body={body}
      image={content.image}
      imageAlt={formatMessage({ id: 'itemsUnavailableImage' })}
      unavailableItemName={rewardName}
      continueBtnText={formatMessage({ id: 'continue' })}
      handleContinue={onDismiss}
      selectNewBtnText={content.selectNew}
      handleChangeStore={isDelivery ? undefined : changeStore}
    />
  );
}
