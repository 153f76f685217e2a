import { useState, type ReactElement } from 'react';
import { Text as NativeText } from 'react-native';

import { useControllableState } from '../hooks/use-controllable-state';
import { addWithConfig } from '../kit/component';
import type { LengthValue } from '../kit/types';

import type { BoxProps } from './box';
import { Input } from './input';
import { StepRow } from './step-buttons';

interface Bounds {
  min: number;
  max: number;
}

export function useBoundedNumberState({
  value,
  onChangeValue,
  defaultValue,
  min,
  max,
}: Bounds & {
  value?: number | null;
  onChangeValue?: (value: number) => void;
  defaultValue: number;
}): [number, (value: number) => void] {
  const [current, setCurrent] = useControllableState({
    defaultValue,
    value,
    handleValueChange: onChangeValue,
  });
  return [current, (next) => setCurrent(Math.min(Math.max(next, min), max))];
}

/** The width of a digit, and the element that has to be there until it is known. */
export function useMeasure0ChWidth(): [width: number, element: ReactElement | null] {
  const [width, setWidth] = useState(0);
  if (width) return [width, null];
  return [
    width,
    <NativeText
      key="digit"
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={{ position: 'absolute', opacity: 0, fontSize: 16, fontVariant: ['tabular-nums'] }}
    >
      0
    </NativeText>,
  ];
}

function parse(text: string): number {
  const digits = text.replaceAll(/\D/g, '') || '0';
  return Number.parseInt(digits, 10) * (text.trim().startsWith('-') ? -1 : 1);
}

export interface NumberInputProps extends Omit<BoxProps, 'children'>, Partial<Bounds> {
  value?: number | null;
  defaultValue?: number;
  onChangeValue?: (value: number) => void;
  isDisabled?: boolean;
  isInvalid?: boolean;
  inputWidth?: 'dynamic' | LengthValue;
}

const SIDES = 24;

/** A whole number between a minus and a plus; typed ones are brought within bounds on leaving. */
function Stepper({
  value,
  defaultValue = 0,
  onChangeValue,
  min = 0,
  max = 9999,
  isDisabled = false,
  isInvalid = false,
  testID = 'number-input',
  inputWidth = 'dynamic',
  ...row
}: NumberInputProps) {
  const [number, setNumber] = useBoundedNumberState({
    value,
    onChangeValue,
    defaultValue,
    min,
    max,
  });
  // What is being typed; nothing while the field is left alone.
  const [typed, setTyped] = useState<string | undefined>(undefined);
  const isFocused = typed !== undefined;
  const text = typed ?? String(number);
  const [digitWidth, digit] = useMeasure0ChWidth();

  const plain = {
    bg: 'transparent',
    borderColor: isInvalid ? 'token.border-color-input' : 'transparent',
  } as const;
  return (
    <StepRow
      aria-label="Quantity"
      {...row}
      testID={testID}
      isDisabled={isDisabled}
      valueText={String(number)}
      canDecrement={!isDisabled && number - 1 >= min}
      canIncrement={!isDisabled && number + 1 <= max}
      onDecrement={() => setNumber(number - 1)}
      onIncrement={() => setNumber(number + 1)}
    >
      {digit}
      <Input
        variant="outline"
        testID={`${testID}-input`}
        aria-label="Quantity"
        isDisabled={isDisabled}
        isInvalid={isInvalid}
        keyboardType="number-pad"
        returnKeyType="done"
        textAlign="center"
        px="2"
        minWidth="12"
        width={inputWidth === 'dynamic' ? `${digitWidth * text.length + SIDES}px` : inputWidth}
        value={text}
        onChangeText={setTyped}
        onFocus={() => setTyped(text)}
        onBlur={() => {
          setTyped(undefined);
          setNumber(parse(text));
        }}
        {...(isFocused ? undefined : plain)}
      />
    </StepRow>
  );
}

export const NumberInput = addWithConfig(Stepper);
