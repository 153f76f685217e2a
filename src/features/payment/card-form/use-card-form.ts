import { useState } from 'react';

import { useAuthContext } from '@/state/auth';
import { selectors, useAppSelector } from '@/state/global-state';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import {
  initialPaymentState,
  mapDeliveryToCCFormAddress,
  testCardPaymentState,
  type PaymentFieldVariations,
  type PaymentValues,
} from '@/state/payment/card-values';

import { useAcceptedCardTypes, useCardFields } from './card-settings';
import {
  getCCFormErrors,
  initialErrorState,
  onCCFormChange,
  type PaymentFormErrors,
} from './validation';

export type ChangeCardField = (field: keyof PaymentValues, value: string) => void;
/** The fields that every card form has. */
export type CardTextField = 'cardNumber' | 'expiry' | 'cvv' | 'nameOnCard' | 'billingZip';

interface CardForm {
  values: PaymentValues;
  errors: PaymentFormErrors;
}

/** What a change of one field makes of a card form. */
export function useCardFormRules() {
  const formatMessage = useFormatMessage();
  const acceptedTypes = useAcceptedCardTypes();
  return ({ values, errors }: CardForm, ...[field, value]: Parameters<ChangeCardField>) => {
    const { state, formErrors } = onCCFormChange(
      field,
      value,
      values,
      errors,
      formatMessage,
      acceptedTypes,
    );
    return { values: state, errors: formErrors };
  };
}

/** A card form that is being filled in. It is empty again each time that it opens. */
export function useCardForm({
  isDelivery,
  hiddenFields,
}: {
  /** The card pays a delivery, whose address may be the card's, too. */
  isDelivery: boolean;
  /** What this form leaves out, whatever the deployment shows elsewhere. */
  hiddenFields?: Partial<PaymentFieldVariations>;
}) {
  const formatMessage = useFormatMessage();
  const { feCountryCode } = useLocale();
  const { user } = useAuthContext();
  const { deliveryAddress } = useAppSelector(selectors.orderDetails.selectOrderDetails);
  const isTestCardOn = useFlag(LaunchDarklyFlag.AUTO_FILL_TEST_CARD);
  const paymentFieldVariations = useCardFields();
  const change = useCardFormRules();
  const [form, setForm] = useState<CardForm>(() => ({
    values: isTestCardOn
      ? testCardPaymentState({ isDelivery, paymentFieldVariations })
      : initialPaymentState({
          isDelivery,
          deliveryAddress,
          billingCountry: feCountryCode,
          userDetailsName: user?.details?.name,
        }),
    errors: initialErrorState(),
  }));

  const onChange: ChangeCardField = (field, value) =>
    setForm((before) => {
      const { values, errors } = change(before, field, value);
      return {
        // The order may have become another while the form was open: then the box has gone.
        values:
          isDelivery && values.billingAddressSameAsDelivery
            ? { ...values, ...mapDeliveryToCCFormAddress(deliveryAddress) }
            : values,
        errors,
      };
    });

  const judge = ({ values, errors }: CardForm) =>
    getCCFormErrors(
      values,
      errors,
      formatMessage,
      { ...paymentFieldVariations, ...hiddenFields },
      feCountryCode,
    );

  /** Says what is wrong with a field, but nothing of those that the guest hasn't come to yet. */
  const onLeave = (field: CardTextField) =>
    setForm((before) => ({
      ...before,
      errors: { ...before.errors, [field]: judge(before).formErrors[field] },
    }));

  /** Whether the form can be sent. Else it shows what is wrong. */
  const validateCreditCardForm = (): boolean => {
    const { hasErrors, formErrors } = judge(form);
    setForm({ ...form, errors: { ...formErrors, didAttemptSubmit: true } });
    return !hasErrors;
  };

  return { ...form, onChange, onLeave, validateCreditCardForm };
}
