import { useState } from 'react';

import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { useErrorModal } from '@/components/error-modal';
import { toaster } from '@/components/toaster';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { Header, Span, Text } from '@/ruv/components/text';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { useFormatMoney } from '@/state/ui/money';
import { logger } from '@/utils/logger';

import { AddGiftCardInput, formatGiftCardNumber } from '../gift-card/add-gift-card-input';
import { getGiftCardFailureId } from '../gift-card/failure-id';
import { useCardNumber } from '../gift-card/use-card-number';
import { usePrepaidByNumber } from '../prepaid/use-prepaid-by-number';

import { GiftCardImage } from './gift-card-image';

/** In cents. */
const logTransfer = (balance: number | undefined) =>
  logEvent(CustomEventNames.GIFT_CARD_BALANCE_TRANSFER, EventTypes.Other, {
    'Current Balance': balance,
  });

/** Moves another gift card's money onto the guest's own: its number first, then a yes. */
export function TransferGiftCardModal() {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useFormatMoney();
  const dismiss = useGetModalDismiss();
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods, mergePrepaidCardBalances } =
    usePaymentContext();
  const { getPrepaidByNumber } = usePrepaidByNumber();
  const card = useCardNumber({ isCheckedWhileTyping: true });
  const [isLoading, setIsLoading] = useState(false);
  /** What is on the other card, in cents, once it was looked up. */
  const [foundBalance, setFoundBalance] = useState<number>();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Gift Card',
    isToldAfterClosing: true,
  });

  const run = async (work: () => Promise<void>) => {
    setIsLoading(true);
    try {
      await work();
    } catch (error) {
      logger.error({ error, message: 'Error transfer gift card' });
      openErrorDialog({ message: formatMessage({ id: getGiftCardFailureId(error) }), error });
    }
    setIsLoading(false);
  };
  const lookUp = async () => {
    const { data, errors } = await getPrepaidByNumber({ cardNumber: card.giftCardNumber });
    if (!data) throw errors?.[0] ?? new Error('No such gift card');
    // What was typed meanwhile is another card.
    card.handleCardNumberChange(card.giftCardNumber);
    setFoundBalance(data.balance ?? 0);
  };
  const transfer = async () => {
    const { balance } = await mergePrepaidCardBalances({ sourceCardNumber: card.giftCardNumber });
    logTransfer(balance);
    toaster.positive(formatMessage({ id: 'transferBalanceCompletedMessage' }));
    dismiss();
  };

  const cardAlias = formatMessage({ id: 'cardAlias.zu' });
  if (foundBalance === undefined) {
    return (
      <CardModal
        scrollView
        standardPadding
        testID="transfer-giftcard-form"
        analyticsEvent="Transfer gift card"
        headerText={formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}
        footer={
          <ActionButton
            fullWidth
            testID="transfer-now"
            isLoading={isLoading}
            disabled={isLoading || !card.isValidGiftCardNumber}
            onPress={() => void run(lookUp)}
          >
            {formatMessage({ id: 'transfer' })}
          </ActionButton>
        }
      >
        <GiftCardImage />
        <AddGiftCardInput
          testID="transfer-giftcard-input"
          label={formatMessage({ id: 'giftCardNumber' })}
          value={card.giftCardNumber}
          onChange={card.handleCardNumberChange}
          errorMessage={card.errorMessage}
        />
        <ErrorDialog />
      </CardModal>
    );
  }

  const amount = formatCurrencyForUser(foundBalance);
  const currentBalance = formatCurrencyForUser(
    getBalanceFromPaymentMethods(getPrepaidPaymentMethod()),
  );
  return (
    <CardModal
      scrollView
      standardPadding
      analyticsEvent="Success transfer gift card"
      headerText={formatMessage({ id: 'prepaidCardBalance' }, { cardAlias })}
      footer={
        foundBalance > 0 ? (
          <ActionButton
            fullWidth
            testID="confirm-now"
            isLoading={isLoading}
            disabled={isLoading}
            onPress={() => void run(transfer)}
          >
            {formatMessage({ id: 'yesTransfer' }, { amount })}
          </ActionButton>
        ) : (
          <ActionButton
            fullWidth
            testID="confirm-now"
            onPress={() => {
              card.handleCardNumberChange('');
              setFoundBalance(undefined);
            }}
          >
            {formatMessage({ id: 'yesAddNewCard' }, { cardAlias })}
          </ActionButton>
        )
      }
    >
      <GiftCardImage />
      <VStack gap="$3" alignItems="center">
        <Text variant="copyOne" textAlign="center" testID="card-balance">
          {formatMessage(
            { id: 'theCardBalanceIs' },
            { cardNumber: <Span bold>{formatGiftCardNumber(card.giftCardNumber)}</Span> },
          )}
        </Text>
        <Header variant="headerOne" mb="$0" testID="transfer-balance">
          {amount}
        </Header>
        <Text variant="copyOne" textAlign="center">
          {formatMessage({ id: 'yourBalanceIs' }, { currentBalance })}
        </Text>
        <Text variant="copyOne" textAlign="center">
          {foundBalance > 0
            ? formatMessage({ id: 'wouldYouLikeToAddToPrepaidCard' }, { amount, cardAlias })
            : formatMessage({ id: 'wouldYouLikeToAddADifferentCard' }, { cardAlias })}
        </Text>
      </VStack>
      <ErrorDialog />
    </CardModal>
  );
}
