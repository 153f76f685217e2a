import type { AccessibilityActionEvent } from 'react-native';

export interface HandledAccessibilityAction {
  name: string;
  label?: string;
  handler: (event: AccessibilityActionEvent) => void;
}

/** Declares actions of a screen reader, and runs the one that it asks for. */
export function useHandledAccessibilityActions(actions: readonly HandledAccessibilityAction[]) {
  const declared = actions.map(({ name, label }) => ({ name, label }));
  const handlers = new Map(actions.map(({ name, handler }) => [name, handler]));
  const handle = (event: AccessibilityActionEvent) =>
    handlers.get(event.nativeEvent.actionName)?.(event);
  return [declared, handle] as const;
}
