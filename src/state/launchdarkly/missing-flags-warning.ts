import { logger } from '@/utils/logger';

import { staticLDFlags } from './static-flags';

const WARN_AFTER_MS = 5000;

let isTimerStarted = false;
let hasWarned = false;
const defaultsUsed: Record<string, unknown> = {};
let snapshot: Record<string, unknown> = {};

/** Collects flags that were read without a value, for one warning a run. */
export function noteMissingFlag({
  key,
  defaultValue,
  storeFlagsLength,
  flagsLoadStatus,
  areFlagsFullyLoaded,
}: {
  key: string;
  defaultValue: unknown;
  storeFlagsLength: number;
  flagsLoadStatus: string;
  areFlagsFullyLoaded: boolean;
}): void {
  if (hasWarned) return;
  try {
    defaultsUsed[key] = defaultValue;
    snapshot = {
      undefinedFlagsAndDefaultsUsed: defaultsUsed,
      storeFlagsLength,
      staticFlagsLength: staticLDFlags.current ? Object.keys(staticLDFlags.current).length : -1,
      flagsLoadStatus,
      areFlagsFullyLoaded,
    };
    if (isTimerStarted) return;
    isTimerStarted = true;
    setTimeout(warn, WARN_AFTER_MS);
  } catch (error) {
    logger.error({ error, message: 'Error logging safe defaults warning' });
  }
}

function warn() {
  hasWarned = true;
  logger.warn({
    message: `${Object.keys(defaultsUsed).length} flag(s) are not defined from LD. (No LD cache? Used before loaded? LD failed? Missing in LD UI?). Using safe defaults for these.`,
    isUndefinedFlagError: true,
    undefinedFlagsData: snapshot,
  });
}
