/**
 * How much of the screen's height a page from elsewhere takes in a list. A finger on it scrolls
 * nothing else on a phone: some of the list has to stay in reach beside it, also between the bars of
 * a small one.
 */
export const SHARE_OF_SCREEN = 0.7;
