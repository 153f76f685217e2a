/**
 * The lowest line, in font sizes, that isn't made higher. A phone cuts off what a letter draws beyond
 * its line, as the tail of a "g" or the accent of an "É".
 */
export const LEAST_LINE_HEIGHT = 1.2;
