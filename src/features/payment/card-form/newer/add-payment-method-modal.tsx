import { useState } from 'react';

import { useErrorModal } from '@/components/error-modal';
import { InlineModal } from '@/components/inline-modal';
import { toaster } from '@/components/toaster';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { logger } from '@/utils/logger';

import { ErrorAnnouncement } from '../error-announcement';
import { useCardForm } from '../use-card-form';
import { getCardFailureId, useSaveCard } from '../use-save-card';

import { CreditCardFormInputs } from './credit-card-form-inputs';

/** This form asks for a postal code and no more of the address. */
const HIDDEN_FIELDS = {
  addressLine1: false,
  addressLine2: false,
  city: false,
  state: false,
  country: false,
};
const WEB_SIZE = { width: '30%', minWidth: 480 } as const;

interface Props {
  /** The card is to load the gift card. */
  isReloadMethod: boolean;
  /** The stored card that this one replaces; empty when none is. */
  accountToDelete: string;
  close: () => void;
}

/** Lies over the checkout while the guest enters a card: a new one, or one in place of another. */
export function AddPaymentMethodModal({ isReloadMethod, accountToDelete, close }: Props) {
  const formatMessage = useFormatMessage();
  const { isDelivery } = useServiceModeContext();
  const { saveCard, encryptionView } = useSaveCard();
  const { values, errors, onChange, validateCreditCardForm } = useCardForm({
    isDelivery,
    hiddenFields: HIDDEN_FIELDS,
  });
  const [isSaving, setIsSaving] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Credit/Debit Card',
    isToldAfterClosing: true,
  });

  const addNewCard = async () => {
    if (!validateCreditCardForm()) return;
    setIsSaving(true);
    try {
      await saveCard(values, { accountToDelete, isReloadMethod });
      toaster.positive(
        formatMessage({
          id: accountToDelete ? 'cardUpdatedNotification' : 'cardAddedNotification',
        }),
      );
      close();
    } catch (error) {
      logger.error({ error, message: 'Error adding payment method' });
      openErrorDialog({ message: formatMessage({ id: getCardFailureId(error) }), error });
    }
    setIsSaving(false);
  };

  return (
    <InlineModal
      isOpen
      onClose={close}
      webSize={WEB_SIZE}
      header={{
        title: formatMessage({ id: accountToDelete ? 'updateCard' : 'addCreditDebitCard' }),
        variant: 'light',
        closeIconPosition: 'right',
      }}
      footer={
        <ActionButton
          fullWidth
          testID="add-card-continue"
          isLoading={isSaving}
          disabled={isSaving}
          onPress={() => void addNewCard()}
        >
          {formatMessage({ id: 'continue' })}
        </ActionButton>
      }
    >
      <ErrorAnnouncement errors={errors} />
      <CreditCardFormInputs
        paymentValues={values}
        errors={errors}
        onChange={onChange}
        isDelivery={isDelivery}
        canPayOnce={!isReloadMethod && !accountToDelete}
      />
      {encryptionView}
      <ErrorDialog />
    </InlineModal>
  );
}
