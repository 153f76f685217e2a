import { useNavigation } from 'expo-router';

/** Of the screen beneath this one; empty when there is none. */
export function usePreviousScreenName(): string {
  const routes = useNavigation().getState()?.routes ?? [];
  return routes.at(-2)?.name ?? '';
}
