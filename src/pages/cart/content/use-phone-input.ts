import { useRef } from 'react';
import { Dimensions, type ScrollView, type TextInput } from 'react-native';

import { AFTER_DIALOG_MS } from '@/platform/keyboard/after-dialog';

/** Brings the phone number's field into sight, and opens the keyboard on it. */
export function usePhoneInput() {
  const scrollViewRef = useRef<ScrollView>(null);
  const phoneNumberInputRef = useRef<TextInput>(null);
  const showPhoneInput = (): void => {
    const input = phoneNumberInputRef.current;
    // A pickup has no such field.
    input?.measure((_x, _y, _width, _height, _pageX, pageY) => {
      const y = pageY > 0 ? pageY : Dimensions.get('window').height - Math.abs(pageY);
      scrollViewRef.current?.scrollTo({ y, animated: true });
      setTimeout(() => {
        input.blur();
        input.focus();
      }, AFTER_DIALOG_MS);
    });
  };
  return { scrollViewRef, phoneNumberInputRef, showPhoneInput };
}
