import { useState } from 'react';

import { TextInput, type TextInputProps } from '@/components/common/text-input';
import { TextInputMask } from '@/components/common/text-input-mask';
import { Icon, type IconVariant } from '@/ruv/components/icon';
import type { PaymentValues } from '@/state/payment/card-values';
import { CardTypes } from '@/state/payment/payment-kinds';

import { creditCardNumberMask, expiryMask, shortenYear } from './masks';
import type { CardTextField, ChangeCardField } from './use-card-form';
import type { PaymentFormErrors } from './validation';

export interface CardFormProps {
  paymentValues: PaymentValues;
  errors: PaymentFormErrors;
  onChange: ChangeCardField;
  /** The guest goes on to another field. */
  onLeave?: (field: CardTextField) => void;
}

interface FieldProps extends CardFormProps, Omit<TextInputProps, 'onChange'> {
  label: string;
  /** Shows until the guest begins to type. */
  placeholder?: string;
  /** Shows from then on, while nothing is typed. */
  focusedPlaceholder?: string;
}

/** Nobody is told that a field is wrong who hasn't come to it yet. */
function useField(
  field: CardTextField,
  { paymentValues, errors, onLeave, placeholder = '', focusedPlaceholder = '' }: FieldProps,
) {
  const [hasFocus, setHasFocus] = useState(false);
  const [wasLeft, setWasLeft] = useState(paymentValues[field] !== '');
  const error = (field === 'cardNumber' && errors.cardType) || errors[field];
  return {
    testID: field,
    required: true,
    placeholder: hasFocus ? focusedPlaceholder : placeholder,
    // An example must not look like what was typed.
    placeholderTextColor: 'token.text-disabled',
    errorMessage: wasLeft || errors.didAttemptSubmit ? error : '',
    onFocus: () => setHasFocus(true),
    onBlur: () => {
      setHasFocus(false);
      setWasLeft(true);
      onLeave?.(field);
    },
  };
}

const BRAND_ICONS: Partial<Record<CardTypes, IconVariant>> = {
  [CardTypes.AMEX]: 'amex',
  [CardTypes.DISCOVER]: 'discover',
  [CardTypes.DINERS_CLUB]: 'diners',
  [CardTypes.JCB]: 'jcb',
  [CardTypes.MASTERCARD]: 'mastercard',
  [CardTypes.VISA]: 'visa',
};

export function CardNumberField({
  emptyIcon,
  ...props
}: FieldProps & { /** Stands where the brand will. */ emptyIcon?: IconVariant }) {
  const field = useField('cardNumber', props);
  const { paymentValues, errors: _errors, onChange, onLeave: _onLeave, ...input } = props;
  const { cardNumber, cardType, isCardNumberValid } = paymentValues;
  const icon = (isCardNumberValid && cardType && BRAND_ICONS[cardType]) || emptyIcon;
  return (
    <TextInputMask
      {...input}
      {...field}
      value={cardNumber}
      mask={creditCardNumberMask}
      onChangeText={(text) => onChange('cardNumber', text)}
      keyboardType="numeric"
      autoComplete="cc-number"
      endIcon={icon ? <Icon variant={icon} size="lg" aria-hidden /> : null}
    />
  );
}

export function ExpiryField(props: FieldProps) {
  const field = useField('expiry', props);
  const { paymentValues, errors: _errors, onChange, onLeave: _onLeave, ...input } = props;
  return (
    <TextInputMask
      {...input}
      {...field}
      value={paymentValues.expiry}
      mask={expiryMask}
      readText={shortenYear}
      onChangeText={(text) => onChange('expiry', text)}
      keyboardType="numeric"
      autoComplete="cc-exp"
    />
  );
}

export function SecurityCodeField(props: FieldProps) {
  const field = useField('cvv', props);
  const { paymentValues, errors: _errors, onChange, onLeave: _onLeave, ...input } = props;
  return (
    <TextInput
      {...input}
      {...field}
      value={paymentValues.cvv}
      onChangeText={(text) => onChange('cvv', text)}
      maxLength={4}
      keyboardType="numeric"
      autoComplete="cc-csc"
    />
  );
}

export function NameOnCardField({ focusedPlaceholder, ...props }: FieldProps) {
  const field = useField('nameOnCard', { ...props, focusedPlaceholder });
  const { paymentValues, errors, onChange, onLeave: _onLeave, ...input } = props;
  return (
    <TextInput
      {...input}
      {...field}
      errorMessage={errors.nameOnCard}
      value={paymentValues.nameOnCard}
      onChangeText={(text) => onChange('nameOnCard', text)}
      autoComplete="name"
      autoCapitalize="words"
    />
  );
}

export function ZipField({ focusedPlaceholder, ...props }: FieldProps) {
  const field = useField('billingZip', { ...props, focusedPlaceholder });
  const { paymentValues, errors: _errors, onChange, onLeave: _onLeave, ...input } = props;
  return (
    <TextInput
      {...input}
      {...field}
      value={paymentValues.billingZip}
      onChangeText={(text) => onChange('billingZip', text)}
      maxLength={10}
      autoComplete="postal-code"
      autoCapitalize="characters"
    />
  );
}
