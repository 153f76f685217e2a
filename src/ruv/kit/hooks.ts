import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useBreakpoint } from './breakpoint-context';
import { BREAKPOINTS, resolveStyleProps, resolveThemeProps } from './resolve-props';
import { resolveValue } from './resolve-value';
import { getKitTheme, type KitTheme } from './theme';
import type { PropMap } from './theme-entry';
import type { ColorValue, Responsive } from './types';

export const useTheme = (): KitTheme => getKitTheme();

/** One value of a theme scale, by its name there. */
export function useToken(scale: keyof KitTheme, name: string | number): unknown {
  if (scale === 'colors') return resolveValue('color', name);
  return (getKitTheme()[scale] as Record<string, unknown>)[name];
}

/**
 * What theme and call together say of a component of that name. Steps and colours stay names: the
 * component that finally draws them resolves them, once.
 */
export function usePropsResolution(themeName: string, props: PropMap): PropMap {
  return resolveThemeProps(themeName, props);
}

/** Splits props into a style with real values and the rest. */
export function useStyledSystemPropsResolver(props: PropMap): [style: PropMap, rest: PropMap] {
  const { style, rest } = resolveStyleProps(props, useBreakpoint());
  return [style ?? {}, rest];
}

/** The value for the window's width out of one a breakpoint. */
export function useBreakpointValue<T>(values: Responsive<T>): T | undefined {
  const current = useBreakpoint();
  if (Array.isArray(values)) return (values as T[])[Math.min(current, values.length - 1)];
  if (typeof values !== 'object' || values === null) return values as T;
  const record = values as Partial<Record<(typeof BREAKPOINTS)[number], T>>;
  for (let at = current; at >= 0; at -= 1) {
    const value = record[BREAKPOINTS[at] ?? 'base'];
    if (value !== undefined) return value;
  }
  return undefined;
}

export function useDisclose(initial = false) {
  const [isOpen, setIsOpen] = useState(initial);
  return {
    isOpen,
    onOpen: () => setIsOpen(true),
    onClose: () => setIsOpen(false),
    onToggle: () => setIsOpen((open) => !open),
  };
}

/** Whether the window is as wide or high as asked. */
export function useMediaQuery(query: {
  minWidth?: number;
  maxWidth?: number;
  minHeight?: number;
  maxHeight?: number;
}): boolean {
  const { width, height } = useWindowDimensions();
  const { minWidth = 0, maxWidth = Infinity, minHeight = 0, maxHeight = Infinity } = query;
  return width >= minWidth && width <= maxWidth && height >= minHeight && height <= maxHeight;
}

/** The app has one colour mode. */
export const useColorMode = () => ({ colorMode: 'light' as const });
export const useColorModeValue = <T>(light: T, _dark: T): T => light;

/** Black or white, whichever reads better on the colour. */
export function useContrastText(background: ColorValue): string {
  const color = String(resolveValue('color', background));
  const hex = /^#([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})/i.exec(color);
  const channels = hex
    ? hex.slice(1, 4).map((part) => Number.parseInt(part, 16))
    : (color.match(/\d+/g) ?? ['255', '255', '255']).slice(0, 3).map(Number);
  const [red = 255, green = 255, blue = 255] = channels;
  return red * 0.299 + green * 0.587 + blue * 0.114 > 150 ? '#000000' : '#FFFFFF';
}

export const useAccessibleColors = () => [false, () => {}] as const;

/** Paddings that keep content out from under the system's bars. */
export function useSafeArea({
  safeAreaTop = false,
  safeAreaBottom = false,
}: {
  safeAreaTop?: boolean;
  safeAreaBottom?: boolean;
}) {
  const { top, bottom } = useSafeAreaInsets();
  return { paddingTop: safeAreaTop ? top : 0, paddingBottom: safeAreaBottom ? bottom : 0 };
}
