import { useFeatureAccountFormQuery } from '@/generated/sanity-graphql';

export function useFeatureAccountForm() {
  const { data, loading } = useFeatureAccountFormQuery({
    variables: { featureAccountFormId: 'feature-account-form-singleton' },
  });
  return {
    featureAccountForm: data?.FeatureAccountForm ?? null,
    featureAccountFormLoading: loading,
  };
}
