/*
 * Assembles the theme for the component kit from the brand's primitives, a light starting mode and
 * the looks of components. Button, BrandLogo and Checkbox extend their shared entries, while Text
 * and Span are defined here in full. Spreads copy one level only, so each nested object that
 * should keep its shared fields has to be spread again at its own level.
 */
import type { ThemeEntry } from '../../kit/theme-entry';
import { sharedKitThemeComponents } from '../shared/kit-components';

import { zuPrimitives } from './theme-primitives';

/** A size on phones, and the one from the large breakpoint on. */
const upTo = <T>(mobile: T, desktop: T) => [mobile, mobile, mobile, desktop];

/**
 * Each pair is phone first, then desktop: `headline([18, 24], [20, 28])` gives font sizes 18, 18,
 * 18, 24 and line heights 20, 20, 20, 28. The fourth place belongs to `lg`, which starts at 992
 * px.
 */
const headline = (size: [number, number], line: [number, number]) => ({
  fontSize: upTo(...size),
  lineHeight: upTo(...line),
  mb: 3,
});
/**
 * `heading` is a key of the primitives' `fonts`, where it stands for the family `Tessel`.
 */
const heading = { fontFamily: 'heading' };
/**
 * Without an argument the text is still a heading but its level stays undefined, as for `hero` and
 * `headerOne`.
 */
const role = (level?: number) => ({ role: 'heading', accessibilityLevel: level });

const headerOne = headline([24, 30], [24, 32]);
const headerTwo = { ...heading, ...headline([18, 24], [20, 28]) };
const headerThree = { ...heading, ...headline([16, 18], [20, 20]) };
const headerFour = { ...heading, ...headline([13, 13], [16, 16]) };

/**
 * The `Look` variants carry no heading role, so text can take a heading's size without being
 * announced as one. Only weights 400 and 700 are set, the two that the brand's `fontConfig` has
 * faces for.
 */
const Text = {
  baseStyle: ({ bold, underline }: Record<string, unknown>) => ({
    color: 'token.text-default',
    fontFamily: 'body',
    fontWeight: bold ? 700 : 400,
    textDecorationLine: underline ? 'underline' : undefined,
  }),
  variants: {
    hero: { ...role(), ...heading, ...headline([32, 56], [36, 56]) },
    headerOne: { ...role(), ...heading, ...headerOne },
    headerOneLook: headerOne,
    headerTwo: { ...role(2), ...headerTwo },
    headerTwoLook: headerTwo,
    headerThree: { ...role(3), ...headerThree },
    headerThreeLook: headerThree,
    headerFour: { ...role(4), ...headerFour },
    headerFourLook: headerFour,
    copyOne: { fontSize: upTo(15, 16), lineHeight: upTo(20, 24) },
    copyTwo: { fontSize: upTo(12, 13), lineHeight: upTo(16, 20) },
    bodyOne: { fontSize: upTo(13, 14), lineHeight: 16 },
    formUtility: { fontSize: 11, lineHeight: 12 },
  },
} satisfies ThemeEntry;

/**
 * Unlike Text, a plain span sets no family, weight or colour here, so it doesn't force the body
 * look on a piece of text inside a heading.
 */
const Span = {
  // A weight is a font file of its own, which takes a family to name.
  baseStyle: ({ bold, underline, fontWeight }: Record<string, unknown>) => ({
    fontFamily: bold || fontWeight ? 'body' : undefined,
    fontWeight: bold ? 700 : undefined,
    textDecorationLine: underline ? 'underline' : undefined,
  }),
} satisfies ThemeEntry;

const shared = sharedKitThemeComponents;

/** The brand's layer over the shared looks. */
const components = {
  ...shared,
  Button: {
    ...shared.Button,
    defaultProps: {
      ...shared.Button.defaultProps,
      _text: { ...shared.Button.defaultProps._text, fontWeight: 400 },
    },
  },
  BrandLogo: {
    ...shared.BrandLogo,
    variants: {
      primary: { variant: 'ZuLogoPrimary' },
      ZuLogoPrimary: { height: '56px' },
      ZuLogoTamselProg: { height: '16' },
      ZuLogoTamselProgFR: { height: '16' },
      ZuLogoSecondary: { height: '4' },
    },
  },
  Checkbox: {
    ...shared.Checkbox,
    baseStyle: {
      ...shared.Checkbox.baseStyle,
      _hover: {
        _interactionBox: { bg: 'blackOpacity.5' },
        borderColor: 'token.border-color-hover',
      },
    },
  },
  Span,
  Text,
} satisfies Record<string, ThemeEntry>;

/**
 * The primitives are spread at the top level, so scales, colours and fonts sit beside
 * `components`, whose styles refer to them by key, as in `token.text-default`.
 */
export const zuKitTheme = {
  ...zuPrimitives,
  config: { initialColorMode: 'light' },
  components,
} as const;

export type ZuKitTheme = typeof zuKitTheme;
