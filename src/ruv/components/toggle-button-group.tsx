import type { ReactNode } from 'react';

import { useControllableState } from '../hooks/use-controllable-state';
import { addWithConfig } from '../kit/component';
import type { Equipped } from '../kit/types';

import { HStack, type BoxProps } from './box';
import { useFieldName } from './form-control';
import { Pressable, type PressableProps } from './pressable';
import { Text } from './text';

type ToggleValue = string | number;

export interface ToggleOption<Value extends ToggleValue = ToggleValue> {
  value: Value;
  label: ReactNode;
  accessibilityLabel?: string;
  isDisabled?: boolean;
}

export interface ToggleButtonGroupProps<Value extends ToggleValue = ToggleValue> extends Omit<
  BoxProps,
  'children'
> {
  value?: Value | null;
  onChangeValue?: (value: Value) => void;
  options: readonly ToggleOption<Value>[];
  isDisabled?: boolean;
  isInvalid?: boolean;
  /** Whether the buttons share the row's whole width. */
  growToFit?: boolean;
  _toggleButton?: PressableProps;
}

const textOf = ({ accessibilityLabel, label }: ToggleOption): string =>
  accessibilityLabel ?? (typeof label === 'string' ? label : '');

interface ButtonState {
  isSelected: boolean;
  isDisabled: boolean;
  isInvalid: boolean;
}

const ACTIVE = {
  borderColor: 'token.border-color-hover',
  bg: 'blackOpacity.5',
  zIndex: 1,
} as const;

function lookOf({ isSelected, isDisabled, isInvalid }: ButtonState): PressableProps {
  if (isDisabled) {
    return {
      // What was chosen still shows.
      bg: isSelected ? 'token.text-disabled' : 'token.background-input-disabled',
      borderColor: 'token.border-color-disabled',
      zIndex: 1,
    };
  }
  if (isSelected) {
    const active = { borderColor: 'token.border-color-hover' } as const;
    return {
      bg: 'token.background-checked',
      borderColor: 'token.border-color-checked',
      zIndex: 1,
      _hover: active,
      _pressed: active,
    };
  }
  if (isInvalid) {
    return {
      bg: 'token.background-input',
      borderColor: 'token.border-color-error',
      _hover: { bg: 'blackOpacity.5' },
    };
  }
  return {
    bg: 'token.background-input',
    borderColor: 'token.border-color-input',
    _hover: ACTIVE,
    _pressed: ACTIVE,
  };
}

function textColorOf({ isSelected, isDisabled }: ButtonState) {
  if (isSelected) return 'token.text-reversed';
  return isDisabled ? 'token.text-disabled' : 'token.text-default';
}

/** A row of joined buttons, one of which can be chosen. */
function Group<Value extends ToggleValue>({
  value,
  onChangeValue,
  options,
  isDisabled = false,
  isInvalid = false,
  growToFit = true,
  _toggleButton,
  ...row
}: ToggleButtonGroupProps<Value>) {
  const [current, setCurrent] = useControllableState<Value | null>({
    defaultValue: null,
    value,
    handleValueChange: onChangeValue as ((value: Value | null) => void) | undefined,
  });
  const selected = options.find((option) => option.value === current);
  return (
    <HStack
      role="radiogroup"
      accessibilityValue={{ text: selected ? textOf(selected) : '' }}
      flexWrap="nowrap"
      maxWidth="100%"
      {...row}
      aria-label={useFieldName(row)}
    >
      {options.map((option, at) => {
        const state = {
          isSelected: option === selected,
          isDisabled: isDisabled || Boolean(option.isDisabled),
          isInvalid,
        };
        return (
          <Pressable
            key={option.value}
            role="radio"
            aria-label={textOf(option)}
            aria-checked={state.isSelected}
            isDisabled={state.isDisabled}
            onPress={() => setCurrent(option.value)}
            minHeight="$12"
            px="$4"
            justifyContent="center"
            flexGrow={growToFit ? 1 : 0}
            flexShrink={1}
            borderWidth={1}
            ml={at === 0 ? 0 : '-1px'}
            {...(at === 0 ? LEFT_CORNERS : undefined)}
            {...(at === options.length - 1 ? RIGHT_CORNERS : undefined)}
            {...lookOf(state)}
            {..._toggleButton}
          >
            <Text variant="copyOne" textAlign="center" color={textColorOf(state)}>
              {option.label}
            </Text>
          </Pressable>
        );
      })}
    </HStack>
  );
}
const LEFT_CORNERS = { borderTopLeftRadius: 'sm', borderBottomLeftRadius: 'sm' } as const;
const RIGHT_CORNERS = { borderTopRightRadius: 'sm', borderBottomRightRadius: 'sm' } as const;

/** Typed by the values of its options. */
export const ToggleButtonGroup = addWithConfig(Group) as typeof Group &
  Pick<Equipped<ToggleButtonGroupProps>, 'withConfig'>;
