/** A browser says itself what it can show; with headers of our own it would load images by script. */
export const ACCEPT_AVIF: Record<string, string> | undefined = undefined;
