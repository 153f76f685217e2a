import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { adaptToOlderMenu, isOfUnifiedMenu } from '@/state/cart/hydration/adapt-to-older-menu';
import { useFetchCombo } from '@/state/cart/hydration/use-fetch-combo';
import { readCartEntries } from '@/state/cart/operations/lines';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

/** A restaurant with the older menu can't price or change the unified menu's lines as they are. */
export function useLinesOfOlderMenu(): void {
  const dispatch = useAppDispatch();
  const isUnified = useEnableUnifiedMenu();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const fetchCombo = useFetchCombo();
  // What failed on one page is tried again on the next.
  const pathname = usePathname();

  const adapt = useStableCallback(async () => {
    const lines = readCartEntries().filter(isOfUnifiedMenu);
    if (lines.length === 0) return;
    const adapted = await adaptToOlderMenu(lines, fetchCombo);
    // A line that was changed meanwhile has its own turn.
    const current = new Set(readCartEntries());
    const unchanged = adapted.filter((_, at) => current.has(lines[at]!));
    if (unchanged.length > 0) dispatch(actions.ordering.replaceCartEntries(unchanged));
  });

  useEffect(() => {
    if (isUnified) return;
    adapt().catch((error: unknown) =>
      logger.warn({ error, message: 'Lines could not be made fit for the older menu' }),
    );
  }, [isUnified, cartEntries, pathname, adapt]);
}
