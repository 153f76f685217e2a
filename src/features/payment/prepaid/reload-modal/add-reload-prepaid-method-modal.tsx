import { useState, type ReactNode } from 'react';

import { useErrorModal } from '@/components/error-modal';
import { InlineModal } from '@/components/inline-modal';
import { toaster } from '@/components/toaster';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';
import { CurrentSelectedMethodType } from '@/state/payment/payment-kinds';
import { logger } from '@/utils/logger';

import { AddGiftCardInput } from '../../gift-card/add-gift-card-input';
import { getGiftCardFailureId } from '../../gift-card/failure-id';
import { GiftCardPanel } from '../../gift-card/gift-card-panel';
import { TransferBalanceContainer } from '../../gift-card/transfer-balance';
import { useCardNumber } from '../../gift-card/use-card-number';
import { usePrepaidByNumber } from '../use-prepaid-by-number';

const WEB_SIZE = { width: '30%', minWidth: 480 } as const;

interface FrameProps {
  title: string;
  /** Holds still while the frame is at work. */
  children: (isLoading: boolean) => ReactNode;
  /** What the guest goes on to. The frame tells when it fails. */
  onContinue: () => Promise<void>;
  close: () => void;
}

class EmptyGiftCardError extends Error {}

function Frame({ title, children, onContinue, close }: FrameProps) {
  const formatMessage = useFormatMessage();
  const [isLoading, setIsLoading] = useState(false);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Vaulting Gift Card',
    isToldAfterClosing: true,
  });
  const goOn = async () => {
    setIsLoading(true);
    try {
      await onContinue();
    } catch (error) {
      const isEmpty = error instanceof EmptyGiftCardError;
      const id = isEmpty ? 'giftCardAlreadyRedeem' : getGiftCardFailureId(error);
      logger.error({ error, message: 'Error adding gift card' });
      openErrorDialog({ message: formatMessage({ id }), error });
    }
    setIsLoading(false);
  };
  return (
    <InlineModal
      isOpen
      onClose={close}
      webSize={WEB_SIZE}
      header={{ title, variant: 'light', closeIconPosition: 'right' }}
      footer={
        <ActionButton
          fullWidth
          testID="gift-card-continue"
          isLoading={isLoading}
          disabled={isLoading}
          onPress={() => void goOn()}
        >
          {formatMessage({ id: 'continue' })}
        </ActionButton>
      }
    >
      {children(isLoading)}
      <ErrorDialog />
    </InlineModal>
  );
}

/** Puts a card's money onto the guest's own gift card, which pays from now on. */
function useMerge() {
  const { mergePrepaidCardBalances, setCheckoutPaymentMethodId, setDefaultPaymentMethodId } =
    usePaymentContext();
  return async (sourceCardNumber: string) => {
    await mergePrepaidCardBalances({ sourceCardNumber });
    setCheckoutPaymentMethodId(CurrentSelectedMethodType.ADD_NEW_GIFT_CARD);
    void setDefaultPaymentMethodId(CurrentSelectedMethodType.ADD_NEW_GIFT_CARD);
  };
}

/** For a guest without a gift card. */
function AddPrepaidMethod({ close }: Pick<FrameProps, 'close'>) {
  const formatMessage = useFormatMessage();
  const card = useCardNumber();
  const merge = useMerge();
  return (
    <Frame
      title={formatMessage({ id: 'addGiftCard' })}
      close={close}
      onContinue={async () => {
        if (!card.validateCardNumber()) return;
        await merge(card.giftCardNumber);
        close();
      }}
    >
      {(isLoading) => (
        <>
          <GiftCardPanel />
          <AddGiftCardInput
            testID="giftcard-input"
            label={formatMessage({ id: 'cardNumber' })}
            value={card.giftCardNumber}
            onChange={card.handleCardNumberChange}
            errorMessage={card.errorMessage}
            isDisabled={isLoading}
            hasPlaceholder
          />
        </>
      )}
    </Frame>
  );
}

/** For a guest with one: another card is looked up first, then its money moves. */
function ReloadPrepaidMethod({ close }: Pick<FrameProps, 'close'>) {
  const formatMessage = useFormatMessage();
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods } = usePaymentContext();
  const { getPrepaidByNumber } = usePrepaidByNumber();
  const card = useCardNumber();
  const merge = useMerge();
  const [foundBalance, setFoundBalance] = useState(0);
  const balance = getBalanceFromPaymentMethods(getPrepaidPaymentMethod());

  const lookUp = async () => {
    if (!card.validateCardNumber()) return;
    const { data, errors } = await getPrepaidByNumber({ cardNumber: card.giftCardNumber });
    if (!data) throw errors?.[0] ?? new Error('No such gift card');
    if (!data.balance) throw new EmptyGiftCardError('Nothing is left on the gift card');
    setFoundBalance(data.balance);
  };
  const transfer = async () => {
    await merge(card.giftCardNumber);
    toaster.positive(formatMessage({ id: 'transferBalanceCompletedMessage' }));
    close();
  };

  return (
    <Frame
      title={formatMessage({ id: 'transferGiftCard' })}
      close={close}
      onContinue={foundBalance ? transfer : lookUp}
    >
      {(isLoading) => (
        <>
          <GiftCardPanel
            balance={balance}
            newBalance={foundBalance ? balance + foundBalance : undefined}
          />
          {foundBalance ? (
            <TransferBalanceContainer
              cardBalance={foundBalance}
              giftCardNumber={card.giftCardNumber}
            />
          ) : (
            <AddGiftCardInput
              testID="giftcard-input"
              label={formatMessage({ id: 'cardNumber' })}
              value={card.giftCardNumber}
              onChange={card.handleCardNumberChange}
              errorMessage={card.errorMessage}
              isDisabled={isLoading}
              hasPlaceholder
            />
          )}
        </>
      )}
    </Frame>
  );
}

/** Lies over the checkout while the guest brings in a gift card. */
export function AddReloadPrepaidMethodModal({ close }: Pick<FrameProps, 'close'>) {
  const { getPrepaidPaymentMethod } = usePaymentContext();
  // A card that is being added doesn't change what this modal is for.
  const [hasGiftCard] = useState(() => getPrepaidPaymentMethod() !== null);
  return hasGiftCard ? <ReloadPrepaidMethod close={close} /> : <AddPrepaidMethod close={close} />;
}
