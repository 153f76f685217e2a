/** Android hears gestures in a modal only below a root of its own; a browser needs none. */
export { View as GestureRoot } from 'react-native';
