import { setKitTheme } from '../kit/theme';

import { zuCachedFonts } from './zu/cached-fonts';
import { designTokens, type DesignToken } from './zu/design-tokens';
import { zuKitTheme } from './zu/kit-theme';
import { primitive } from './zu/primitives';
import { zuPrimitives } from './zu/theme-primitives';

export interface Theme {
  key: string;
  primitives: typeof zuPrimitives;
  kitTheme: typeof zuKitTheme;
  cachedFonts: typeof zuCachedFonts;
}

export const zuTheme: Theme = {
  key: 'zu',
  primitives: zuPrimitives,
  kitTheme: zuKitTheme,
  cachedFonts: zuCachedFonts,
};

setKitTheme(zuKitTheme);

/** The spacing scale for plain style sheets. */
export const { spacing } = primitive;

/** The app's theme; `token` gives the value behind a name, or nothing. */
export const theme = {
  ...zuTheme,
  token: <Name extends DesignToken>(name: Name): (typeof designTokens)[Name] => designTokens[name],
};
