import type { ReactNode } from 'react';

import { useControllableState } from '../hooks/use-controllable-state';

import { Box, type BoxProps } from './box';
import type { IconButtonProps } from './icon-button';
import { StepRow } from './step-buttons';

type Value = string | number;

export interface ValueStepperProps extends Omit<BoxProps, 'children'> {
  options: readonly { value: Value; label: ReactNode }[];
  value?: Value | null;
  defaultValue?: Value;
  onChangeValue?: (value: Value) => void;
  isDisabled?: boolean;
  _selectedOptionLabel?: BoxProps;
  _incrementButton?: IconButtonProps;
  _decrementButton?: IconButtonProps;
}

/** Steps through a fixed list. */
export function ValueStepper({
  options,
  value,
  defaultValue,
  onChangeValue,
  isDisabled = false,
  _selectedOptionLabel,
  ...row
}: ValueStepperProps) {
  const [current, setCurrent] = useControllableState<Value | undefined>({
    defaultValue,
    value,
    handleValueChange: onChangeValue as ((value: Value | undefined) => void) | undefined,
  });
  const at = options.findIndex((option) => option.value === current);
  const chosen = options[at];
  return (
    <StepRow
      {...row}
      isDisabled={isDisabled}
      valueText={chosen ? String(chosen.value) : ''}
      canDecrement={!isDisabled && at > 0}
      canIncrement={!isDisabled && at < options.length - 1}
      onDecrement={() => setCurrent(options[at - 1]?.value)}
      onIncrement={() => setCurrent(options[at + 1]?.value)}
    >
      <Box {..._selectedOptionLabel}>{chosen?.label}</Box>
    </StepRow>
  );
}
