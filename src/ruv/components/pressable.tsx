import type { ReactNode } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type ViewProps,
} from 'react-native';

import { createKitComponent, styleOf, type Draw } from '../kit/component';
import type { ActiveStates } from '../kit/resolve-props';
import type { KitProps } from '../kit/types';

import { wrapText } from './wrap-text';

export interface PressState {
  isPressed: boolean;
  isHovered: boolean;
  isFocused: boolean;
}

export type PressableProps = Omit<KitProps<NativePressableProps>, 'children'> & {
  isDisabled?: boolean;
  children?: ReactNode | ((state: PressState) => ReactNode);
};

interface PlatformState {
  pressed: boolean;
  hovered?: boolean;
  focused?: boolean;
}

const statesOf = (
  { pressed, hovered, focused }: PlatformState,
  disabled: boolean,
): ActiveStates => ({
  pressed,
  hover: hovered,
  focus: focused,
  focusVisible: focused,
  disabled,
});

const drawPressable: Draw = (look, { isDisabled, disabled, children, ...ordinary }) => {
  const isOff = Boolean(isDisabled ?? disabled);
  const fixed = look.withStates({ disabled: isOff });
  const content = children as PressableProps['children'];
  // Most pressables look the same at rest and pressed; they need no function for either.
  const style = look.hasStates
    ? (state: PlatformState) =>
        styleOf(look.withStates(statesOf(state, isOff)), ordinary) as ViewProps['style']
    : (styleOf(fixed, ordinary) as ViewProps['style']);

  const drawContent = (state: PlatformState) => {
    const shown =
      typeof content === 'function'
        ? content({
            isPressed: state.pressed,
            isHovered: Boolean(state.hovered),
            isFocused: Boolean(state.focused),
          })
        : content;
    return wrapText(shown, look.withStates(statesOf(state, isOff)).parts._text);
  };

  // What can be pressed is a button to a screen reader, unless it says that it's something else.
  const isButton = Boolean(ordinary.onPress) && ordinary.accessible !== false;
  return (
    <NativePressable
      role={isButton && !ordinary.accessibilityRole ? 'button' : undefined}
      {...ordinary}
      disabled={isOff}
      aria-disabled={isOff || undefined}
      style={style as NativePressableProps['style']}
    >
      {look.hasStates || typeof content === 'function'
        ? drawContent
        : wrapText(content, fixed.parts._text)}
    </NativePressable>
  );
};

export const Pressable = createKitComponent<PressableProps>('Pressable', drawPressable);
