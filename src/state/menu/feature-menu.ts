import { useEffect } from 'react';

import { useFeatureMenuQuery, type FeatureMenuQuery } from '@/generated/sanity-graphql';
import { withSimpleCache } from '@/remote/with-simple-cache';
import { RunningExperiments, useExperiments } from '@/state/experiments';
import { useRoute } from '@/utils/routing/use-route';

const FEATURE_MENU_ID = 'feature-menu-singleton';

const useCachedFeatureMenu = withSimpleCache(useFeatureMenuQuery);

export type FeatureMenu = NonNullable<FeatureMenuQuery['FeatureMenu']>;

/** A running experiment names another one, whose variant is the menu that this guest gets. */
export function useMenuExperimentVariantName(): string | undefined {
  const { getVariantValue, logExposure } = useExperiments();
  const { pathname } = useRoute();
  const running = getVariantValue(RunningExperiments.OngoingMenuExperiment);
  const key = running?.value;
  const isShown = Boolean(key) && running?.payload?.pathname === pathname;
  useEffect(() => {
    if (key && isShown) logExposure(key);
  }, [key, isShown, logExposure]);
  return key ? getVariantValue(key)?.value : undefined;
}

export function useMenuVariant(
  featureMenu: Pick<FeatureMenu, 'variants'> | null | undefined,
): { variantName: string; menuVariantId: string } | undefined {
  const variantName = useMenuExperimentVariantName();
  if (!variantName) return undefined;
  const variant = featureMenu?.variants?.find(({ key }) => key?.current === variantName);
  const menuVariantId = variant?.menuVariantReference?._id;
  return menuVariantId ? { variantName, menuVariantId } : undefined;
}

/** Which menu is shown, and what is offered beside it. */
export function useFeatureMenu(): {
  menuId: string;
  featureMenu: FeatureMenu | null;
  featureMenuLoading: boolean;
  /** Asks again after a failure. */
  refetchFeatureMenu: () => Promise<unknown>;
} {
  const { data, loading, refetch } = useCachedFeatureMenu({
    variables: { featureMenuId: FEATURE_MENU_ID },
  });
  const featureMenu = data?.FeatureMenu ?? null;
  const variant = useMenuVariant(featureMenu);
  const menuId = variant?.menuVariantId || featureMenu?.defaultMenu?._id || '';
  return { menuId, featureMenu, featureMenuLoading: loading, refetchFeatureMenu: refetch };
}
