import type { ThemeEntry } from '../../kit/theme-entry';

import { iconVariants } from './icon-variants';

/** How every brand's components look. Colours are names of the theme, resolved when drawn. */

const DARK_RING = { _web: { boxShadow: '0 0 0 4px rgba(0,0,0,0.1)' } };
const LIGHT_RING = { _web: { boxShadow: '0 0 0 4px rgba(255, 255, 255, 0.3)' } };
const NO_WEB_SHADOW = { _web: { boxShadow: 'none' } };
const BUTTON_RING = { _web: { boxShadow: '0 0 0 4px rgba(0, 0, 0, 0.1)' } };

const textColor = (color: string) => ({ _text: { color } });
const iconColor = (color: string) => ({ _icon: { color } });

const disabledOutline = (border: string, text: string) => ({
  borderColor: border,
  borderWidth: 1,
  ...textColor(text),
  ...NO_WEB_SHADOW,
});

const primaryButton = {
  bg: 'token.background-button-primary-default',
  ...textColor('token.text-button-primary'),
  _hover: { bg: 'token.background-button-primary-hover' },
};
const reversedHover = {
  bg: 'token.background-button-hover-reversed',
  ...textColor('token.text-button-reversed'),
};
const secondaryBorder = { borderColor: 'token.border-color-button-secondary' };
const checkedBorder = { borderColor: 'token.border-color-checked' };

const Button = {
  defaultProps: {
    size: 'lg',
    variant: 'solid',
    borderRadius: 'full',
    color: 'blackOpacity.70',
    _loading: { opacity: 1 },
    _text: { fontFamily: 'heading', fontWeight: 700 },
  },
  baseStyle: { _disabled: { bg: 'transparent', opacity: 1, _web: { cursor: 'not-allowed' } } },
  sizes: {
    // High enough for the border that some states have, and the main one for a thumb.
    lg: { px: '4', py: '2', minHeight: '12', _text: { fontSize: 16 } },
    md: { px: '4', py: '2', minHeight: '10', _text: { fontSize: 14 } },
    sm: { px: '4', py: '2', minHeight: '10', _text: { fontSize: 12 } },
    xs: { px: '4', py: '2', minHeight: '10', _text: { fontSize: 10 } },
  },
  variants: {
    solid: {
      ...primaryButton,
      _pressed: { bg: 'token.background-button-primary-pressed' },
      _disabled: {
        bg: 'transparent',
        ...disabledOutline('blackOpacity.30', 'textDisabled'),
      },
      _focusVisible: BUTTON_RING,
    },
    'solid-reversed': {
      bg: 'token.background-button-primary-default-reversed',
      ...textColor('token.text-button-primary-reversed'),
      _hover: reversedHover,
      _pressed: reversedHover,
      _disabled: disabledOutline('whiteOpacity.30', 'token.text-button-reversed'),
      _focusVisible: BUTTON_RING,
      _loading: {},
    },
    outline: {
      borderWidth: 1,
      ...secondaryBorder,
      ...textColor('token.text-button-secondary'),
      _hover: { bg: 'token.background-button-secondary-hover', ...secondaryBorder },
      _pressed: { bg: 'token.background-button-secondary-pressed', ...secondaryBorder },
      _disabled: disabledOutline('blackOpacity.30', 'textDisabled'),
      _focusVisible: { bg: 'transparent', ...secondaryBorder, ...BUTTON_RING },
    },
    'outline-v2': {
      borderWidth: 1,
      ...checkedBorder,
      ...textColor('token.text-button-tertiary-default'),
      _hover: { bg: 'token.background-checked', ...checkedBorder },
      _pressed: { bg: 'token.background-button-secondary-pressed', ...checkedBorder },
      _disabled: disabledOutline('blackOpacity.30', 'textDisabled'),
      _focusVisible: { bg: 'transparent', ...secondaryBorder, ...BUTTON_RING },
    },
    'outline-reversed': {
      borderWidth: 1,
      borderColor: 'token.border-color-button-secondary-reversed',
      ...textColor('token.text-button-reversed'),
      _hover: { bg: 'token.background-button-hover-reversed' },
      _pressed: { bg: 'token.background-button-hover-reversed' },
      _disabled: disabledOutline('whiteOpacity.30', 'token.text-button-reversed'),
      _focusVisible: BUTTON_RING,
    },
    ghost: {
      ...textColor('token.text-button-tertiary-default'),
      _hover: { bg: 'transparent', ...textColor('token.text-button-tertiary-hover') },
      _pressed: {
        bg: 'transparent',
        borderColor: 'transparent',
        ...textColor('token.text-button-tertiary-hover'),
      },
      _disabled: { ...textColor('token.text-disabled'), ...NO_WEB_SHADOW },
      _focusVisible: { bg: 'transparent', ...BUTTON_RING },
    },
    'ghost-reversed': {
      ...textColor('token.text-button-reversed'),
      _hover: { bg: 'token.background-button-hover-reversed' },
      _pressed: { bg: 'token.background-button-hover-reversed' },
      _disabled: { ...textColor('token.text-disabled-reversed'), ...NO_WEB_SHADOW },
      _focusVisible: BUTTON_RING,
    },
    utility: {
      width: 'full',
      ...primaryButton,
      _pressed: { bg: 'token.background-button-primary-hover' },
      _disabled: {
        bg: 'transparent',
        ...disabledOutline('blackOpacity.30', 'token.text-disabled'),
      },
      _focusVisible: BUTTON_RING,
    },
  },
} satisfies ThemeEntry;

