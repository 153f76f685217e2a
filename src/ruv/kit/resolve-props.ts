import { StyleSheet } from 'react-native';

import { isAndroid, isIos, isWeb } from '@/utils/environment';

import { LEAST_LINE_HEIGHT } from './least-line-height';
import { isPropMap, mergeProps } from './merge';
import { resolveFontFace, resolveValue } from './resolve-value';
import { styleNamesOf } from './style-names';
import { getKitTheme } from './theme';
import type { PropMap, ThemeEntry, ThemeStyle } from './theme-entry';

export const BREAKPOINTS = ['base', 'sm', 'md', 'lg', 'xl'] as const;
export type Breakpoint = (typeof BREAKPOINTS)[number];
const BREAKPOINT_SET = new Set<string>(BREAKPOINTS);

const PLATFORM_MAPS: Record<string, boolean> = { _android: isAndroid, _ios: isIos, _web: isWeb };

/** Weakest first: what a guest does right now beats how a thing is, and disabled beats it all. */
const STATES = [
  'hover',
  'focus',
  'focusVisible',
  'pressed',
  'indeterminate',
  'checked',
  'invalid',
  'readOnly',
  'loading',
  'disabled',
] as const;
export type StateName = (typeof STATES)[number];
export type ActiveStates = Partial<Record<StateName, boolean>>;
const STATE_MAPS = STATES.map((state) => [state, `_${state}`] as const);
const STATE_MAP_NAMES = new Set<string>(STATE_MAPS.map(([, name]) => name));

export const isStateMapName = (name: string): boolean => STATE_MAP_NAMES.has(name);

const BOX_SIZE: readonly string[] = ['width', 'height'];
const TEXT_SIZE: readonly string[] = ['fontSize'];
const OWN_SIZE: readonly string[] = ['size'];

/** The size of a text is that of its font; other parts know their sizes themselves. */
const sizeNamesOfPart = (name: string) => (name === '_text' ? TEXT_SIZE : OWN_SIZE);

/** Style props under their true names, and the running platform's map laid over its neighbours. */
function canonical(props: PropMap, sizeNames = BOX_SIZE): PropMap {
  const result: PropMap = {};
  let platform: PropMap | undefined;
  for (const name in props) {
    const value = props[name];
    if (value === undefined) continue;
    if (name in PLATFORM_MAPS) {
      if (PLATFORM_MAPS[name] && isPropMap(value)) platform = canonical(value, sizeNames);
    } else if (name.startsWith('_') && isPropMap(value)) {
      result[name] = canonical(value, isStateMapName(name) ? sizeNames : sizeNamesOfPart(name));
    } else {
      const trueNames = name === 'size' ? sizeNames : styleNamesOf(name);
      for (const trueName of trueNames ?? [name]) result[trueName] = value;
    }
  }
  return platform ? mergeProps(result, platform) : result;
}

const evaluate = (style: ThemeStyle | undefined, props: PropMap): PropMap =>
  style === undefined ? {} : typeof style === 'function' ? style(props) : style;

/**
 * What the theme and the caller together say of one component, tokens still unresolved. Strongest
 * first: the caller, the theme's default props, variant, size, base style.
 */
export function resolveThemeProps(themeName: string | undefined, props: PropMap): PropMap {
  const entry: ThemeEntry | undefined = themeName ? getKitTheme().components[themeName] : undefined;
  if (!entry) return canonical(props);
  const all = { ...entry.defaultProps, ...props };
  const themeSize = entry.sizes?.[String(all.size)];
  const themeVariant = entry.variants?.[String(all.variant)];
  const ownSize =
    themeSize || entry.hasOneSize ? undefined : (all.size as string | number | undefined);
  const layers = [
    evaluate(entry.baseStyle, all),
    evaluate(themeSize, all),
    evaluate(themeVariant, all),
    withoutChoices(entry.defaultProps ?? {}),
    // A size that the theme doesn't know is a length: of a text its font, of all else its box.
    themeName === 'Text' ? { fontSize: ownSize } : { size: ownSize },
    withoutChoices(props),
  ];
  return layers.reduce<PropMap>((soFar, layer) => mergeProps(soFar, canonical(layer)), {});
}

