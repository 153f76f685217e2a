/*
 * Reports screen views to the log shipping, through plain calls or a hook, and does nothing while
 * session sampling is disabled.
 */
import { useEffect } from 'react';

import { logShipping } from '@/platform/datadog';
import { isSessionSampleDisabled } from '@/utils/datadog/session-sample';

type Context = Record<string, unknown>;

/**
 * One shared object: a fresh default on each render would change the effect's dependencies and
 * restart the view.
 */
const NO_CONTEXT: Context = {};

export function rumWrapperStartView(key: string, name: string, context: Context = NO_CONTEXT) {
  if (!isSessionSampleDisabled) logShipping.startView(key, name, context);
}

export function rumWrapperStopView(key: string) {
  if (!isSessionSampleDisabled) logShipping.stopView(key);
}

/** Records the screen as viewed for as long as it is mounted. Key first, then name. */
export function useRumPageView(key: string, name: string, context: Context = NO_CONTEXT): void {
  useEffect(() => {
    if (isSessionSampleDisabled) return undefined;
    logShipping.startView(key, name, context, Date.now());
    return () => logShipping.stopView(key, context, Date.now());
  }, [key, name, context]);
}
