import type { ReactNode, Ref } from 'react';
import type { FlexStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { DollarStep, Step } from '../themes/shared/primitives';
import type { ZuKitTheme } from '../themes/zu/kit-theme';
import type { TAKEOVER_FONT_FAMILY } from '../themes/zu/takeover-font';

type Colors = ZuKitTheme['colors'];
type TextKeys<T> = Extract<{ [K in keyof T]: T[K] extends string ? K : never }[keyof T], string>;
type ScaleSteps<T> = {
  [K in Exclude<keyof T, 'token' | '__legacyToken'>]: T[K] extends object
    ? `${K & string}.${keyof T[K] & (string | number)}`
    : never;
}[Exclude<keyof T, 'token' | '__legacyToken'>];

/** A named colour, a step of a colour scale, a token, or a plain colour. */
export type ColorValue =
  | TextKeys<Colors>
  | ScaleSteps<Colors>
  | `token.${keyof Colors['token']}`
  | `__legacyToken.${Exclude<keyof Colors['__legacyToken'], 'Styles'>}`
  | 'transparent'
  | 'inherit'
  | `#${string}`
  | `rgb(${string})`
  | `rgba(${string})`
  /** An empty role of the older style object names no colour. */
  | '';

/**
 * A step of the scale, which is 4 px ("$4" and 4 are 16 px); a length in px as "60px"; or a share
 * of the parent. Other numbers don't compile: nobody could tell whether they mean steps or px.
 */
export type LengthValue =
  | Step
  | `${Step}`
  | DollarStep
  | `-${DollarStep}`
  | `-${Step}`
  | `${number}%`
  | `${number}px`
  | 'auto'
  | 'full'
  | 'px';

type Families = ZuKitTheme['fontConfig'];
/** A role of the theme, or a family or face that the app brings along. */
export type FontFamily =
  | keyof ZuKitTheme['fonts']
  | keyof Families
  | Families[keyof Families][400 | 700]
  | typeof TAKEOVER_FONT_FAMILY;

type Steps<Scale extends keyof ZuKitTheme> = keyof ZuKitTheme[Scale] & string;

type Breakpoints = 'base' | 'sm' | 'md' | 'lg' | 'xl';
/** One value, one a breakpoint, or values from a breakpoint up. */
export type Responsive<T> = T | readonly T[] | { readonly [At in Breakpoints]?: T };

type Named<Names extends string, T> = { [Name in Names]?: Responsive<T> };

type Spaces =
  | 'margin'
  | 'm'
  | 'marginTop'
  | 'mt'
  | 'marginRight'
  | 'mr'
  | 'marginBottom'
  | 'mb'
  | 'marginLeft'
  | 'ml'
  | 'marginHorizontal'
  | 'marginX'
  | 'mx'
  | 'marginVertical'
  | 'marginY'
  | 'my'
  | 'padding'
  | 'p'
  | 'paddingTop'
  | 'pt'
  | 'paddingRight'
  | 'pr'
  | 'paddingBottom'
  | 'pb'
  | 'paddingLeft'
  | 'pl'
  | 'paddingHorizontal'
  | 'paddingX'
  | 'px'
  | 'paddingVertical'
  | 'paddingY'
  | 'py'
  | 'gap'
  | 'rowGap'
  | 'columnGap'
  | 'space'
  | 'top'
  | 'right'
  | 'bottom'
  | 'left';
type Sizes =
  | 'width'
  | 'w'
  | 'height'
  | 'h'
  | 'minWidth'
  | 'minW'
  | 'minHeight'
  | 'minH'
  | 'maxWidth'
  | 'maxW'
  | 'maxHeight'
  | 'maxH'
  | 'flexBasis';
type ColorNames =
  | 'color'
  | 'backgroundColor'
  | 'background'
  | 'bg'
  | 'bgColor'
  | 'borderColor'
  | 'borderTopColor'
  | 'borderRightColor'
  | 'borderBottomColor'
  | 'borderLeftColor'
  | 'textDecorationColor'
  | 'tintColor';
type Radii =
  | 'borderRadius'
  | 'rounded'
  | 'borderTopLeftRadius'
  | 'borderTopRightRadius'
  | 'borderBottomLeftRadius'
  | 'borderBottomRightRadius'
  | 'borderTopRadius'
  | 'borderBottomRadius'
  | 'roundedTop'
  | 'roundedBottom';
type BorderWidths =
  'borderWidth' | 'borderTopWidth' | 'borderRightWidth' | 'borderBottomWidth' | 'borderLeftWidth';
type PlainNames =
  | 'alignContent'
  | 'alignItems'
  | 'alignSelf'
  | 'aspectRatio'
  | 'display'
  | 'flex'
  | 'flexDirection'
  | 'flexGrow'
  | 'flexShrink'
  | 'flexWrap'
  | 'justifyContent'
  | 'overflow'
  | 'position'
  | 'zIndex';
type TextNames =
  | 'fontStyle'
  | 'textAlign'
  | 'textAlignVertical'
  | 'textDecorationLine'
  | 'textDecorationStyle'
  | 'textTransform'
  | 'verticalAlign'
  | 'userSelect';

export interface StyleProps
  extends
    Named<Spaces | Sizes, LengthValue>,
    Named<ColorNames, ColorValue>,
    Named<Radii, number | `${number}` | `${number}px` | Steps<'radii'>>,
    Named<BorderWidths, number | `${number}`>,
    Named<'fontSize', number | `${number}px` | `${number}` | Steps<'fontSizes'>>,
    Named<'lineHeight', number | `${number}px` | `${number}` | Steps<'lineHeights'>>,
    Named<'letterSpacing', number | Steps<'letterSpacings'>>,
    Named<'opacity', number | Steps<'opacity'>> {
  fontFamily?: FontFamily;
  fontWeight?: number | `${number}` | Steps<'fontWeights'>;
  shadow?: number | Steps<'shadows'>;
  boxShadow?: string;
  borderStyle?: ViewStyle['borderStyle'];
  cursor?: ViewStyle['cursor'];
  transform?: ViewStyle['transform'];
  flexDir?: Responsive<FlexStyle['flexDirection']>;
  pos?: Responsive<FlexStyle['position']>;
  textDecoration?: TextStyle['textDecorationLine'];
}

type Plain = { [Name in PlainNames]?: Responsive<ViewStyle[Name]> } & {
  [Name in TextNames]?: Responsive<TextStyle[Name]>;
};

/** Props for a state of the component, for one platform, and for its inner parts. */
export interface StateAndPartProps<Self> {
  _hover?: Self;
  _focus?: Self;
  _focusVisible?: Self;
  _pressed?: Self;
  _disabled?: Self;
  _invalid?: Self;
  _checked?: Self;
  _loading?: Self;
  _android?: Self;
  _ios?: Self;
  _web?: Self;
}

type Entries = ZuKitTheme['components'];
export type VariantName<Component extends string> = Component extends keyof Entries
  ? Entries[Component] extends { variants: infer Variants }
    ? keyof Variants & string
    : string
  : string;
export type SizeName<Component extends string> = Component extends keyof Entries
  ? Entries[Component] extends { sizes: infer Sizes }
    ? keyof Sizes & string
    : never
  : never;

export interface TextPartProps extends StyleProps, Plain, StateAndPartProps<TextPartProps> {
  variant?: VariantName<'Text'>;
  size?: StyleProps['fontSize'];
  numberOfLines?: number;
  textAlign?: TextStyle['textAlign'];
  testID?: string;
}

export interface IconPartProps extends StyleProps, Plain, StateAndPartProps<IconPartProps> {
  variant?: VariantName<'Icon'>;
  size?: LengthValue | SizeName<'Icon'>;
}

/** Styling that every component of the library takes. */
export interface KitStyleProps extends StyleProps, Plain, StateAndPartProps<KitStyleProps> {
  size?: Responsive<LengthValue>;
  _text?: TextPartProps;
  _icon?: IconPartProps;
}

/** A platform component's props with the library's styling in place of its own. */
export type KitProps<HostProps, Component extends string = string> = Omit<
  HostProps,
  keyof KitStyleProps | 'style' | 'children' | 'ref' | 'variant'
> &
  KitStyleProps & {
    variant?: VariantName<Component>;
    style?: StyleProp<ViewStyle | TextStyle>;
    children?: ReactNode;
    ref?: Ref<never> | Ref<unknown>;
    'dd-action-name'?: string;
    // The platform's own types lack these; the browser and the phone both read them.
    tabIndex?: 0 | -1;
    'aria-level'?: number;
  };

export type Config<Props, Extra> = Partial<Props> | ((props: Props & Extra) => Partial<Props>);

/** A component from which pre-styled variants are made. */
export interface Equipped<Props> {
  (props: Props): ReactNode;
  displayName?: string;
  /**
   * Declares a variant once, when its file loads. A function as config reads the props of the call,
   * also those whose names begin with "$", which go no further.
   */
  withConfig<Extra extends object = object>(config: Config<Props, Extra>): Equipped<Props & Extra>;
}
