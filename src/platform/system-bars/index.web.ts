/** A browser page has no system bars of its own. */
export function dressSystemBars(): void {}
