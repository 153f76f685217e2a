import { useState } from 'react';

import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import type { PageEncryptionResult } from './value';

/** What the payment screens tell one another: which of them are open, and what was typed there. */
export function useScreenState() {
  const [encryptionResult, setEncryptionResult] = useState<PageEncryptionResult | null>(null);
  const [isQuickPayMethodSelected, setIsQuickPayMethodSelected] = useState(false);
  const [isAddPaymentMethodSuccess, setIsAddPaymentMethodSuccess] = useState(false);
  const [isAddCreditCardModalVisible, setIsAddCreditCardModalVisible] = useState(false);
  const [isAddUpdateCardForReloadModalVisible, setIsAddUpdateCardForReloadModalVisible] =
    useState(false);
  const [isAddReloadPrepaidMethodModalVisible, setIsAddReloadPrepaidMethodModalVisible] =
    useState(false);
  const [accountToDelete, setAccountToDelete] = useState('');

  const forgetScreens = useStableCallback(() => {
    setEncryptionResult(null);
    setIsQuickPayMethodSelected(false);
    setIsAddPaymentMethodSuccess(false);
    setAccountToDelete('');
  });

  return {
    encryptionResult,
    setEncryptionResult,
    /** The guest chooses a card for the till: the order's method and the default stay. */
    isQuickPayMethodSelected,
    setIsQuickPayMethodSelected,
    isAddPaymentMethodSuccess,
    setIsAddPaymentMethodSuccess,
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
