import { useFeatureLoyaltyUiQuery } from '@/generated/sanity-graphql';

export const FEATURE_LOYALTY_UI_SINGLETON = 'feature-loyalty-ui-singleton';

/** The logos of the loyalty programme. */
export function useFeatureLoyaltyUi() {
  const { data, loading } = useFeatureLoyaltyUiQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
  });
  return { featureLoyaltyUi: data?.LoyaltyUI ?? null, featureLoyaltyUiLoading: loading };
}
