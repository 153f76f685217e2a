import type { ErrorLike } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';

import {
  PosDataServiceMode,
  usePlusDataV3LazyQuery,
  type PlusDataV3Query,
} from '@/generated/graphql-gateway';
import { withLazySimpleCache } from '@/remote/with-simple-cache';
import { useServiceModeContext } from '@/state/service-mode';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** What a till charges, in cents, by its own numbers. */
export type PriceMap = NonNullable<PlusDataV3Query['plusV3']>;
export interface PosData {
  posData: PriceMap | null;
  /** The gateway hasn't said whether there are any. */
  error?: ErrorLike;
}

interface Request {
  storeNumber?: string | null;
  isDelivery?: boolean;
  /** Asks anew although there is an answer, which counts until then, or longer if that fails. */
  forceRefresh?: boolean;
}

const useCachedPlusData = withLazySimpleCache(usePlusDataV3LazyQuery, ({ plusV3 }) =>
  Boolean(plusV3),
);
const NO_DATA: PosData = { posData: null };

/**
 * A restaurant's prices for pickup or for delivery; each is asked for once in a run, unless the
 * guest pulls to reload. A lazy one waits for `refetch`.
 */
export function usePosDataQuery({
  storeNumber,
  lazy = false,
}: {
  storeNumber?: string | null;
  lazy?: boolean;
}) {
  const { isDelivery: isDeliveryHeld } = useServiceModeContext();
  const [loadPlusData] = useCachedPlusData();
  const ownKey = `${storeNumber ?? ''}:${isDeliveryHeld}`;
  const [{ data, isLoading, loadedKey }, setState] = useState({
    data: NO_DATA,
    isLoading: false,
    loadedKey: '',
  });
  const lastRequest = useRef(0);

  const refetch = useStableCallback(async (request: Request = {}): Promise<PosData> => {
    const storeId = request.storeNumber || storeNumber;
    if (!storeId) return NO_DATA;
    const isDelivery = request.isDelivery ?? isDeliveryHeld;
    const held = request.forceRefresh && loadedKey === ownKey ? data.posData : null;
    const serviceMode = isDelivery ? PosDataServiceMode.DELIVERY : PosDataServiceMode.PICKUP;
    lastRequest.current += 1;
    const ownRequest = lastRequest.current;
    setState((before) => ({ ...before, isLoading: !held }));
    const answer = await loadPlusData({
      variables: { storeId, serviceMode },
      allowFromCache: !request.forceRefresh,
    });
    const loaded = { posData: answer.data?.plusV3 ?? held };
    // The guest may have gone on to another restaurant, whose prices count now.
    if (ownRequest === lastRequest.current) {
      setState({ data: loaded, isLoading: false, loadedKey: ownKey });
    }
    return { ...loaded, error: answer.error };
  });

  useEffect(() => {
    // oxlint-disable-next-line react/set-state-in-effect -- loading starts with the request
    if (!lazy) void refetch();
  }, [lazy, storeNumber, isDeliveryHeld, refetch]);

  // Not even for a moment does one restaurant show another's prices.
  const isOutdated = !lazy && Boolean(storeNumber) && loadedKey !== ownKey;
  return { data, isLoading: isLoading || isOutdated, refetch };
}
