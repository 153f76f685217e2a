import { renderHook } from '@testing-library/react-native';

import { useGetFeatureExternalCampaignBySlugQuery } from '@/generated/sanity-graphql';

import { useGetExternalCampaignBySlug } from './use-get-external-campaign-by-slug';

jest.mock('@/generated/sanity-graphql', () => ({
  useGetFeatureExternalCampaignBySlugQuery: jest.fn(),
}));

test.each([
  ['https://velkaro.example/match-day//', 'https://velkaro.example/match-day'],
  [null, ''],
])('a campaign’s address ends without a slash: %s', (externalUrl, expected) => {
  jest.mocked(useGetFeatureExternalCampaignBySlugQuery).mockReturnValue({
    data: { allFeatureExternalCampaigns: [{ externalUrl }] },
    loading: false,
  } as never);
  const { result } = renderHook(() => useGetExternalCampaignBySlug({ slug: 'match-day' }));
  expect(result.current.campaign?.externalUrl).toBe(expected);
});
