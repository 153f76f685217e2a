import { createContext, useCallback, useContext, useEffect, useState, type ReactNode } from 'react';

import { isProduction } from '@/utils/environment';
import { deepEqual } from '@/utils/equality';
import { getName } from '@/utils/get-name';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

import { addLDChangeListener } from './client';
import {
  clearLDUserCore,
  getAllLDFlags,
  getSanityDatasetAttribute,
  initLaunchDarklyAndGetAllFlags,
  keepAskingForFlags,
  staticLDContextUserAttrs,
  staticLDFlags,
  updateLDUserCore,
} from './core';
import defaultFlagValues from './default-flag-values';
import type { FlagValue } from './flag-value';
import { LaunchDarklyFlag, type LaunchDarklyFlagKey } from './flags';
import type { FlagContext, FlagMap } from './static-flags';
import { noteMissingFlag } from './missing-flags-warning';

export { LaunchDarklyFlag, staticLDFlags };
export type { FlagValue, LaunchDarklyFlagKey };

/** Started as soon as this module loads: start-up waits for it, within limits. */
export const initLaunchDarklyAndGetAllFlagsPromise = initLaunchDarklyAndGetAllFlags();
initLaunchDarklyAndGetAllFlagsPromise.catch(noop);

export enum FlagsLoadStatus {
  Cache = 'cache',
  Network = 'network',
  SafeDefaults = 'safe-defaults',
  Loading = 'loading',
}

/** The fields of the selected restaurant by which flags can be targeted. */
export interface FlagStore {
  number?: string | null;
  franchiseGroupName?: string | null;
  vatNumber?: string | null;
  pos?: { vendor?: string | null } | null;
  physicalAddress?: {
    city?: string | null;
    country?: string | null;
    postalCode?: string | null;
    stateProvince?: string | null;
    stateProvinceShort?: string | null;
  } | null;
}

export interface FlagUser {
  cognitoId: string;
  details?: { name?: string | null; email?: string | null } | null;
}

interface FlagState {
  flags: FlagMap;
  areFlagsFullyLoaded: boolean;
  flagsLoadStatus: FlagsLoadStatus;
  ldUserIsAuthenticated: boolean;
}

interface LDContextValue extends FlagState {
  flagOverrides: FlagMap;
  isInitialized: boolean;
  updateLDUser: (attributes: FlagContext | null) => Promise<{ newFlags?: FlagMap }>;
  login: (user: FlagUser) => void;
  logout: () => void;
  updateUserLocale: (locale: { language: string; region: string }) => void;
  updateUserStore: (store: FlagStore | null | undefined) => Promise<void>;
}

export const LdReactContext = createContext<LDContextValue>({
  flags: {},
  flagOverrides: {},
  areFlagsFullyLoaded: false,
  flagsLoadStatus: FlagsLoadStatus.Loading,
  ldUserIsAuthenticated: false,
  isInitialized: false,
  updateLDUser: () => Promise.resolve({}),
  login: noop,
  logout: noop,
  updateUserLocale: noop,
  updateUserStore: () => Promise.resolve(),
});

/** Overrides come from a page's address; a phone has none. */
export const getFeatureFlagOverridesFromQueryParameters = (): FlagMap => ({});

const isAuthenticated = () => staticLDContextUserAttrs.current.anonymous === false;

