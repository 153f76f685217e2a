import type { ZuKitTheme } from '../themes/zu/kit-theme';

import type { ThemeEntry } from './theme-entry';

export type KitTheme = Omit<ZuKitTheme, 'components'> & {
  components: Record<string, ThemeEntry | undefined>;
};

let current: KitTheme | undefined;
let version = 0;

/** The theme in force. There is one brand and one colour mode, so it is set once, at load. */
export function setKitTheme(theme: KitTheme): void {
  if (theme === current) return;
  current = theme;
  version += 1;
}

export function getKitTheme(): KitTheme {
  if (!current) throw new Error('The design system has no theme yet: render inside RuvProvider');
  return current;
}

/** Rises with every new theme, so that what was resolved for an older one is forgotten. */
export const getKitThemeVersion = (): number => version;
