import { graphQLClient } from '@/remote/graphql/client';
import { useLocale } from '@/state/intl';

/** Texts of the content service that stay in the cache for long, in the language they came in. */
const LANGUAGE_BOUND_TYPES = ['StaticPage', 'SupportCategoryGroup', 'SupportSubcategory'];

function evictLanguageBoundContent() {
  const { cache } = graphQLClient;
  const objects = cache.extract() as Record<string, { __typename?: string } | undefined>;
  for (const [id, object] of Object.entries(objects)) {
    if (LANGUAGE_BOUND_TYPES.includes(object?.__typename ?? '')) cache.evict({ id });
  }
}

/** Applies a language and a region to the whole app. */
export function useChangeLocale({ langKey, regionKey }: { langKey: string; regionKey: string }) {
  const { setCurrentLocale, setHasShownLocaleSelector } = useLocale();
  return () => {
    setCurrentLocale(langKey, regionKey);
    setHasShownLocaleSelector();
    evictLanguageBoundContent();
  };
}