export function LDProvider({ children }: { children: ReactNode }) {
  const [flagOverrides] = useState(getFeatureFlagOverridesFromQueryParameters);
  const [state, setState] = useState<FlagState>(() => ({
    flags: staticLDFlags.current,
    areFlagsFullyLoaded: staticLDFlags.isLoadedFromServer,
    flagsLoadStatus: staticLDFlags.isLoadedFromServer
      ? FlagsLoadStatus.Network
      : FlagsLoadStatus.Loading,
    ldUserIsAuthenticated: isAuthenticated(),
  }));

  const setStateIfChanged = useCallback((patch: Partial<FlagState>) => {
    setState((old) => {
      const next = {
        ...old,
        ...patch,
        flags: patch.flags ? { ...old.flags, ...patch.flags } : old.flags,
        ldUserIsAuthenticated: isAuthenticated(),
      };
      return deepEqual(next, old) ? old : next;
    });
  }, []);

  useEffect(() => {
    // The root may be mounted long after the start, whose flags are old by then.
    const showServed = () =>
      setStateIfChanged({
        flags: staticLDFlags.current,
        areFlagsFullyLoaded: true,
        flagsLoadStatus: FlagsLoadStatus.Network,
      });
    initLaunchDarklyAndGetAllFlagsPromise.then(showServed, (error: unknown) => {
      if (staticLDFlags.isLoadedFromServer) return showServed();
      const flags = staticLDFlags.current;
      const flagsLoadStatus =
        flags === defaultFlagValues ? FlagsLoadStatus.SafeDefaults : FlagsLoadStatus.Cache;
      setStateIfChanged({ flags, areFlagsFullyLoaded: true, flagsLoadStatus });
      logger.error({ error, message: 'LaunchDarkly init failed', flagsLoadStatus });
      void keepAskingForFlags().then(showServed);
    });
    return addLDChangeListener(() => {
      getAllLDFlags().then((flags) => setStateIfChanged({ flags }), noop);
    });
  }, [setStateIfChanged]);

  const updateLDUser = useCallback(
    async (attributes: FlagContext | null) => {
      const { newFlags } = await (attributes ? updateLDUserCore(attributes) : clearLDUserCore());
      setStateIfChanged({ flags: newFlags });
      return { newFlags };
    },
    [setStateIfChanged],
  );

  const login = useCallback(
    ({ cognitoId, details }: FlagUser) => {
      void updateLDUser({
        ...getName(details?.name, { firstName: '', lastName: '' }),
        key: cognitoId,
        name: details?.name ?? '',
        email: details?.email ?? '',
        anonymous: false,
        sanityDataset: getSanityDatasetAttribute(),
      });
    },
    [updateLDUser],
  );

  const logout = useCallback(() => void updateLDUser(null), [updateLDUser]);

  const updateUserLocale = useCallback(
    ({ language, region }: { language: string; region: string }) => {
      void updateLDUser({ language, sanityDataset: getSanityDatasetAttribute(), country: region });
    },
    [updateLDUser],
  );

  const updateUserStore = useCallback(
    async (store: FlagStore | null | undefined) => {
      const address = store?.physicalAddress;
      await updateLDUser({
        storeNumber: store?.number ?? '',
        storeCity: address?.city ?? '',
        storeCountry: address?.country ?? '',
        storePostalCode: address?.postalCode ?? '',
        storeStateProvince: address?.stateProvince ?? '',
        storeStateProvinceShort: address?.stateProvinceShort ?? '',
        storeFranchiseGroupName: store?.franchiseGroupName ?? '',
        storePosVendor: store?.pos?.vendor ?? '',
        storeVatNumber: store?.vatNumber ?? '',
      });
    },
    [updateLDUser],
  );

  const value = useMemoAll({
    ...state,
    flagOverrides,
    isInitialized: true,
    updateLDUser,
    login,
    logout,
    updateUserLocale,
    updateUserStore,
  });
  return <LdReactContext.Provider value={value}>{children}</LdReactContext.Provider>;
}

export const useLDContext = (): LDContextValue => useContext(LdReactContext);

/**
 * A flag's value in a screen. A flag that the service sends as null stays null: readers of lists
 * and records bring their own fallback (`flag-variations.ts`).
 */
export function useFlag<Key extends LaunchDarklyFlagKey>(key: Key): FlagValue<Key> {
  const { flags, flagOverrides, flagsLoadStatus, areFlagsFullyLoaded } = useLDContext();
  const override = flagOverrides[key];
  if (!isProduction && override !== undefined && override !== null) {
    return override as FlagValue<Key>;
  }
  if (key in flags) return flags[key] as FlagValue<Key>;
  const defaultValue = defaultFlagValues[key];
  noteMissingFlag({
    key,
    defaultValue,
    storeFlagsLength: Object.keys(flags).length,
    flagsLoadStatus,
    areFlagsFullyLoaded,
  });
  return defaultValue as FlagValue<Key>;
}