/** The looks of an icon button, by what it does at rest, under the pointer and when disabled. */
interface IconButtonLook {
  rest: object;
  disabled?: object;
  hover: object;
  pressed: object;
  focus: object;
  disabledFocus?: object;
  focusVisible: object;
}

const iconButton =
  ({ rest, disabled, hover, pressed, focus, disabledFocus, focusVisible }: IconButtonLook) =>
  ({ isDisabled }: Record<string, unknown>) => ({
    ...rest,
    ...(isDisabled ? disabled : undefined),
    _hover: hover,
    _pressed: pressed,
    _focus: isDisabled ? { ...focus, ...disabledFocus } : focus,
    _focusVisible: focusVisible,
  });

const IconButton = {
  defaultProps: { borderRadius: 'full', size: 'sm', variant: 'unstyled' },
  sizes: {
    lg: { padding: '$2', _icon: { size: '10' } },
    md: { padding: '$2', _icon: { size: '8' } },
    sm: { padding: '$2', _icon: { size: '6' } },
    xs: { padding: '$2', _icon: { size: '4' } },
  },
  variants: {
    unstyled: {},
    input: {
      padding: 0,
      mr: 3,
      borderRadius: 'full',
      ...iconColor('blackOpacity.30'),
      _hover: { bg: 'blackOpacity.5', ...iconColor('token.icon-default') },
      _pressed: { bg: 'blackOpacity.5' },
      _focus: { bg: 'blackOpacity.10' },
    },
    solid: iconButton({
      rest: {
        bg: 'token.background-button-primary-default',
        ...iconColor('token.icon-button-primary'),
      },
      disabled: { bg: 'blackOpacity.30', ...iconColor('token.icon-disabled') },
      hover: { bg: 'token.background-button-primary-hover' },
      pressed: { bg: 'token.background-button-primary-pressed' },
      focus: { bg: 'token.background-button-primary-default' },
      disabledFocus: { bg: 'blackOpacity.30' },
      focusVisible: { bg: 'token.background-button-primary-default', ...DARK_RING },
    }),
    'solid-reversed': iconButton({
      rest: {
        bg: 'token.background-button-primary-default-reversed',
        ...iconColor('token.icon-button-primary-reversed'),
      },
      disabled: { bg: 'whiteOpacity.30', ...iconColor('token.icon-disabled-reversed') },
      hover: {
        bg: 'token.background-button-primary-hover-reversed',
        ...iconColor('token.icon-button-reversed'),
      },
      pressed: {
        bg: 'token.background-button-primary-pressed-reversed',
        ...iconColor('token.icon-button-reversed'),
      },
      focus: {
        bg: 'token.background-button-primary-pressed-reversed',
        ...iconColor('token.icon-button-reversed'),
      },
      disabledFocus: { bg: 'whiteOpacity.30', ...iconColor('token.icon-disabled-reversed') },
      focusVisible: { bg: 'token.background-button-primary-pressed-reversed', ...LIGHT_RING },
    }),
    outline: iconButton({
      rest: {
        borderWidth: 1,
        ...secondaryBorder,
        ...iconColor('token.icon-button-secondary'),
      },
      disabled: {
        borderColor: 'token.border-color-disabled',
        ...iconColor('token.icon-disabled'),
      },
      hover: { bg: 'token.background-button-secondary-hover' },
      pressed: { bg: 'token.background-button-secondary-pressed' },
      focus: { bg: 'token.background-button-secondary-pressed' },
      disabledFocus: { bg: 'transparent' },
      focusVisible: { bg: 'token.background-button-secondary-pressed', ...DARK_RING },
    }),
    'outline-reversed': iconButton({
      rest: {
        borderWidth: 1,
        borderColor: 'token.border-color-button-secondary-reversed',
        ...iconColor('token.icon-button-reversed'),
      },
      disabled: {
        borderColor: 'token.border-color-disabled-reversed',
        ...iconColor('token.icon-disabled-reversed'),
      },
      hover: { bg: 'token.background-button-secondary-hover-reversed' },
      pressed: { bg: 'token.background-button-secondary-pressed-reversed' },
      focus: { bg: 'token.background-button-secondary-hover-reversed' },
      disabledFocus: { bg: 'transparent' },
      focusVisible: { bg: 'token.background-button-secondary-hover-reversed', ...LIGHT_RING },
    }),
    ghost: iconButton({
      rest: iconColor('token.icon-button-tertiary-default'),
      disabled: iconColor('token.icon-disabled'),
      hover: { bg: 'transparent', ...iconColor('token.icon-button-tertiary-hover') },
      pressed: { bg: 'transparent', ...iconColor('token.icon-button-tertiary-hover') },
      focus: { bg: 'transparent', ...iconColor('token.icon-button-tertiary-hover') },
      focusVisible: { bg: 'transparent', ...DARK_RING },
    }),
    'ghost-reversed': iconButton({
      rest: iconColor('token.icon-button-reversed'),
      disabled: iconColor('token.icon-disabled-reversed'),
      hover: { bg: 'token.background-button-secondary-hover-reversed' },
      pressed: { bg: 'token.background-button-secondary-pressed-reversed' },
      focus: { bg: 'token.background-button-secondary-hover-reversed' },
      focusVisible: { bg: 'token.background-button-secondary-hover-reversed', ...LIGHT_RING },
    }),
  },
} satisfies ThemeEntry;

