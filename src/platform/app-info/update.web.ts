/** A browser always runs what its server has; there are no over-the-air updates. */
export const updateId: string | undefined = undefined;
export const updateManifest: unknown = undefined;
export const runtimeVersion: string | undefined = undefined;
