import { KeyboardAvoidingView, ScrollView } from 'react-native';

export const KeyboardScrollView = ScrollView;
export const KeyboardAvoider = KeyboardAvoidingView;
