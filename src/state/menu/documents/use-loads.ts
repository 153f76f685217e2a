import type { ErrorLike } from '@apollo/client';
import { useState } from 'react';

import type { QueryAnswer } from '@/remote/graphql/query-hooks';
import { deepEqual } from '@/utils/equality';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

export interface Load<Data> {
  isLoading: boolean;
  /** The last good answer. */
  data?: Data;
  /** Of the last try. */
  error?: ErrorLike;
}

/** An answer without a menu is as good as none. */
const NO_MENU = new Error('The answer has no menu');
const isEmpty = (data: object | undefined) =>
  data !== undefined && Object.values(data).every((menu) => menu === null);

/**
 * Keeps each answer under what it was asked for, so that a late one can't show in another's place.
 * The function loads anew, or only if there is no answer yet.
 */
export function useLoads<Data extends object>() {
  const [loads, setLoads] = useState<Partial<Record<string, Load<Data>>>>({});
  const change = (key: string, next: (held: Load<Data> | undefined) => Load<Data>) =>
    setLoads((held) => ({ ...held, [key]: next(held[key]) }));

  const load = useStableCallback(
    async (
      key: string,
      ask: () => Promise<QueryAnswer<Data>>,
      { forceRefresh = false }: { forceRefresh?: boolean } = {},
    ): Promise<void> => {
      if (!forceRefresh && loads[key]?.data) return;
      change(key, (held) => ({ data: held?.data, isLoading: true }));
      const { data, error = isEmpty(data) ? NO_MENU : undefined } = await ask();
      change(key, (held) => ({
        // The same content stays the same object, so nothing is drawn anew.
        data: error || deepEqual(held?.data, data) ? held?.data : data,
        error,
        isLoading: false,
      }));
    },
  );
  return [loads, load] as const;
}
