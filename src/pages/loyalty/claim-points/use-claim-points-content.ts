import {
  useFeatureLoyaltyClaimPointsContentQuery,
  type FeatureLoyaltyClaimPointsContentQuery,
} from '@/generated/sanity-graphql';

export type ClaimPointsContent = NonNullable<
  FeatureLoyaltyClaimPointsContentQuery['ClaimPointsUI']
>;

const variables = { featureClaimPointsUIId: 'claim-points-ui-singleton' };

/** What the editors say on the way from a receipt to its points. */
export function useLoyaltyClaimPoints() {
  const { data, loading, refetch } = useFeatureLoyaltyClaimPointsContentQuery({
    variables,
    fetchPolicy: 'cache-and-network',
  });
  return { data: data?.ClaimPointsUI ?? undefined, loading, refetch };
}
