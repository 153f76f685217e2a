import { useState } from 'react';

import type { TextInputProps } from '@/components/common/text-input';
import { TextInputMask } from '@/components/common/text-input-mask';

import { loyaltyMirelCardNumberMask } from '../card-form/masks';

interface Props extends Pick<TextInputProps, 'errorMessage' | 'testID' | 'isDisabled'> {
  label: string;
  /** Digits only. */
  value: string;
  onChange: (text: string) => void;
  /** The newer checkout shows how the number looks. */
  hasPlaceholder?: boolean;
}

/** Takes the sixteen digits of a gift card, in the groups in which they stand on it. */
export function AddGiftCardInput({ value, onChange, hasPlaceholder = false, ...input }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <TextInputMask
      {...input}
      required
      value={value}
      mask={loyaltyMirelCardNumberMask}
      onChangeText={(text) => onChange(text)}
      keyboardType="numeric"
      placeholder={hasPlaceholder && !hasFocus ? '0000 0000 0000 0000' : ''}
      placeholderTextColor="token.text-disabled"
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    />
  );
}

/** In the groups in which the number stands on the card. */
export const formatGiftCardNumber = (number: string): string =>
  number.replaceAll(/(.{4})(?=.)/g, '$1 ');
