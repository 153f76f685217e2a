import { cloneElement, type ReactElement } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type PressableStateCallbackType,
  type ViewProps,
} from 'react-native';

import { createKitComponent, styleOf } from '../kit/component';
import type { KitProps, SizeName, VariantName } from '../kit/types';

import { Icon, type IconVariant } from './icon';

export type IconButtonProps = Omit<KitProps<NativePressableProps, 'IconButton'>, 'size'> & {
  icon?: ReactElement;
  /** Draws that icon when no `icon` is given. */
  iconName?: IconVariant;
  variant?: VariantName<'IconButton'>;
  size?: SizeName<'IconButton'>;
  isDisabled?: boolean;
};

/** An icon says nothing to those who can't see it: what the button does has to be said. */
type Labelled = { 'aria-label': string } | { accessibilityLabel: string };

interface Hover {
  hovered?: boolean;
  focused?: boolean;
}

/** A round button that holds one icon. */
export const IconButton = createKitComponent<IconButtonProps & Labelled>(
  'IconButton',
  (look, { icon, iconName, isDisabled, ...ordinary }) => {
    const isOff = Boolean(isDisabled);
    const given = icon as ReactElement<object> | undefined;
    const at = (state: PressableStateCallbackType) => {
      const { pressed, hovered, focused } = state as PressableStateCallbackType & Hover;
      return look.withStates({
        pressed,
        hover: hovered,
        focus: focused,
        focusVisible: focused,
        disabled: isOff,
      });
    };
    return (
      <NativePressable
        role="button"
        {...ordinary}
        disabled={isOff}
        aria-disabled={isOff || undefined}
        style={(state) => [
          { alignItems: 'center', justifyContent: 'center' },
          styleOf(at(state), ordinary) as ViewProps['style'],
        ]}
      >
        {(state) => {
          const iconProps = at(state).parts._icon as object | undefined;
          if (given) return cloneElement(given, { ...iconProps, ...given.props });
          return <Icon variant={iconName as IconVariant} {...iconProps} aria-hidden />;
        }}
      </NativePressable>
    );
  },
  { themeName: 'IconButton' },
);
