import { useGlobalSearchParams, useLocalSearchParams, usePathname } from 'expo-router';

type Texts = Record<string, string>;

/** The router makes a list of what a link names twice, over which those who read a text would fail. */
const toTexts = <Params>(given: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(given).map(([name, value]) => [
      name,
      Array.isArray(value) ? value.join() : value,
    ]),
  ) as Partial<Params>;

/** The current route's own parameters, as texts, and its path without the query. */
export function useRoute<Params extends Texts = Texts>() {
  const params = toTexts<Params>(useLocalSearchParams());
  const pathname = usePathname();
  return { params, pathname };
}

/** The parameters of the page that is open, for what lies over every page. */
export const useOpenPageParams = <Params extends Texts = Texts>() =>
  toTexts<Params>(useGlobalSearchParams());
