import { LayoutWidth, NAV_HEIGHT, primitive, ZIndex } from './themes/zu/primitives';

const { zu } = primitive;
const px = (value: number) => `${value}px`;

/**
 * The older brand style object. Its roles have the brand's meaning: `black` is the dark brown of
 * all text, `white` the cream of all backgrounds. An empty role names no colour.
 */
export const legacyStyles = {
  borderRadius: px(primitive.$borderRadius),
  boxShadow: '0px 0px 4px 0px rgba(73, 73, 73, 0.2)',
  shadowColor: 'rgba(73, 73, 73, 0.2)',
  shadowOffsetX: 0,
  shadowOffsetY: 0,
  shadowRadius: 4,
  color: {
    accent: '#af0c2a',
    alert: {
      default: { background: zu.$dodBrown, text: '#ffffff' },
      info: { background: '#FF8732', text: '#ffffff' },
      success: { background: '#1B8737', text: '#ffffff' },
      warning: { background: zu.$fieryRed, text: '#ffffff' },
      error: { background: zu.$fieryRed, text: '#ffffff' },
    },
    codeBlockBackground: zu.$mayoEggWhite,
    contrastBackground: zu.$dodBrown,
    error: zu.$fieryRed,
    errorHover: '',
    pricing: zu.$dodBrown,
    validated: '#1b8737',
    validatedHover: '',
    primary: zu.$fieryRed,
    primaryHover: '#a71b00',
    secondary: zu.$fieryRed,
    secondaryHover: '#a71b00',
    teal: '',
    tertiary: zu.$dodBrown,
    background: zu.$mayoEggWhite,
    loyaltyHighlight: '',
    navLinkColor: { active: zu.$fieryRed, hover: '#a71b00' },
    mobileNavButtonColor: zu.$dodBrown,
    black: zu.$dodBrown,
    icon: zu.$fieryRed,
    grey: {
      one: '#2b0200',
      two: '#9f816f',
      three: '#693f34',
      four: '#bba391',
      five: '#d7c7b5',
      six: '#845f50',
      seven: '#340000',
      eight: '#4e201d',
      nine: 'rgba(0, 0, 0, 0.04)',
      ten: 'rgba(0, 0, 0, 0.1)',
      eleven: '#F5F5F5',
    },
    headerContrast: zu.$fieryRed,
    highlight: '',
    white: zu.$mayoEggWhite,
    cardBackground: '#fff',
    disabledBorder: '#d4c7b7',
    disabledBackground: '',
    disabledColor: '#d4c7b7',
    success: '',
    red: zu.$fieryRed,
    orange: '#fe8731',
  },
  fontFamily: { base: 'heading', body: 'body', alternative: 'alternative', brand: 'heading' },
  fontWeight: { black: 700, heavy: 700, normal: 400, light: 400 },
  textTransform: { headlines: 'none', body: 'none' },
  zIndex: {
    max: ZIndex.MAX,
    overlay: ZIndex.OVERLAY,
    top: ZIndex.TOP,
    normal: ZIndex.NORMAL,
    below: ZIndex.BELOW,
  },
  layout: {
    sectionMaxWidth: px(LayoutWidth.REGULAR),
    smallerSectionMaxWidth: px(LayoutWidth.SMALL),
    checkoutHeaderHeight: '57px',
    navHeight: { mobile: px(NAV_HEIGHT.MOBILE), desktop: '78px' },
  },
} as const;

declare global {
  var Styles: typeof legacyStyles;
}

/** Runs before anything else of the app: every unit may read `Styles` while it loads. */
export function installGlobalStyles(): void {
  globalThis.Styles = { ...legacyStyles };
}
