import { styleNamesOf, STYLE_PROPS } from './style-names';
import type { PropMap } from './theme-entry';

/** A plain record of props; elements, refs and other objects are values of their own. */
export function isPropMap(value: unknown): value is PropMap {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value) as unknown;
  return (prototype === Object.prototype || prototype === null) && !('$$typeof' in value);
}

/** For each style prop the others that say nothing beyond it: "marginTop" for "mt". */
const synonyms = new Map<string, readonly string[]>();
// What a size means is each component's own affair.
const named = STYLE_PROPS.filter((name) => name !== 'size');
for (const name of named) {
  const meant = styleNamesOf(name) ?? [];
  const others = named.filter(
    (other) => other !== name && styleNamesOf(other)?.every((trueName) => meant.includes(trueName)),
  );
  if (others.length > 0) synonyms.set(name, others);
}

/**
 * Lays props over others; maps under the same name merge by the same rule, at every depth. A prop
 * that is undefined was not given.
 */
export function mergeProps(under: PropMap, over: PropMap): PropMap {
  const merged = { ...under };
  for (const name in over) {
    const value = over[name];
    const before = merged[name];
    if (value === undefined && before !== undefined) continue;
    merged[name] = isPropMap(before) && isPropMap(value) ? mergeProps(before, value) : value;
    const others = synonyms.get(name);
    if (others && value !== undefined) {
      for (const other of others) if (merged[other] !== undefined) merged[other] = undefined;
    }
  }
  return merged;
}
