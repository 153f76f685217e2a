/** The scale of the theme from which a style property takes its steps. */
export type Scale =
  | 'space'
  | 'sizes'
  | 'colors'
  | 'radii'
  | 'borderWidths'
  | 'fontSizes'
  | 'lineHeights'
  | 'letterSpacings'
  | 'opacity'
  | 'fonts'
  | 'fontWeights'
  | 'shadows'
  | 'none';

const BY_SCALE = {
  space: [
    'margin',
    'marginTop',
    'marginRight',
    'marginBottom',
    'marginLeft',
    'marginHorizontal',
    'marginVertical',
    'padding',
    'paddingTop',
    'paddingRight',
    'paddingBottom',
    'paddingLeft',
    'paddingHorizontal',
    'paddingVertical',
    'gap',
    'rowGap',
    'columnGap',
    'top',
    'right',
    'bottom',
    'left',
  ],
  sizes: ['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'flexBasis'],
  colors: [
    'color',
    'backgroundColor',
    'borderColor',
    'borderTopColor',
    'borderRightColor',
    'borderBottomColor',
    'borderLeftColor',
    'textDecorationColor',
    'tintColor',
  ],
  radii: [
    'borderRadius',
    'borderTopLeftRadius',
    'borderTopRightRadius',
    'borderBottomLeftRadius',
    'borderBottomRightRadius',
  ],
  borderWidths: [
    'borderWidth',
    'borderTopWidth',
    'borderRightWidth',
    'borderBottomWidth',
    'borderLeftWidth',
  ],
  fontSizes: ['fontSize'],
  lineHeights: ['lineHeight'],
  letterSpacings: ['letterSpacing'],
  opacity: ['opacity'],
  fonts: ['fontFamily'],
  fontWeights: ['fontWeight'],
  shadows: ['boxShadow'],
  none: [
    'alignContent',
    'alignItems',
    'alignSelf',
    'aspectRatio',
    'borderStyle',
    'cursor',
    'display',
    'flex',
    'flexDirection',
    'flexGrow',
    'flexShrink',
    'flexWrap',
    'fontStyle',
    'fontVariant',
    'justifyContent',
    'overflow',
    'position',
    'resizeMode',
    'textAlign',
    'textAlignVertical',
    'textDecorationLine',
    'textDecorationStyle',
    'textTransform',
    'transform',
    'userSelect',
    'verticalAlign',
    'zIndex',
  ],
} as const satisfies Record<Scale, readonly string[]>;

/** A property under its one true name. */
export type StyleName = (typeof BY_SCALE)[Scale][number];

export const SCALE_BY_NAME = new Map<string, Scale>(
  Object.entries(BY_SCALE).flatMap(([scale, names]) =>
    names.map((name) => [name, scale as Scale] as const),
  ),
);

/** Short names, and longer ones that mean several properties at once. */
export const ALIASES = {
  m: ['margin'],
  mt: ['marginTop'],
  mr: ['marginRight'],
  mb: ['marginBottom'],
  ml: ['marginLeft'],
  mx: ['marginHorizontal'],
  my: ['marginVertical'],
  marginX: ['marginHorizontal'],
  marginY: ['marginVertical'],
  p: ['padding'],
  pt: ['paddingTop'],
  pr: ['paddingRight'],
  pb: ['paddingBottom'],
  pl: ['paddingLeft'],
  px: ['paddingHorizontal'],
  py: ['paddingVertical'],
  paddingX: ['paddingHorizontal'],
  paddingY: ['paddingVertical'],
  space: ['gap'],
  w: ['width'],
  h: ['height'],
  minW: ['minWidth'],
  minH: ['minHeight'],
  maxW: ['maxWidth'],
  maxH: ['maxHeight'],
  size: ['width', 'height'],
  bg: ['backgroundColor'],
  background: ['backgroundColor'],
  bgColor: ['backgroundColor'],
  rounded: ['borderRadius'],
  borderTopRadius: ['borderTopLeftRadius', 'borderTopRightRadius'],
  borderBottomRadius: ['borderBottomLeftRadius', 'borderBottomRightRadius'],
  roundedTop: ['borderTopLeftRadius', 'borderTopRightRadius'],
  roundedBottom: ['borderBottomLeftRadius', 'borderBottomRightRadius'],
  flexDir: ['flexDirection'],
  shadow: ['boxShadow'],
  pos: ['position'],
  textDecoration: ['textDecorationLine'],
} as const satisfies Record<string, readonly StyleName[]>;

const NAMES = new Map<string, readonly string[]>([
  ...[...SCALE_BY_NAME.keys()].map((name) => [name, [name]] as const),
  ...Object.entries(ALIASES),
]);

/** Every name under which styling is given. */
export const STYLE_PROPS: readonly string[] = [...NAMES.keys()];

/** The true names behind a prop, or undefined when it's no style prop. */
export const styleNamesOf = (prop: string): readonly string[] | undefined => NAMES.get(prop);
