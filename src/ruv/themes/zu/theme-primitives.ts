/*
 * Lays the brand's colours and fonts over the shared scales; space, sizes and the rest pass
 * through unchanged. Colours are merged in two steps, first the shared palette and then its
 * `token` group, where the brand's value wins for a name that both define. In the primary and
 * secondary ramps, 500 is the brand colour itself. `fonts` names a family by its role, and
 * `fontConfig` turns that family and a weight into a font name.
 */
import { sharedPrimitives } from '../shared/primitives';

import { brandColorTokens } from './color-tokens';
import { designTokens } from './design-tokens';
import { primitive } from './primitives';

const { zu } = primitive;

/**
 * The type parameters keep the names as literals. The two weights may share a face, as for
 * `Tessel-Bold`, and bold text in `Tessel-Sans` comes out in `Tessel-Regular`.
 */
const faces = <Normal extends string, Heavy extends string>(normal: Normal, heavy: Heavy) => ({
  400: normal,
  700: heavy,
});

/** The shared scales with the brand's colours and fonts over them. */
export const zuPrimitives = {
  ...sharedPrimitives,
  colors: {
    ...sharedPrimitives.colors,
    primary: {
      50: '#eae5e3',
      100: '#cbbdb9',
      200: '#a8918a',
      300: '#85655b',
      400: '#6a4437',
      500: zu.$dodBrown,
      600: '#491f12',
      700: '#401a0e',
      800: '#37150b',
      900: '#270c06',
    },
    secondary: {
      50: '#fae5e0',
      100: '#f3bdb3',
      200: '#eb9180',
      300: '#e2654d',
      400: '#dc4426',
      500: zu.$fieryRed,
      600: '#d11f00',
      700: '#cc1a00',
      800: '#c61500',
      900: '#bc0c00',
    },
    tertiary: {
      50: '#e3f1e7',
      100: '#badbc3',
      200: '#8cc39b',
      300: '#5eab73',
      400: '#3c9955',
      500: '#198737',
      600: '#167f31',
      700: '#12742a',
      800: '#0e6a23',
      900: '#085716',
    },
    dodBrown: zu.$dodBrown,
    mayoEggWhite: zu.$mayoEggWhite,
    fieryRed: zu.$fieryRed,
    fieryRedOpacity10: zu.$fieryRedOpacity10,
    fieryRedDarken10: zu.$fieryRedDarken10,
    crunchyGreen: zu.$crunchyGreen,
    flamingOrange: zu.$flamingOrange,
    meltyYellow: zu.$meltyYellow,
    token: { ...sharedPrimitives.colors.token, ...brandColorTokens },
    __legacyToken: designTokens,
  },
  /** The face of a family at a weight; there is no italic, and no bold sans. */
  fontConfig: {
    Tessel: faces('Tessel-Regular', 'Tessel-Bold'),
    'Tessel-Bold': faces('Tessel-Bold', 'Tessel-Bold'),
    'Tessel-Sans': faces('Tessel-RegularSans', 'Tessel-Regular'),
  },
  fonts: { heading: 'Tessel', body: 'Tessel-Sans', alternative: 'Tessel-Bold' },
} as const;
