import { useEffect, useRef } from 'react';

import { getStaticPathname } from '@/utils/route-path-keeper';

import { startTrace, type LiteTrace } from './trace-lite';

const UUID = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/g;

/** One name for all orders, prices and counts: what differs between guests is masked. */
export function getLoadingTraceName(path: string, type: string, name: string): string {
  return `loading_"${path}"_${type}_"${name.trim()}"`
    .replace(UUID, '{UUID}')
    .replace(/\d+\.\d{0,2}/g, '{MONEY}')
    .replace(/\d+/g, '{#}');
}

/** Measures how long a button shows its loading state. */
export function useTraceLoading({
  name,
  isLoading,
  type = 'btn',
}: {
  name: string;
  isLoading: boolean;
  type?: string;
}): void {
  'use no memo';
  const held = useRef<LiteTrace | undefined>(undefined);

  useEffect(() => {
    if (!name) return;
    if (!isLoading || held.current) {
      void held.current?.stop();
      held.current = undefined;
      return;
    }
    held.current = startTrace(getLoadingTraceName(getStaticPathname(), type, name));
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- a new label ends no trace
  }, [isLoading]);

  useEffect(() => () => void held.current?.stop(), []);
}
