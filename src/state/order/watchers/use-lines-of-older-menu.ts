import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { useGetComboLazyQuery } from '@/generated/sanity-graphql';
import { adaptToOlderMenu, isOfUnifiedMenu } from '@/state/cart/hydration/adapt-to-older-menu';
import { readCartEntries } from '@/state/cart/operations/lines';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

/** A restaurant with the older menu can't price or change the unified menu's lines as they are. */
export function useLinesOfOlderMenu(): void {
  const dispatch = useAppDispatch();
  const isUnified = useEnableUnifiedMenu();
  const isDoneOnStoreChange = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const [fetchCombo] = useGetComboLazyQuery();
  // What failed on one page is tried again on the next.
  const pathname = usePathname();

  const adapt = useStableCallback(async () => {
    const lines = readCartEntries().filter(isOfUnifiedMenu);
    if (lines.length === 0) return;
    const adapted = await adaptToOlderMenu(lines, async (options) => {
      const { data, error } = await fetchCombo(options);
      if (error) throw error;
      return { data };
    });
    // A line that was changed meanwhile has its own turn.
    const current = new Set(readCartEntries());
    const unchanged = adapted.filter((_, at) => current.has(lines[at]!));
    if (unchanged.length > 0) dispatch(actions.ordering.repriceCartEntries(unchanged));
  });

  const isDue = !isUnified && !isDoneOnStoreChange;
  useEffect(() => {
    if (!isDue) return;
    adapt().catch((error: unknown) =>
      logger.warn({ error, message: 'Lines could not be made fit for the older menu' }),
    );
  }, [isDue, cartEntries, pathname, adapt]);
}
