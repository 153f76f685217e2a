import type { SvgProps } from 'react-native-svg';

import { addWithConfig } from '../kit/component';
import { resolveStyleProps, resolveThemeProps } from '../kit/resolve-props';
import { getKitTheme } from '../kit/theme';
import type { PropMap } from '../kit/theme-entry';
import type { KitProps, VariantName } from '../kit/types';
import { svgLibrary } from '../themes/shared/icons/registry';
import '../themes/zu/logos';

export type BrandLogoProps = Omit<KitProps<SvgProps, 'BrandLogo'>, 'color'> & {
  variant: VariantName<'BrandLogo'>;
};

/** One of the brand's logos; "primary" is whichever the theme makes the first. */
function Logo({ variant, ...props }: BrandLogoProps) {
  const variants = getKitTheme().components.BrandLogo?.variants as
    Record<string, { variant?: string } | undefined> | undefined;
  const name = variants?.[variant]?.variant ?? variant;
  if (!variants?.[name]) throw new Error(`BrandLogo variant "${name}" not found in theme`);
  const Drawing = svgLibrary[name];
  if (!Drawing) throw new Error(`BrandLogo SVG "${name}" not found in svgLibrary export`);
  const resolved = resolveThemeProps('BrandLogo', { ...(props as PropMap), variant: name });
  const { style, rest } = resolveStyleProps(resolved, 0);
  const { width, height } = (style ?? {}) as { width?: number; height?: number };
  return <Drawing {...rest} width={width} height={height} style={style as SvgProps['style']} />;
}

export const BrandLogo = addWithConfig(Logo);
