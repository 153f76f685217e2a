import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';

import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { useErrorModal } from '@/components/error-modal';
import { toaster } from '@/components/toaster';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { findPaymentMethod, isCreditCardPaymentMethod } from '@/state/payment/payment-kinds';
import { useServiceModeContext } from '@/state/service-mode';
import { logger } from '@/utils/logger';
import { stringToBool } from '@/utils/routing/string-to-bool';

import { ErrorAnnouncement } from '../card-form/error-announcement';
import { CreditCardFormInputs } from '../card-form/older/credit-card-form-inputs';
import { useCardForm } from '../card-form/use-card-form';
import { getCardFailureId, useSaveCard } from '../card-form/use-save-card';

/** Takes a new card into the guest's account, or one in place of another. */
export function AddCard() {
  const formatMessage = useFormatMessage();
  const dismiss = useGetModalDismiss();
  const params = useLocalSearchParams<{
    accountToDelete?: string;
    isInCart?: string;
    isReloadMethod?: string;
  }>();
  const { paymentMethods, setIsQuickPayMethodSelected } = usePaymentContext();
  const { isDelivery } = useServiceModeContext();
  const isOfDelivery = stringToBool(params.isInCart) && isDelivery;
  const { saveCard, encryptionView } = useSaveCard();
  const { values, errors, onChange, onLeave, validateCreditCardForm } = useCardForm({
    isDelivery: isOfDelivery,
  });
  const [isSaving, setIsSaving] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Credit Card details',
    isToldAfterClosing: true,
  });

  // Whatever the address says: a gift card in its place would be deleted with its money.
  const replaced = findPaymentMethod(paymentMethods, params.accountToDelete);
  const accountToDelete = isCreditCardPaymentMethod(replaced) ? params.accountToDelete : undefined;

  // The card was for the till only for as long as this page is open.
  useEffect(() => () => setIsQuickPayMethodSelected(false), [setIsQuickPayMethodSelected]);

  const save = async () => {
    if (!validateCreditCardForm()) return;
    setIsSaving(true);
    try {
      await saveCard(values, {
        accountToDelete,
        isReloadMethod: stringToBool(params.isReloadMethod),
      });
      toaster.positive(formatMessage({ id: 'yourNewPaymentMethodHasBeenSuccessfullySaved' }));
      dismiss();
    } catch (error) {
      logger.error({ error, message: 'Error adding payment method' });
      openErrorDialog({ message: formatMessage({ id: getCardFailureId(error) }), error });
    }
    setIsSaving(false);
  };

  const verb = formatMessage({ id: accountToDelete ? 'confirm' : 'save' });
  return (
    <CardModal
      scrollView
      standardPadding
      testID="add-payment-modal-heading"
      analyticsEvent="Add payment method"
      headerText={formatMessage({
        id: accountToDelete ? 'updatePaymentMethod' : 'addPaymentMethod',
      })}
      footer={
        <ActionButton
          fullWidth
          testID="save-and-continue"
          isLoading={isSaving}
          disabled={isSaving || !values.saveCard}
          onPress={() => void save()}
        >
          {`${verb} & ${formatMessage({ id: 'continue' })}`}
        </ActionButton>
      }
    >
      <ErrorAnnouncement errors={errors} />
      <CreditCardFormInputs
        paymentValues={values}
        errors={errors}
        onChange={onChange}
        onLeave={onLeave}
        isDelivery={isOfDelivery}
      />
      {encryptionView}
      <ErrorDialog />
    </CardModal>
  );
}
