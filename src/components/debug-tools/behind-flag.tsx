import { lazy, Suspense, type ComponentType } from 'react';

import { useFlag, type LaunchDarklyFlag } from '@/state/launchdarkly';

type Tools = typeof import('./tools');

type Switch = (typeof LaunchDarklyFlag)[
  'ENABLE_DEBUG_TOOL' | 'ENABLE_INTERNAL_DIAGNOSTIC_TOOLS' | 'ENABLE_PRICE_MISMATCH_INTERNAL_ONLY'];

/** A tool for testers within a guest's screen: it loads only for those who have it switched on. */
export function behindFlag<Props extends object>(
  flag: Switch,
  pick: (tools: Tools) => ComponentType<Props>,
) {
  const Tool = lazy(async () => ({ default: pick(await import('./tools')) }));
  return function BehindFlag(props: Props) {
    if (!useFlag(flag)) return null;
    return (
      <Suspense>
        <Tool {...props} />
      </Suspense>
    );
  };
}
