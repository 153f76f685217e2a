import { useEffect, useState } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway';
import type { CartEntry } from '@/state/cart/cart-entry';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { useMenuOptionsContext } from '@/state/menu/documents/menu-options-context';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/state/menu/menu-object-helpers';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { useStoreContext } from '@/state/store';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { logger } from '@/utils/logger';

import { getUnavailableItemsFromServerOrder, uniteLines } from './unavailable-entries';
import { useUnifiedMenuCheck } from './use-unified-menu-check';

const NONE: readonly CartEntry[] = [];

interface Options {
  cartEntries: readonly CartEntry[];
  serverOrder: OrderFragment | null | undefined;
  isStoreChangeHydrationInProgress?: boolean;
}

/** By the older menu, whose products are fetched one by one. */
function useNotInDocuments(cartEntries: readonly CartEntry[]): readonly CartEntry[] {
  const { isMenuLoading } = useMainMenuContext();
  const { prices } = useStoreContext();
  const { checkItemAvailability } = useMenuOptionsContext();
  const [missing, setMissing] = useState<ReadonlySet<string>>(new Set());
  const checked = isMenuLoading || !prices ? NONE : cartEntries;

  useEffect(() => {
    if (checked.length === 0) return undefined;
    let isOutdated = false;
    const isMissing = async (entry: CartEntry) => {
      const id = maybeMapCartEntryToMenuObjectIdentifier(entry);
      if (!id) return false;
      const { availabilityStatus } = await checkItemAvailability(id);
      return availabilityStatus !== ItemAvailabilityStatus.AVAILABLE;
    };
    Promise.all(checked.map(isMissing)).then(
      (verdicts) => {
        if (isOutdated) return;
        setMissing(new Set(checked.filter((_, at) => verdicts[at]).map(({ cartId }) => cartId)));
      },
      // What was known stays.
      (error: unknown) => logger.warn({ error, message: 'The cart could not be checked' }),
    );
    return () => {
      isOutdated = true;
    };
  }, [checked, checkItemAvailability]);

  return missing.size > 0 ? checked.filter(({ cartId }) => missing.has(cartId)) : NONE;
}

/**
 * The lines that the chosen restaurant can't make, as the priced order and the menu say. A line that
 * has left the cart is no longer among them, unless somebody has put it there.
 */
export function useUnavailableCartEntries({
  cartEntries,
  serverOrder,
  isStoreChangeHydrationInProgress = false,
}: Options) {
  const isUnified = useEnableUnifiedMenu();
  const [given, setGiven] = useState<{
    entries: readonly CartEntry[];
    /** What this order reports has been seen to. */
    order?: OrderFragment | null;
  }>({ entries: NONE });

  const isChecked = Boolean(serverOrder) && !isStoreChangeHydrationInProgress;
  const findUnsold = useUnifiedMenuCheck();
  const notInUnifiedMenu = isChecked && isUnified ? (findUnsold?.(cartEntries) ?? NONE) : NONE;
  const notInDocuments = useNotInDocuments(isChecked && !isUnified ? cartEntries : NONE);
  const isReportNew = isChecked && given.order !== serverOrder;
  const reported = isReportNew
    ? getUnavailableItemsFromServerOrder({ cartEntries, serverOrder })
    : NONE;
  const fromServer = uniteLines(reported, given.entries);

  const setUnavailableCartEntries = useStableCallback(
    (next: CartEntry[] | ((before: CartEntry[]) => CartEntry[])): void =>
      setGiven({
        entries: typeof next === 'function' ? next(fromServer) : next,
        order: serverOrder,
      }),
  );

  // The same list while nothing changes: the context's readers render again for a new one.
  const unavailableCartEntries = useMemoAll(
    uniteLines(fromServer, notInUnifiedMenu, notInDocuments),
  );
  return { unavailableCartEntries, setUnavailableCartEntries };
}
