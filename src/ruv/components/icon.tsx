import type { ReactNode } from 'react';
import { Text as NativeText, View, type TextProps, type ViewProps } from 'react-native';

import { createKitComponent } from '../kit/component';
import { resolveValue } from '../kit/resolve-value';
import type { KitProps, LengthValue, SizeName, VariantName } from '../kit/types';
import { ICON_FONT_FAMILY } from '../themes/shared/cached-fonts';
import { fontGlyphs, type FontGlyph } from '../themes/shared/icons/font-glyphs';
import type { SharedDrawing } from '../themes/shared/icons';
import '../themes/shared/icons';
import { getObjectKeys, svgLibrary } from '../themes/shared/icons/registry';
import type { BrandDrawing } from '../themes/zu/icons';
import '../themes/zu/icons';

export type IconVariant = VariantName<'Icon'>;
export type IconName = `mi:${FontGlyph}` | `custom:${SharedDrawing | BrandDrawing}`;

export type IconProps = Omit<KitProps<ViewProps, 'Icon'>, 'size'> & {
  /** A full name: "mi:close" from the icon font, "custom:Back" from the drawings. */
  name?: IconName;
  size?: LengthValue | SizeName<'Icon'>;
  /** What a screen reader says; without it the icon is named after its drawing. */
  title?: string;
  /** For drawings that are coloured by it. */
  fill?: string;
};

/** One icon of the app, by its short `variant` or its full `name`. */
export const Icon = createKitComponent<IconProps>(
  'Icon',
  (look, { name, title, children, fontFamily: _font, fill, style, ...ordinary }) => {
    const { color, width, height, ...box } = (look.style ?? {}) as {
      color?: string;
      width?: number;
      height?: number;
    };
    const boxStyle = [{ width, height }, box, style] as ViewProps['style'];
    if (!name) {
      return (
        <View {...ordinary} style={boxStyle}>
          {children as ReactNode}
        </View>
      );
    }
    const [namespace, drawingName = ''] = String(name).split(':');
    const label = String(title ?? drawingName);

    if (namespace === 'mi') {
      const glyph = fontGlyphs[drawingName as FontGlyph];
      if (!glyph) return null;
      return (
        <NativeText
          role="img"
          aria-label={label}
          selectable={false}
          allowFontScaling={false}
          {...(ordinary as TextProps)}
          style={
            [
              { fontFamily: ICON_FONT_FAMILY, fontSize: width, lineHeight: height, color },
              { width, height, textAlign: 'center' },
              box,
              style,
            ] as TextProps['style']
          }
        >
          {String.fromCodePoint(glyph)}
        </NativeText>
      );
    }

    const Drawing = namespace === 'custom' ? svgLibrary[drawingName] : undefined;
    if (!Drawing) return null;
    const drawingFill = fill ? String(resolveValue('color', fill)) : undefined;
    return (
      <View
        role="img"
        accessible={Boolean(title)}
        aria-label={label}
        {...ordinary}
        style={boxStyle}
      >
        <Drawing width="100%" height="100%" color={color} fill={drawingFill} />
      </View>
    );
  },
  { themeName: 'Icon', isMemoised: true },
);

/** Every icon name that the app can draw. */
export const getIconNames = (): IconName[] => [
  ...getObjectKeys(svgLibrary).map((name) => `custom:${name}` as IconName),
  ...getObjectKeys(fontGlyphs).map((name) => `mi:${name}` as const),
];