const badgeBox = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  px: 2,
  py: 0.5,
  minWidth: '$6',
  height: '$6',
};
const badgeLooks = {
  solid: {
    bg: 'token.background-badge',
    ...textColor('token.text-reversed'),
    color: 'token.icon-reversed',
  },
  outline: {
    bg: 'transparent',
    ...textColor('token.text-default'),
    borderWidth: '1',
    borderColor: 'token.border-color-badge',
    color: 'token.icon-default',
  },
  subtle: {
    bg: 'token.background-badge-subtle',
    ...textColor('token.text-default'),
    color: 'token.icon-default',
  },
};

const Badge = {
  defaultProps: { ...badgeBox, _text: { fontSize: 12, fontFamily: 'body', fontWeight: 400 } },
  variants: {
    'default-solid': { borderRadius: 4, ...badgeLooks.solid },
    'default-outline': { borderRadius: 4, ...badgeLooks.outline },
    'default-subtle': { borderRadius: 4, ...badgeLooks.subtle },
    'number-solid': { borderRadius: 'full', ...badgeLooks.solid },
    'number-outline': { borderRadius: 'full', ...badgeLooks.outline },
    'number-subtle': { borderRadius: 'full', ...badgeLooks.subtle },
  },
} satisfies ThemeEntry;

const RewardsBadge = {
  defaultProps: {
    ...badgeBox,
    borderRadius: 4,
    _text: { fontSize: 12, fontFamily: 'heading', fontWeight: 400 },
  },
  baseStyle: ({ isLocked }: Record<string, unknown>) =>
    isLocked
      ? {
          bg: 'token.background-badge-rewards-locked',
          ...iconColor('token.icon-rewards'),
          ...textColor('token.text-rewards'),
        }
      : {
          bg: 'token.background-badge-rewards',
          ...iconColor('token.icon-rewards-locked'),
          ...textColor('token.text-rewards-locked'),
        },
} satisfies ThemeEntry;

