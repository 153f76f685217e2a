import { useFeatureDisclaimersQuery } from '@/generated/sanity-graphql';

/** The legal and explanatory texts that many screens show. */
export function useFeatureDisclaimers() {
  const { data, loading } = useFeatureDisclaimersQuery({
    variables: { featureDisclaimersId: 'feature-disclaimers-singleton' },
  });
  return {
    featureDisclaimers: data?.FeatureDisclaimers ?? null,
    featureDisclaimerLoading: loading,
  };
}