function withoutChoices({ variant: _variant, size: _size, ...rest }: PropMap): PropMap {
  return rest;
}

/** Lays the maps of the active states over the rest; a state inside a state needs both. */
export function applyStates(props: PropMap, states: ActiveStates): PropMap {
  let merged = props;
  const lay = (map: PropMap) => {
    const plain: PropMap = {};
    const inner: PropMap = {};
    for (const name in map) (isStateMapName(name) ? inner : plain)[name] = map[name];
    merged = mergeProps(merged, plain);
    for (const [state, name] of STATE_MAPS) {
      if (states[state] && isPropMap(inner[name])) lay(inner[name]);
    }
  };
  for (const [state, name] of STATE_MAPS) {
    if (states[state] && isPropMap(props[name])) lay(props[name]);
  }
  return merged;
}

export interface Responsive {
  isResponsive: boolean;
}

/** A list has one value a breakpoint, a record values from a breakpoint up. */
function atBreakpoint(value: unknown, breakpoint: number, found: Responsive): unknown {
  if (Array.isArray(value) && value.every((entry) => !isPropMap(entry))) {
    found.isResponsive = true;
    return value[Math.min(breakpoint, value.length - 1)] as unknown;
  }
  if (isPropMap(value)) {
    const names = Object.keys(value);
    if (names.length === 0 || !names.every((name) => BREAKPOINT_SET.has(name))) return value;
    found.isResponsive = true;
    for (let at = breakpoint; at >= 0; at -= 1) {
      const entry = value[BREAKPOINTS[at] as string];
      if (entry !== undefined) return entry;
    }
    return undefined;
  }
  return value;
}

type Style = Record<string, unknown>;

export interface ResolvedProps extends Responsive {
  style: Style | undefined;
  /** Ordinary props, parts and state maps. */
  rest: PropMap;
}

const stylesByContent = new Map<string, Style>();
/** Enough for every look of the app; animated values could fill it without end. */
const MOST_KEPT_STYLES = 5000;

/** The same object for the same content, known to the platform's style sheets. */
export function keep(style: Style): Style {
  const content = JSON.stringify(style);
  const known = stylesByContent.get(content);
  if (known) return known;
  if (stylesByContent.size >= MOST_KEPT_STYLES) stylesByContent.clear();
  const { kept } = StyleSheet.create({ kept: style });
  stylesByContent.set(content, kept);
  return kept;
}

/** Splits props into a style with real values and the rest. */
export function resolveStyleProps(props: PropMap, breakpoint: number): ResolvedProps {
  const found: Responsive = { isResponsive: false };
  const style: Style = {};
  const rest: PropMap = {};
  let hasStyle = false;
  for (const name in props) {
    const names = styleNamesOf(name);
    if (!names) {
      rest[name] = props[name];
      continue;
    }
    const given = name === 'transform' ? props[name] : atBreakpoint(props[name], breakpoint, found);
    for (const trueName of names) {
      const value = resolveValue(trueName, given);
      if (value === undefined || value === null) continue;
      style[trueName] = value;
      hasStyle = true;
    }
  }
  return {
    style: hasStyle ? keep(finishText(style)) : undefined,
    rest,
    isResponsive: found.isResponsive,
  };
}

function finishText(style: Style): Style {
  const { fontSize, lineHeight } = style;
  if (
    typeof fontSize === 'number' &&
    typeof lineHeight === 'number' &&
    lineHeight < fontSize * LEAST_LINE_HEIGHT
  ) {
    return resolveFontFace({ ...style, lineHeight: Math.round(fontSize * 1.2) });
  }
  return resolveFontFace(style);
}
