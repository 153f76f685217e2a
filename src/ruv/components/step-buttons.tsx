import type { ReactNode } from 'react';
import type { AccessibilityActionEvent } from 'react-native';

import { useHandledAccessibilityActions } from '../hooks/use-handled-accessibility-actions';

import { HStack, type BoxProps } from './box';
import { IconButton, type IconButtonProps } from './icon-button';

export interface StepRowProps extends Omit<BoxProps, 'children'> {
  testID?: string;
  isDisabled: boolean;
  /** What a screen reader says of the current value. */
  valueText: string;
  canDecrement: boolean;
  canIncrement: boolean;
  onDecrement: () => void;
  onIncrement: () => void;
  _decrementButton?: IconButtonProps;
  _incrementButton?: IconButtonProps;
  children: ReactNode;
}

const StepButton = IconButton.withConfig({
  variant: 'outline',
  width: 8,
  height: 8,
  p: 0,
  alignItems: 'center',
  justifyContent: 'center',
  // The row speaks for its buttons, which a keyboard still reaches.
  accessible: false,
});

/** A value between a minus and a plus, one element for those who hear it. */
export function StepRow({
  testID,
  isDisabled,
  valueText,
  canDecrement,
  canIncrement,
  onDecrement,
  onIncrement,
  _decrementButton,
  _incrementButton,
  children,
  ...row
}: StepRowProps) {
  const idOf = (part: string) => testID && `${testID}-${part}`;
  const decrement = () => canDecrement && onDecrement();
  const increment = () => canIncrement && onIncrement();
  const [accessibilityActions, onAccessibilityAction] = useHandledAccessibilityActions([
    { name: 'increment', label: 'increment', handler: increment },
    { name: 'decrement', label: 'decrement', handler: decrement },
  ]);
  const spoken = {
    role: 'spinbutton',
    accessible: true,
    accessibilityActions,
    onAccessibilityAction: onAccessibilityAction as (event: AccessibilityActionEvent) => void,
    'aria-valuetext': valueText,
    'aria-disabled': isDisabled || undefined,
  } as BoxProps;
  return (
    <HStack alignItems="center" gap="2" {...spoken} testID={testID} {...row}>
      <StepButton
        iconName="remove"
        testID={idOf('decrement-button')}
        aria-label="decrement"
        isDisabled={!canDecrement}
        {..._decrementButton}
        onPress={decrement}
      />
      {children}
      <StepButton
        iconName="add"
        testID={idOf('increment-button')}
        aria-label="increment"
        isDisabled={!canIncrement}
        {..._incrementButton}
        onPress={increment}
      />
    </HStack>
  );
}
