import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { OrderFragment } from '@/generated/graphql-gateway/types';
import { selectors, useAppSelector } from '@/state/global-state';
import type { MessageId } from '@/state/intl/format-message';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import { IncentiveEvaluationErrorCodes } from '@/state/loyalty/incentives';
import { usePaymentContext } from '@/state/payment';
import { mapPaymentMethodToLoyaltyPaymentMethods } from '@/state/payment/payment-kinds';

import { DeliveryStatus } from './statuses';

/** One reason why the guest can't pay yet. */
export interface CheckoutError {
  messageId: MessageId | '';
  hasError: boolean;
  /** Takes the place of the message. */
  message?: string;
}

/** The message of each check, in the order in which they are shown. */
const MESSAGES = {
  invalidVehicleDescription: 'invalidVehicleDescription',
  invalidOfferError: 'invalidOfferError',
  invalidPaymentMethodError: 'invalidPaymentMethodError',
  invalidTipAmountError: 'invalidTipAmountError',
  cartPriceTooLow: 'minimumPriceError',
  unableToReloadCardError: 'unableToReloadCardError',
  pricedAndAvailableError: 'pricedAndAvailableError',
  areDeliveryDetailsWithError: 'areDeliveryDetailsValid',
  invalidAddressLine2: 'invalidAddressLine2',
  noDirectPayAndNoPrepaidMethodError: 'noDirectPayAndNoPrepaidMethodError',
  invalidReloadError: 'invalidReloadError',
  checkoutPaymentMethodNeedRevaultError: 'checkoutPaymentMethodNeedRevaultError',
  storeIsClosing: 'storeIsClosingError',
  unableToProcessOrderError: 'couldntProcessOrder',
  quoteError: 'deliveryStatusQuoteError',
  quoteUnavailable: 'deliveryStatusQuoteUnavailable',
} as const satisfies Record<string, MessageId>;

export type CheckoutChecks = Partial<Record<keyof typeof MESSAGES, boolean>>;

export const getErrorMessages = (checks: CheckoutChecks): CheckoutError[] =>
  (Object.keys(MESSAGES) as (keyof typeof MESSAGES)[])
    .filter((check) => checks[check])
    .map((check) => ({ messageId: MESSAGES[check], hasError: true }));

/** Why nobody brings the order, if that is so. */
export const getQuoteChecks = (order: OrderFragment | null | undefined): CheckoutChecks => ({
  quoteError: order?.delivery?.status === DeliveryStatus.QUOTE_ERROR,
  quoteUnavailable: order?.delivery?.status === DeliveryStatus.QUOTE_UNAVAILABLE,
});

/** Gathers what keeps the guest from paying. */
export function useGetPaymentErrors({ cartPriceTooLow }: { cartPriceTooLow: boolean }) {
  const formatters = useIncentiveFormatters();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { checkoutPaymentMethod } = usePaymentContext();
  const method = mapPaymentMethodToLoyaltyPaymentMethods(checkoutPaymentMethod);
  const refusals = useAppSelector((state) =>
    selectors.loyalty.selectIncentiveErrorsWithCode(
      state,
      IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD,
    ),
  );
  // What the engine said of an earlier choice holds neither against the method that it asked for,
  // nor against a gift card, of which it isn't told.
  const refused = method ? refusals.find(({ targetValue }) => targetValue !== method) : undefined;

  return {
    getErrorMessages: (checks: CheckoutChecks) =>
      getErrorMessages({ ...checks, cartPriceTooLow: cartPriceTooLow || checks.cartPriceTooLow }),
    /** An offer on the cart doesn't allow the chosen way to pay. */
    getLoyaltyPaymentErrorMessages: (): CheckoutError[] =>
      refused
        ? [
            {
              messageId: '',
              hasError: true,
              message: getEvaluationResultMessage({
                evaluationResult: refused,
                incentiveType: LoyaltyPromotionType.OFFER,
                cartEntries,
                formatters,
              }),
            },
          ]
        : [],
  };
}
