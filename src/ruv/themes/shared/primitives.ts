/**
 * Scales that every brand shares. Space and size steps are 4 px each, under two kinds of names:
 * plain ("4") and with a dollar sign ("$4").
 */
const STEPS = [
  0, 0.5, 1, 1.5, 2, 2.5, 3, 3.5, 4, 5, 6, 7, 8, 9, 10, 12, 16, 20, 24, 32, 40, 48, 56, 64, 72, 80,
  96,
] as const;
/**
 * Four sizes exist only under a dollar name: `$13.5`, `$14`, `$17.5` and `$18`. `$14` gives 56 px,
 * while a plain `14` is no key of the scale at all. They may stand out of numeric order, since the
 * list only feeds a type and a lookup. `as const` keeps the numbers as literals; without it both
 * step types would widen to any number.
 */
const DOLLAR_STEPS = [...STEPS, 13.5, 14, 17.5, 18] as const;

/**
 * Derived from the list, so a step added to STEPS enters the type, the plain scale and the dollar
 * scale together.
 */
export type Step = (typeof STEPS)[number];
/**
 * The template turns each number into its printed form, so 0.5 becomes `$0.5` and 13.5 becomes
 * `$13.5`. The keys built for `dollarSteps` print the same way, which keeps type and object in
 * line.
 */
export type DollarStep = `$${(typeof DOLLAR_STEPS)[number]}`;

/**
 * Both scales multiply by this: step 0.5 is 2 px, step 4 is 16 px and step 96 is 384 px.
 */
const STEP_PX = 4;
/**
 * `Object.fromEntries` forgets which keys it was given, so the cast names them again. The compiler
 * doesn't check that claim; it holds because keys and type come from the same list.
 */
const plainSteps = Object.fromEntries(STEPS.map((step) => [step, step * STEP_PX])) as Record<
  Step,
  number
>;
/**
 * `$4` gives 16 and `$17.5` gives 70. The dollar sign keeps these keys apart from the plain ones,
 * so both scales can be spread into one object below.
 */
const dollarSteps = Object.fromEntries(
  DOLLAR_STEPS.map((step) => [`$${step}`, step * STEP_PX]),
) as Record<DollarStep, number>;

/**
 * Takes a fraction from 0 to 1, not a percentage: `black(0.05)` gives `rgba(0,0,0,0.05)`. Nothing
 * checks the range.
 */
const black = (opacity: number) => `rgba(0,0,0,${opacity})`;
const white = (opacity: number) => `rgba(255,255,255,${opacity})`;

/**
 * Names that end in `-reversed` hold white or see-through white, for use on dark or coloured
 * ground. A brand spreads its own tokens over these, so an entry here is the fallback for a name
 * that the brand leaves out.
 */
const sharedColorTokens = {
  'background-badge-subtle': black(0.05),
  'background-button-hover-reversed': white(0.1),
  'background-button-primary-default-reversed': '#FFFFFF',
  'background-button-primary-hover-reversed': white(0.1),
  'background-button-primary-pressed-reversed': white(0.2),
  'background-button-secondary-hover-reversed': white(0.1),
  'background-button-secondary-pressed-reversed': white(0.2),
  'background-focus': black(0.04),
  'background-handlebar': black(0.3),
  'background-hover': black(0.05),
  'background-inline-alert': black(0.04),
  'background-inline-alert-error': '#F7D5D4',
  'background-inline-alert-success': '#D5F7D4',
  'background-inline-alert-warning': '#FFCFAD',
  'background-input': '#FFFFFF',
  'background-input-disabled': black(0.04),
  'background-loader-indicator-reversed': '#FFFFFF',
  'background-pattern': '#FFFFFF',
  'background-skeleton-loader-end': black(0.04),
  'background-skeleton-loader-start': black(0.1),
  'background-switch-thumb': '#FFFFFF',
  'background-switch-track-disabled': black(0.3),
  'background-toast': '#2B0200',
  'border-color-button-secondary-reversed': '#FFFFFF',
  'border-color-default': black(0.1),
  'border-color-disabled': black(0.3),
  'border-color-disabled-reversed': white(0.3),
  'border-color-error': 'rgb(209,69,69)',
  'border-color-input': black(0.3),
  'border-color-options': black(0.1),
  'icon-button-primary': '#FFFFFF',
  'icon-button-reversed': '#FFFFFF',
  'icon-disabled': black(0.3),
  'icon-disabled-reversed': white(0.3),
  'icon-form-checkbox': '#FFFFFF',
  'text-action-sheet-title': black(0.55),
  'text-button-primary': '#FFFFFF',
  'text-button-reversed': '#FFFFFF',
  'text-disabled': black(0.55),
  'text-disabled-reversed': white(0.51),
  'text-error': 'rgb(209,69,69)',
} as const;

