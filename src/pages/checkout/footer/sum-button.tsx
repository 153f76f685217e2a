import { useCartContext } from '@/pages/cart/context';
import { ActionButton } from '@/ruv/components/action-button';
import { Icon } from '@/ruv/components/icon';
import { logButtonClick } from '@/state/amplitude/clicks';
import { useFormatMessage } from '@/state/intl/format-message';
import { useServiceModeContext } from '@/state/service-mode';
import { getLocalizedServiceMode } from '@/state/service-mode/modes';
import { useFormatMoney } from '@/state/ui/money';

import { useCheckoutContext } from '../state/context';
import { useCheckoutValidation } from '../validation';

import { useDebouncedValue } from './use-debounced-value';

export interface SumButtonProps {
  isDisabled?: boolean;
  /** The older checkout's button has a lock and the sum, and is read out with the way of getting the order. */
  isSecure?: boolean;
  onPress: () => void;
}

/** The press that orders, for the sum on it or right above it. */
export function SumButton({ isDisabled = false, isSecure = false, onPress }: SumButtonProps) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const { serverOrder, isOrderPricingRetryInProgress } = useCartContext();
  const { totals, isCheckoutLoading, isSubmittingOrder } = useCheckoutContext();
  const { serviceMode } = useServiceModeContext();
  const errors = useCheckoutValidation().validate();
  // A price that is there at once doesn't make the button flicker; a press shows at once.
  const isWaiting = useDebouncedValue(isCheckoutLoading) || isSubmittingOrder;
  const price =
    isSecure && serverOrder && !isCheckoutLoading
      ? formatCurrencyForLocale(totals.grandTotal)
      : undefined;

  const placeOrder = formatMessage({ id: isSecure ? 'placeSecureOrder' : 'placeOrder' });
  const getLabel = () => {
    if (isOrderPricingRetryInProgress) return formatMessage({ id: 'thisMayTakeAFewSeconds' });
    if (isSubmittingOrder) return formatMessage({ id: 'placingOrderCheckoutBtn' });
    return price ? `${placeOrder} · ${price}` : placeOrder;
  };
  const label = getLabel();
  const press = () => {
    // Each sum would make another button of it.
    logButtonClick({ attributes: { component: 'button', name: placeOrder, Name: placeOrder } });
    onPress();
  };
  const isOff = isDisabled || isWaiting || errors.some(({ placement }) => placement === 'footer');
  const placeOrderAriaLabel =
    price &&
    formatMessage(
      { id: 'placeOrderDescription' },
      { serviceMode: getLocalizedServiceMode(serviceMode, formatMessage), price },
    );
  return (
    <ActionButton
      fullWidth
      testID="place-order"
      aria-label={placeOrderAriaLabel}
      startIcon={
        isSecure ? (
          <Icon variant="locked" color={isOff ? undefined : 'white'} aria-hidden />
        ) : undefined
      }
      isLoading={isWaiting}
      isLoadingText={label}
      disabled={isOff}
      skipLogEvent
      onPress={press}
    >
      {label}
    </ActionButton>
  );
}
