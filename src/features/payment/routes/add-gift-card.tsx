import { useState } from 'react';

import { CardModal, useGetModalDismiss } from '@/components/card-modal';
import { useErrorModal } from '@/components/error-modal';
import { useLoyaltyUpdateIdAndPayMutation } from '@/generated/graphql-gateway';
import { ActionButton } from '@/ruv/components/action-button';
import { Center } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyUser } from '@/state/loyalty/use-loyalty-user';
import { usePaymentContext } from '@/state/payment';
import { useFormatMoney } from '@/state/ui/money';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

import { AddGiftCardInput } from '../gift-card/add-gift-card-input';
import { getGiftCardFailureId } from '../gift-card/failure-id';
import { useCardNumber } from '../gift-card/use-card-number';

import { GiftCardImage } from './gift-card-image';

function AddedCard({ balance }: { balance: number }) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useFormatMoney();
  const dismiss = useGetModalDismiss();
  return (
    <CardModal
      scrollView
      standardPadding
      analyticsEvent="Success gift card"
      headerText={formatMessage({ id: 'success' })}
      footer={
        <ActionButton fullWidth testID="close-now" onPress={() => dismiss()}>
          {formatMessage({ id: 'close' })}
        </ActionButton>
      }
    >
      <Center py="$6">
        <Icon variant="zuMirel" size="12" aria-hidden />
      </Center>
      <InlineAlert
        status="info"
        message={formatMessage(
          { id: 'yourNewCardBalance' },
          {
            cardAlias: formatMessage({ id: 'cardAlias.zu' }),
            amount: formatCurrencyForUser(balance),
          },
        )}
      />
    </CardModal>
  );
}

/** Makes a gift card the guest's own. */
export function AddGiftCard() {
  const formatMessage = useFormatMessage();
  const dismiss = useGetModalDismiss();
  const { loyaltyUser } = useLoyaltyUser();
  const [payWithLoyaltyCode] = useLoyaltyUpdateIdAndPayMutation();
  // There the guest chooses what pays at the till, and a gift card can't be chosen.
  const isChosenOnMyCode = useFlag(LaunchDarklyFlag.ENABLE_ID_AND_PAY_FE);
  const { getPrepaidPaymentMethod, mergePrepaidCardBalances } = usePaymentContext();
  const card = useCardNumber({ isCheckedWhileTyping: true });
  const [isSaving, setIsSaving] = useState(false);
  const [balance, setBalance] = useState<number>();

  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Gift Card',
    isToldAfterClosing: true,
    onCancel: dismiss,
  });

  const save = async () => {
    if (getPrepaidPaymentMethod()) {
      openErrorDialog({ message: formatMessage({ id: 'giftCardExists' }) });
      return;
    }
    setIsSaving(true);
    try {
      const merged = await mergePrepaidCardBalances({ sourceCardNumber: card.giftCardNumber });
      const { storedPaymentMethodId } = merged;
      if (loyaltyUser && !isChosenOnMyCode) {
        // A convenience at the till, for which nobody waits.
        const idAndPayInput = { storedPaymentMethodId, enabled: true };
        payWithLoyaltyCode({ variables: { loyaltyId: loyaltyUser.id, idAndPayInput } }).catch(noop);
      }
      setBalance(merged.balance ?? 0);
    } catch (error) {
      logger.error({ error, message: 'Error adding gift card' });
      openErrorDialog({ message: formatMessage({ id: getGiftCardFailureId(error) }), error });
    }
    setIsSaving(false);
  };

  if (balance !== undefined) return <AddedCard balance={balance} />;
  return (
    <CardModal
      scrollView
      standardPadding
      testID="add-giftcard-form"
      analyticsEvent="Add gift card"
      headerText={formatMessage({ id: 'addNewPaymentMethodGiftCard' })}
      footer={
        <ActionButton
          fullWidth
          testID="save-and-continue"
          isLoading={isSaving}
          disabled={isSaving || !card.isValidGiftCardNumber}
          onPress={() => void save()}
        >
          {`${formatMessage({ id: 'save' })} & ${formatMessage({ id: 'continue' })}`}
        </ActionButton>
      }
    >
      <GiftCardImage />
      <AddGiftCardInput
        testID="add-giftcard-input"
        label={formatMessage({ id: 'giftCardNumber' })}
        value={card.giftCardNumber}
        onChange={card.handleCardNumberChange}
        errorMessage={card.errorMessage}
      />
      <ErrorDialog />
    </CardModal>
  );
}
