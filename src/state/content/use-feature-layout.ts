import { useFeatureLayoutQuery } from '@/generated/sanity-graphql';

const FEATURE_LAYOUT_SINGLETON = 'feature-layout-singleton';

/** Pictures that belong to no one page. */
export function useFeatureLayout() {
  const { data, loading } = useFeatureLayoutQuery({
    variables: { featureLayoutId: FEATURE_LAYOUT_SINGLETON },
  });
  return { featureLayout: data?.FeatureLayout ?? null, featureLayoutLoading: loading };
}
