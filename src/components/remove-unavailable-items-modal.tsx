import { Dialog } from '@/components/dialog';
import { AlertDialog } from '@/ruv/components/alert-dialog';
import { Text } from '@/ruv/components/text';
import { actions, useAppDispatch } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import type { CartEntry } from '@/state/cart/cart-entry';

interface RemoveUnavailableItemsModalProps {
  unavailableCartEntries: readonly CartEntry[];
  onConfirmCb: () => void;
}

/** The restaurant can't make these: the guest sees which, and they leave the cart. */
export function RemoveUnavailableItemsModal({
  unavailableCartEntries,
  onConfirmCb,
}: RemoveUnavailableItemsModalProps) {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const confirm = () => {
    dispatch(
      actions.ordering.removeCartEntries(unavailableCartEntries.map(({ cartId }) => cartId)),
    );
    onConfirmCb();
  };
  return (
    <Dialog
      showDialog
      isErrorModal
      modalAppearanceEventMessage="Items are unavailable"
      heading={formatMessage({ id: 'someItemsNotAvailable' })}
      bodyComponent={
        <AlertDialog.Body alignItems="center">
          <Text textAlign="center">{formatMessage({ id: 'weHadToRemoveUnavailableItems' })}</Text>
          {unavailableCartEntries.map(({ cartId, name }) => (
            <Text key={cartId} fontWeight={700} mt="$2">
              {name}
            </Text>
          ))}
        </AlertDialog.Body>
      }
      confirmButtonLabel={formatMessage({ id: 'ok' })}
      confirmDialog={confirm}
      onDismiss={confirm}
    />
  );
}
