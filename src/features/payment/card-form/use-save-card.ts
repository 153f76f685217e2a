import { usePaymentContext } from '@/state/payment';
import type { PaymentValues } from '@/state/payment/card-values';
import { CurrentSelectedMethodType } from '@/state/payment/payment-kinds';

import { useCardFields } from './card-settings';
import { usePageEncryption } from './use-page-encryption';

interface Options {
  /** The stored card that this one replaces. */
  accountToDelete?: string;
  /** The card is to load the gift card. */
  isReloadMethod?: boolean;
  /** The order that it pays will store it, not the guest's account now. */
  isStoredByOrder?: boolean;
}

/** Takes a card that was entered: into the guest's account, or for one order. */
export function useSaveCard() {
  const {
    isOrbital,
    addPaymentMethod,
    transformPaymentValues,
    setEncryptionResult,
    storePaymentDetails,
    setCheckoutPaymentMethodId,
    isQuickPayMethodSelected,
    setCardAddedForQuickPay,
  } = usePaymentContext();
  const paymentFieldVariations = useCardFields();
  const { encryptCard, encryptionView } = usePageEncryption();

  /** Fails when the card can't be taken. */
  const saveCard = async (
    values: PaymentValues,
    { accountToDelete, isReloadMethod, isStoredByOrder = false }: Options = {},
  ): Promise<void> => {
    const encrypted = isOrbital
      ? await encryptCard({ cardNumber: values.cardNumber, cvv: values.cvv })
      : null;
    if (values.saveCard && !isStoredByOrder) {
      const card = transformPaymentValues({ paymentValues: values, paymentFieldVariations });
      const id = await addPaymentMethod(
        { ...card, accountToDelete },
        { skipErrorDialogOnError: true, isReloadMethod, isForTill: isQuickPayMethodSelected },
        encrypted,
      );
      if (isQuickPayMethodSelected) setCardAddedForQuickPay(id);
    } else {
      // It goes with the card below: one that is stored meanwhile must not pay in its place.
      setEncryptionResult(encrypted);
      // In this order: a card that is wanted and not there gives way to a wallet.
      storePaymentDetails({ state: values });
      setCheckoutPaymentMethodId(CurrentSelectedMethodType.ADD_NEW_CARD);
    }
  };
  return { saveCard, encryptionView };
}
