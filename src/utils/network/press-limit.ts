/**
 * How long a request may take that a guest waits for after a press, in milliseconds. Later the phone
 * may be back in a pocket, and nothing is ordered from there.
 */
export const PRESS_LIMIT_MS = 20_000;

/** By the phone's clock, so also when the phone has slept in between. */
export const isPressOver = (pressedAt: number): boolean => Date.now() - pressedAt > PRESS_LIMIT_MS;
