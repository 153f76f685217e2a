/** A browser has no keyboard to open: the page only has to begin to scroll. */
export const AFTER_DIALOG_MS = 50;