/**
 * A brand spreads this object and replaces whole top-level keys, so it must spread `colors` again
 * to keep the shared ones. Named sizes such as `xs` share an object with the steps and must not
 * reuse a step's name. Opacity keys are percentages of their values: `75` gives 0.75. A breakpoint
 * holds until the next one starts, so a window of 1000 px falls under `lg`.
 */
export const sharedPrimitives = {
  /** Window widths in px from which a breakpoint holds. */
  breakpoints: { base: 0, sm: 480, md: 768, lg: 992, xl: 1280 },
  space: { ...plainSteps, ...dollarSteps, px: 1 },
  sizes: {
    ...plainSteps,
    ...dollarSteps,
    px: 1,
    xs: 320,
    sm: 384,
    md: 448,
    lg: 512,
    xl: 576,
    '2xl': 672,
    full: '100%',
  },
  shadows: {
    none: undefined,
    '0': '0px 1px 1px rgba(0,0,0,0.18)',
    '1': '0px 1px 2px rgba(0,0,0,0.2)',
    '2': '0px 1px 3px rgba(0,0,0,0.22)',
    '3': '0px 2px 4px rgba(0,0,0,0.23)',
    '4': '0px 2px 5px rgba(0,0,0,0.25)',
    '5': '0px 3px 6px rgba(0,0,0,0.27)',
    '6': '0px 3px 7px rgba(0,0,0,0.29)',
    '7': '0px 4px 8px rgba(0,0,0,0.3)',
    '8': '0px 4px 9px rgba(0,0,0,0.32)',
    '9': '0px 5px 10px rgba(0,0,0,0.34)',
  },
  opacity: {
    '0': 0,
    '5': 0.05,
    '10': 0.1,
    '20': 0.2,
    '25': 0.25,
    '30': 0.3,
    '40': 0.4,
    '50': 0.5,
    '60': 0.6,
    '70': 0.7,
    '75': 0.75,
    '80': 0.8,
    '90': 0.9,
    '95': 0.95,
    '100': 1,
  },
  letterSpacings: { xs: -0.8, sm: -0.4, md: 0, lg: 0.4, xl: 0.8, '2xl': 1.6 },
  lineHeights: {
    '2xs': 12,
    xs: 16,
    sm: 18,
    md: 20,
    lg: 24,
    xl: 28,
    '2xl': 32,
    '3xl': 40,
    '4xl': 48,
    '5xl': 64,
  },
  fontWeights: {
    light: '300',
    normal: '400',
    medium: '500',
    semibold: '600',
    bold: '700',
    black: '900',
  },
  fontSizes: {
    '2xs': 10,
    xs: 12,
    sm: 14,
    md: 16,
    lg: 18,
    xl: 20,
    '2xl': 24,
    '3xl': 30,
    '4xl': 36,
    '5xl': 48,
    '6xl': 60,
    '7xl': 72,
    '8xl': 96,
    '9xl': 128,
  },
  borderWidths: { '0': 0, '1': 1, '2': 2, '4': 4, '8': 8 },
  radii: {
    none: 0,
    xs: 2,
    sm: 4,
    md: 6,
    lg: 8,
    xl: 12,
    '2xl': 16,
    '3xl': 24,
    full: 9999,
  },
  colors: {
    white: '#FFFFFF',
    black: '#000000',
    textDisabled: 'rgba(0,0,0,0.55)',
    blackOpacity: {
      5: black(0.05),
      10: black(0.1),
      20: black(0.2),
      30: black(0.3),
      50: black(0.5),
      70: black(0.7),
      80: black(0.8),
    },
    whiteOpacity: { 10: white(0.1), 30: white(0.3), 50: white(0.5) },
    coolGray: { 200: '#E5E7EB' },
    token: sharedColorTokens,
  },
} as const;
