import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps, VariantName } from '../kit/types';

import { Icon, type IconProps, type IconVariant } from './icon';
import { wrapText } from './wrap-text';

export type BadgeProps = KitProps<ViewProps, 'Badge'> & {
  variant?: VariantName<'Badge'>;
  /** Only badges with words have room for one. */
  iconName?: IconVariant;
  iconSize?: IconProps['size'];
};

const WITH_ICON = new Set(['default-solid', 'default-outline', 'default-subtle']);

const KitBadge = createKitComponent<BadgeProps & { hasIcon?: boolean }>(
  'Badge',
  (look, { iconName, iconSize = 'xs', hasIcon, children, ...ordinary }) => {
    const { color, ...style } = (look.style ?? {}) as { color?: string };
    return (
      <View {...ordinary} style={styleOf({ ...look, style }, ordinary) as ViewProps['style']}>
        {hasIcon && iconName ? (
          <Icon
            variant={iconName as IconVariant}
            size={iconSize as IconProps['size']}
            mr="$1"
            color={color as IconProps['color']}
            aria-hidden
          />
        ) : null}
        {wrapText(children as ReactNode, look.parts._text)}
      </View>
    );
  },
  { themeName: 'Badge' },
);

/** A small label, or a number, with its own colours. */
export const Badge = KitBadge.withConfig<BadgeProps>(({ variant }) => ({
  hasIcon: WITH_ICON.has(String(variant)),
}));
