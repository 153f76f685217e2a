import defaultFlagValues from './default-flag-values';

export type FlagMap = Record<string, unknown>;
export type FlagContext = Record<string, unknown>;

/**
 * The flags for code outside screens: always one whole map (the defaults, the stored one or the
 * last one fetched), never merged, so its readers give a fallback for a key that it lacks.
 */
export const staticLDFlags: { current: FlagMap; isLoadedFromServer: boolean } = {
  current: defaultFlagValues,
  isLoadedFromServer: false,
};

/** What the flag service last heard of this device and guest. */
export const staticLDContextUserAttrs: { current: FlagContext } = { current: {} };
