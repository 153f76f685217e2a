/** A browser scrolls the list once such a page is at its end. */
export const SHARE_OF_SCREEN = 1;
