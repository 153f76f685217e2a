/** Lines must not run into each other where only the font was enlarged. */
export const LEAST_LINE_HEIGHT = 1;
