import type { OrderFragment } from '@/generated/graphql-gateway';
import { useCartHasUnavailableOffers } from '@/pages/cart/content/use-cart-has-unavailable-offers';
import { useCartContext, type CartContextValue } from '@/pages/cart/context';
import { useFormatMessage, type FormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useOrderContext } from '@/state/order';
import type { DeliveryAddress } from '@/state/order/order-details';
import {
  getErrorMessages,
  getQuoteChecks,
  useGetPaymentErrors,
} from '@/state/order/payment-errors';
import { isCashAppMinimumMet } from '@/state/payment/cash-app-minimum';
import { checkIfValidTip } from '@/state/payment/valid-tip';
import { useStoreContext } from '@/state/store';
import { isPhoneNumberValidSimple } from '@/utils/form-validation/phone-number';

import { useCheckoutContext } from './state/context';
import type { CheckoutValue } from './state/use-checkout-value';

/** Something that stands in the order's way, and where the guest reads it. */
export interface CheckoutValidationError {
  /** The button is off for as long as something is in the footer; a press opens the dialog. */
  placement: 'errorDialog' | 'footer' | 'tipAmount' | 'vehicleDescription';
  message: string;
}

interface Limits {
  /** In cents. */
  deliveryMinimum: number;
  /** Of the vehicle's description; 0 for none. */
  vehicleDescriptionLength: number;
  areOffersAvailable: boolean;
}

interface Checked extends Pick<
  CheckoutValue,
  'totals' | 'isDeliveryOrder' | 'isVehicleDescriptionEnabled' | 'tipSelection' | 'isPaymentType'
> {
  serverOrder: OrderFragment | null | undefined;
  deliveryAddress: DeliveryAddress;
  orderPhoneNumber: string;
  isPricedAndAvailable: boolean;
  /** The restaurant is open, and doesn't sell all of the order now. */
  hasUnsoldLines: boolean;
  vehicleDescription: CartContextValue['vehicleDescription'];
}

/** Empty when the order may be placed. */
export function validateCheckout(
  checkout: Checked,
  { deliveryMinimum, vehicleDescriptionLength, areOffersAvailable }: Limits,
  formatMessage: FormatMessage,
): CheckoutValidationError[] {
  const { totals, isDeliveryOrder, tipSelection } = checkout;
  const errors: CheckoutValidationError[] = [];
  const add = (placement: CheckoutValidationError['placement'], message: string) =>
    errors.push({ placement, message });

  if (isDeliveryOrder && totals.subTotalCents < deliveryMinimum) {
    add('errorDialog', formatMessage({ id: 'minimumPriceError' }));
  }
  if (!areOffersAvailable) add('errorDialog', formatMessage({ id: 'invalidOfferError' }));
  // A link may ask for a delivery before the guest has said where to, or whom the driver may call: the
  // price is from before.
  if (isDeliveryOrder && !checkout.deliveryAddress.addressLine1) {
    add('errorDialog', formatMessage({ id: 'deliveryAddressRequired' }));
  } else if (isDeliveryOrder && !isPhoneNumberValidSimple(checkout.orderPhoneNumber)) {
    add('errorDialog', formatMessage({ id: 'notValidPhoneNumberError' }));
  } else if (!checkout.isPricedAndAvailable) {
    const [noCourier] = isDeliveryOrder
      ? getErrorMessages(getQuoteChecks(checkout.serverOrder))
      : [];
    const reason = checkout.hasUnsoldLines ? 'someItemsNotAvailable' : 'pricedAndAvailableError';
    add('errorDialog', formatMessage({ id: noCourier?.messageId || reason }));
  }

  const vehicle = checkout.vehicleDescription.value;
  if (checkout.isVehicleDescriptionEnabled) {
    if (!vehicle) add('errorDialog', formatMessage({ id: 'vehicleDescriptionRequired' }));
    if (vehicleDescriptionLength && vehicle.length > vehicleDescriptionLength) {
      add('errorDialog', formatMessage({ id: 'vehicleDescriptionErrors' }));
      const range = { min: 1, max: vehicleDescriptionLength };
      add('vehicleDescription', formatMessage({ id: 'descriptionLengthError' }, range));
    }
  }

  // Only a delivery has a tip, and only a typed one can be wrong.
  if (isDeliveryOrder && tipSelection.isOtherSelected) {
    if (tipSelection.otherAmount === undefined) {
      add('errorDialog', formatMessage({ id: 'tipRequired' }));
    } else if (!checkIfValidTip(totals)) {
      add('tipAmount', formatMessage({ id: 'tipAmountMaxError' }));
      add('errorDialog', formatMessage({ id: 'tipAmountErrors' }));
    }
  }

  if (checkout.isPaymentType.cashApp && !isCashAppMinimumMet(totals.grandTotal)) {
    add('footer', formatMessage({ id: 'sorryMinimumCashApp' }));
  }
  return errors;
}

/** Checks the checkout as it stands, or with something that the guest is just changing. */
export function useCheckoutValidation() {
  const formatMessage = useFormatMessage();
  const {
    serverOrder,
    pricedAndAvailable,
    unavailableCartEntries,
    vehicleDescription,
    isCartTotalNegative,
  } = useCartContext();
  const { deliveryAddress, orderPhoneNumber } = useOrderContext();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const checkout = {
    ...useCheckoutContext(),
    serverOrder,
    deliveryAddress,
    orderPhoneNumber,
    // The price may be from before the restaurant closed.
    isPricedAndAvailable: pricedAndAvailable && isStoreOpenAndAvailable,
    hasUnsoldLines: isStoreOpenAndAvailable && unavailableCartEntries.length > 0,
    vehicleDescription,
  };
  const deliveryMinimum = useFlag(LaunchDarklyFlag.OVERRIDE_CHECKOUT_DELIVERY_MINIMUM);
  const length = useFlag(LaunchDarklyFlag.CURBSIDE_VEHICLE_DESCRIPTION_MAX_LENGTH);
  const hasUnavailableOffers = useCartHasUnavailableOffers();
  const { getLoyaltyPaymentErrorMessages } = useGetPaymentErrors({ cartPriceTooLow: false });
  const limits: Limits = {
    deliveryMinimum: Number(deliveryMinimum) || 0,
    vehicleDescriptionLength: Number(length) || 0,
    // One that takes off more than there is leaves the order with the price of an earlier cart.
    areOffersAvailable: !hasUnavailableOffers && !isCartTotalNegative,
  };
  return {
    validate: (changes?: Partial<Checked>): CheckoutValidationError[] => [
      ...validateCheckout({ ...checkout, ...changes }, limits, formatMessage),
      ...getLoyaltyPaymentErrorMessages().map(({ message = '' }) => ({
        placement: 'errorDialog' as const,
        message,
      })),
    ],
  };
}
