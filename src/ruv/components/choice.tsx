import type { ReactNode } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type PressableProps as NativePressableProps,
  type ViewProps,
} from 'react-native';

import { styleOf } from '../kit/component';
import type { Look } from '../kit/look';
import type { KitProps } from '../kit/types';

import { Box, type BoxProps } from './box';
import { useFieldState } from './form-control';
import { wrapText } from './wrap-text';

/** What a checkbox and a radio button have in common: a mark to press, and its label. */
export type ChoiceProps = Omit<KitProps<NativePressableProps>, 'children'> & {
  isDisabled?: boolean;
  isInvalid?: boolean;
  /** Only shows a state: what stands around it is pressed, and speaks. */
  isMark?: boolean;
  children?: ReactNode;
};

interface PressState {
  pressed: boolean;
  hovered?: boolean;
  focused?: boolean;
}

interface ChoiceOptions {
  role: 'checkbox' | 'radio';
  isChecked: boolean;
  onPress: () => void;
  /** Drawn inside the box while it is checked. */
  mark: (look: Look) => ReactNode;
  look: Look;
  ordinary: Record<string, unknown>;
  /** Width and height of the box. */
  boxSize?: number;
}

const OUTER = new Set(['marginBottom', 'marginTop', 'marginLeft', 'marginRight', 'alignSelf']);

export function Choice({
  role,
  isChecked,
  onPress,
  mark,
  look,
  ordinary,
  boxSize = 24,
}: ChoiceOptions) {
  const field = useFieldState();
  const {
    isDisabled = field.isDisabled,
    isInvalid = field.isInvalid,
    isMark = false,
    children,
    style,
    ...rest
  } = ordinary as ChoiceProps;
  const isOff = Boolean(isDisabled);
  const rowStyle = [styles.row, pick(look, true), style] as ViewProps['style'];

  const draw = ({ pressed, hovered, focused }: PressState) => {
    const current = look.withStates({
      pressed,
      hover: hovered,
      focus: focused,
      focusVisible: focused,
      checked: isChecked,
      invalid: isInvalid,
      disabled: isOff,
    });
    const halo = current.parts._interactionBox as BoxProps | undefined;
    return (
      <>
        <View>
          {halo && !isOff ? <Halo {...halo} /> : null}
          <View
            style={[
              styles.box,
              { width: boxSize, height: boxSize },
              pick(current, false) as ViewProps['style'],
            ]}
          >
            {isChecked ? mark(current) : null}
          </View>
        </View>
        {children ? (
          <View style={styles.label}>{wrapText(children, current.parts._text)}</View>
        ) : null}
      </>
    );
  };

  if (isMark) {
    return (
      <View aria-hidden style={rowStyle}>
        {draw({ pressed: false })}
      </View>
    );
  }
  return (
    <Pressable
      role={role}
      {...(rest as NativePressableProps)}
      aria-checked={isChecked}
      aria-disabled={isOff || undefined}
      aria-invalid={isInvalid || undefined}
      disabled={isOff}
      hitSlop={10}
      onPress={onPress}
      style={rowStyle}
    >
      {draw}
    </Pressable>
  );
}

/** Shows behind the box that it is touched, pointed at or in focus. */
const Halo = Box.withConfig({
  position: 'absolute',
  top: '-8px',
  right: '-8px',
  bottom: '-8px',
  left: '-8px',
  borderRadius: 'full',
});

/** Margins belong to the whole row, everything else to the box. */
function pick(look: Look, isOuter: boolean) {
  const flat = (StyleSheet.flatten(styleOf(look, {}) as ViewProps['style']) ?? {}) as object;
  return Object.fromEntries(Object.entries(flat).filter(([name]) => OUTER.has(name) === isOuter));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { flexShrink: 1, marginLeft: 8 },
});
