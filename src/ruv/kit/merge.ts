import type { PropMap } from './theme';

/** A plain record of props; elements, refs and other objects are values of their own. */
export function isPropMap(value: unknown): value is PropMap {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value) as unknown;
  return (prototype === Object.prototype || prototype === null) && !('$$typeof' in value);
}

/** Lays props over others; maps under the same name merge by the same rule, at every depth. */
export function mergeProps(under: PropMap, over: PropMap): PropMap {
  const merged = { ...under };
  for (const name in over) {
    const value = over[name];
    const before = merged[name];
    merged[name] = isPropMap(before) && isPropMap(value) ? mergeProps(before, value) : value;
  }
  return merged;
}