const fieldText = { fontFamily: 'body', color: 'token.text-default' };
const halo = (bg: string) => ({ _interactionBox: { bg } });
const checkedField = {
  borderColor: 'token.background-checked',
  bg: 'token.background-checked',
};
const disabledField = {
  borderColor: 'black',
  ...textColor('black'),
  _checked: { borderColor: 'black', bg: 'black' },
};
const choice = {
  borderWidth: 1,
  borderColor: 'token.border-color-input',
  bg: 'transparent',
  _invalid: { borderColor: 'token.border-color-input' },
  _hover: { borderColor: 'token.border-color-hover', ...halo('transparent') },
  _focus: halo('blackOpacity.5'),
  _focusVisible: halo('blackOpacity.5'),
  _pressed: halo('blackOpacity.5'),
  _disabled: disabledField,
};

const carouselItem = { borderRadius: 12 };
const skeletonColors = {
  startColor: 'token.background-skeleton-loader-start',
  endColor: 'token.background-skeleton-loader-end',
  fadeDuration: 0.1,
  speed: 1,
};

export const sharedKitThemeComponents = {
  Button,
  IconButton,
  Badge,
  RewardsBadge,
  Alert: {
    variants: {
      black: {
        mx: { base: 3, lg: 10 },
        mb: { base: 1, lg: 4 },
        bg: 'token.background-toast',
        ...iconColor('white'),
      },
    },
  },
  AlertDialog: { defaultProps: { _web: { size: 'md' } } },
  AlertDialogContent: {
    baseStyle: { borderRadius: 20, shadow: 'none', bg: 'white', px: '6', py: '8' },
  },
  AlertDialogHeader: {
    baseStyle: {
      p: 0,
      borderBottomWidth: '0',
      bg: 'white',
      _text: { fontSize: 'lg', color: 'token.text-default' },
    },
  },
  AlertDialogBody: {
    baseStyle: { pt: '0', px: 0, bg: 'white', ...textColor('token.text-default') },
  },
  AlertDialogFooter: { baseStyle: { p: 0, bg: 'white' } },
  ActionsheetContent: {
    baseStyle: {
      alignItems: 'flex-start',
      _dragIndicator: { bg: 'token.background-handlebar' },
    },
  },
  ActionsheetItem: {
    baseStyle: {
      borderRadius: 4,
      _text: { ...fieldText, fontSize: 16, fontWeight: 400 },
      _pressed: { bg: 'token.background-hover' },
      _hover: { bg: 'token.background-hover' },
    },
  },
  ActionsheetHeader: {
    baseStyle: { py: 5, px: 4, _text: { fontSize: 16, color: 'token.text-action-sheet-title' } },
  },
  ActionsheetFooter: {
    baseStyle: {
      borderRadius: 0,
      borderTopWidth: '1',
      borderColor: 'blackOpacity.10',
      _web: { shadow: '0' },
    },
  },
  Checkbox: {
    defaultProps: { mb: 2, _text: { fontSize: 16, fontFamily: 'body' } },
    baseStyle: {
      ...choice,
      borderRadius: 'sm',
      ...iconColor('token.icon-form-checkbox'),
      ...textColor('token.text-default'),
      _checked: checkedField,
    },
  },
  Radio: {
    defaultProps: { mb: 2, _text: { fontSize: 15 }, ...iconColor('token.icon-form-checkbox') },
    baseStyle: () => ({
      ...choice,
      borderRadius: 'full',
      _text: fieldText,
      _checked: { ...checkedField, _interactionBox: { borderColor: 'blackOpacity.5' } },
    }),
  },
  Input: {
    hasOneSize: true,
    defaultProps: { pl: 4, pr: 4, variant: 'outline' },
    baseStyle: {
      selectionColor: 'blackOpacity.30',
      bg: 'white',
      borderWidth: '1',
      borderColor: 'token.border-color-input',
      borderRadius: 'sm',
      color: 'token.text-default',
      fontFamily: 'body',
      overflow: 'hidden',
      p: '2',
      placeholderTextColor: 'token.text-default',
      _disabled: {
        opacity: '100',
        bg: 'token.background-input-disabled',
        color: 'token.text-disabled',
        placeholderTextColor: 'token.text-disabled',
      },
      _invalid: { borderColor: 'token.border-color-error' },
      _focus: { borderColor: 'token.border-color-focus' },
      _hover: { bg: 'transparent' },
    },
    variants: {
      unstyled: {
        bg: 'transparent',
        borderWidth: '1',
        borderColor: 'transparent',
        _disabled: { bg: 'transparent' },
        _invalid: { borderColor: 'transparent' },
        _focus: { borderColor: 'transparent' },
      },
      outline: {},
    },
  },
  FormControl: { baseStyle: { mb: 6 } },
  FormControlErrorMessage: { baseStyle: { _text: { fontSize: 11, color: 'token.text-error' } } },
  FormControlHelperText: { baseStyle: { _text: { fontSize: 11, color: 'token.text-default' } } },
  FormControlLabel: {
    baseStyle: { _text: { fontSize: 16, fontFamily: 'heading', fontWeight: 400 } },
  },
  Select: {
    hasOneSize: true,
    baseStyle: {
      borderRadius: 'sm',
      pr: '0',
      borderWidth: '1',
      borderColor: 'token.border-color-input',
      minHeight: '12',
      _item: {
        height: '12',
        borderRadius: 'none',
        px: '2',
        py: '0',
        borderTopWidth: '1',
        borderColor: 'token.border-color-input',
        _text: { ...fieldText, fontSize: 'xs', lineHeight: 'xs' },
      },
    },
  },
  Switch: {
    baseStyle: {
      offThumbColor: 'token.background-switch-thumb',
      onThumbColor: 'token.background-switch-thumb',
      offTrackColor: 'token.background-switch-track',
      onTrackColor: 'token.background-active',
      _android: { transform: [{ scale: 1.3 }] },
      _ios: { transform: [{ scale: 0.8 }] },
      _web: { transform: [{ scale: 1.16 }] },
      _disabled: {
        opacity: 1,
        offTrackColor: 'token.background-switch-track-disabled',
        onTrackColor: 'token.background-switch-track-disabled',
      },
    },
  },
  ButtonGroup: { baseStyle: { flex: 1, flexDirection: 'column', alignItems: 'center' } },
  Divider: { baseStyle: { bg: 'blackOpacity.10' } },
  ScrollView: { defaultProps: { keyboardShouldPersistTaps: 'handled' } },
  Spinner: { defaultProps: { size: 'lg' }, sizes: { sm: {}, lg: {} } },
  BrandLogo: { baseStyle: { padding: '4' } },
  Skeleton: { baseStyle: { ...skeletonColors, height: '10', width: '100%' } },
  SkeletonText: {
    defaultProps: { lines: 3, space: 3 },
    baseStyle: { ...skeletonColors, width: '100%', _line: { height: 3, borderRadius: 'full' } },
  },
  HorizontalCarouselItem: {
    baseStyle: ({ unavailable }: Record<string, unknown>) => ({
      ...carouselItem,
      bg: 'white',
      justifyContent: 'space-between',
      width: { base: '253', sm: '308' },
      height: unavailable ? '152' : undefined,
      minHeight: { base: '152', sm: '166' },
      borderWidth: '1',
      borderColor: 'token.border-color-default',
    }),
  },
  MarketingCarouselItem: {
    baseStyle: {
      ...carouselItem,
      bg: 'transparent',
      alignItems: 'center',
      justifyContent: 'center',
      width: { base: '253', sm: '276' },
    },
  },
  VerticalCarouselItem: {
    baseStyle: {
      ...carouselItem,
      bg: { base: 'white', sm: 'transparent' },
      alignItems: 'center',
      justifyContent: 'center',
      borderColor: 'token.border-color-default',
      borderWidth: { base: '1', md: '0' },
    },
  },
  Icon: {
    defaultProps: { size: 6, color: 'token.icon-default' },
    sizes: {
      '2xs': { size: 2 },
      xs: { size: 3 },
      sm: { size: 4 },
      md: { size: 5 },
      lg: { size: 6 },
      xl: { size: 8 },
      '2xl': { size: 10 },
    },
    variants: iconVariants,
  },
} satisfies Record<string, ThemeEntry>;
