import { KeyboardAwareScrollView, KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** Keeps the field that has the focus above the keyboard. */
export const KeyboardScrollView = KeyboardAwareScrollView;
export const KeyboardAvoider = KeyboardAvoidingView;
