import { useState } from 'react';

import { useErrorModal } from '@/components/error-modal';
import type { useCardForm } from '@/features/payment/card-form/use-card-form';
import { getCardFailureId, useSaveCard } from '@/features/payment/card-form/use-save-card';
import { useLoyaltyCartEntriesEvaluation } from '@/pages/cart/lines/use-loyalty-cart-entries-evaluation';
import { useOfferSubtotal } from '@/pages/cart/lines/use-offer-subtotal';
import { showAlert } from '@/platform/alert';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { mapCardTypeToLoyalty } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';
import { logUserErrorMessage, LogUserErrorSeverity } from '@/utils/logger/log-user-error-message';

import { useCheckoutContext } from '../state/context';

type CardForm = ReturnType<typeof useCardForm>;

/** Takes a card that was typed on the page, for this order or into the guest's account. */
export function useNewCard() {
  const formatMessage = useFormatMessage();
  const { isPaymentProcessor } = useCheckoutContext();
  const isStoredByOrder = useFlag(LaunchDarklyFlag.ENABLE_VAULT_AFTER_MAKING_ONE_TIME_PAYMENT);
  const { saveCard, encryptionView } = useSaveCard();
  const { loyaltyUser } = useLoyaltyUser();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const subtotal = useOfferSubtotal();
  const evaluate = useLoyaltyCartEntriesEvaluation();
  const [isTaking, setIsTaking] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Credit Card details',
    isToldAfterClosing: true,
  });

  /** An offer may ask for certain cards. */
  const judgeOffers = async ({ cardType }: CardForm['values']) => {
    if (!loyaltyUser?.id) return;
    try {
      await evaluate(loyaltyUser.id, cartEntries, subtotal, mapCardTypeToLoyalty(cardType));
    } catch (error) {
      logger.warn({ error, message: 'The offers could not be judged by the new card' });
    }
  };

  /** The form says what is wrong with it, but may be out of sight by then. */
  const tellMistakes = (): undefined => {
    const message = formatMessage({ id: 'errorWithPayment' });
    logUserErrorMessage({ message, severity: LogUserErrorSeverity.Irrecoverable });
    showAlert({ title: message, buttons: [{ text: formatMessage({ id: 'okay' }) }] });
  };

  /** Gives the card's id, or nothing when it isn't taken: then the guest has been told why. */
  const takeCard = async (
    form: CardForm,
    { isReloadMethod = false } = {},
  ): Promise<string | undefined> => {
    if (!form.validateCreditCardForm()) return tellMistakes();
    setIsTaking(true);
    try {
      const id = await saveCard(form.values, {
        isReloadMethod,
        isStoredByOrder: isStoredByOrder && isPaymentProcessor.firstData && !isReloadMethod,
      });
      if (!isReloadMethod) await judgeOffers(form.values);
      return id;
    } catch (error) {
      logger.error({ error, message: 'Error adding payment method during checkout' });
      openErrorDialog({ message: formatMessage({ id: getCardFailureId(error) }), error });
      return undefined;
    } finally {
      setIsTaking(false);
    }
  };

  const cardViews = (
    <>
      {encryptionView}
      <ErrorDialog />
    </>
  );
  return { takeCard, isTaking, cardViews };
}
