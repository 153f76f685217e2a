/*
 * Holds the brand's raw colours, font names, text styles, layers and spacing as constants. Colours
 * and font stacks are defined first because `zu` builds its text styles from them;
 * `componentsLibraryPrimitives` then takes in `zu`, and `primitive` is the combined object that
 * the theme, icons and logos read. Nothing here is computed later, so a change reaches users of
 * these values through their imports.
 */
import { sharedPrimitives } from '../shared/primitives';

/** The brand's raw values. Screens read them in plain style sheets. */
export enum ZIndex {
  /**
   * Layers lie 100 apart, which leaves room for a value in between, and MAX stays far above the
   * rest.
   */
  BELOW = 100,
  NORMAL = 200,
  TOP = 300,
  OVERLAY = 400,
  MAX = 999900,
}

/** Widths of content in px. */
export enum LayoutWidth {
  SMALL = 600,
  REGULAR = 962,
}

export enum NAV_HEIGHT {
  MOBILE = 56,
}

/**
 * In decimal this is 80, 35, 20, the channels that the `$dodBrownOpacity` values repeat by hand; a
 * new brown has to be entered there too.
 */
const dodBrown = '#502314';
/**
 * The see-through variants below spell out 214, 35, 0 again and don't follow this constant.
 */
const fieryRed = 'rgb(214,35,0)';

/**
 * The inner quotes are part of the CSS value, as family names with spaces are quoted. A browser
 * takes the first family it has, so the order is the order of preference.
 */
const headline = '"Tessel", "Helvetica Neue", Helvetica, Arial, Verdana, sans-serif';
const headlineDisplay = '"Tessel", "Cooper Black", "Helvetica Neue", Helvetica, Arial, sans-serif';
const sans = '"Tessel Sans", "Helvetica Neue", Helvetica, Arial, Verdana, sans-serif';
const bold = '"Tessel Bold", "Helvetica Neue", Helvetica, Arial, Verdana, sans-serif';

/**
 * Feeds both `$copyOne`, which becomes `15px/20px` and the sans stack, and `baseTextStyle`.
 */
export const baseFontSize = 15;
/**
 * These three are single font names, not CSS stacks, and must equal the keys under which the
 * cached fonts are listed.
 */
export const serifFontFamily = 'Tessel-Regular';
export const sansFontFamily = 'Tessel-RegularSans';
export const boldFontFamily = 'Tessel-Bold';

/**
 * Text entries are CSS `font` shorthands, size before line height: `$headerTwo` starts with
 * `18px/20px`. Entries ending in `Desktop` are for wide windows; `$headerFour` and `$formUtility`
 * have none. The kit theme's Text variants hold sizes of their own as numbers, so a change of type
 * size has to be made in both places.
 */
