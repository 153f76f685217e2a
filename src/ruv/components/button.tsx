import type { ReactElement, ReactNode } from 'react';
import {
  Pressable as NativePressable,
  View,
  type PressableProps as NativePressableProps,
  type ViewProps,
} from 'react-native';

import { addWithConfig, createKitComponent, styleOf } from '../kit/component';
import type { ActiveStates } from '../kit/resolve-props';
import type { KitProps, SizeName, TextPartProps, VariantName } from '../kit/types';

import { HStack } from './box';
import { Spinner, type SpinnerProps } from './spinner';
import { getTextFromChildren } from './text-from-children';
import { wrapText } from './wrap-text';

export type ButtonProps = Omit<KitProps<NativePressableProps, 'Button'>, 'size'> & {
  size?: SizeName<'Button'>;
  variant?: VariantName<'Button'>;
  isDisabled?: boolean;
  /** A disabled button that still hears presses, to say why it's disabled. */
  deliversPressesWhenDisabled?: boolean;
  isLoading?: boolean;
  /** Shown beside the spinner; without it the label makes room for the spinner. */
  isLoadingText?: string;
  leftIcon?: ReactElement;
  rightIcon?: ReactElement;
  startIcon?: ReactElement;
  endIcon?: ReactElement;
  _text?: TextPartProps;
  _spinner?: SpinnerProps;
  _stack?: KitProps<ViewProps>;
  /** Lies on the whole button, beneath its label. */
  underlay?: ReactNode;
  children?: ReactNode;
};

interface PlatformState {
  pressed: boolean;
  hovered?: boolean;
  focused?: boolean;
}

const KitButton = createKitComponent<ButtonProps>(
  'Button',
  (look, ordinary) => {
    const {
      isDisabled,
      deliversPressesWhenDisabled,
      isLoading,
      isLoadingText,
      leftIcon,
      rightIcon,
      startIcon,
      endIcon,
      underlay,
      children,
      ...rest
    } = ordinary as ButtonProps;
    const isOff = Boolean(isDisabled);
    const at = ({ pressed, hovered, focused }: PlatformState) => {
      const states: ActiveStates = {
        pressed: pressed && !isOff,
        hover: hovered && !isOff,
        focus: focused,
        focusVisible: focused,
        loading: isLoading,
        disabled: isOff,
      };
      return look.withStates(states);
    };
    return (
      <NativePressable
        role="button"
        // The spinner takes the label's place, but not its name.
        aria-label={isLoading && !isLoadingText ? getTextFromChildren(children) : undefined}
        {...(rest as NativePressableProps)}
        disabled={(isOff && !deliversPressesWhenDisabled) || isLoading}
        aria-disabled={isOff || undefined}
        aria-busy={isLoading || undefined}
        style={(state) => [
          { alignItems: 'center', justifyContent: 'center' },
          styleOf(at(state), rest as Record<string, unknown>) as ViewProps['style'],
        ]}
      >
        {(state) => {
          const { _text, _spinner, _stack } = at(state).parts as ButtonProps;
          const label = isLoading && isLoadingText ? isLoadingText : children;
          // Phones give a long label all the room else, and push the icon out over the button's edge.
          const labelProps = { textAlign: 'center', flexShrink: 1, ..._text };
          const spinner = isLoading ? (
            <Spinner
              size="sm"
              color={_text?.color as SpinnerProps['color']}
              aria-hidden
              {..._spinner}
            />
          ) : null;
          return (
            <>
              {underlay}
              <HStack alignItems="center" justifyContent="center" gap={2} {..._stack}>
                {isLoading ? spinner : (startIcon ?? leftIcon)}
                {isLoading && !isLoadingText ? null : wrapText(label, labelProps)}
                {isLoading ? null : (endIcon ?? rightIcon)}
              </HStack>
            </>
          );
        }}
      </NativePressable>
    );
  },
  { themeName: 'Button' },
);

function TrackedButton(props: ButtonProps) {
  const { children, testID } = props;
  const name = props['dd-action-name'] ?? (typeof children === 'string' ? children : testID);
  return <KitButton {...props} dd-action-name={name} />;
}

const ButtonGroup = createKitComponent<KitProps<ViewProps>>(
  'ButtonGroup',
  (look, ordinary) => <View {...ordinary} style={styleOf(look, ordinary) as ViewProps['style']} />,
  { themeName: 'ButtonGroup' },
);

/** The kit's button, named for those who watch presses. Screens mostly use `ActionButton`. */
export const Button = addWithConfig(Object.assign(TrackedButton, { Group: ButtonGroup }));
