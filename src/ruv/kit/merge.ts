import { styleNamesOf, STYLE_PROPS } from './style-names';
import type { PropMap } from './theme-entry';

/** A plain record of props; elements, refs and other objects are values of their own. */
export function isPropMap(value: unknown): value is PropMap {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value) as unknown;
  return (prototype === Object.prototype || prototype === null) && !('$$typeof' in value);
}

/** The style props by each true name that they stand for. */
const propsBehind = new Map<string, string[]>();
for (const prop of STYLE_PROPS) {
  // What a size means is each component's own affair.
  if (prop === 'size') continue;
  for (const name of styleNamesOf(prop) ?? []) {
    const props = propsBehind.get(name);
    if (props) props.push(prop);
    else propsBehind.set(name, [prop]);
  }
}

const synonyms = new Map<string, readonly string[]>();

/** The other style props that say nothing beyond this one: "marginTop" for "mt". */
function synonymsOf(prop: string): readonly string[] {
  const known = synonyms.get(prop);
  if (known) return known;
  const meant = prop === 'size' ? [] : (styleNamesOf(prop) ?? []);
  const others = meant
    .flatMap((name) => propsBehind.get(name) ?? [])
    .filter(
      (other) => other !== prop && styleNamesOf(other)?.every((name) => meant.includes(name)),
    );
  synonyms.set(prop, others);
  return others;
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
    if (value === undefined) continue;
    for (const other of synonymsOf(name)) {
      if (merged[other] !== undefined) merged[other] = undefined;
    }
  }
  return merged;
}
