import { useEffect, useRef, useState, type ReactNode } from 'react';

import { Box, HStack, type BoxProps } from '@/ruv/components/box';
import { IconButton, type IconButtonProps } from '@/ruv/components/icon-button';
import { Input, type InputProps } from '@/ruv/components/input';
import { Text } from '@/ruv/components/text';
import type { LengthValue } from '@/ruv/kit/types';
import { hapticImpact, type HapticsImpactStyle } from '@/utils/haptics';

import { VisuallyHidden, visuallyHidden } from './visually-hidden';

export interface NumberInputProps {
  value: number;
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  step?: number;
  disabled?: boolean;
  disableDecrement?: boolean;
  disableIncrement?: boolean;
  onStepButtonClick?: () => void;
  /** Shows `displayedValue` in place of the field. */
  hideNumberInput?: boolean;
  displayedValue?: ReactNode;
  valueWidth?: LengthValue;
  ariaLabel?: string;
  decrementAriaLabel: string;
  incrementAriaLabel: string;
  screenReaderTextOverride?: string;
  testID?: string;
  displayValueStyleProps?: (state: { disabled: boolean }) => BoxProps;
  incrementorStyleProps?: (state: { disabled: boolean }) => IconButtonProps;
  isReadOnly?: boolean;
  hapticFeedbackStyle?: HapticsImpactStyle;
}

interface Limits {
  value: number;
  min: number;
  max: number;
  step: number;
  disableDecrement: boolean;
  disableIncrement: boolean;
}

/** The typed number on the step and within bounds. */
export function settleTypedNumber(typed: number, limits: Limits): number {
  const { value, min, max, step, disableDecrement, disableIncrement } = limits;
  if ((disableDecrement && typed < value) || (disableIncrement && typed > value)) return value;
  const perStep = 1 / step;
  const stepped = Math.round(typed * perStep) / perStep;
  return Math.min(Math.max(stepped, min), max);
}

const StepButton = IconButton.withConfig({
  variant: 'outline',
  width: 12,
  height: 12,
  mx: '-$3',
  zIndex: 1,
  bg: 'token.background-input',
  _icon: { color: 'token.icon-default' },
  _disabled: { _icon: { color: 'token.icon-disabled' } },
  _pressed: { zIndex: 2 },
});

const Field = Input.withConfig({
  width: 12,
  height: 12,
  margin: 0,
  px: 0,
  pl: 0,
  pr: 0,
  textAlign: 'center',
  borderColor: 'transparent',
  bg: 'token.background-input',
  color: 'token.text-default',
  _focus: { borderColor: 'token.border-color-input' },
  _disabled: { color: 'token.text-disabled', borderColor: 'transparent' },
});

function DisplayedValue({
  displayedValue,
  valueWidth,
  ariaLabel,
  disabled = false,
  testID,
  displayValueStyleProps,
}: NumberInputProps) {
  return (
    <>
      <Box
        testID={`displayed-value-${testID}`}
        accessible
        aria-label={ariaLabel}
        height={12}
        width={valueWidth}
        minWidth={12}
        maxWidth={20}
        mx={2}
        bg="token.background-input"
        alignItems="center"
        justifyContent="center"
        {...displayValueStyleProps?.({ disabled })}
      >
        <Text
          numberOfLines={1}
          margin={2}
          color={disabled ? 'token.text-disabled' : 'token.text-default'}
        >
          {displayedValue}
        </Text>
      </Box>
      <Box style={visuallyHidden} aria-live="polite">
        {ariaLabel}
      </Box>
    </>
  );
}

/** How many: a minus, a plus, and the number between them to type or only to read. */
export function NumberInput(props: NumberInputProps) {
  const {
    value,
    onChange,
    min = 0,
    max = Infinity,
    step = 1,
    disabled = false,
    disableDecrement = false,
    disableIncrement = false,
    onStepButtonClick,
    hideNumberInput = false,
    displayedValue,
    ariaLabel,
    decrementAriaLabel,
    incrementAriaLabel,
    screenReaderTextOverride,
    testID = 'number-input',
    incrementorStyleProps,
    isReadOnly = false,
    hapticFeedbackStyle,
  } = props;
  const [text, setText] = useState(String(value));
  const isFocused = useRef(false);
  useEffect(() => {
    if (!isFocused.current) setText(String(value));
  }, [value]);

  const stepBy = (difference: number) => {
    const next = value + difference;
    setText(String(next));
    onStepButtonClick?.();
    onChange(next);
    if (hapticFeedbackStyle) hapticImpact({ style: hapticFeedbackStyle });
  };
  const settle = () => {
    isFocused.current = false;
    const typed = Number.parseInt(text, 10) || min;
    const limits = { value, min, max, step, disableDecrement, disableIncrement };
    const settled = settleTypedNumber(typed, limits);
    if (settled !== value) onChange(settled);
    setText(String(settled));
  };
  const canDecrement = !disabled && !disableDecrement && value > min;
  const canIncrement = !disabled && !disableIncrement && value < max;
  const spoken =
    screenReaderTextOverride ?? (displayedValue === undefined ? value : displayedValue);

  return (
    <HStack alignItems="center" px={3}>
      <StepButton
        iconName="remove"
        testID={`decrement-button-for-${testID}`}
        aria-label={decrementAriaLabel}
        isDisabled={!canDecrement}
        onPress={() => stepBy(-step)}
        {...incrementorStyleProps?.({ disabled: !canDecrement })}
      />
      {hideNumberInput ? (
        <DisplayedValue {...props} testID={testID} />
      ) : (
        <Field
          type="number"
          selectTextOnFocus
          testID={testID}
          aria-label={ariaLabel}
          value={text}
          isDisabled={disabled}
          isReadOnly={isReadOnly}
          onChangeText={(typed) => setText(String(Number.parseInt(typed, 10) || min))}
          onFocus={() => {
            isFocused.current = true;
          }}
          onBlur={settle as InputProps['onBlur']}
        />
      )}
      <StepButton
        iconName="add"
        testID={`increment-button-for-${testID}`}
        aria-label={incrementAriaLabel}
        isDisabled={!canIncrement}
        onPress={() => stepBy(step)}
        {...incrementorStyleProps?.({ disabled: !canIncrement })}
      />
      <VisuallyHidden accessibilityLabel={String(spoken)} />
    </HStack>
  );
}