export const zu = {
  $dodBrown: dodBrown,
  $dodBrownOpacity10: 'rgba(80, 35, 20, 0.10)',
  $dodBrownOpacity15: 'rgba(80, 35, 20, 0.15)',
  $dodBrownOpacity20: 'rgba(80, 35, 20, 0.2)',
  $mayoEggWhite: '#F8F1E7',
  $fieryRed: fieryRed,
  $crunchyGreen: 'rgb(25,135,55)',
  $flamingOrange: 'rgb(255,135,50)',
  $meltyYellow: 'rgb(255,170,0)',
  $meltyYellowDark45: '#E59900',
  $meltyYellowDark40: '#CC8800',
  $meltyYellowOpacity10: 'rgba(255, 170, 0, 0.10)',
  $meltyYellowOpacity20: 'rgba(255, 170, 0, 0.20)',
  $lightMustard: '#FFC94F',
  $fieryRedOpacity10: 'rgba(214,35,0,0.1)',
  $fieryRedOpacity30: 'rgba(214, 35, 0, 0.3)',
  $fieryRedDarken10: 'rgb(163,27,0)',
  $fieryRedHover: 'rgba(167,27,0,1)',
  $fieryRedPressed: 'rgba(167,27,0,1)',
  $dasquinOrange: '#D8601E',
  $blueMarquell: '#0071DC',
  $blackOpacity50: 'rgba(0, 0, 0, 0.5)',
  $blueLight: '#F2F8FD',
  $errorLight: '#F7D5D4',
  $successLight: '#D5F7D4',
  $lightBrown: '#EEE8DE',
  $warningLight: '#FFCFAD',
  $disabledNoOpacity: '#E9E2D5',
  $mirelColor: '#FFAA00',
  $alertRed: '#AF2420',
  $dodRed: 'rgba(175, 36, 32, 1)',
  $white: '#FFFFFF',
  /** A mid grey, for markers of restaurants that take no orders. */
  $surfacesWhite: '#999999',
  $hero: `32px/36px ${headline}`,
  $headerOne: `24px/24px ${headline}`,
  $headerTwo: `18px/20px ${headline}`,
  $headerThree: `16px/20px ${headlineDisplay}`,
  $headerFour: `13px/16px ${headlineDisplay}`,
  $copyOne: `${baseFontSize}px/20px ${sans}`,
  $copyTwo: `12px/16px ${sans}`,
  $formUtility: `11px/12px ${sans}`,
  $heroDesktop: `56px/56px ${bold}`,
  $headerOneDesktop: `30px/32px ${headline}`,
  $headerTwoDesktop: `24px/28px ${headline}`,
  $headerThreeDesktop: `18px/20px ${headlineDisplay}`,
  $copyOneDesktop: `16px/24px ${sans}`,
  $copyTwoDesktop: `13px/20px ${sans}`,
} as const;

/**
 * Spacing numbers are positions, not multiples of 4 px: `$6` is 24, but `$7` is 32 and `$11` is
 * 80. The shared scale uses the same names differently, and its `$7` is 28. Each distance stands
 * twice, as a CSS string and as a number, so the two must be changed together.
 */
export const componentsLibraryPrimitives = {
  fontFamily: { $headers: serifFontFamily, $body: sansFontFamily, $bold: boldFontFamily },
  fontSizes: sharedPrimitives.fontSizes,
  $black: '#000',
  $white: '#fff',
  $error: 'rgb(209,69,69)',
  $disabledText: 'rgba(0,0,0,0.55)',
  $disabledTextReversed: 'rgba(255,255,255,0.51)',
  $blackOpacity70: 'rgba(0,0,0,0.7)',
  $blackOpacity50: 'rgba(0,0,0,0.5)',
  $blackOpacity30: 'rgba(0,0,0,0.3)',
  $blackOpacity20: 'rgba(0,0,0,0.2)',
  $blackOpacity10: 'rgba(0,0,0,0.1)',
  $blackOpacity4: 'rgba(0,0,0,0.04)',
  $whiteOpacity30: 'rgba(255,255,255,0.3)',
  $whiteOpacity10: 'rgba(255,255,255,0.1)',
  $whiteOpacity4: 'rgba(255,255,255,0.04)',
  /** The spacing scale as CSS lengths; plain style sheets take the numbers of `spacing`. */
  $spacing0: '0',
  $spacing1: '4px',
  $spacing2: '8px',
  $spacing3: '12px',
  $spacing4: '16px',
  $spacing5: '20px',
  $spacing6: '24px',
  $spacing7: '32px',
  $spacing8: '40px',
  $spacing9: '48px',
  $spacing10: '56px',
  $spacing11: '80px',
  spacing: {
    $0: 0,
    $1: 4,
    $2: 8,
    $3: 12,
    $4: 16,
    $5: 20,
    $6: 24,
    $7: 32,
    $8: 40,
    $9: 48,
    $10: 56,
    $11: 80,
  },
  $borderRadius: 10,
  zu,
} as const;

/**
 * `zu` is copied into an object of its own, while `spacing` and `fontSizes` remain the same
 * objects as in `componentsLibraryPrimitives`, because a spread copies one level.
 */
export const primitive = { ...componentsLibraryPrimitives, zu: { ...zu } } as const;

/** Style sheets spread it into their text styles and override single fields. */
export const baseTextStyle = {
  color: zu.$dodBrown,
  fontFamily: sansFontFamily,
  fontSize: baseFontSize,
} as const;
