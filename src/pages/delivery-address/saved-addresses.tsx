import { useState } from 'react';

import { Dialog } from '@/components/dialog';
import { useErrorModal } from '@/components/error-modal';
import { StoreChangeDisclaimer } from '@/components/store/change-disclaimer';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Radio } from '@/ruv/components/radio';
import type { AuthContextValue } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { logUserErrorMessage, LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';

import { DeliveryAddressItem } from './delivery-address-item';
import { DeliveryTerms } from './form/delivery-terms';
import type { SavedAddress } from './form/saved-address';
import { addressKey } from './saved-address-record';

type RemoveAddress = AuthContextValue['removeDeliveryAddress'];

/** Asks before an address leaves the account; a failure leaves the question open. */
function useAddressRemoval(removeDeliveryAddress: RemoveAddress) {
  const formatMessage = useFormatMessage();
  const [address, setAddress] = useState<SavedAddress | null>(null);
  const [isRemoving, setIsRemoving] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error Removing Delivery Address',
  });

  const remove = async ({ addressLine1, addressLine2, city, phoneNumber }: SavedAddress) => {
    setIsRemoving(true);
    try {
      await removeDeliveryAddress(
        {
          addressLine1: addressLine1 ?? '',
          addressLine2: addressLine2 ?? '',
          city: city ?? '',
          phoneNumber: phoneNumber ?? '',
        },
        { shouldThrowException: true },
      );
      setAddress(null);
    } catch (error) {
      logUserErrorMessage({
        message: 'Remove delivery address failed',
        severity: LogUserErrorSeverity.Recoverable,
        context: { error },
      });
      openErrorDialog({
        error,
        title: formatMessage({ id: 'errorRemovingAddress' }),
        message: formatMessage({ id: 'somethingWentWrongRemovingAddress' }),
      });
    } finally {
      setIsRemoving(false);
    }
  };

  const dialogs = (
    <>
      <Dialog
        showDialog={address !== null}
        onDismiss={() => setAddress(null)}
        modalAppearanceEventMessage={formatMessage({ id: 'RemoveDeliveryAddressConfirmation' })}
        heading={formatMessage({ id: 'removeAddressHeading' })}
        body={formatMessage({ id: 'removeAddressBody' })}
        actions={
          <ActionButton
            fullWidth
            testID="confirm-remove-address"
            isLoading={isRemoving}
            disabled={isRemoving}
            onPress={() => address && void remove(address)}
          >
            {formatMessage({ id: 'deleteButtonText' })}
          </ActionButton>
        }
        showCloseButton
        closeButtonLabelId="keepAddress"
      />
      <ErrorDialog />
    </>
  );
  return { dialogs, askToRemove: setAddress };
}

interface DeliveryAddressesProps {
  addresses: readonly SavedAddress[];
  /** The chosen address's key; empty for none. */
  selected: string;
  setSelected: (key: string) => void;
  onCreate: () => void;
  onEditAddress: (address: SavedAddress) => void;
  removeDeliveryAddress: RemoveAddress;
  isLoading: boolean;
}

/** The addresses of the guest's account, one of which the order goes to. */
export function DeliveryAddresses({
  addresses,
  selected,
  setSelected,
  onCreate,
  onEditAddress,
  removeDeliveryAddress,
  isLoading,
}: DeliveryAddressesProps) {
  const formatMessage = useFormatMessage();
  const { dialogs, askToRemove } = useAddressRemoval(removeDeliveryAddress);
  return (
    <VStack gap="$4" pb="$4">
      <Radio.Group
        name="delivery-addresses-radio"
        testID="delivery-addresses"
        aria-label={formatMessage({ id: 'deliverySelectYourAddress' })}
        alignItems="stretch"
        gap="$3"
        value={selected}
        onChange={setSelected}
      >
        {addresses.map((address) => {
          const key = addressKey(address);
          return (
            <DeliveryAddressItem
              key={key}
              value={key}
              address={address}
              onEdit={() => onEditAddress(address)}
              onRemove={() => askToRemove(address)}
            />
          );
        })}
      </Radio.Group>
      <ActionButton
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        testID="create-delivery-address"
        disabled={isLoading}
        onPress={onCreate}
      >
        {formatMessage({ id: 'deliveryAddNewAddress' })}
      </ActionButton>
      <DeliveryTerms />
      <StoreChangeDisclaimer textAlign="center" />
      {dialogs}
    </VStack>
  );
}
