/** The signed-in guest's session, as the identity service's client gives it. */
export interface IdentitySession {
  getIdToken(): { getJwtToken(): string };
  /** Names the guest. */
  getAccessToken(): { payload: { username?: string } };
}

/**
 * What a request needs to know of the guest, the restaurant and the flags. Their owners stand above
 * the client and use it themselves, so they hand in how to read it; until then there is no guest,
 * no restaurant and no flag.
 */
export interface RequestContext {
  getCurrentSession(): Promise<IdentitySession | null>;
  forceRefreshGetCurrentSession(): Promise<IdentitySession | null>;
  /** The selected restaurant's local time, or null when none is known. */
  getStoreLocalTime(): string | null;
  /** What the flag service knows of this device and guest. */
  getFlagContext(): Record<string, unknown> | undefined;
  getFlag(key: string): unknown;
  /** Developers who let the network fail on purpose want to see in the console what is retried. */
  isChaosModeEnabled: boolean;
}

export const requestContext: RequestContext = {
  getCurrentSession: () => Promise.resolve(null),
  forceRefreshGetCurrentSession: () => Promise.resolve(null),
  getStoreLocalTime: () => null,
  getFlagContext: () => undefined,
  getFlag: () => undefined,
  isChaosModeEnabled: false,
};

export function registerRequestContext(part: Partial<RequestContext>): void {
  Object.assign(requestContext, part);
}
