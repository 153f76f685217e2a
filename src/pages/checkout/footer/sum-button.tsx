import { useCartContext } from '@/pages/cart/context';
import { ActionButton } from '@/ruv/components/action-button';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';

import { useCheckoutContext } from '../state/context';
import { useCheckoutValidation } from '../validation';

import { useDebouncedValue } from './use-debounced-value';

interface Props {
  isDisabled?: boolean;
  onPress: () => void;
}

/** The press that orders. It says what the guest will pay, and nothing else is ever paid. */
export function SumButton({ isDisabled = false, onPress }: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const { serverOrder, isOrderPricingRetryInProgress } = useCartContext();
  const { totals, isCheckoutLoading, isSubmittingOrder } = useCheckoutContext();
  const errors = useCheckoutValidation().validate();
  // A price that is there at once doesn't make the button flicker; a press shows at once.
  const isWaiting = useDebouncedValue(isCheckoutLoading) || isSubmittingOrder;

  const placeOrder = formatMessage({ id: 'placeOrder' });
  const getLabel = () => {
    if (isOrderPricingRetryInProgress) return formatMessage({ id: 'thisMayTakeAFewSeconds' });
    if (isSubmittingOrder) return formatMessage({ id: 'placingOrderCheckoutBtn' });
    if (!serverOrder || isCheckoutLoading) return placeOrder;
    return `${placeOrder} · ${formatCurrencyForLocale(totals.grandTotal)}`;
  };
  const label = getLabel();
  const press = () => {
    // Each sum would make another button of it.
    logButtonClick({ attributes: { component: 'button', name: placeOrder, Name: placeOrder } });
    onPress();
  };
  return (
    <ActionButton
      fullWidth
      testID="place-order-button"
      isLoading={isWaiting}
      isLoadingText={label}
      disabled={isDisabled || isWaiting || errors.some(({ placement }) => placement === 'footer')}
      skipLogEvent
      onPress={press}
    >
      {label}
    </ActionButton>
  );
}
