export const clamp =
  (min: number, max: number) =>
  (value: number): number =>
    value <= min ? min : Math.min(value, max);

/** The value that far on the way from one to another. */
export const lerp = (from: number, to: number, progress: number): number =>
  (1 - progress) * from + progress * to;

type Range = readonly [from: number, to: number];

/** Follows a value that runs from 0 to the width of a range through another range. */
export const interpolateToRange =
  ([inputFrom, inputTo]: Range, [from, to]: Range) =>
  (value: number): number =>
    lerp(from, to, clamp(0, 1)(value / (inputTo - inputFrom)));

export const squared = (value: number): number => value * value;
