import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps } from '../kit/types';

import { Icon, type IconProps } from './icon';
import { wrapText } from './wrap-text';

export type RewardsBadgeProps = KitProps<ViewProps, 'RewardsBadge'> & { isLocked?: boolean };

/** What a reward costs in points, and whether the guest may have it. */
export const RewardsBadge = createKitComponent<RewardsBadgeProps>(
  'RewardsBadge',
  (look, { isLocked, children, ...ordinary }) => {
    const { color, ...style } = (look.style ?? {}) as { color?: string };
    const iconColor = color ?? (look.parts._icon as IconProps | undefined)?.color;
    return (
      <View {...ordinary} style={styleOf({ ...look, style }, ordinary) as ViewProps['style']}>
        <Icon
          variant={isLocked ? 'locked' : 'rewards'}
          size="xs"
          mr="$1"
          color={iconColor as IconProps['color']}
          aria-hidden
        />
        {wrapText(children as ReactNode, { color, ...(look.parts._text as object) })}
      </View>
    );
  },
  { themeName: 'RewardsBadge' },
);
