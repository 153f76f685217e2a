import { useLocalSearchParams, usePathname } from 'expo-router';

/** The current route's own parameters, as texts, and its path without the query. */
export function useRoute<Params extends Record<string, string> = Record<string, string>>() {
  const params = useLocalSearchParams() as Partial<Params>;
  const pathname = usePathname();
  return { params, pathname };
}
