import { useState } from 'react';

/** Which of the payment's dialogs lies over the checkout. */
export function usePaymentDialogs() {
  const [isAddCreditCardModalVisible, setIsAddCreditCardModalVisible] = useState(false);
  const [isAddUpdateCardForReloadModalVisible, setIsAddUpdateCardForReloadModalVisible] =
    useState(false);
  const [isAddReloadPrepaidMethodModalVisible, setIsAddReloadPrepaidMethodModalVisible] =
    useState(false);
  const [accountToDelete, setAccountToDelete] = useState('');
  return {
    isAddCreditCardModalVisible,
    setIsAddCreditCardModalVisible,
    isAddUpdateCardForReloadModalVisible,
    setIsAddUpdateCardForReloadModalVisible,
    isAddReloadPrepaidMethodModalVisible,
    setIsAddReloadPrepaidMethodModalVisible,
    /** The stored card that the card being entered replaces; empty when none is. */
    accountToDelete,
    setAccountToDelete,
  };
}
