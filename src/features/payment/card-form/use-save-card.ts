import { getGraphQLErrors } from '@/remote/graphql/errors';
import { usePaymentContext } from '@/state/payment';
import type { PaymentValues } from '@/state/payment/card-values';
import { CurrentSelectedMethodType } from '@/state/payment/payment-kinds';
import { isBadNetworkError } from '@/utils/network/bad-network-error';
import { HttpErrorCodes } from '@/utils/network/http-error-codes';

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

/** What a guest reads whose card wasn't taken. */
export function getCardFailureId(error: unknown) {
  const isOneTooMany = getGraphQLErrors(error).some(
    ({ extensions }) => extensions?.statusCode === HttpErrorCodes.TooManyRequests,
  );
  if (isOneTooMany) return 'tooManyAddAccountAttempts';
  return isBadNetworkError(error) ? 'cardNotConfirmed' : 'paymentAddingError';
}

/** Takes a card that was entered: into the guest's account, or for one order. */
export function useSaveCard() {
  const {
    isOrbital,
    addPaymentMethod,
    transformPaymentValues,
    storePaymentDetails,
    setCheckoutPaymentMethodId,
    isQuickPayMethodSelected,
    setCardAddedForQuickPay,
    setCardAddedForReload,
  } = usePaymentContext();
  const paymentFieldVariations = useCardFields();
  const { encryptCard, encryptionView } = usePageEncryption();

  /** Gives the id under which the card is chosen now. Fails when it can't be taken. */
  const saveCard = async (
    values: PaymentValues,
    { accountToDelete, isReloadMethod, isStoredByOrder = false }: Options = {},
  ): Promise<string> => {
    const encrypted = isOrbital
      ? await encryptCard({ cardNumber: values.cardNumber, cvv: values.cvv })
      : null;
    if (values.saveCard && !isStoredByOrder) {
      const card = transformPaymentValues({ paymentValues: values, paymentFieldVariations });
      const id = await addPaymentMethod(
        { ...card, accountToDelete },
        { isReloadMethod, isForTill: isQuickPayMethodSelected },
        encrypted,
      );
      if (isQuickPayMethodSelected) setCardAddedForQuickPay(id);
      if (isReloadMethod) setCardAddedForReload(id);
      return id;
    }
    // In this order: a card that is wanted and not there gives way to a wallet.
    storePaymentDetails({ state: values, encryptionResult: encrypted });
    setCheckoutPaymentMethodId(CurrentSelectedMethodType.ADD_NEW_CARD);
    return CurrentSelectedMethodType.ADD_NEW_CARD;
  };
  return { saveCard, encryptionView };
}
