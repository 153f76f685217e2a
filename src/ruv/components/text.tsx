import { Text as NativeText, type TextProps as NativeTextProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps } from '../kit/types';

import { liveRegionOf } from './live-region';

export type TextProps = Omit<KitProps<NativeTextProps, 'Text'>, 'size'> & {
  /** The font's size; it beats that of the variant. */
  size?: KitProps<object>['fontSize'];
  accessibilityLevel?: number;
  bold?: boolean;
  underline?: boolean;
};

export type SpanProps = Omit<TextProps, 'variant' | 'accessibilityLevel'>;

/** All text of the app. Body copy unless a variant says otherwise. */
export const Text = createKitComponent<TextProps>(
  'Text',
  (look, ordinary) => (
    <NativeText
      {...ordinary}
      {...liveRegionOf(ordinary)}
      style={styleOf(look, ordinary) as NativeTextProps['style']}
    />
  ),
  { themeName: 'Text', defaults: { variant: 'copyOne' } },
);

/**
 * A run of words within a `Text` that looks as the text around it, but for what its props say. A
 * `Text` there would fall back to body copy.
 */
export const Span = createKitComponent<SpanProps>(
  'Span',
  (look, ordinary) => (
    <NativeText {...ordinary} style={styleOf(look, ordinary) as NativeTextProps['style']} />
  ),
  { themeName: 'Span' },
);

/** A heading: a text whose variant usually names its level. */
export const Header = Text.withConfig({ variant: 'headerTwo' });
