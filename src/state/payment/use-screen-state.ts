import { useMemo, useState } from 'react';

import { useAuthContext } from '@/state/auth';
import { useLocale } from '@/state/intl';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { initialPaymentState, type PaymentValues } from './card-values';
import type { PageEncryptionResult } from './value';

/** What the payment screens tell one another: which of them are open, and what was typed there. */
export function useScreenState() {
  const { user } = useAuthContext();
  const { feCountryCode } = useLocale();
  const [typedReloadValues, setReloadPaymentValues] = useState<PaymentValues>();
  const [encryptionResult, setEncryptionResult] = useState<PageEncryptionResult | null>(null);
  const [isQuickPayMethodSelected, setIsQuickPayMethodSelected] = useState(false);
  const [isAddPaymentMethodSuccess, setIsAddPaymentMethodSuccess] = useState(false);
  const [isCheckoutErrorsModalOpen, setIsCheckoutErrorsModalOpen] = useState(false);
  const [processingPayment, setProcessingPayment] = useState(false);
  const [isAddCreditCardModalVisible, setIsAddCreditCardModalVisible] = useState(false);
  const [isAddUpdateCardForReloadModalVisible, setIsAddUpdateCardForReloadModalVisible] =
    useState(false);
  const [isAddReloadPrepaidMethodModalVisible, setIsAddReloadPrepaidMethodModalVisible] =
    useState(false);
  const [accountToDelete, setAccountToDelete] = useState('');

  const name = user?.details?.name;
  const emptyValues = useMemo(
    () => initialPaymentState({ billingCountry: feCountryCode, userDetailsName: name }),
    [feCountryCode, name],
  );

  const forgetScreens = useStableCallback(() => {
    setReloadPaymentValues(undefined);
    setEncryptionResult(null);
    setIsQuickPayMethodSelected(false);
    setIsAddPaymentMethodSuccess(false);
    setAccountToDelete('');
  });

  return {
    /** The form of a card that is to load the gift card. */
    reloadPaymentValues: typedReloadValues ?? emptyValues,
    setReloadPaymentValues,
    encryptionResult,
    setEncryptionResult,
    /** The guest chooses a card for the till: the order's method and the default stay. */
    isQuickPayMethodSelected,
    setIsQuickPayMethodSelected,
    isAddPaymentMethodSuccess,
    setIsAddPaymentMethodSuccess,
    isCheckoutErrorsModalOpen,
    setIsCheckoutErrorsModalOpen,
    processingPayment,
    setProcessingPayment,
    isAddCreditCardModalVisible,
    setIsAddCreditCardModalVisible,
    isAddUpdateCardForReloadModalVisible,
    setIsAddUpdateCardForReloadModalVisible,
    isAddReloadPrepaidMethodModalVisible,
    setIsAddReloadPrepaidMethodModalVisible,
    /** The stored card that the card being entered replaces; empty when none is. */
    accountToDelete,
    setAccountToDelete,
    forgetScreens,
  };
}
