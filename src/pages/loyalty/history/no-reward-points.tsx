import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { EmptyState } from '@/components/loyalty/empty-state';
import { useFeatureLoyaltyUiNoRewardQuery } from '@/generated/sanity-graphql';
import { Box } from '@/ruv/components/box';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';

function useFeaturesLoyaltyNoReward() {
  const { data, loading } = useFeatureLoyaltyUiNoRewardQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
  });
  return { data: data?.LoyaltyUI?.noRewardPoints, loading };
}

/** What the editors say to a guest who has no transactions yet. */
export function LoyaltyNoRewardPoints() {
  const { data, loading } = useFeaturesLoyaltyNoReward();
  if (data) return <EmptyState content={data} />;
  if (!loading) return null;
  return (
    <Box height="300px">
      <LoadingIndicator />
    </Box>
  );
}
