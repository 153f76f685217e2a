/**
 * The phone's engine has `toReversed` and `with`, but no `toSorted`; browsers and Node, where the
 * tests run, have all three. Merely assigned, it would turn up in every loop over a list's keys.
 */
if (!('toSorted' in Array.prototype)) {
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value<T>(this: readonly T[], compare?: (one: T, other: T) => number): T[] {
      return [...this].sort(compare);
    },
  });
}

export {};
