import { AppState } from 'react-native';

/** Calls the listener with "active" when the app comes to the front, else with its other state. */
export function onAppStateChange(listener: (state: string) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

export const currentAppState = (): string => AppState.currentState;
