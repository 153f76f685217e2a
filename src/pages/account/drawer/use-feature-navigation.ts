import { useFeatureNavigationQuery } from '@/generated/sanity-graphql';

/** Which pages of the content service the menu lists. */
export function useFeatureNavigation() {
  const { data, loading } = useFeatureNavigationQuery({
    variables: { featureNavigationId: 'feature-navigation-singleton' },
  });
  return {
    aboutMenuEntries: data?.FeatureNavigation?.navigationMobile?.aboutMenuEntries ?? null,
    featureNavigationLoading: loading,
  };
}
