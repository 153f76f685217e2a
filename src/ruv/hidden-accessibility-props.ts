/** Spread onto decoration: a screen reader passes over it and all it holds. */
export const hiddenAccessibilityPlatformProps = { 'aria-hidden': true } as const;
