import { appVersion, runtimeVersion } from '@/platform/app-info';
import { updateId } from '@/platform/app-info/update';
import { getDeviceId, getDeviceIdAsync } from '@/utils/device-id';
import { platform, region, sanityDataset } from '@/utils/environment';
import { deepEqual } from '@/utils/equality';
import { loadLanguage } from '@/utils/intl/load-language';
import { isRecord, readStored, StorageKeys, WebLocalStorage } from '@/utils/local-storage';
import { logger } from '@/utils/logger';
import { startTrace } from '@/utils/performance/trace-lite';
import { TraceName } from '@/utils/performance/trace-names';

import {
  configurePlatformClient,
  hasConfigurationFailed,
  isLaunchDarklyReadyDeferred,
  ldClient,
} from './client';
import {
  staticLDContextUserAttrs,
  staticLDFlags,
  type FlagContext,
  type FlagMap,
} from './static-flags';

export { staticLDContextUserAttrs, staticLDFlags };

export interface ContextChange {
  /** The flags read after the change; absent when nothing changed or the change failed. */
  newFlags?: FlagMap;
  userAttributes: FlagContext;
}

export const getSanityDatasetAttribute = () => `${sanityDataset()}_${region.toLowerCase()}`;

function createBaseLDContext(): FlagContext {
  return normalizeUserAttributes({
    kind: 'user',
    anonymous: true,
    otaUpdateId: updateId ?? '',
    appFlowBuildId: updateId ?? '',
    appShellVersion: runtimeVersion,
    appVersion,
    country: region,
    device_id: getDeviceId(),
    host: 'NATIVE_APP',
    language: loadLanguage(),
    mobileOS: 'android',
    platform: platform(),
    sanityDataset: getSanityDatasetAttribute(),
    userClient: 'ANDROID',
  });
}

function trimTexts(attributes: FlagContext): FlagContext {
  return Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => {
      if (typeof value === 'string') return [name, value.trim()];
      return [name, isRecord(value) ? trimTexts(value) : value];
    }),
  );
}

function normalizeUserAttributes(attributes: FlagContext): FlagContext {
  const { email, ...rest } = trimTexts(attributes);
  return email ? { ...rest, email: String(email).toLowerCase() } : rest;
}

/** Nested records merge key by key; an attribute given without a value leaves what there was. */
function mergeAttributes(base: FlagContext, over: FlagContext): FlagContext {
  const merged = { ...base };
  for (const [name, value] of Object.entries(over)) {
    if (value === undefined) continue;
    const before = merged[name];
    merged[name] = isRecord(before) && isRecord(value) ? mergeAttributes(before, value) : value;
  }
  return merged;
}

/** Version attributes are always those of the running app, never of the last run. */
export function omitSomeCachedAttributes(attributes: FlagContext): FlagContext {
  const outdated = new Set(['appFlowBuildId', 'appShellVersion', 'otaUpdateId', 'appVersion']);
  return Object.fromEntries(
    Object.entries(attributes).filter(
      ([name]) => !outdated.has(name) && !name.startsWith('custom'),
    ),
  );
}

export function getDiffFromBaseLDContext(base: FlagContext, attributes: FlagContext): FlagContext {
  return Object.fromEntries(
    Object.entries(attributes).filter(([name, value]) => !Object.is(base[name], value)),
  );
}

export async function getAllLDFlags(): Promise<FlagMap> {
  await isLaunchDarklyReadyDeferred.promise;
  const flags = await ldClient.current.allFlags();
  staticLDFlags.current = flags;
  WebLocalStorage.setItem(StorageKeys.LAUNCH_DARKLY_FLAGS, flags);
  return flags;
}

export async function initLaunchDarklyAndGetAllFlags(): Promise<FlagMap> {
  try {
    await getDeviceIdAsync();
    await WebLocalStorage.sync();
    const stored = readStored(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES, isRecord, {});
    const context = mergeAttributes(createBaseLDContext(), omitSomeCachedAttributes(stored));
    staticLDContextUserAttrs.current = context;

    const trace = startTrace(TraceName.APP_START_INIT_LAUNCHDARKLY);
    await configurePlatformClient(context);
    const flags = await getAllLDFlags();
    staticLDFlags.isLoadedFromServer = true;
    void trace?.stop();
    return flags;
  } catch (error) {
    hasConfigurationFailed.resolve('failed');
    throw error;
  }
}

const FIRST_RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

/** After a start without the flag service: settles when it is reached at last. */
export async function keepAskingForFlags(): Promise<void> {
  for (let wait = FIRST_RETRY_MS; ; wait = Math.min(2 * wait, LONGEST_RETRY_MS)) {
    await new Promise((resolve) => setTimeout(resolve, wait));
    const context = staticLDContextUserAttrs.current;
    try {
      await configurePlatformClient(context);
      // The guest may have signed in meanwhile, or chosen a restaurant.
      const latest = staticLDContextUserAttrs.current;
      if (latest !== context) await ldClient.current.identify(latest);
      await getAllLDFlags();
      staticLDFlags.isLoadedFromServer = true;
      return;
    } catch {
      // Until the next try, the flags are those of the last run, or the defaults.
    }
  }
}

async function updateUserWithAttributes(context: FlagContext): Promise<ContextChange> {
  const difference = getDiffFromBaseLDContext(createBaseLDContext(), context);
  WebLocalStorage.setItem(StorageKeys.LAUNCH_DARKLY_USER_ATTRIBUTES, difference);
  staticLDContextUserAttrs.current = context;
  try {
    const state = await Promise.race([
      isLaunchDarklyReadyDeferred.promise,
      hasConfigurationFailed.promise,
    ]);
    if (state === 'failed') return { userAttributes: context };
    await ldClient.current.identify(context);
    return { newFlags: await getAllLDFlags(), userAttributes: context };
  } catch (error) {
    logger.error({ error, message: 'Error updating user with LaunchDarkly attributes' });
    return { userAttributes: context };
  }
}

/** Tells the flag service what is new about the guest; always settles. */
export async function updateLDUserCore(attributes: FlagContext): Promise<ContextChange> {
  const current = staticLDContextUserAttrs.current;
  const context = mergeAttributes(current, normalizeUserAttributes(attributes));
  if (deepEqual(context, current)) return { userAttributes: context };
  return updateUserWithAttributes(context);
}

/** Back to an unknown guest, at sign-out. */
export const clearLDUserCore = (): Promise<ContextChange> =>
  updateUserWithAttributes(createBaseLDContext());
