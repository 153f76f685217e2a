/** A browser goes by the role and by `aria-live` themselves. */
export const liveRegionOf = (_props: Record<string, unknown>): undefined => undefined;
