import { isPropMap, mergeProps } from './merge';
import {
  applyStates,
  isStateMapName,
  resolveStyleProps,
  resolveThemeProps,
  type ActiveStates,
  type ResolvedProps,
} from './resolve-props';
import { styleNamesOf } from './style-names';
import { getKitThemeVersion } from './theme';
import type { PropMap } from './theme-entry';

/** Ordinary props that looks of the theme ask for; they reach the component as well. */
const READ_BY_THEME = new Set(['isDisabled', 'isLocked', 'unavailable', 'bold', 'underline']);

/** Props that begin with it are read by variants only and go no further. */
const DOLLAR = '$'.charCodeAt(0);

const enum Kind {
  Ordinary,
  Look,
  Both,
}

const kinds = new Map<string, Kind>();
function kindOf(name: string): Kind {
  let kind = kinds.get(name);
  if (kind === undefined) {
    if (name === 'variant' || name === 'size' || name.startsWith('_') || styleNamesOf(name)) {
      kind = Kind.Look;
    } else {
      kind = READ_BY_THEME.has(name) ? Kind.Both : Kind.Ordinary;
    }
    kinds.set(name, kind);
  }
  return kind;
}

const serialized = new WeakMap<object, string | false>();

/** The content of a value as text; false when it holds something that has none, as a function. */
export function contentOf(value: unknown): string | false {
  if (typeof value === 'string') return `"${value}`;
  if (typeof value === 'function' || typeof value === 'symbol') return false;
  if (typeof value !== 'object' || value === null) return String(value);
  const known = serialized.get(value);
  if (known !== undefined) return known;
  let text: string | false = false;
  if (Array.isArray(value) || isPropMap(value)) {
    text = '{';
    for (const [name, entry] of Object.entries(value)) {
      const content = contentOf(entry);
      if (content === false) {
        text = false;
        break;
      }
      text += `${name}:${content},`;
    }
    if (text !== false) text += '}';
  }
  serialized.set(value, text);
  return text;
}

/** How a component looks: its style, the ordinary props its theme adds, and its parts. */
export interface Look {
  style: ResolvedProps['style'];
  ordinary: PropMap;
  /** Props of inner parts, by their names with the underscore. */
  parts: PropMap;
  hasStates: boolean;
  withStates(states: ActiveStates): Look;
}

interface LookSource {
  isResponsive: boolean;
  at(breakpoint: number): Look;
}

function createLookSource(themeName: string | undefined, props: PropMap): LookSource {
  const merged = resolveThemeProps(themeName, props);
  const byBreakpoint: Look[] = [];

  const build = (states: ActiveStates | undefined, breakpoint: number): Look => {
    const { style, rest } = resolveStyleProps(
      states ? applyStates(merged, states) : merged,
      breakpoint,
    );
    const ordinary: PropMap = {};
    const parts: PropMap = {};
    let hasStates = false;
    for (const name in rest) {
      if (isStateMapName(name)) hasStates = true;
      else (name.startsWith('_') ? parts : ordinary)[name] = rest[name];
    }
    const byStates = new Map<string, Look>();
    const look: Look = {
      style,
      ordinary,
      parts,
      hasStates,
      withStates(active) {
        if (!hasStates) return look;
        let key = '';
        for (const name in active) if (active[name as keyof ActiveStates]) key += `${name},`;
        if (key === '') return look;
        const known = byStates.get(key) ?? build(active, breakpoint);
        byStates.set(key, known);
        return known;
      },
    };
    return look;
  };

  return {
    isResponsive: isResponsive(merged),
    at: (breakpoint) => (byBreakpoint[breakpoint] ??= build(undefined, breakpoint)),
  };
}

/** Whether the window's width decides anything, if only in some state. */
function isResponsive(props: PropMap): boolean {
  return (
    resolveStyleProps(props, 0).isResponsive ||
    Object.entries(props).some(
      ([name, map]) => isStateMapName(name) && isPropMap(map) && isResponsive(map),
    )
  );
}

const MOST_KEPT_LOOKS = 500;

/**
 * Finds the look for a call's props. Everything that decides it goes into a key, and a look found
 * once is found again at the cost of that key: a variant declared with all its styling has an
 * empty one.
 */
export class LookBook {
  private sources = new Map<string, LookSource>();
  private themeVersion = 0;

  constructor(
    private readonly themeName: string | undefined,
    private readonly defaults: PropMap,
  ) {}

  /** Parts what decides the look from what the component gets as it is. */
  split(props: PropMap, ordinary: PropMap, looks: PropMap): void {
    for (const name in props) {
      const kind = kindOf(name);
      if (kind !== Kind.Look && name.charCodeAt(0) !== DOLLAR) ordinary[name] = props[name];
      if (kind !== Kind.Ordinary) looks[name] = props[name];
    }
  }

  /** Moves the ordinary props of a call into `ordinary` and gives the look of the rest. */
  find(props: PropMap, ordinary: PropMap): LookSource {
    let key = '';
    let hasContent = true;
    for (const name in props) {
      const value = props[name];
      const kind = kindOf(name);
      if (kind !== Kind.Look) {
        if (name.charCodeAt(0) !== DOLLAR) ordinary[name] = value;
        if (kind === Kind.Ordinary) continue;
      }
      if (value === undefined) continue;
      const content = contentOf(value);
      if (content === false) hasContent = false;
      key += `${name}=${content};`;
    }

    if (this.themeVersion !== getKitThemeVersion()) {
      this.sources.clear();
      this.themeVersion = getKitThemeVersion();
    }
    const known = hasContent ? this.sources.get(key) : undefined;
    if (known) return known;

    const lookProps: PropMap = {};
    for (const name in props) {
      if (kindOf(name) !== Kind.Ordinary && props[name] !== undefined) {
        lookProps[name] = props[name];
      }
    }
    const source = createLookSource(this.themeName, mergeProps(this.defaults, lookProps));
    if (hasContent) {
      if (this.sources.size >= MOST_KEPT_LOOKS) this.sources.clear();
      this.sources.set(key, source);
    }
    return source;
  }
}
