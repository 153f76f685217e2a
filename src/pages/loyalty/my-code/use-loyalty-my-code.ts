import { useFeatureLoyaltyMyCodeContentQuery } from '@/generated/sanity-graphql';

/** The words around the code. What is known already shows while they are asked for again. */
export function useLoyaltyMyCode() {
  const { data, loading } = useFeatureLoyaltyMyCodeContentQuery({
    variables: { featureMyCodeId: 'my-code-singleton' },
    fetchPolicy: 'cache-and-network',
  });
  return { data: data?.MyCode, loading };
}
