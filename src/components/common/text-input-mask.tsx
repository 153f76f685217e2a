import { useMaskedInputProps, type Mask } from 'react-native-mask-input';

import { TextInput, type TextInputProps } from './text-input';

export interface TextInputMaskProps extends Omit<TextInputProps, 'onChangeText'> {
  value?: string;
  /** Gets the text as the mask shows it first. */
  onChangeText?: (masked: string, unmasked: string, obfuscated: string) => void;
  /** Gets what was typed or filled in before the mask cuts it. */
  readText?: (text: string) => string;
  mask?: Mask;
  showObfuscatedValue?: boolean;
  placeholderFillCharacter?: string;
  obfuscationCharacter?: string;
}

/** A text field that puts the signs between the digits by itself. */
export function TextInputMask({
  value = '',
  onChangeText,
  readText = (text) => text,
  mask,
  showObfuscatedValue,
  placeholderFillCharacter,
  obfuscationCharacter,
  ...rest
}: TextInputMaskProps) {
  const masked = useMaskedInputProps({
    value,
    onChangeText,
    mask,
    showObfuscatedValue,
    placeholderFillCharacter,
    obfuscationCharacter,
  });
  return (
    <TextInput
      {...(masked as TextInputProps)}
      onChangeText={(text) => masked.onChangeText(readText(text))}
      {...rest}
    />
  );
}
