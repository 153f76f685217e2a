import { Dialog } from '@/components/dialog';
import { ActionButton } from '@/ruv/components/action-button';
import { Center } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';

interface Props {
  showDialog: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
}

const TEXTS = {
  restaurant: {
    heading: 'changeRestaurantDialogHeading',
    body: 'changeRestaurantDialogBody',
    confirm: 'changeRestaurantDialogConfirmButtonLabel',
  },
  address: {
    heading: 'changeRestaurantDialogHeadingDelivery',
    body: 'changeRestaurantDialogBodyDelivery',
    confirm: 'changeRestaurantDialogConfirmButtonLabelDelivery',
  },
} as const;

/** Another place may have other prices, or not all of what was ordered. */
export function ChangeStoreConfirmationDialog({ showDialog, onDismiss, onConfirm }: Props) {
  const formatMessage = useFormatMessage();
  const { isDelivery } = useServiceModeContext();
  const texts = isDelivery ? TEXTS.address : TEXTS.restaurant;
  return (
    <Dialog
      isErrorModal
      showCloseButton
      showDialog={showDialog}
      modalAppearanceEventMessage="Change Store Confirmation from Checkout"
      image={
        <Center pt="$4">
          <Icon variant="errorFill" size="80px" aria-hidden />
        </Center>
      }
      heading={formatMessage({ id: texts.heading })}
      body={formatMessage({ id: texts.body })}
      actions={
        <ActionButton fullWidth onPress={onConfirm}>
          {formatMessage({ id: texts.confirm })}
        </ActionButton>
      }
      onDismiss={onDismiss}
    />
  );
}
