import { styleNamesOf, STYLE_PROPS } from './style-names';
import type { PropMap } from './theme-entry';

/** A plain record of props; elements, refs and other objects are values of their own. */
export function isPropMap(value: unknown): value is PropMap {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value) as unknown;
  return (prototype === Object.prototype || prototype === null) && !('$$typeof' in value);
}

const SIDES = ['Top', 'Right', 'Bottom', 'Left'];
const CORNERS = ['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'];

/** The narrower properties that a broad one speaks for: a margin of 0 leaves none below either. */
const COVERED: Record<string, readonly string[] | undefined> = Object.fromEntries([
  ...['margin', 'padding'].flatMap((name) => [
    [name, [...SIDES, 'Horizontal', 'Vertical'].map((side) => name + side)],
    [`${name}Horizontal`, [`${name}Left`, `${name}Right`]],
    [`${name}Vertical`, [`${name}Top`, `${name}Bottom`]],
  ]),
  ['borderWidth', SIDES.map((side) => `border${side}Width`)],
  ['borderColor', SIDES.map((side) => `border${side}Color`)],
  ['borderRadius', CORNERS.map((corner) => `border${corner}Radius`)],
]);

const synonyms = new Map<string, readonly string[]>();

/** The other style props that say nothing beyond this one: "marginTop" for "mt". */
function synonymsOf(prop: string): readonly string[] {
  const known = synonyms.get(prop);
  if (known) return known;
  // What a size means is each component's own affair.
  const isSize = (name: string) => name === 'size';
  const own = isSize(prop) ? [] : (styleNamesOf(prop) ?? []);
  const meant = own.flatMap((name) => [name, ...(COVERED[name] ?? [])]);
  const saysNoMore = (other: string) =>
    other !== prop && !isSize(other) && styleNamesOf(other)?.every((name) => meant.includes(name));
  const others = meant.length > 0 ? STYLE_PROPS.filter(saysNoMore) : [];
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
      if (merged[other] !== undefined && over[other] === undefined) merged[other] = undefined;
    }
  }
  return merged;
}
