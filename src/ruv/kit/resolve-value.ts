import { SCALE_BY_NAME } from './style-names';
import { getKitTheme, type KitTheme } from './theme';

type Steps = Record<string, unknown>;

function byPath(colors: Steps, path: string): unknown {
  const point = path.indexOf('.');
  if (point < 0) return colors[path];
  const scale = colors[path.slice(0, point)];
  if (typeof scale !== 'object' || scale === null) return undefined;
  return (scale as Steps)[path.slice(point + 1)];
}

function resolveColor(theme: KitTheme, value: unknown): unknown {
  if (typeof value !== 'string') return value;
  const found = byPath(theme.colors, value);
  if (typeof found === 'string') return found;
  // A name that no table holds sets no colour.
  return value.startsWith('token.') || value.startsWith('__legacyToken.') ? undefined : value;
}

/** "152" and "16px" are numbers of px: Android takes no CSS lengths. */
function toPx(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  const length = /^(-?\d+(?:\.\d+)?)(?:px)?$/.exec(value);
  return length ? Number(length[1]) : value;
}

function resolveStep(steps: Steps, value: unknown): unknown {
  const key = String(value);
  if (key in steps) return steps[key];
  // A negative step is the step below zero: margins pull as they push.
  if (key.startsWith('-') && key.slice(1) in steps) {
    const positive = steps[key.slice(1)];
    if (typeof positive === 'number') return -positive;
  }
  return toPx(value);
}

/** Turns a step, token or name into the value that the platform's styles take. */
export function resolveValue(name: string, value: unknown): unknown {
  const theme = getKitTheme();
  const scale = SCALE_BY_NAME.get(name) ?? 'none';
  if (value === undefined || value === null || scale === 'none') return value;
  if (scale === 'colors') return resolveColor(theme, value);
  if (scale === 'space') return value === 'full' ? '100%' : resolveStep(theme.space, value);
  return resolveStep(theme[scale], value);
}

type Style = Record<string, unknown>;

/**
 * A family and a weight name one font file. The weight must go then: both platforms would embolden
 * the file once more.
 */
export function resolveFontFace(style: Style): Style {
  const { fontFamily, fontWeight, fontStyle: _noItalicFaces, ...rest } = style;
  if (typeof fontFamily !== 'string') return style;
  const faces = (getKitTheme().fontConfig as Record<string, Record<string, string>>)[fontFamily];
  if (!faces) return style;
  const isHeavy = Number(fontWeight ?? 400) >= 600;
  return { ...rest, fontFamily: faces[isHeavy ? 700 : 400] };
}
