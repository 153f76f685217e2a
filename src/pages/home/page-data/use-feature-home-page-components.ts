import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';

import {
  useAppDownloadQuery,
  useMarketingCardGroupsQuery,
  useMarketingTileGroupsQuery,
  useRewardsSectionQuery,
  useSimpleHomePagesQuery,
} from '@/generated/sanity-graphql';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { noop } from '@/utils/noop';

import {
  FeatureHomePageComponentTypes as Kind,
  getIds,
  placeParts,
  type LoadedParts,
  type PartReference,
} from './page-parts';
import { useAlerts } from './use-alerts';

interface Answer<Data> {
  data?: Data;
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
}

/** What could not be loaded is asked for again when the guest comes back to the screen. */
export function useRefetchFailedOnFocus({ error, refetch }: Answer<unknown>): void {
  const retry = useStableCallback(() => {
    if (error) refetch().catch(noop);
  });
  useFocusEffect(useCallback(() => retry(), [retry]));
}

function useParts<Data, Part extends { _id: string }>(
  answer: Answer<Data>,
  read: (data: Data) => readonly (Part | null)[] | null | undefined,
): LoadedParts<Part> {
  useRefetchFailedOnFocus(answer);
  return { parts: answer.data && read(answer.data), isPending: answer.loading && !answer.data };
}

/** The groups of cards that were asked for anew in this run: editors change them by the day. */
let refreshedCardGroups = '';

function useMarketingCardGroups(ids: string[]) {
  const answer = useMarketingCardGroupsQuery({
    variables: { where: { _id_in: ids } },
    skip: ids.length === 0,
  });
  const wanted = ids.join();
  const refetch = useStableCallback(() => answer.refetch().catch(noop));
  useEffect(() => {
    if (!wanted || wanted === refreshedCardGroups) return;
    refreshedCardGroups = wanted;
    void refetch();
  }, [wanted, refetch]);
  return useParts(answer, (data) => data.allMarketingCardGroups);
}

const useCachedRewardsSectionQuery = withSimpleCache(useRewardsSectionQuery);

/** Loads the parts that a home page names, each kind with a request of its own. */
export function useFeatureHomePageComponents(references: readonly (PartReference | null)[]) {
  const heroIds = getIds(references, Kind.SimpleHomePage);
  const tileGroupIds = getIds(references, Kind.MarketingTileGroup);
  const rewardsId = getIds(references, Kind.RewardsSection).at(-1);
  const downloadId = getIds(references, Kind.AppDownload).at(-1);

  const heroAnswer = useSimpleHomePagesQuery({
    variables: { where: { _id_in: heroIds } },
    skip: heroIds.length === 0,
  });
  const heroes = useParts(heroAnswer, (data) => data.allSimpleHomePages);
  const alerts = useAlerts(getIds(references, Kind.Alert));
  const tileGroups = useParts(
    useMarketingTileGroupsQuery({
      variables: { where: { _id_in: tileGroupIds } },
      skip: tileGroupIds.length === 0,
    }),
    (data) => data.allMarketingTileGroups,
  );
  const cardGroups = useMarketingCardGroups(getIds(references, Kind.MarketingCardGroup));
  const rewards = useParts(
    useCachedRewardsSectionQuery({
      variables: { rewardsSectionId: rewardsId ?? '' },
      skip: !rewardsId,
    }),
    (data) => [data.RewardsSection ?? null],
  );
  const download = useParts(
    useAppDownloadQuery({ variables: { appDownloadId: downloadId ?? '' }, skip: !downloadId }),
    (data) => [data.AppDownload ?? null],
  );

  const { placed, isPending } = placeParts(references, {
    [Kind.SimpleHomePage]: heroes,
    [Kind.Alert]: alerts,
    [Kind.MarketingTileGroup]: tileGroups,
    [Kind.MarketingCardGroup]: cardGroups,
    [Kind.RewardsSection]: rewards,
    [Kind.AppDownload]: download,
  } as Record<string, LoadedParts>);
  return {
    featureHomePageComponents: placed,
    featureHomePageComponentsLoading: heroes.isPending || (isPending && placed.length === 0),
    hasHeroFailed: Boolean(heroAnswer.error) && !heroAnswer.data,
    refetchHeroes: heroAnswer.refetch,
  };
}
