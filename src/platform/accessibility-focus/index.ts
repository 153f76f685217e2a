import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves the screen reader to an element and what it holds. */
export function focusContent(element: HostInstance): void {
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');
}
