import { useKeyboardState } from 'react-native-keyboard-controller';

/**
 * How much of the screen the keyboard covers, in px; 0 while it is closed. React Native's own events
 * don't tell of a keyboard that belongs to a dialog.
 */
export const useKeyboardHeight = (): number => useKeyboardState(({ height }) => height);
