import { useGetFeatureExternalCampaignBySlugQuery } from '@/generated/sanity-graphql';

/** The campaign of that name, asked anew each time: it may have ended since. */
export function useGetExternalCampaignBySlug({ slug }: { slug: string | undefined }) {
  const { data, loading } = useGetFeatureExternalCampaignBySlugQuery({
    variables: { slug: slug ?? '' },
    skip: !slug,
    fetchPolicy: 'network-only',
  });
  const found = data?.allFeatureExternalCampaigns?.[0];
  const externalUrl = (found?.externalUrl ?? '').replace(/\/+$/, '');
  const campaign = found ? { ...found, externalUrl } : null;
  return { campaign, isLoading: loading };
}
