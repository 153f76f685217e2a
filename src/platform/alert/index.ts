import { Alert } from 'react-native';

export interface AlertButton {
  text: string;
  onPress?: () => void;
}

export interface AlertOptions {
  title: string;
  message?: string;
  buttons: readonly AlertButton[];
}

/** A system alert that only its buttons close. It shows even when nothing of the app renders. */
export function showAlert({ title, message, buttons }: AlertOptions): void {
  Alert.alert(title, message, [...buttons], { cancelable: false });
}
