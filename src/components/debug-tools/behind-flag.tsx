import type { ComponentType } from 'react';

import { useFlag, type LaunchDarklyFlag } from '@/state/launchdarkly';

import * as tools from './tools';

type Switch = (typeof LaunchDarklyFlag)[
  'ENABLE_DEBUG_TOOL' | 'ENABLE_INTERNAL_DIAGNOSTIC_TOOLS' | 'ENABLE_PRICE_MISMATCH_INTERNAL_ONLY'];

/** A tool for testers within a guest's screen: it is read only for those who have it switched on. */
export function behindFlag<Props extends object>(
  flag: Switch,
  pick: (all: typeof tools) => ComponentType<Props>,
) {
  return function BehindFlag(props: Props) {
    if (!useFlag(flag)) return null;
    const Tool = pick(tools);
    return <Tool {...props} />;
  };
}
