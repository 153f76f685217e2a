/** Same members with identical values. */
export function shallowEqual(a: object, b: object): boolean {
  // The same object needs no walk through its keys.
  if (a === b) return true;
  const one = a as Record<string, unknown>;
  const other = b as Record<string, unknown>;
  const keys = Object.keys(one);
  // Equal key counts make the one-way check enough. `key in other` tells `{ a: undefined }` from
  // `{ b: undefined }`: both have one key, and both reads give undefined.
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => key in other && Object.is(one[key], other[key]))
  );
}

/** Same content, for plain data: values, lists, records and dates. */
export function deepEqual(a: unknown, b: unknown): boolean {
  // Object.is takes NaN as equal to NaN, but keeps 0 apart from -0.
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || a === null || b === null) return false;
  if (Array.isArray(a) !== Array.isArray(b)) return false;
  // Dates have no keys of their own, so the comparison below would find two different days equal.
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime();
  const one = a as Record<string, unknown>;
  const other = b as Record<string, unknown>;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => key in other && deepEqual(one[key], other[key]))
  );
}
