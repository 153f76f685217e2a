import { hasWalletButton, WalletButton } from '@/features/payment/wallets/buttons/wallet-button';
import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePaymentContext } from '@/state/payment';

import { SumButton } from '../footer/sum-button';
import { useCheckoutContext } from '../state/context';
import { useCheckoutValidation } from '../validation';

interface Props {
  /** The order isn't placed yet: its restaurant is to be confirmed. */
  isConfirmationNext: boolean;
  isDisabled: boolean;
  isLoading: boolean;
  onPress: () => void;
}

/** The way on: in the wallet's colours, with the sum that is paid now, or to the last page. */
export function NextButton({ isConfirmationNext, isDisabled, isLoading, onPress }: Props) {
  const formatMessage = useFormatMessage();
  const { checkoutPaymentMethodId } = usePaymentContext();
  const { isCheckoutLoading, isSubmittingOrder } = useCheckoutContext();
  const errors = useCheckoutValidation().validate();
  const isWaiting = isLoading || isCheckoutLoading;
  const isOff = isDisabled || errors.some(({ placement }) => placement === 'footer');
  if (hasWalletButton(checkoutPaymentMethodId)) {
    return (
      <WalletButton
        wallet={checkoutPaymentMethodId}
        isDisabled={isOff}
        isLoading={isWaiting}
        onPress={onPress}
      />
    );
  }
  if (isSubmittingOrder || !isConfirmationNext) {
    return <SumButton isSecure isDisabled={isDisabled || isLoading} onPress={onPress} />;
  }
  return (
    <ActionButton
      fullWidth
      testID="continue-order"
      isLoading={isWaiting}
      disabled={isOff}
      onPress={onPress}
    >
      {formatMessage({ id: 'continue' })}
    </ActionButton>
  );
}
