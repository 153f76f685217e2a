import { useEffect, useState } from 'react';

import type { GatewayLine } from '@/state/cart/hydration/merge';
import { wantedLines } from '@/state/cart/wanted-lines';
import { selectors, useAppSelector } from '@/state/global-state';
import { ItemAvailabilityStatus } from '@/state/menu/menu-object-types';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';
import { useStoreContext } from '@/state/store';
import { useDeepMemo } from '@/utils/hooks/use-deep-memo';
import { logger } from '@/utils/logger';

import { useMapToFrontendCartEntry, type MappedLine } from './map-to-cart-entry';

export type ReorderEntriesMap = Readonly<Record<string, MappedLine>>;
const NOTHING_KNOWN: ReorderEntriesMap = {};

/**
 * What saved lines would be in the cart now, by `lineId`, and whether the restaurant has them. It
 * goes by the cart too, which takes only so many of a product.
 */
export function useReorderEntries(given: readonly GatewayLine[]) {
  const lines = useDeepMemo(given);
  const mapToCartEntry = useMapToFrontendCartEntry();
  const cart = useAppSelector(({ ordering }) => ordering.cart);
  const menu = useRestaurantMenu();
  const incentiveIds = useAppSelector(selectors.loyalty.selectIncentivesIds);
  const { noStoreSelected } = useStoreContext();
  const isMenuReady = menu.arePricesSettled || noStoreSelected;
  const [checked, setChecked] = useState({ lines: undefined as unknown, map: NOTHING_KNOWN });

  useEffect(() => {
    if (!isMenuReady || lines.length === 0) return;
    // Only what the newest cart, menu and offers say counts.
    let isNewest = true;
    const inCart = wantedLines(cart).map((line) => ({
      _id: '_id' in line ? line._id : line.id,
      lineId: line.cartId,
      quantity: line.quantity,
    })) as unknown as GatewayLine[];
    Promise.all(
      lines.map(async (line) => [line.lineId, await mapToCartEntry(line, inCart)] as const),
    ).then(
      (entries) => {
        if (isNewest) setChecked({ lines, map: Object.fromEntries(entries) });
      },
      (error: unknown) => {
        logger.warn({ error, message: 'Error checking lines to order again' });
        if (isNewest) setChecked({ lines, map: NOTHING_KNOWN });
      },
    );
    return () => {
      isNewest = false;
    };
  }, [lines, cart, menu, incentiveIds, isMenuReady, mapToCartEntry]);

  const isChecked = checked.lines === lines;
  const reorderEntriesMap = isChecked ? checked.map : NOTHING_KNOWN;
  return {
    reorderEntriesMap,
    checkingAvailability: !isChecked && lines.length > 0,
    hasSomeAvailableEntry: Object.values(reorderEntriesMap).some(
      ({ status }) => status === ItemAvailabilityStatus.AVAILABLE,
    ),
  };
}
