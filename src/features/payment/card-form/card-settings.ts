import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import {
  defaultPaymentFieldVariation,
  defaultSupportedCardTypes,
} from '@/state/launchdarkly/flag-variations';
import type { PaymentFieldVariations } from '@/state/payment/card-values';
import { mapPaymentMethodCardTypes, type CardTypes } from '@/state/payment/payment-kinds';

/** Which fields a card form has in this deployment. */
export const useCardFields = (): PaymentFieldVariations =>
  useFlag(LaunchDarklyFlag.PAYMENT_FIELD_VARIATIONS) ?? defaultPaymentFieldVariation;

/** The brands that guests can pay with. */
export const useAcceptedCardTypes = (): CardTypes[] =>
  (useFlag(LaunchDarklyFlag.SUPPORTED_CARD_BRANDS_VARIATIONS) ?? defaultSupportedCardTypes).flatMap(
    (name) => mapPaymentMethodCardTypes(name) ?? [],
  );
